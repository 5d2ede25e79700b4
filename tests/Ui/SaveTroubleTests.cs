/*
 * Checks what the player is told when saving fails or his profile was lost. The first test gives
 * the memory folder a fault, saves, and follows the warning in the menu and the question on
 * closing.
 */
namespace Tests;

/// <summary>Who plays on a disk that takes nothing hears of it.</summary>
public sealed class SaveTroubleTests
{
    [Fact]
    public void TheMenuSaysSoAndTheWindowAsksOnceBeforeItCloses()
    {
        using var game = new Interface();
        var world = game.World;
        var player = PlayerInfo.Instance;
        player.tutorialCompleted = true;
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        Assert.Equal((null, true), (Told(), world.MayClose()));

        // The first exception has no message, so the text must come from its error code, which
        // differs between Windows and other systems.
        foreach (var (fault, text) in ((Exception, string)[])
            [
                (new IOException("", OperatingSystem.IsWindows() ? 112 : 28), "disk is full"),
                (new UnauthorizedAccessException(), "no access to"),
            ])
        {
            ((MemoryFolder)world.Folder).Trouble = fault;
            // Changes the profile, since SaveIfDirty writes only when there is something new.
            player.amountOfCoins++;
            player.SaveIfDirty();
            game.Settle();
            Assert.Contains(text, Told());
            Assert.False(world.MayClose());
            game.Settle();
            Assert.Contains(text, ((ExitPopup)game.Of("ExitPopup")).infoLabel.Text);
            // The first call refused and opened ExitPopup; the second lets the window close.
            // Cancel then resets this, as the next round expects a refusal again.
            Assert.True(world.MayClose());
            Assert.True(game.Tap("ExitPopup", "Cancel"));
            game.Settle();
        }

        ((MemoryFolder)world.Folder).Trouble = null;
        // No new change is needed, because what could not be saved is still pending.
        player.SaveIfDirty();
        world.Run(2);
        Assert.Equal((null, true), (Told(), world.MayClose()));
        world.Log.Errors.Clear();

        string? Told() => game.Of("FrontUI").Node.GetBelow<SaveWarning>() is { plate.Active: true } warning ? warning.label.Text : null;
    }

    [Fact]
    public void WhoBeginsAnewAgainstHisWillIsToldWhyOnce()
    {
        using var game = new Interface();
        PlayerInfo.Instance.HasLostProfile = true;
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        Assert.True(game.Tap("DamagedSavePopup", "Close"));
        game.Settle();
        // The second visit to the menu must not bring the popup back.
        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        Assert.DoesNotContain("DamagedSavePopup", game.Shown);
    }
}
