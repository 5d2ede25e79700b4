namespace Tables;

/// <summary>The prizes of the seasons, which come one after another and then again.</summary>
static class SeasonTable
{
    public static void Make(Source source)
    {
        var rows = source.Read<int, SeasonPrizes>("seasons");
        rows.CheckKeys(Enumerable.Range(Season.First, rows.Count));
        foreach (var row in rows)
        {
            var prizes = row.Value;
            CheckRunner(prizes.passRunner, "passRunner", Characters.UnlockType.battlepass);
            CheckRunner(prizes.ladderRunner, "ladderRunner", Characters.UnlockType.superRunner);
            CheckBoard(prizes.passBoard, "passBoard", Helmets.UnlockType.battlepass);
            CheckBoard(prizes.ladderBoard, "ladderBoard", Helmets.UnlockType.superRunner);

            void CheckRunner(Characters.CharacterType runner, string field, Characters.UnlockType way) =>
                row.Check(Characters.characterData[runner].unlockType == way, field, $"{runner} is not won by {way}.");

            void CheckBoard(Helmets.HelmType board, string field, Helmets.UnlockType way) =>
                row.Check(Helmets.helmData[board].unlockType == way, field, $"{board} is not won by {way}.");
        }
        var runners = Characters.characterData.Where(row => row.Value.hasOnlineSettings).Select(row => row.Key);
        var boards = Helmets.helmData.Where(row => row.Value.hasOnlineSettings).Select(row => row.Key);
        CheckAll(runners, prizes => [prizes.passRunner, prizes.ladderRunner]);
        CheckAll(boards, prizes => [prizes.passBoard, prizes.ladderBoard]);
        SeasonPrizes.Save(rows.Select(row => row.Value));

        void CheckAll<T>(IEnumerable<T> items, Func<SeasonPrizes, T[]> prizes)
        {
            foreach (var item in items.Except(rows.SelectMany(row => prizes(row.Value))))
                rows.Miss("season", $"no season gives {item}.");
        }
    }
}
