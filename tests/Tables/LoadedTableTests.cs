/*
 * Loads the game's tables through the catalog of a simulated world and checks what the game gets
 * from them: how many entries there are, what stands at certain places and whether the drawings
 * exist. The loaders take no path and fill static members, so a world with the right catalog has
 * to be made first; its log collects their errors. The last test gives them a table of its own
 * with a broken entry.
 */
namespace Tests;

public sealed class LoadedTableTests
{
    /// <summary>What the game relies on when it has loaded the tables that it ships with.</summary>
    [Fact]
    public void TheGameFindsEverythingThatItAsksTheTablesFor()
    {
        using var world = new World(Contents.Catalog);
        TasksData.LoadFiles();
        Achievements.LoadFile();
        LevelExpManager.LoadFile();
        DailyLandingAwards.LoadFile();
        Upgrades.LoadFile();
        ChestsData.LoadFile();
        Assert.Empty(world.Log.Errors);

        Assert.Equal((30, 12), (TasksData.singleuseTasks.Length, TasksData.repeatableTasks.Length));
        var tasks = TasksData.singleuseTasks.Concat(TasksData.repeatableTasks).SelectMany(set => set).Concat(Achievements.achievementArray);
        // Looks at the translated text, not at the key: a description without {0} would have no
        // place for its number.
        Assert.All(tasks, task => Assert.Contains("{0}", Strings.Get(TasksData.taskTemplates[task.type].description)));
        // The places are fixed: number 15 and number 36 must be of these types, so a row put in
        // before them fails here.
        Assert.Equal(TaskType.GetHelmetAmount, Achievements.achievementArray[3 * 5].type);
        Assert.Equal(TaskType.PlayerLevel, Achievements.achievementArray[3 * 12].type);

        Assert.All(Enumerable.Range(1, 40), level => Assert.InRange(LevelExpManager.GetTaskExp(level), 1, 200));
        // Bands are asked for with fractions too: 9.9 is still in the band with 29.
        Assert.Equal((49, 29), (LevelExpManager.BandOf(30)!.expCoefficient, LevelExpManager.BandOf(9.9f)!.expCoefficient));
        Assert.Equal(Characters.CharacterType.clown, DailyLandingAwards.GetDailyLandingAwardByID(7, isFirst: true)!.characterType);
        // A day past the last one gives null and no exception.
        Assert.Null(DailyLandingAwards.GetDailyLandingAwardByID(8, isFirst: false));
        Assert.Equal(20, Upgrades.upgrades[PropType.coinmagnet].durations![4]);
        Assert.Equal(5, ChestsData.GetChest(ChestType.Game)!.PrizeEntryses.Length);
        Assert.Equal(100, ChestsData.GetPrizeEntryTemplate(PrizeEntryType.LEB)!.ExpPoint);
    }

    [Fact]
    public void EverybodyHasAFaceInEveryOutfit()
    {
        using var world = new World(Contents.Catalog);
        Characters.LoadFile();
        CharacterThemes.LoadFile();
        // A character without outfits may give null, which counts as an empty list.
        var outfits = Characters.characterOrder.SelectMany(static character => CharacterThemes.TryGetCustomThemesForChar(character) ?? []);
        string?[] names =
        [
            .. Characters.characterData.Values.SelectMany(
                static model => (string?[])[model.buttonIconSpriteName, model.buttonBgSpriteName]),
            .. outfits.SelectMany(static outfit => (string?[])[outfit.buttonIconSpriteName, outfit.buttonBgSpriteName]),
        ];
        Assert.All(names, name => Assert.NotNull(world.Catalog.Drawing(name!)));
    }

    [Fact]
    public void ABrokenPowerUpCostsNoOther()
    {
        var folder = Directory.CreateTempSubdirectory();
        try
        {
            Directory.CreateDirectory(Path.Combine(folder.FullName, "Text"));
            // The values are JSON texts inside JSON. The flypack has a duration that is no number,
            // while the helmet is sound but has an empty price list.
            File.WriteAllText(
                Path.Combine(folder.FullName, "Text/Upgrades.txt"),
                """{"flypack":"{\"durations\":\"6-x\"}","helmet":"{\"durations\":\"5\",\"pricesRaw\":\"\"}"}""");
            var catalog = new Catalog();
            catalog.AddFiles(folder.FullName);
            using var world = new World(catalog);
            Upgrades.LoadFile();
            // The helmet is read although the entry before it fails. Its empty price list becomes
            // null, not an empty array, and the flypack leaves a single error in the log.
            Assert.Equal([5], Upgrades.upgrades[PropType.helmet].durations!);
            Assert.Null(Upgrades.upgrades[PropType.helmet].pricesRaw);
            Assert.Single(world.Log.Errors);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }
}
