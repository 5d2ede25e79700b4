/*
 * Drives a World through what the platform does to a game: losing and regaining focus, closing,
 * key presses and opening links. Spy components write the calls they get to a shared log, and the
 * tests compare its text, so the order of the calls counts as much as their presence.
 */
namespace Tests;

public sealed class AppTests
{
    [Fact]
    public void AwayFromTheGameOneMoreFrameRunsAndThenNothing()
    {
        using var world = new World();
        List<string> log = [];
        world.Add(new Node { new Spy("a", log) });
        world.Step();
        log.Clear();

        world.Away = true;
        world.Run(1);
        Assert.Equal("a focus False,a pause True,a step,a late", string.Join(",", log));
        // One frame from the Step above and one from a whole second of Run: being away stops the
        // loop after a single frame.
        Assert.Equal(2, world.Clock.Frame);
        log.Clear();

        world.Away = false;
        world.Step();
        Assert.Equal("a pause False,a focus True,a step,a late", string.Join(",", log));
    }

    [Fact]
    public void ClosingTellsPauseAndQuitAndLetsSaversRun()
    {
        List<string> log = [];
        var folder = new MemoryFolder();
        using (var world = new World(folder: folder))
            world.Add(new Node { new Spy("a", log), new Doer { destroyed = () => Prefs.Set("saved", 1) } });
        Assert.Equal("a wake,a on,a pause True,a quit,a off,a destroyed", string.Join(",", log));
        // Reads back what a Destroyed handler set, so prefs must still reach the folder after the
        // last component has been told of its end.
        using var next = new World(folder: folder);
        Assert.Equal(1, Prefs.Get("saved", 0));
    }

    [Fact]
    public void APressedKeyCountsForOneFrame()
    {
        using var world = new World();
        var presses = 0;
        world.Add(new Node { new Doer { stepped = () => presses += Keys.Pressed(Key.Escape) ? 1 : 0 } });
        Keys.Press(Key.Escape);
        // A second holds many frames, so a press that outlived its own would be counted more than
        // once.
        world.Run(1);
        Assert.Equal(1, presses);
    }

    [Theory]
    [InlineData("https://example.org/a?b=c", true)]
    [InlineData("HTTP://example.org", true)]
    [InlineData("file:///bin/sh", false)]
    [InlineData("/bin/sh", false)]
    [InlineData("steam://run/1", false)]
    [InlineData("", false)]
    public void OnlyWebPagesAreOpened(string address, bool opens)
    {
        using var world = new World();
        var opened = false;
        Device.LinkOpened += _ => opened = true;
        Device.OpenLink(address);
        Assert.Equal(opens, opened);
    }
}
