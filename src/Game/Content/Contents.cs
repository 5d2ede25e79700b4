namespace Laneway;

/// <summary>All names that the game may ask the catalog for.</summary>
public static class Contents
{
    /// <summary>Shared by all worlds: <c>new World(Contents.Catalog)</c>.</summary>
    public static Catalog Catalog { get; } = Make();

    /// <summary>
    /// The catalog, with tables and texts read: a game that nobody sees starts with them. Fails when one is missing or damaged.
    /// </summary>
    public static Catalog Prepare()
    {
        using var rehearsal = new World(Catalog);
        Strings.Language = languageInit.English.Name;
        GlobalInit.LoadTables();
        rehearsal.Add(new("GlobalInit") { new GlobalInit() });
        // files are read once, so nobody else will tell what is wrong with them
        rehearsal.Log.Errors.ForEach(Console.Error.WriteLine);
        return Catalog;
    }

    /// <summary>A game that nobody sees logs in and asks for its letters: the first time takes longer than a picture.</summary>
    public static void Rehearse()
    {
        using var rehearsal = new World(Catalog);
        rehearsal.Add(new("GlobalInit") { new GlobalInit() });
        rehearsal.Add(new("Online") { new ServeTimeUpdate(), new SecondManager(), new CountryCodeUpdate() });
        rehearsal.RunUntil(static () => SecondManager.Instance.hasInited);
        EmailManager.Instance.Request();
        rehearsal.Run(1);
    }

    public static void AddTo(Catalog catalog)
    {
        catalog.AddFiles(Path.Combine(AppContext.BaseDirectory, "data"));
        catalog.Add("Scenes/Start", StartScene.Build);
        catalog.Add("Scenes/Merge", MergeScene.Build);
        Cities.AddTo(catalog);
        Screens.AddTo(catalog);
        Art.InterfaceDrawings.AddTo(catalog, Path.Combine(AppContext.BaseDirectory, "data/icons"));
        LaneModels.AddTo(catalog);
        FeatureModels.AddTo(catalog);
        CityModels.AddTo(catalog);
        Runners.AddTo(catalog);
        Boards.AddTo(catalog);
        CharacterNodes.AddTo(catalog);
        FigureClips.AddTo(catalog);
        AnimalClips.AddTo(catalog);
        AnimalNodes.AddTo(catalog);
        CompanyNodes.AddTo(catalog);
        TreasureNodes.AddTo(catalog);
        PrizeNodes.AddTo(catalog);
        SoundList.AddTo(catalog);
    }

    static Catalog Make()
    {
        var catalog = new Catalog();
        AddTo(catalog);
        return catalog;
    }
}
