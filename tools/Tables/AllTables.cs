namespace Tables;

/// <summary>Makes the texts that the game loads out of the tables that people edit.</summary>
public static class AllTables
{
    /// <summary>Each reads rows, checks them and saves them as the game does. Later ones ask for what earlier ones have set.</summary>
    static readonly Action<Source>[] all =
    [
        CharacterTable.Make,
        OutfitTable.Make,
        BoardTable.Make,
        SeasonTable.Make,
        PassTable.Make,
        HolidayTable.Make,
        OfferTables.Make,
        CalendarTables.Make,
        LevelTable.Make,
        MissionTables.Make,
        LoginTable.Make,
        UpgradeTable.Make,
        ChestTables.Make,
        WordTables.Make,
        DayTables.Make,
        StepTable.Make,
    ];

    /// <summary>The texts under the names of their files, and the mistakes in the first table that has some.</summary>
    public static (Folder Texts, List<Mistake> Mistakes) Make(string folder)
    {
        var source = new Source(folder);
        var texts = new MemoryFolder();
        using var world = new World(folder: texts);
        foreach (var make in all)
            if (source.Mistakes is [])
                make(source);
        return (texts, source.Mistakes);
    }
}
