namespace Bench;

/// <summary>What players of every kind own in the evening, after real runs in the real game: the promises of its economy, kept or not.</summary>
static class Days
{
    const int Week = 7;

    /// <summary>Beginners, people with practice, and steady hands, by their errors in seconds.</summary>
    static readonly (string Name, float Error)[] people = [("newcomer", .25f), ("practised", .15f), ("steady", .1f)];

    /// <summary>False when something else was asked for: "days", and how many if not a week.</summary>
    public static bool Run(string[] args)
    {
        if (args is not ["days", .. var rest])
            return false;
        var days = rest is [var count] ? int.Parse(count) : Week;
        Console.WriteLine("level: runners + boards + outfits + steps of power-ups, coins and keys left, last tier taken of the season, minutes in the street");
        foreach (var runs in (int[])[1, 3])
            foreach (var (name, error) in people)
            {
                Console.WriteLine($"{name}, {runs} a day");
                var life = new Life(error, runs, seed: 1);
                for (var day = 1; day <= days; day++)
                    Console.WriteLine($"  day {day,2}  {life.Live()}");
            }
        return true;
    }
}
