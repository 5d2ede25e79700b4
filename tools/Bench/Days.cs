namespace Bench;

/// <summary>Two seasons of three players, in the real game with real runs: what came up, what was won and what is left each day.</summary>
static class Days
{
    const int Seasons = 56;

    /// <summary>By their errors in seconds, with the runs of a day.</summary>
    static readonly (string Name, float Error, int Runs)[] people = [("beginner", .25f, 1), ("practised", .15f, 4), ("strong", .1f, 10)];

    /// <summary>False when something else was asked for: "days", how many if not two seasons, and who if not everybody.</summary>
    public static bool Run(string[] args)
    {
        if (args is not ["days", .. var rest])
            return false;
        var days = rest is [var count, ..] ? int.Parse(count) : Seasons;
        foreach (var (name, error, runs) in people)
            if (rest is not [_, .. var names] || names is [] || names.Contains(name))
            {
                Console.WriteLine($"{name}, {runs} a day");
                var life = new Life(error, runs, seed: 1);
                for (var day = 1; day <= days; day++)
                {
                    life.Live();
                    Console.WriteLine(life.Diary.Line);
                }
                Console.WriteLine($"runs by set of missions {life.Diary.Sets}; "
                    + $"a week brings {life.Diary.Coins * 7 / days} coins, {life.Diary.Keys * 7 / days} keys");
            }
        return true;
    }
}
