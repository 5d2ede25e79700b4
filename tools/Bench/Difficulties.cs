using Gallery;

namespace Bench;

/// <summary>
/// How many of a hundred beginners stumble or crash at each pattern of a city, and which patterns show too late: who makes no mistake, but
/// knows a thing only a while after it shows, must get through each of them at top speed.
/// </summary>
static class Difficulties
{
    const int Runs = 100;
    const float Error = .2f;

    // what a pattern says of itself may be so far from the truth
    const int MostOff = 10;

    // enough for all twins from all lanes
    const int Rounds = 12;
    const float Notice = .7f;
    const float Step = .1f;

    /// <summary>False when something else was asked for: "patterns", a city, and names of patterns if not all.</summary>
    public static bool Run(string[] args)
    {
        if (args is not ["patterns", var city, .. var names])
            return false;
        List<Pattern> patterns;
        using (var course = new Course(city, new(), 0))
            patterns = [.. Patterns.Rest.Concat(Patterns.Street).Where(pattern =>
                course.Has(pattern) && (names is [] || names.Contains(pattern.Name)))];
        Measure(city, patterns);
        var faults = new Dictionary<Pattern, string>();
        for (var late = Notice; patterns.Count > 0 && late > 0; late -= Step)
            patterns = FindLate(city, patterns, late, faults);
        foreach (var (pattern, fault) in faults)
            Console.WriteLine($"{pattern.Name} SHOWS TOO LATE: {fault}");
        return true;
    }

    static void Measure(string city, List<Pattern> patterns)
    {
        var mishaps = patterns.ToDictionary(static pattern => pattern, static _ => 0);
        var moves = new Dictionary<Pattern, int>(mishaps);
        InParallel(Runs, seed =>
        {
            using var course = new Course(city, new Person(Error, new(seed)) { Eyes = new() }, seed);
            course.Run(Shuffled(patterns, seed), isLast: false, (pattern, mishap, count) =>
            {
                lock (mishaps)
                {
                    mishaps[pattern] += mishap is null ? 0 : 1;
                    moves[pattern] += count;
                }
            });
        });
        foreach (var pattern in patterns)
            Console.WriteLine($"{mishaps[pattern],3} of {Runs}, {moves[pattern] / (float)Runs:0.0} moves: {pattern.Name}"
                + (Math.Abs(mishaps[pattern] - pattern.Difficulty) > MostOff ? $", WHICH SAYS {pattern.Difficulty}" : ""));
    }

    /// <summary>Those in which somebody crashes who knows of things so many seconds after they show.</summary>
    static List<Pattern> FindLate(string city, List<Pattern> patterns, float late, Dictionary<Pattern, string> faults)
    {
        var found = new HashSet<Pattern>();
        InParallel(Rounds, seed =>
        {
            using var course = new Course(city, new() { Eyes = new(), Lateness = late, IsLazy = true }, seed);
            course.Run(Shuffled(patterns, seed), isLast: true, (pattern, mishap, _) =>
            {
                lock (found)
                    if (mishap is not null && found.Add(pattern))
                        faults[pattern] = $"less than {late:0.0} s before it must be answered, {mishap}";
            });
        });
        return [.. found];
    }

    static Pattern[] Shuffled(List<Pattern> patterns, int seed)
    {
        var order = patterns.ToArray();
        new Random(seed).Shuffle(order);
        return order;
    }

    static void InParallel(int count, Action<int> run) =>
        Parallel.For(0, count, new() { MaxDegreeOfParallelism = (Environment.ProcessorCount + 1) / 2 }, run);
}
