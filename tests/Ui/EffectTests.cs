/*
 * Steps a bare World by frames or seconds and reads what the effects leave on sprites, labels and
 * nodes. The expected numbers follow from the durations each test passes or from counted frames.
 */
namespace Tests;

public sealed class EffectTests
{
    [Fact]
    public void LightPassesOverAButtonAndRestsForThreeSeconds()
    {
        using var world = new World();
        var sprite = new Sprite("button/sun");
        world.Add(new Node("Play") { sprite, new EffectFlowLightForTex() });
        List<int> lit = [];
        for (var frame = 0; frame < 280; frame++)
        {
            world.Step();
            if (sprite.Gleam > 0)
                lit.Add(frame);
        }

        // it goes dark in the 46th step
        Assert.Equal(44, lit[44] - lit[0]);
        Assert.InRange(lit[45] - lit[44], 181, 184);
    }

    [Fact]
    public void WordsFadeAtTheEndOfTheirWayAndNothingInterruptsThem()
    {
        using var world = new World();
        var label = new Label();
        var words = new ScrollingTextLabel { label = label };
        world.Add(new Node("Price") { label, words });
        words.StartScrolling("-300", default, new(0, 100, 0), duration: 1, fadeOutDuration: .5f);
        world.Run(.5f);
        // Asked for halfway through the first second, this call must leave the old text standing.
        words.StartScrolling("-500", default, default, 1, 0);
        Assert.Equal(("-300", 1), (label.Text, label.Alpha));
        world.Run(.25f);
        // After 0.75 of 1 second the label is at 75 of 100, and half of the 0.5 second fade is
        // over.
        Assert.Equal((75, .5f), (label.Node.LocalPosition.Y, label.Alpha), Near);
        world.Run(.3f);
        Assert.False(label.Enabled);

        static bool Near((float Y, float Alpha) a, (float Y, float Alpha) b) =>
            Math.Abs(a.Y - b.Y) < 3 && Math.Abs(a.Alpha - b.Alpha) < .05f;
    }

    [Fact]
    public void WhatIsHiddenWhileItGrowsHasItsSizeWhenItShowsAgain()
    {
        using var world = new World();
        var number = new Node("Number");
        var label = new Label();
        var screen = world.Add(new Node("Screen") { label, number });
        label.StartRoutine(number.Beat());
        world.Run(.1f);
        Assert.True(number.LocalScale.X > 1.1f);
        screen.Active = false;
        screen.Active = true;
        // Showing the screen again must not leave the number at the size it had when hidden.
        world.Run(.1f);
        Assert.Equal(Vector3.One, number.LocalScale);
    }
}
