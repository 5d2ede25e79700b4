namespace Tests;

public sealed class RunnerClipTests : IDisposable
{
    readonly TestRun run = new();

    ClipPlayer Clips => run.Runner.characterModel.characterAnimation;

    /// <summary>The clip on the legs that counts most.</summary>
    string Playing => ClipSets.AllClips.Where(name => Clips[name] is { Enabled: true, Layer: 0 }).MaxBy(name => Clips[name].Weight) ?? "";

    [Fact]
    public void AJumpARollAndALaneChangeLeadBackToTheRun()
    {
        run.World.Run(.5f);
        Assert.Equal("run", Playing);

        run.Swipe(SwipeDir.Up);
        run.World.Run(.25f);
        Assert.StartsWith("jump", Playing);
        run.World.Run(.5f);
        Assert.StartsWith("hangtime", Playing);

        Assert.True(run.World.RunUntil(() => run.Runner.characterController.Grounded));
        run.Swipe(SwipeDir.Down);
        run.World.Run(.3f);
        Assert.Equal("roll", Playing);
        Assert.True(run.Runner.IsRolling);
        run.World.Run(.7f);
        Assert.False(run.Runner.IsRolling);
        Assert.Equal("run", Playing);

        run.Swipe(SwipeDir.Left);
        run.World.Run(.1f);
        Assert.Equal("dodgeLeft", Playing);
        run.World.Run(.6f);
        Assert.Equal("run", Playing);
        Assert.Empty(run.World.Log.Errors);
    }

    public void Dispose() => run.Dispose();
}
