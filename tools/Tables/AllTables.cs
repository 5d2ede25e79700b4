namespace Tables;

/// <summary>Makes the texts that the game loads out of the tables that people edit.</summary>
public static class AllTables
{
    /// <summary>Each reads rows, checks them and saves them as the game does; later ones may ask for what earlier ones have set.</summary>
    static readonly Action<Source>[] all = [CharacterTable.Make, MissionTables.Make, LevelTable.Make, LoginTable.Make, UpgradeTable.Make, ChestTables.Make];

    /// <summary>The texts under the names of their files, and all mistakes in the tables.</summary>
    public static (Folder Texts, List<Mistake> Mistakes) Make(string folder)
    {
        var source = new Source(folder);
        var texts = new MemoryFolder();
        using var world = new World(folder: texts);
        foreach (var make in all)
            make(source);
        return (texts, source.Mistakes);
    }
}
