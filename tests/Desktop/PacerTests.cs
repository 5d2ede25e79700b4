/*
 * Simulates monitors of many rates to check how Pacer shares out the world's 60 steps a second
 * among pictures. Next tells how many steps are due at a time in seconds, Rest how long to wait
 * before the next picture, and Restart sets the clock anew. No real time passes: the tests move a
 * number forward and hand it in. Evenness is judged by MonitorTrial, either by itself or with a
 * street from a TestRun.
 */
using Engine.Desktop;
using Gallery;

namespace Tests;

public sealed class PacerTests
{
    [Theory]
    [InlineData(50)]
    [InlineData(59.94)]
    [InlineData(60)]
    [InlineData(60.05)]
    [InlineData(72)]
    [InlineData(75)]
    [InlineData(90)]
    [InlineData(100)]
    [InlineData(120)]
    [InlineData(143.98)]
    [InlineData(165)]
    [InlineData(240)]
    public void WithPicturesBetweenStepsTheWorldMovesEvenlyOnAnyMonitor(double rate)
    {
        var trial = new MonitorTrial(rate, glides: true);
        // The largest move may exceed the smallest by 5 percent. A single picture that stands
        // still makes the upper bound zero, so it fails as soon as anything else moves.
        Assert.InRange(trial.Most, trial.Least, trial.Least * 1.05);
        Assert.Equal(60, trial.StepsASecond, .05);
    }

    [Theory]
    [InlineData(75)]
    [InlineData(144)]
    public void TheStreetIsSeenToMoveEvenly(double rate)
    {
        using var run = new TestRun();
        var world = run.World;
        var trial = new MonitorTrial(rate, glides: true, seconds: 6, Show);
        Assert.InRange(trial.Most, trial.Least, trial.Least * 1.05);

        // The camera's place is read between Glide.Show and Glide.Hide, and Hide comes before the
        // world steps again.
        double Show(int steps, double share)
        {
            world.Glide.Share = (float)share;
            for (; steps > 0; steps--)
                world.Step();
            world.Glide.Show();
            var place = CharacterCamera.Instance.Camera.Node.Position.Z;
            world.Glide.Hide();
            return place;
        }
    }

    /// <summary>Only a step tells the world that the player has turned away, and most pictures lie between two.</summary>
    [Theory]
    [InlineData(75)]
    [InlineData(100)]
    [InlineData(144)]
    [InlineData(280)]
    public void AStepIsDueWheneverThePlayerTurnsAwayOrComesBack(double rate)
    {
        // Fifty picture counts in a row try different places between two steps. At 144 Hz, picture
        // 301 comes at 2.09 s, which is 125.4 steps. No time passes after the second Restart, yet
        // exactly one step must be due.
        for (var seen = 300; seen < 350; seen++)
        {
            var pacer = new Pacer(glides: true);
            pacer.Restart(0);
            for (var i = 1; i <= seen; i++)
                pacer.Next(i / rate);
            pacer.Restart(seen / rate);
            Assert.Equal(1, pacer.Next(seen / rate));
        }
    }

    /// <summary>Not every driver lets the program wait for the monitor.</summary>
    [Fact]
    public void NobodyPaintsPicturesThatNoMonitorShows()
    {
        const int Refresh = 144;
        var pacer = new Pacer(glides: true);
        pacer.Restart(0);
        var pictures = 0;
        for (var now = 0d; now < 10; pictures++)
        {
            pacer.Next(now);
            // Painting takes 1 ms of the 6.9 ms that a picture lasts at 144 Hz, so Rest has to
            // fill about 5.9 ms. Too short a rest breaks the upper bound, too long a one the
            // lower.
            now += .001;
            now += pacer.Rest(now, Refresh);
        }
        Assert.InRange(pictures / 10f, Refresh, Refresh * 1.1f);
    }

    /// <summary>Ten minutes on one monitor; the painting takes its time, and the picture waits for the monitor when it can.</summary>
    [Theory]
    [InlineData(60, .003, 60, 1)]
    [InlineData(59.94, .003, 60, 2)]
    [InlineData(60.3, .003, 60, 1)]
    [InlineData(144, .003, 60, 1)]
    [InlineData(30, .003, 60, 2)]
    [InlineData(0, .001, 60, 1)]
    [InlineData(60, .02, 60, 2)]
    [InlineData(0, .2, 20, 4)]
    public void TheWorldKeepsRealTimeOnAnyMonitor(double rate, double painting, double stepsASecond, int mostAtOnce)
    {
        const double Length = 600;
        var now = 0d;
        var steps = 0;
        var most = 0;
        // Counts pictures with no step or more than one. At 59.94 Hz the monitor shows 36 pictures
        // fewer than the 36,000 steps of ten minutes, so up to 38 are allowed.
        var uneven = 0;
        var jitter = new System.Random(1);
        var pacer = new Pacer(glides: false);
        pacer.Restart(now);
        while (now < Length)
        {
            var next = pacer.Next(now);
            steps += next;
            most = Math.Max(most, next);
            uneven += next == 1 ? 0 : 1;
            now += painting;
            // The picture appears at the next refresh, up to 2 ms late; the fixed seed repeats the
            // same delays in every run. A rate of 0 is a monitor that cannot be waited for, where
            // Rest alone holds the loop back.
            if (rate > 0)
                now = Math.Ceiling(now * rate) / rate + jitter.NextDouble() * .002;
            now += pacer.Rest(now, 60);
        }
        Assert.Equal(stepsASecond, steps / Length, .05);
        // When painting takes .2 s, twelve steps would be due, but no more than four are given and
        // the rest is dropped: 4 / .2 = 20 a second.
        Assert.Equal(mostAtOnce, most);
        // a picture without a step, or with two, is a jerk: none but those that make up for the monitor's own pace
        if (Math.Abs(rate - 60) < 1 && painting < .01)
            Assert.InRange(uneven, 0, Math.Abs(rate - 60) * Length + 2);
    }
}
