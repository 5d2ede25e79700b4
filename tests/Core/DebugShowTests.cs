/*
 * Opens the debug window with the debug key, checks that it shows the newest log line and the two
 * frame-rate bars, and closes it with the same key.
 */
namespace Tests;

public sealed class DebugShowTests
{
    [Fact]
    public void TheLogShowsOverTheGameAsLongAsItIsAskedFor()
    {
        using var game = new Interface();
        var show = game.Screens.Node.GetBelow<DebugShow>()!;
        // Logged before the window opens, so the label must not contain it later.
        Say("early");
        Keys.Press(Key.Debug);
        game.World.Run(.1f);
        Device.FrameRate = 30;
        Say("late");
        Assert.True(show.window.Active);
        Assert.EndsWith("Log:late", show.label.Text);
        Assert.DoesNotContain("early", show.label.Text);
        Assert.Equal(
            [350, 700],
            show.window.AllBelow<Sprite>().Where(static part => part.Node.Name == "Bar").Select(static bar => bar.Size.X));
        Keys.Press(Key.Debug);
        game.World.Run(.1f);
        Assert.False(show.window.Active);

        void Say(string text)
        {
            game.World.Log.Info(text);
            game.World.Run(.1f);
        }
    }
}
