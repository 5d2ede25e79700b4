/*
 * Checks how FileUtil spreads one payload over numbered files, which of them it loads, and what it
 * does about damaged files, a clock set back and a full disk. Each test has a FrailFolder of its
 * own, which reaches the static FileUtil through World. Save stores a number, Load reads it back
 * and Slots lists the files, newest first. A save fills two of five slots, so the tests can tell
 * in advance where each number lies.
 */
namespace Tests;

/// <summary>One payload in slots that take turns.</summary>
public sealed class FileUtilTests : IDisposable
{
    const string Secret = "salt";
    readonly FrailFolder folder = new();
    readonly World world;
    readonly List<string> log = [];

    public FileUtilTests()
    {
        world = new(folder: folder);
        world.Log.Sink = log.Add;
    }

    public void Dispose() => world.Dispose();

    /// <summary>
    /// Only the middle byte is stored, as offset and length are both 1; a 9 coming back would mean
    /// that they were ignored.
    /// </summary>
    static void Save(int number) => FileUtil.Save("data", [9, (byte)number, 9], Secret, offset: 1, length: 1, redundancy: 1, slots: 5);

    static int Load() => Assert.Single(FileUtil.Load("data", Secret));

    static string Slots => string.Join(' ', FileUtil.GetFilesForPath("data", slotsOnly: false).Select(file => file["data".Length..]));

    [Fact]
    public void SavesGoToTheTwoSlotsAfterTheNewest()
    {
        Assert.Throws<FileNotFoundException>(() => Load());
        string[] rotation = [".1 .0", ".3 .2 .1 .0", ".0 .4 .3 .2 .1", ".2 .1 .0 .4 .3", ".4 .3 .2 .1 .0"];
        // Save 0 fills .0 and .1, save 1 fills .2 and .3, and save 2 goes round the end with .4
        // and .0.
        for (var save = 0; save < rotation.Length; save++)
        {
            Save(save); // all within one tick of the clock
            Assert.Equal((rotation[save], save), (Slots, Load()));
        }
        // 28 bytes go with the one payload byte; with the whole array it would be 31.
        Assert.Equal(4 + 20 + 4 + 1, folder.Read("data.0")!.Length);
    }

    [Theory]
    [InlineData("data", ".1 .0 ")]
    [InlineData("data.4", ".1 .0 .4")]
    [InlineData("data.9", ".1 .0 .9")]
    [InlineData("data.x", ".1 .0")]
    public void OnlyTheNameAndNumbersAfterItCount(string old, string after)
    {
        // A day older than the save, so it is listed last. Both 4 and 9 lead on to slot 0.
        folder.Write(old, [1], world.Clock.UtcNow.AddDays(-1));
        Save(1);
        Assert.Equal(after, Slots);
        Assert.Equal([1], folder.Read(old));
    }

    [Theory]
    [InlineData("one bit")]
    [InlineData("cut")]
    [InlineData("empty")]
    [InlineData("asks for two billion bytes")]
    [InlineData("less than nothing")]
    [InlineData("cannot be read")]
    public void ADamagedSlotGivesTheNextAndIsNamed(string damage)
    {
        Save(1);
        Save(2);
        foreach (var slot in (string[])["data.3", "data.2"])
        {
            var bytes = folder.Read(slot)!;
            folder.Write(
                slot,
                damage switch
                {
                    "one bit" => [.. bytes[..^1], (byte)(bytes[^1] ^ 4)],
                    "cut" => bytes[..^1],
                    "empty" => [],
                    "asks for two billion bytes" => [.. bytes[..24], 0xff, 0xff, 0xff, 0x7f, .. bytes[28..]],
                    "less than nothing" => [0xff, 0xff, 0xff, 0xff, .. bytes[4..]],
                    _ => bytes,
                }
            );
            if (damage == "cannot be read")
                folder.Unreadable.Add(slot);
        }
        // Save 2 lies in .2 and .3, both damaged now, so Load goes back to save 1 in .0 and .1.
        Assert.Equal(1, Load());
        Assert.Equal(2, log.Count(line => line.Contains("damaged")));

        folder.Unreadable.AddRange(["data.0", "data.1"]);
        Assert.Equal("File is corrupt along with all redundant files", Assert.Throws<IOException>(() => Load()).Message);
    }

    [Fact]
    public void WhenTheClockWasSetBackTheNewestStaysTheNewest()
    {
        Save(1);
        world.Run(2);
        Save(2);
        Save(3);
        world.Clock.UtcNow -= TimeSpan.FromHours(2);
        Save(4);
        Assert.Equal((".2 .1 .0 .4 .3", 4), (Slots, Load()));
        // Slot .0 held the newest save, dated two hours ahead of the new clock. It is now dated a
        // minute before save 4, so .2 and .1 come first.
        Assert.InRange(folder.WrittenAt("data.0"), world.Clock.UtcNow.AddSeconds(-61), world.Clock.UtcNow.AddSeconds(-59));
    }

    [Fact]
    public void AFullDiskLeavesWhatIsThere()
    {
        Save(1);
        folder.Full = true;
        Assert.Equal("All attempts to write failed", Assert.Throws<IOException>(() => Save(2)).Message);
        Assert.Equal(1, Load());
        folder.Full = false;
        Save(3);
        Assert.Equal(3, Load());
    }
}
