/*
 * Starts the game over an in-memory folder or a damaged copy of its tables, and checks the
 * profile, the language and the refusal to start. Start runs GlobalInit in a new world and saves
 * the profile, so calling it again with the same folder plays a later start of the same
 * installation. WhyNoStart copies the tables to a temporary directory, spoils one and returns the
 * message that LoadTables throws. Profile, device and preferences are reached through static
 * members, so each world is disposed before the next one opens.
 */
using System.Globalization;

namespace Tests;

public sealed class GlobalInitTests
{
    /// <summary>
    /// Clock and language are set before GlobalInit is added, so that its start already sees them.
    /// The caller owns the returned world and must dispose it.
    /// </summary>
    static World Start(MemoryFolder folder, string date, string language = "en-US")
    {
        var world = new World(Contents.Catalog, folder);
        // The two flags together read the text as UTC and keep it so: "2026-03-01 22:00" is the
        // same instant on any computer. With AssumeUniversal alone the result would be converted
        // to local time, and the day could change.
        world.Clock.UtcNow = DateTime.Parse(
            date, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal);
        Device.Language = new(language);
        world.Add(new("GlobalInit") { new GlobalInit() });
        world.Run(4);
        // Writes what the start has changed into the folder, where the next Start finds it.
        PlayerInfo.Instance.SaveIfDirty();
        return world;
    }

    [Fact]
    public void TheFirstStartSetsTheProfileUpAndLaterOnesCountDays()
    {
        var folder = new MemoryFolder();
        using (var world = Start(folder, "2026-03-01 22:00"))
        {
            var player = PlayerInfo.Instance;
            Assert.Empty(world.Log.Errors);
            Assert.Equal((true, 1, 1, 1), (player.isNewPlayer, player.Version, player.openAppCountDaily, player.OpenGameAppAmount));
            // Progress is kept at the same index as the tier in achievementArray, so the first
            // tier of each type is looked up. A type without a tier gives -1 and fails on the
            // index.
            Assert.All((TaskType[])[TaskType.HaveCharacters, TaskType.GetHelmetAmount], type => Assert.Equal(
                1, player.achievementProgress[Array.FindIndex(Achievements.achievementArray, tier => tier.type == type)]));
            Assert.Equal("Season52", BattlePassManager.CurSeasonName);
            Assert.Equal("Season52", Characters.characterData[SeasonPrizes.Rota[1].passRunner].BattlePassSeason);
            Assert.Equal(1, world.Volume);
            Assert.True(GlobalInit.IsFreeTaskToday);
            // Uses the free task up, so that the start an hour later can show it still used, and
            // the one on the next day can show it given anew.
            GlobalInit.IsFreeTaskToday = false;
        }
        using (Start(folder, "2026-03-01 23:00"))
        {
            Assert.Equal(2, PlayerInfo.Instance.openAppCountDaily);
            Assert.False(GlobalInit.IsFreeTaskToday);
        }
        using (Start(folder, "2026-03-02 01:00"))
        {
            Assert.Equal((2, 3), (PlayerInfo.Instance.openAppCountDaily, PlayerInfo.Instance.playerLevel));
            Assert.True(GlobalInit.IsFreeTaskToday);
            Assert.Equal(0, GlobalInit.IsInThreeDayopen());
        }
        // After days without a start the daily count is back at 1, while OpenGameAppAmount has
        // gone from 1 to 4 over the four starts.
        using (Start(folder, "2026-03-05 01:00"))
            Assert.Equal((1, 4), (PlayerInfo.Instance.openAppCountDaily, PlayerInfo.Instance.OpenGameAppAmount));
    }

    /// <summary>Profiles of older games hold no copy of them; a good one must not be "repaired" for it.</summary>
    [Theory]
    [InlineData(Characters.CharacterType.frank, Characters.CharacterType.frank)]
    [InlineData(Characters.CharacterType.princess, Characters.CharacterType.slick)] // was only tried out
    public void LostPreferencesCostNeitherLevelNorRunner(Characters.CharacterType chosen, Characters.CharacterType found)
    {
        var folder = new MemoryFolder();
        using (Start(folder, "2026-03-01"))
        {
            var player = PlayerInfo.Instance;
            player.amountOfLevel = 12;
            // Only frank gets his symbols. He therefore stays chosen after the loss, while
            // princess falls back to slick.
            player.CollectSymbol(Characters.CharacterType.frank, 1500);
            player.currentCharacter = (int)chosen;
            player.SaveIfDirty();
        }
        // ToList takes the names before the first deletion, so the folder does not change under
        // the enumeration. Only files that begin with "playerdata" remain.
        foreach (var file in folder.List().Where(file => !file.StartsWith("playerdata", StringComparison.Ordinal)).ToList())
            folder.Delete(file);
        using (new World(folder: folder))
        {
            var saved = SavedProfile.Open();
            // Remove must return true. Otherwise the profile held no such entry, and the test
            // would pass without having taken anything away.
            Assert.True(saved.Texts.Remove("Preferences"));
            saved.Save();
        }
        using (Start(folder, "2026-03-02"))
            Assert.Equal((12, (int)found), (PlayerInfo.Instance.amountOfLevel, PlayerInfo.Instance.currentCharacter));
    }

