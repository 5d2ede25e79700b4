/*
 * Checks tweeners and springs, which move a value over time and call back at the end. The
 * callbacks write to the log, which shows which of them came and in what order. Running times are
 * chosen to end clearly before or after an arrival.
 */
namespace Tests;

public sealed class TweenerTests
{
    readonly List<string> log = [];

    [Fact]
    public void TurnedRoundItGoesBackFromWhereItStandsAndForgetsTheOldCallback()
    {
        using var world = new World();
        var panel = new Panel();
        var tween = new AlphaTweener(.5f) { Curve = Ease.Linear };
        world.Add(new Node { panel, tween });
        // With the game's time at a stand the tween still moves, so it goes by real time.
        world.Clock.Claim(this, 0);

        tween.Forward(() => log.Add("shown"));
        Assert.Equal(0, panel.Alpha);
        world.Run(.3f);
        Assert.Equal(.6f, panel.Alpha, .01f);
        tween.Reverse(() => log.Add("hidden"));
        // From .6 the way back takes .3 seconds: nothing is logged after .25, and .1 later it is
        // done. Reverse has dropped the callback of the way out.
        world.Run(.25f);
        Assert.Empty(log);
        world.Run(.1f);
        Assert.Equal(["hidden"], log);

        tween.Reverse(() => log.Add("still hidden"));
        // The tween already stands at its start, yet the callback waits for the next step and does
        // not come inside the call.
        Assert.Single(log);
        world.Step();
        Assert.Equal(["hidden", "still hidden"], log);
    }

    [Theory]
    [InlineData(true)] // the object hidden
    [InlineData(false)] // the tweener alone disabled
    public void InterruptedItGoesOnWhenItIsBack(bool hide)
    {
        using var world = new World();
        var panel = new Panel();
        var tween = new AlphaTweener(.5f);
        var node = world.Add(new Node { panel, tween });
        tween.Forward(() => log.Add("shown"));
        world.Run(.3f);
        Switch(false);
        world.Run(1);
        Assert.Empty(log);
        Assert.InRange(panel.Alpha, .5f, .8f);
        Switch(true);
        // The second spent switched off does not count: .3 + .25 goes just past the tween's .5.
        world.Run(.25f);
        Assert.Equal((1, "shown"), (panel.Alpha, string.Join(",", log)));

        void Switch(bool on)
        {
            if (hide)
                node.Active = on;
            else
                tween.Enabled = on;
        }
    }

    [Fact]
    public void OnAHiddenObjectTheEndIsReachedInsideTheCall()
    {
        using var world = new World();
        var panel = new Panel();
        var tween = new AlphaTweener(.5f);
        var spring = new Spring();
        var node = world.Add(new Node(active: false) { panel, tween, spring });
        tween.Finished += () => log.Add("arrived");
        tween.Forward(() => log.Add("shown"));
        spring.To(new(0, 9, 0), done: () => log.Add("there"));
        // On a hidden node Forward and To do not wait for a step: value and callbacks are there
        // when they return, Finished before the callback.
        Assert.Equal("arrived,shown,there", string.Join(",", log));
        Assert.Equal((1, 9), (panel.Alpha, node.Position.Y));
        tween.Reset();
        Assert.Equal(0, panel.Alpha);
    }

    [Fact]
    public void ACallbackMayStartTheWayBack()
    {
        using var world = new World();
        var panel = new Panel();
        var tween = new AlphaTweener(.1f);
        world.Add(new Node { panel, tween });
        tween.Forward(() => tween.Reverse(() => log.Add("back")));
        // .1 out and .1 back fit into .25. The end of the first way must not wipe out the callback
        // set from within it.
        world.Run(.25f);
        Assert.Equal((0, "back"), (panel.Alpha, string.Join(",", log)));
    }

    [Theory]
    [InlineData(250)]
    [InlineData(.25f)]
    public void ASpringIsThereInFiveTimesItsPaceAndTurnsToANewTarget(float far)
    {
        using var world = new World();
        var spring = new Spring(realTime: true);
        var node = world.Add(new Node { spring });
        world.Clock.Claim(this, 0);
        spring.To(new(0, far, 0), strength: 10, () => log.Add("up"));
        world.Run(.25f);
        // The ranges fit a rest that shrinks as e^(-10 t): 8 % after .25 seconds and under 1 %
        // after .5, which is five times 1 / 10, whatever the distance.
        Assert.InRange(node.Position.Y / far, .85f, .95f);
        world.Run(.25f);
        Assert.InRange(node.Position.Y / far, .99f, 1);
        // The spring has not quite arrived, so the new target replaces the old one and "up" is not
        // logged.
        spring.To(default, done: () => log.Add("down"));
        world.Run(1);
        Assert.Equal((0, "down"), (node.Position.Y, string.Join(",", log)));
    }
}
