using Gallery;

namespace Bench;

/// <summary>
/// How long people last, how many moves each half minute takes, and where runs end. Half of them should last a minute at first, later two
/// or three, then more.
/// </summary>
static class RunLengths
{
    const int Runs = 100;
    const int Longest = 900;
    const int Deadliest = 5;
    const int HalfMinute = 30;

    /// <summary>Beginners, people with practice, and steady hands, by their errors in seconds.</summary>
    static readonly float[] errors = [.25f, .15f, .1f];

    /// <summary>False when something else was asked for.</summary>
    public static bool Run(string[] args)
    {
        if (args is not ["pace", ..])
            return false;
        foreach (var city in args is [_] ? ["Paris", "Bangkok", "NewYork", "Candy"] : args[1..])
            foreach (var error in errors)
                Tell(city, error);
        return true;
    }

    static void Tell(string city, float error)
    {
        var runs = new (float Seconds, string End, int[] Moves)[Runs];
        Parallel.For(
            0, Runs, new() { MaxDegreeOfParallelism = (Environment.ProcessorCount + 1) / 2 }, seed => runs[seed] = Play(city, error, seed));
        Array.Sort(runs, static (one, other) => one.Seconds.CompareTo(other.Seconds));
        var ends = runs.CountBy(static run => run.End).OrderByDescending(static end => end.Value).Take(Deadliest);
        Console.WriteLine($"{city,-8} {error * 1000,3} ms: "
            + $"{runs[Runs / 4].Seconds,3:0} {runs[Runs / 2].Seconds,3:0} {runs[Runs * 3 / 4].Seconds,3:0} s; "
            + $"moves {string.Join(' ', Enumerable.Range(0, runs[Runs / 2].Moves.Length).Select(MovesIn))}; "
            + string.Join(", ", ends.Select(static end => $"{end.Value} {end.Key}")));

        string MovesIn(int half) => $"{runs.Where(run => run.Moves.Length > half).Average(run => run.Moves[half]):0}";
    }

    static (float Seconds, string End, int[] Moves) Play(string city, float error, int seed)
    {
        using var world = new World(Contents.Catalog) { Random = new(seed) };
        var person = Journey.Begin(world, city, player: new Person(error, new(seed)));
        var game = Game.Instance;
        var runner = Character.Instance;
        var moves = new List<int>();
        for (person.Moves.Clear(); !game.isDead && game.GetDuration() < Longest; world.Step())
            if (game.GetDuration() > HalfMinute * (moves.Count + 1))
            {
                moves.Add(person.Moves.Count);
                person.Moves.Clear();
            }
        var piece = TrackController.Instance.activeTrackPieces.FindLast(piece => piece.Node.Position.Z <= runner.z);
        return (game.GetDuration(), game.isDead ? piece!.Node.Name : "alive", [.. moves]);
    }
}
