/*
 * Lays pieces of track in a bare world and checks what their randomizers leave active. Each test
 * builds one piece, passes it to Lay, which starts the recursive randomizer as a routine and runs
 * the world until it has had time to act, and then reads the result from the nodes' own active
 * flags through There. One test leaves chance free and collects results over many rounds, the
 * other fixes it with First so that position alone decides.
 */
namespace Tests;

/// <summary>What exists on a piece of track is chosen anew each time it is laid.</summary>
public sealed class RandomizerTests
{
    /// <summary>The first of all places in the sequence.</summary>
    sealed class First : Random
    {
        /// <summary>
        /// Only this overload is replaced; choices made through other methods of Random stay
        /// random.
        /// </summary>
        public override int Next(int end) => 0;
    }

    static void Lay(World world, Node piece)
    {
        world.StartRoutine(TrackController.PerformRecursiveRandomizer(piece, deferSpawnSlots: true));
        world.Run(.5f);
    }

    static string There(Node[] things) => string.Concat(things.Where(static thing => thing.Active).Select(static thing => thing.Name));

    [Fact]
    public void OneOfSeveralThingsIsThereInOneOfTheAllowedLanes()
    {
        using var world = new World();
        Node[] things = [new("A") { new Node("Below") }, new("B"), new("C")];
        Node[] targets = [new("D"), new("E")];
        var piece = world.Add(new Node("Piece")
        {
            new SelectorOffset { randomOffsets = new() { mid = false } },
            new Node("One") { new RandomizerOne(), things },
            new Node("Target") { new RandomizerTarget { Targets = [.. targets] }, targets },
        });
        HashSet<string> seen = [];
        // The same piece is laid again and again. With equal odds, one of three things would be
        // missed in all sixty rounds with a chance of (2/3)^60, far below one in a billion.
        for (var i = 0; i < 60; i++)
        {
            Lay(world, piece);
            seen.UnionWith([FormattableString.Invariant($"{piece.LocalPosition.X}"), There(things), There(targets)]);
        }
        // There joins names, so two things active at once would add an entry such as "AB", and
        // none would add an empty one. A "0" is absent because the middle lane is switched off.
        Assert.Equal(["-20", "20", "A", "B", "C", "D", "E"], seen.Order(StringComparer.Ordinal));
    }

    [Theory]
    [InlineData(0, "0")]
    [InlineData(2999, "0")]
    [InlineData(3100, "1")]
    [InlineData(5900, "1")]
    [InlineData(12_000, "0")]
    [InlineData(15_000, "")] // the fifth of four
    [InlineData(63_000, "0")]
    public void AStreetKeepsItsLookForAWhile(float z, string expected)
    {
        using var world = new World { Random = new First() };
        Node[] looks = [new("0"), new("1"), new("2"), new("3")];
        var piece = world.Add(new Node("Piece", at: new(0, 0, z)) { new RandomizerHold { children = looks }, looks });
        RandomizerHold.Initialize();
        Lay(world, piece);
        Assert.Equal(expected, There(looks));
    }
}
