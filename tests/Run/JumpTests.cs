namespace Tests.Run;

public sealed class JumpTests
{
    [Theory]
    [InlineData(110, 20)]
    [InlineData(220, 20)]
    public void AJumpRisesInTheFrameOfTheSwipeAndIsAsHighAtEverySpeed(float speed, float height)
    {
        using var run = new TestRun(speed: speed);
        run.Swipe(SwipeDir.Up);
        Assert.True(run.Place.Y > 1);

        var (start, top) = (run.Place.Z, 0f);
        Assert.True(run.World.RunUntil(() =>
        {
            top = Math.Max(top, run.Place.Y);
            return run.Runner.characterController.Grounded;
        }));
        Assert.Equal(height, top, 1f);
        Assert.InRange(run.Place.Z - start, .8f * speed, .95f * speed);
        Assert.Empty(run.World.Log.Errors);
    }
}
