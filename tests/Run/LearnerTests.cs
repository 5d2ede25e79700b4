/*
 * Checks the lesson on the tutorial track of Paris, from the arrows shown to the way back after a
 * crash. The test plays the learner: it waits until SwipeArrow appears, reads the direction from
 * the turned arrow and swipes that way. A crash there does not end the run but sets
 * GoingBackToCheckpoint, and he begins again a little earlier. The board is not allowed until the
 * lesson is over.
 */
namespace Tests;

public sealed class LearnerTests
{
    /// <summary>The key that helps is shown with the arrow over the street, and points the same way.</summary>
    static SwipeDir Shown()
    {
        // The hint must have faded in fully, so a caller has to let some time pass after the arrow
        // appears.
        var key = KeyHint.Instance;
        Assert.Equal(1, key.Node.Get<Panel>()!.Alpha);
        Assert.Equal(WayOf(SwipeArrow.Instance.mesh), WayOf(key.arrow));
        return WayOf(key.arrow);
    }

    static SwipeDir WayOf(Node arrow)
    {
        // Turns the upward direction as the arrow is turned: unturned it stays (0, 1) and means
        // Up, a quarter turn to the right gives (1, 0) and Right. The sides are asked first, so a
        // slanting arrow counts as sideways.
        var up = Vector3.Transform(Vector3.UnitY, arrow.LocalRotation);
        return (up.X, up.Y) switch
        {
            ( > .5f, _) => SwipeDir.Right,
            ( < -.5f, _) => SwipeDir.Left,
            (_, > 0) => SwipeDir.Up,
            _ => SwipeDir.Down,
        };
    }

    [Theory]
    [InlineData(.3f)]
    [InlineData(.6f)]
    public void WhoFollowsTheArrowsLearnsToRunWithoutACrash(float reaction)
    {
        using var run = new TestRun(city: "Paris");
        var track = TrackController.Instance;
        var crashes = 0;
        run.Runner.OnStumble += (_, _, _, _) => crashes++;
        run.Runner.OnCriticalHit += _ => crashes++;
        Assert.True(track.IsRunningOnTutorialTrack);
        Assert.False(Helmet.Instance.isAllowed);

        var swipes = new List<SwipeDir>();
        // Ends when the lesson does, or after 60 seconds, so that a runner who gets stuck cannot
        // keep it going.
        for (var seen = false; track.IsRunningOnTutorialTrack && run.World.Clock.Now < 60; run.World.Step())
        {
            var shows = SwipeArrow.Instance.mesh.Active;
            // True only as an arrow appears, so each is answered once, however many frames it
            // stays.
            if (shows && !seen)
            {
                run.World.Run(reaction);
                swipes.Add(Shown());
                run.Swipe(swipes[^1]);
            }
            seen = shows;
            // A jump without an arrow, which is why it is not added to swipes and the list below
            // still has four.
            if (run.Place.Z is > 1670 and < 1680)
                run.Swipe(SwipeDir.Up);
        }

        Assert.Equal([SwipeDir.Left, SwipeDir.Right, SwipeDir.Up, SwipeDir.Down], swipes);
        Assert.Equal(0, KeyHint.Instance.Node.Get<Panel>()!.Alpha);
        Assert.Equal(0, crashes);
        Assert.Equal(TutorialStep.EndTutorial, PlayerInfo.Instance.tutorialStep);
        Assert.True(Helmet.Instance.isAllowed);
        Assert.Empty(run.World.Log.Errors);
    }

    /// <summary>Elsewhere the camera would stand in a kiosk.</summary>
    [Theory]
    [InlineData(420, SwipeDir.Right, 0)]
    [InlineData(660, SwipeDir.Left, 1)]
    public void WhoGoesBackBeginsInTheFreeLaneAndMayCallHisBoardOnTheWay(float place, SwipeDir side, int lane)
    {
        using var run = new TestRun(city: "Paris");
        run.Runner.z = place;
        // Both are set, as the runner keeps a z beside the node's place.
        run.Runner.Node.Position = new(0, 0, place);
        run.Swipe(side);
        Assert.True(run.World.RunUntil(() => run.Game.GoingBackToCheckpoint, 3));
        // The lesson forbids the board, so it is allowed by hand for the taps that follow.
        Helmet.Instance.isAllowed = true;
        run.World.Run(1.5f);
        for (var tap = 0; tap < 4; tap++)
        {
            // Down on even steps and up on odd ones, which makes two quick taps in four frames.
            run.World.Pointer.Set(new(360, 640), tap % 2 == 0);
            run.World.Step();
        }
        run.World.Run(.5f);
        Assert.Equal((lane, TrackController.Instance.GetTrackX(lane), true), (run.Runner.TrackIndex, run.Runner.x, Helmet.Instance.IsActive));
    }

    [Fact]
    public void ALearnerWhoCrashesGoesBackAndTriesAgain()
    {
        using var run = new TestRun(city: "Paris");
        // He gets no swipe at all and so runs into the first thing in his way.
        Assert.True(run.World.RunUntil(() => run.Game.GoingBackToCheckpoint));
        run.World.Run(2.2f);
        // Back near the start, but before the first arrow, which has to come again.
        Assert.InRange(run.Place.Z, 30, 200);
        Assert.False(run.Game.isDead);
        Assert.True(run.World.RunUntil(static () => SwipeArrow.Instance.mesh.Active, 2));
        run.World.Run(.2f); // the key fades in
        run.Swipe(Shown());
        // Following the arrow this time, he gets past 400 instead of being sent back.
        Assert.True(run.World.RunUntil(() => run.Place.Z > 400));
        Assert.Empty(run.World.Log.Errors);
    }
}
