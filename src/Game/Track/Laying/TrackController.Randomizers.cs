/*
 * Walks the tree below a node to settle what exists, then switches the chosen nodes on over
 * several frames. Spawn slots can be held back until the rest is on. Lay waits for all of it
 * before it activates the piece's objects.
 */
namespace Laneway;

partial class TrackController
{
    const int NodesPerFrame = 4;

    /// <summary>Lets everything below a node choose anew what exists, then switches that on, a few things a frame.</summary>
    public static Steps PerformRecursiveRandomizer(Node root, bool deferSpawnSlots)
    {
        List<Node> visited = [root];
        List<(Node node, float z)> chosen = [];
        List<(SpawnUpgrade slot, float z)> slots = [];
        // The list grows while it is walked, so the loop goes by index; a foreach would throw.
        for (var i = 0; i < visited.Count; i++)
        {
            var node = visited[i];
            if (deferSpawnSlots && node.Get<SpawnUpgrade>() is { } slot)
            {
                slots.Add((slot, node.Position.Z));
                continue;
            }
            node.Get<SelectorOffset>()?.ChooseRandomOffset();
            chosen.Add((node, node.Position.Z));
            if (node.Get<Randomizer>() is { } randomizer)
                randomizer.PerformRandomizer(visited);
            else
                visited.AddRange(node.Children);
        }
        // False sorts before true, so scenery comes last, and within each group the smallest z
        // comes first.
        chosen.Sort(static (one, other) =>
            (one.node.Layer == Layers.Scenery, one.z).CompareTo((other.node.Layer == Layers.Scenery, other.z))
        );
        for (var i = 0; i < chosen.Count; i++)
        {
            // Ten nodes take three frames: 4, 4 and 2.
            if (i > 0 && i % NodesPerFrame == 0)
                yield return Wait.Frame;
            chosen[i].node.Active = true;
        }
        root.Get<TrackPiece>()?.hideFade();
        // the track decides which power-ups come by what lies before them
        slots.Sort(static (one, other) => one.z.CompareTo(other.z));
        visited.Clear();
        foreach (var (slot, _) in slots)
            slot.PerformRandomizer(visited);
        foreach (var node in visited)
            node.Active = true;
    }
}
