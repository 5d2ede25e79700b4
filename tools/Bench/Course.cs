using Gallery;

namespace Bench;

/// <summary>Patterns of a city one after the other, with free street between them.</summary>
sealed class Course : IDisposable
{
    const float Ahead = 900;
    const float StartSpeed = 110;
    const float LongAfter = 1000;

    readonly World world;
    readonly Robot player;
    readonly Queue<TrackPiece> free;
    readonly Dictionary<string, List<TrackPiece>> pieces;

    public Course(string city, Robot player, int seed)
    {
        this.player = player;
        world = new(Contents.Catalog) { Random = new(seed) };
        Journey.Begin(world, city, player: player);
        // nothing to be found that changes how he runs
        SpawnUpgradeManager.Instance.SetNextSpawnPositionZ(float.MaxValue / 2);
        Game.Instance.ChangeCurrentSpeed(LongAfter);
        pieces = world.Root.AllBelow<TrackPiece>(hidden: true).GroupBy(static piece => piece.Node.Name)
            .ToDictionary(static alike => alike.Key, static alike => alike.OrderBy(static piece => piece.zSize).ToList());
        free = new(pieces["drift"].Concat(pieces.GetValueOrDefault("stroll") ?? []));
    }

    public bool Has(Pattern pattern) => pieces.ContainsKey(pattern.Name);

    /// <summary>Tells after each pattern how he fared: what happened to him, and how many moves he made.</summary>
    /// <param name="isLast">Each in its longest form at top speed, or in its first one as fast as that is meant for.</param>
    public void Run(IReadOnlyCollection<Pattern> patterns, bool isLast, Action<Pattern, string?, int> tell)
    {
        foreach (var group in patterns.GroupBy(pattern => Stretch(pattern, isLast)).OrderBy(static group => group.Key))
        {
            Game.Instance.speed.max = isLast ? Game.Instance.speed.max : StartSpeed * group.Key;
            var waiting = new Queue<Pattern>(group);
            var laid = new Queue<(Pattern Pattern, float Start, float End)>();
            while (waiting.Count + laid.Count > 0)
            {
                while (TrackController.Instance.trackPieceZ < Character.Instance.z + Ahead)
                    Lay(waiting, laid, isLast);
                Step();
                if (!laid.TryPeek(out var next) || Character.Instance.z > next.Start && Character.Instance.z < next.End)
                    continue;
                if (Character.Instance.z > next.End)
                {
                    laid.Dequeue();
                    tell(next.Pattern, player.Mishaps.FirstOrDefault(), player.Moves.Count);
                }
                player.Mishaps.Clear();
                player.Moves.Clear();
            }
        }
    }

    float Stretch(Pattern pattern, bool isLast) => MathF.Round(Piece(pattern, isLast).zSize / pattern.Length, 2);

    TrackPiece Piece(Pattern pattern, bool isLast) => isLast ? pieces[pattern.Name][^1] : pieces[pattern.Name][0];

    void Lay(Queue<Pattern> waiting, Queue<(Pattern, float, float)> laid, bool isLast)
    {
        var track = TrackController.Instance;
        var rest = free.Dequeue();
        free.Enqueue(rest);
        track.LayTrackPiece(rest);
        if (!waiting.TryDequeue(out var pattern))
            return;
        var start = track.trackPieceZ;
        track.LayTrackPiece(Piece(pattern, isLast));
        laid.Enqueue((pattern, start, track.trackPieceZ));
    }

    /// <summary>Whoever crashes goes on.</summary>
    void Step()
    {
        world.Step();
        if (!Game.Instance.isDead)
            return;
        TrackController.Instance.LayEmptyPieces(Character.Instance.z, Revive.Instance.RemoveObstaclesDistance);
        Revive.Instance.NotifyOnRevive();
        Game.Instance.Revive1();
    }

    public void Dispose() => world.Dispose();
}
