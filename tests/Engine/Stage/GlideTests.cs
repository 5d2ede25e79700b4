/*
 * Checks world.Glide, which shows nodes part of the way from their place at the last step to the
 * present one. Play moves the thing by Speed in each of four steps and runs an optional action at
 * the end of the fourth; Seen then reads a node's shown place. Show puts nodes where the picture
 * has them and Hide brings back the real places, so the two are called as a pair.
 */
namespace Tests;

public sealed class GlideTests
{
    const float Share = .25f;
    const float Speed = 3;

    readonly World world = new();
    readonly Node eye = new("Eye", new(0, 5, -20)) { new Camera() };
    readonly Node thing = new("Thing");
    readonly Node arm = new("Arm", new(0, 2, 0));

    /// <summary>The thing runs, then something happens in one step.</summary>
    Vector3 Play(Action? last = null, Node? seen = null)
    {
        world.Glide.Share = Share;
        thing.Add(arm);
        world.Add(eye);
        // A test may have hung the thing under a canvas beforehand, and there it must stay.
        if (thing.Parent is null)
            world.Add(thing);
        var steps = 0;
        world.Add(new("Hand")
        {
            new Doer
            {
                stepped = () =>
                {
                    thing.Position += new Vector3(0, 0, Speed);
                    if (++steps == 4)
                        last?.Invoke();
                },
            },
        });
        for (var i = 0; i < 4; i++)
            world.Step();
        return Seen(seen ?? thing);
    }

    Vector3 Seen(Node node)
    {
        world.Glide.Show();
        var place = node.Position;
        world.Glide.Hide();
        return place;
    }

    [Fact]
    public void APictureShowsThingsOnTheirWayAndTheGameDoesNot()
    {
        // The thing is really at 12, but only a quarter of the last step is shown: 9 + .25 * 3 =
        // 9.75.
        Assert.Equal((3 + Share) * Speed, Play().Z, .001f);
        // nobody has asked for this place before
        Assert.Equal(new(0, 2, (3 + Share) * Speed), Seen(arm));
        Assert.Equal((new(0, 0, 4 * Speed), new Vector3(0, 2, 4 * Speed)), (thing.Position, arm.Position));
    }

    [Fact]
    public void WhatLeapsIsAtOnceWhereItBelongs() => Assert.Equal(500, Play(() => thing.Position = new(0, 0, 500)).Z);

    [Fact]
    public void WhatAppearsMovesWithWhatItHangsOn()
    {
        var hat = new Node("Hat", new(0, 9, 0), active: false);
        thing.Add(hat);
        // The hat shares the thing's glide to 9.75, but its own move in the step in which it
        // appears counts in full: 7, not 9 - .25 * 2 = 8.5.
        Assert.Equal(new(0, 7, (3 + Share) * Speed), Play(Wear, hat));

        void Wear()
        {
            hat.Active = true;
            hat.LocalPosition = new(0, 7, 0);
        }
    }

    [Fact]
    public void AfterACutNothingGlides()
    {
        // When the camera leaps, the thing is shown at its real 12; one step later it glides
        // again, at 12.75.
        Assert.Equal(4 * Speed, Play(() => eye.Position = new(900, 5, 0)).Z);
        world.Step();
        Assert.Equal((4 + Share) * Speed, Seen(thing).Z, .001f);
    }

    [Fact]
    public void InTheInterfaceASmallWayIsALeap()
    {
        world.Add(new Node("Interface") { new Canvas(), thing });
        arm.LocalPosition = default;
        // Dividing by the scale gives interface units again: a glide would show 150, the leap
        // shows 600.
        Assert.Equal(600, Play(() => arm.LocalPosition = new(600, 0, 0), arm).X / thing.Scale.X, .1f);
    }

    [Fact]
    public void AListGlidesBehindAWindowThatStandsStill()
    {
        var canvas = new Canvas();
        var list = new ScrollView();
        world.Glide.Share = Share;
        world.Add(new Node("Interface") { canvas, new Node("List") { new Panel { Clip = new(default, new(100)) }, list, thing } });
        thing.Add(new Sprite { Size = new(60) });
        var before = Look();
        world.Step();
        list.MoveRelative(new(0, 20, 0));
        var seen = Look();
        Assert.Equal(before.Window, seen.Window);
        // The content has gone a quarter of its 20 units, so 5, scaled by the canvas, while the
        // clip above stayed the same.
        Assert.Equal(before.Place + 20 * Share * canvas.Node.Scale.Y, seen.Place, .0001f);

        (Area? Window, float Place) Look()
        {
            var items = new PaintList();
            world.Glide.Show();
            items.Gather(canvas);
            var place = thing.Position.Y;
            world.Glide.Hide();
            return (Assert.Single(items.Items).Clip, place);
        }
    }

    [Fact]
    public void ParticlesFlyBetweenStepsAndAreBornThere()
    {
        var particles = new Particles(new() { Burst = 1, Speed = 60, Life = 9 });
        arm.Add(particles);
        Play();
        var list = new DrawList();
        world.Glide.Show();
        list.Gather(eye.Get<Camera>()!);
        world.Glide.Hide();
        var place = Assert.Single(list[Pass.Pale]).Copies[0].Place;
        // At 60 steps a second a speed of 60 is 1 unit a step, so the picture lags by .75. The 5
        // is the height of the eye, as places are relative to it.
        Assert.Equal(particles.Flying[0].Position.Y - (1 - Share) - 5, place.Y.W, .001f);
    }
}
