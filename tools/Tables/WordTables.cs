namespace Tables;

/// <summary>The words of the day, and the chests that they bring.</summary>
static class WordTables
{
    /// <summary>The game keeps which chests it owes as one digit each.</summary>
    const int MostChests = 9;

    public static void Make(Source source)
    {
        var words = source.Read<int, OneWords>("words");
        words.CheckKeys([]);
        if (words.Count < 2)
            words.Miss("word", "tomorrow has another word than today.");
        HashSet<string> seen = [];
        foreach (var row in words)
        {
            var word = row.Value.word ?? "";
            row.Check(
                word.Length is >= 4 and <= 7 && word.All(char.IsAsciiLetterUpper), "word", "has 4 to 7 letters, all of them capitals.");
            row.Check(seen.Add(word), "word", $"{word} stands here twice.");
            row.Check(row.Value.riddle != LanguageKey.NULL, "riddle", "players read it.");
        }
        OneWords.Save(words.Select(static row => row.Value with { id = row.Key }));

        var chests = source.Read<int, OnedailywordsReward>("wordChests");
        chests.CheckKeys(Enumerable.Range(1, chests.Count));
        if (chests.Count is 0 or > MostChests)
            chests.Miss("day", $"there are 1 to {MostChests} days.");
        foreach (var row in chests)
            row.Check(row.Value is { num: > 0, reward: ChestType.Normal or ChestType.Sliver or ChestType.Gold }, "reward",
                "players see a chest of wood, silver or gold.");
        OnedailywordsReward.Save(chests.Select(static row => row.Value));
    }
}
