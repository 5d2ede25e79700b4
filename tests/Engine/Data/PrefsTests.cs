/*
 * Checks that preferences outlast the world that set them, even after a full disk, a damaged file
 * or a killed process. Prefs is static and works on the open World, so the tests set values in one
 * world, close it and read them in another on the same folder. FrailFolder plays the failing disk,
 * and Victim is a real process that gets killed while it saves.
 */
using System.Diagnostics;

namespace Tests;

public sealed class PrefsTests
{
    [Fact]
    public void ValuesHaveAKindAPresenceAndCaseSensitiveKeys()
    {
        var folder = new MemoryFolder();
        using (new World(folder: folder))
        {
            Prefs.Set("PreCharacter", 0);
            Prefs.Set("preCharacter", 7);
            Prefs.Set("speed", .1f);
            Prefs.Set("none", float.NaN);
            Prefs.Set("name", "Jörg \"\n漢字 \0");
            Prefs.Set("changed", 1);
            Prefs.Set("changed", "text");
            Prefs.Set("gone", 1);
            Prefs.Delete("gone");
        }
        using var world = new World(folder: folder);
        Assert.Equal((0, 7, 5), (Prefs.Get("PreCharacter", 5), Prefs.Get("preCharacter", 5), Prefs.Get("PRECHARACTER", 5)));
        // A whole number can be read as a float, while a text asked for as a number gives the
        // default. Tuples compare with Equals, for which NaN equals NaN.
        Assert.Equal((.1f, float.NaN, 7), (Prefs.Get("speed", 0f), Prefs.Get("none", 0f), Prefs.Get("preCharacter", 0f)));
        Assert.Equal("Jörg \"\n漢字 \0", Prefs.Get("name", ""));
        Assert.Equal(("text", 3), (Prefs.Get("changed", ""), Prefs.Get("changed", 3)));
        Assert.Equal((true, false), (Prefs.Has("PreCharacter"), Prefs.Has("gone")));
    }

    [Fact]
    public void SavedOnceASecondAndBeforeThePlayerLeaves()
    {
        var folder = new MemoryFolder();
        using var world = new World(folder: folder);
        for (var i = 0; i < 90; i++)
        {
            Prefs.Set("metres", i);
            world.Step();
        }
        // Sixty steps make a second, so the last save holds the value of step 60, which is 59. The
        // other 30 wait in memory until the player is away.
        Assert.Equal(59, Saved());
        world.Away = true;
        world.Step();
        Assert.Equal(89, Saved());

        int Saved()
        {
            // While this second world is open, Prefs answers from what is in the folder and not
            // from the first world's memory.
            using var other = new World(folder: folder);
            return Prefs.Get("metres", 0);
        }
    }

    [Fact]
    public void AFailedSaveIsMadeUpForWhenTheGameCloses()
    {
        var folder = new FrailFolder { Full = true };
        using (var world = new World(folder: folder))
        {
            Prefs.Set("coins", 5);
            world.Run(1);
            // There is room again only after the failed save, so closing the world has to write
            // once more.
            folder.Full = false;
        }
        using var next = new World(folder: folder);
        Assert.Equal(5, Prefs.Get("coins", 0));
    }

    [Theory]
    [InlineData("cut")]
    [InlineData("empty")]
    [InlineData("zeros")]
    [InlineData("one wrong digit")]
    [InlineData("cannot be read")]
    public void ADamagedSaveGivesTheOneBeforeIt(string damage)
    {
        var folder = new FrailFolder();
        // Each world saves when it closes. The third save lies in preferences.1 and the second in
        // another file, which is why day 2 survives the damage.
        for (var day = 1; day <= 3; day++)
            using (new World(folder: folder))
            {
                Prefs.Set("day", day);
                Prefs.Set("coins", day * 1000);
            }
        const string newest = "preferences.1";
        // The wrong digit turns each 3 into a 9, so 3000 would read as 9000. Length and form stay
        // the same, and the save must still be turned down.
        var bytes = folder.Read(newest)!;
        folder.Write(
            newest,
            damage switch
            {
                "cut" => bytes[..^20],
                "empty" => [],
                "zeros" => new byte[bytes.Length],
                "cannot be read" => bytes,
                _ => [.. bytes.Select(letter => letter == '3' ? (byte)'9' : letter)],
            }
        );
        if (damage == "cannot be read")
            folder.Unreadable.Add(newest);

        List<string> log = [];
        using (var world = new World(folder: folder))
        {
            world.Log.Sink = log.Add;
            Assert.Equal((2, 2000), (Prefs.Get("day", 0), Prefs.Get("coins", 0)));
            Assert.Contains(newest, Assert.Single(log));
            Prefs.Set("day", 4);
        }
        // The file can be read again now, and the save of day 4 must win over anything older.
        folder.Unreadable.Clear();
        using var next = new World(folder: folder);
        Assert.Equal((4, 2000), (Prefs.Get("day", 0), Prefs.Get("coins", 0)));
    }

    [Fact]
    public void AGameThatIsKilledWhileItWritesLosesNothing()
    {
        var path = Directory.CreateTempSubdirectory("killed").FullName;
        var last = 0;
        for (var delay = 0; delay < 30; delay += 10)
        {
            using (var game = Process.Start(Victim.In(path))!)
            {
                // Waits for the first save to be done; the kill then comes 0, 10 or 20 ms later,
                // at different points of the saving.
                game.StandardOutput.ReadLine();
                Thread.Sleep(delay);
                game.Kill();
                game.WaitForExit();
            }
            using var world = new World(folder: new DiskFolder(path));
            world.Log.Sink = Assert.Fail;
            var count = Prefs.Get("first", 0);
            Assert.True(count > last);
            // The victim sets first and last to the same number with a long text beside them, so a
            // save cut in half would show as a difference. The count must also grow in each round.
            Assert.Equal((count, Victim.Filling), (Prefs.Get("last", 0), Prefs.Get("filling", "")));
            last = count;
        }
        Directory.Delete(path, recursive: true);
    }
}
