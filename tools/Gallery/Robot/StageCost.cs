namespace Gallery;

/// <summary>What the stage of a picture takes: a machine without graphics hardware must keep up, too.</summary>
sealed class StageCost(World world)
{
    public const int MostTriangles = 65_000;

    // the interface is one more
    public const int MostDraws = 39;

    static readonly Pass[] passes = Enum.GetValues<Pass>();
    readonly DrawList seen = new();

    public int Triangles { get; private set; }
    public int Draws { get; private set; }
    public bool IsFair => Triangles <= MostTriangles && Draws <= MostDraws;

    public void Look()
    {
        seen.Gather(CharacterCamera.Instance.Camera);
        Triangles = 0;
        Draws = seen.Trails.Count;
        foreach (var pass in passes)
        {
            var corners = seen.Joined(pass).Length;
            Triangles += corners / 3;
            Draws += Math.Sign(corners);
            foreach (var batch in seen[pass])
            {
                Triangles += batch.Triangles;
                Draws++;
            }
        }
    }

    /// <summary>Where the runner is, and what is in the picture, the dearest first.</summary>
    public string Tell()
    {
        var owners = new Dictionary<Mesh, string>();
        foreach (var renderer in world.Root.AllBelow<Renderer>())
            foreach (var part in renderer.Model?.Parts ?? [])
            {
                owners.TryAdd(part.Mesh, PathOf(renderer.Node));
                if (part.Far is { } far)
                    owners.TryAdd(far, PathOf(renderer.Node) + ", far");
            }
        var parts = passes.SelectMany(pass => seen[pass].Select(batch => (batch.Triangles, Line:
            $"{batch.Triangles,7} {batch.Copies.Length,3} x {owners.GetValueOrDefault(batch.Mesh, "particles")}, {pass}")));
        var city = TrackController.Instance.GetCurrentCity()?.sceneName;
        return $"""
            {Triangles} triangles, {Draws} draws in {city} at {Character.Instance.z:0}, {Game.Instance.CharacterState?.GetType().Name}
            {string.Join('\n', parts.OrderByDescending(static part => part.Triangles).Select(static part => part.Line))}
            """;
    }

    static string PathOf(Node node) => node.Parent is { Parent: { } above } parent ? $"{above.Name}/{parent.Name}/{node.Name}" : node.Name;
}