    /// <summary>
    /// Must stand before the tables field: static initialisers run in the order of the text, and
    /// that one reads this path.
    /// </summary>
    static readonly string data = Path.Combine(AppContext.BaseDirectory, "data");
    static readonly string[] tables =
        [.. Directory.GetFiles(data, "*.txt", SearchOption.AllDirectories)
            .Where(static file => !Path.GetFileName(file).Contains('_'))]; // those are languages

    /// <summary>A disk has eaten a file of the game, or half of it.</summary>
    [Fact]
    public void AGameWithoutOneOfItsTablesDoesNotStartAndSaysWhichItIs()
    {
        // Each table is tried twice, once missing and once without its last 100 characters. A
        // table shorter than that would make the cut itself throw.
        foreach (var table in tables)
            foreach (var edit in (Func<string, string>?[])[null, static text => text[..^100]])
            {
                // Turns the path into the name used in messages: Text/Helm.txt below the data
                // directory becomes "Text/Helm", with forward slashes on every system.
                var name = Path.GetRelativePath(data, table)[..^".txt".Length].Replace('\\', '/');
                var fault = WhyNoStart(table, edit);
                // The message up to its first space or colon must begin the name of the spoilt
                // table. A name that adds "Order" to "Text/Helm" would also pass with a message
                // about Text/Helm itself, so that pair is ruled out.
                Assert.True(
                    name.StartsWith(fault.Split(' ', ':')[0]) && !(name.EndsWith("Order") && fault.StartsWith("Text/Helm ")),
                    fault);
            }
    }

    /// <summary>Else a popup would fail long after.</summary>
    [Theory]
    [InlineData("Text/Upgrades", "UPGRADES_JETPACK", "UPGRADES_JETPAK", "UPGRADES_JETPAK")]
    [InlineData("Text/Helm", "alwaysUnlocked", "always", "always is not one of UnlockType!")]
    [InlineData("Text/dailyLanding", "clown", "none", "Parse Error.")]
    public void AFieldThatMakesNoSenseKeepsTheGameFromStarting(string table, string right, string wrong, string fault) =>
        Assert.Contains(fault, WhyNoStart(Path.GetFullPath(table + ".txt", data), text => text.Replace(right, wrong)));

    /// <param name="edit">Null takes the table away.</param>
    static string WhyNoStart(string table, Func<string, string>? edit)
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            foreach (var file in tables)
            {
                var copy = Path.Combine(folder.FullName, Path.GetRelativePath(data, file));
                Directory.CreateDirectory(Path.GetDirectoryName(copy)!);
                // Paths are compared as plain strings, so the caller must pass the table just as
                // Directory.GetFiles spells it. That is why a name from a test case goes through
                // Path.GetFullPath first.
                if (file != table)
                    File.Copy(file, copy);
                else if (edit is not null)
                    File.WriteAllText(copy, edit(File.ReadAllText(file)));
            }
            var catalog = new Catalog();
            catalog.AddFiles(folder.FullName);
            // LoadTables takes no catalog, so it runs while a world over the damaged copy is open.
            // Assert.Throws accepts exactly InvalidDataException; a derived or different exception
            // fails the test.
            using (new World(catalog))
                return Assert.Throws<InvalidDataException>(GlobalInit.LoadTables).Message;
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    /// <summary>
    /// Each case gives the device language, the expected language, the expected preference
    /// afterwards and an earlier choice, if any. Korean falls back to English and leaves nothing
    /// remembered. An earlier choice of French wins over a German device.
    /// </summary>
    [Theory]
    [InlineData("pt", "Portuguese_Brasil", "Portuguese_Brasil")]
    [InlineData("pt-PT", "Portuguese", "Portuguese")]
    [LetterData("zh-TW", "chinese_traditional", "chinese_traditional")]
    [LetterData("zh-Hans-CN", "Chinese", "Chinese")]
    [LetterData("hi-IN", "Hindi", "Hindi")]
    [InlineData("ko-KR", "English", "")]
    [InlineData("de-DE", "French", "French", "French")]
    [InlineData("de-DE", "German", "Thai", "Thai")] // nothing here can show it; another computer may
    public void TheDeviceChoosesTheFirstLanguage(string device, string language, string remembered, string chosen = "")
    {
        using var world = new World();
        Device.Language = new(device);
        if (chosen != "")
            Prefs.Set("InitLanguage", chosen);
        // Tuple elements are evaluated from left to right, so the preference is read after
        // SelectLanguage has had its chance to write it.
        Assert.Equal((language, remembered), (GlobalInit.SelectLanguage(), Prefs.Get("InitLanguage", "")));
    }
}
