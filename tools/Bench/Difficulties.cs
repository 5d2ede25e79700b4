using Gallery;

namespace Bench;

/// <summary>How many of a hundred beginners stumble or crash at each pattern of a city.</summary>
static class Difficulties
{
    const int Runs = 100;
    const float Error = .2f;

    // what he does earlier does not belong to the pattern
    const float Before = 150;

    /// <summary>False when something else was asked for.</summary>
    public static bool Run(string[] args)
    {
        if (args is not ["patterns", var city, ..])
            return false;
        var known = Pieces(city);
        foreach (var pattern in Patterns.Rest.Concat(Patterns.Street))
            if (known.Contains(pattern.Name) && (args is [_, _] || args.Contains(pattern.Name)))
                Tell(city, pattern);
        return true;
    }

    static HashSet<string> Pieces(string city)
    {
        using var world = new World(Contents.Catalog);
        Journey.Load(world, city);
        return [.. world.Root.AllBelow<TrackPiece>(hidden: true).Select(static piece => piece.Node.Name)];
    }

    static void Tell(string city, Pattern pattern)
    {
        var mishaps = 0;
        var moves = 0;
        Parallel.For(0, Runs, new() { MaxDegreeOfParallelism = (Environment.ProcessorCount + 1) / 2 }, seed =>
        {
            using var world = new World(Contents.Catalog) { Random = new(seed) };
            var person = new Person(Error, new(seed));
            Journey.Begin(world, city, player: person);
            var runner = Character.Instance;
            var start = Journey.Lay(world, pattern.Name);
            TrackController.Instance.RemovePieceObstacles(start);
            if (seed % 3 > 0)
                Game.Instance.CharacterState!.HandleSwipe(seed % 3 == 1 ? SwipeDir.Left : SwipeDir.Right);
            world.RunUntil(() => runner.z > start - Before);
            var before = person.Moves.Count;
            world.RunUntil(() => runner.z > start + pattern.Length || person.Mishaps.Count > 0);
            Interlocked.Add(ref mishaps, Math.Min(1, person.Mishaps.Count));
            Interlocked.Add(ref moves, person.Moves.Count - before);
        });
        Console.WriteLine($"{mishaps,3} of {Runs}, {moves / (float)Runs:0.0} moves: {pattern.Name}, which says {pattern.Difficulty}");
    }
}
