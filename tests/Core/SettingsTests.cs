/*
 * Taps a button in the pause menu and checks what is heard at once, in the top menu, in a new game
 * and in a second run. Both runs share one folder, which is how the choice reaches the second.
 */
namespace Tests;

public sealed class SettingsTests
{
    [Theory]
    [InlineData("Music", false, true)]
    [InlineData("Sound", true, false)]
    [InlineData("Silence", false, false)]
    public void WhatWasSwitchedOffInThePauseStaysOffUntilItIsSwitchedOn(string button, bool music, bool sounds)
    {
        var folder = new MemoryFolder();
        using (var run = new TestRun(folder: folder))
        {
            Assert.Equal((true, true), Heard(run));
            Switch(run, button);
            Assert.Equal((music, sounds), Heard(run));

            run.Game.StartTopMenu();
            Assert.Equal((music, sounds), Heard(run));
            run.Game.StartGame();
            Assert.Equal((music, sounds), Heard(run));
        }
        using var next = new TestRun(folder: folder);
        Assert.Equal((music, sounds), Heard(next));
        // Music and Sound are undone by their own button, Silence by Listen.
        Switch(next, button == "Silence" ? "Listen" : button);
        Assert.Equal((true, true), Heard(next));
    }

    static void Switch(TestRun run, string button)
    {
        run.Tap("IngameUI", "Pause");
        run.World.Run(1);
        Assert.True(run.Tap("PauseUI", button));
        run.Tap("PauseUI", "Resume");
    }

    /// <summary>The song that plays, and a button.</summary>
    static (bool Music, bool Sounds) Heard(TestRun run)
    {
        run.World.Run(3);
        var player = AudioPlayer.Instance;
        // Single fails unless exactly one song plays, so music that is switched off must go on
        // playing at loudness zero.
        var song = player.Node.AllBelow<Speaker>().Single(static speaker => speaker is { IsMusic: true, IsPlaying: true });
        return (song.Loudness > 0, player.GetAudioSource("ui_button")!.Loudness > 0);
    }
}
