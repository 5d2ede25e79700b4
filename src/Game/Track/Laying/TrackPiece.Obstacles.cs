/*
 * Clears obstacles by sinking them far below the street, not by switching them off, and remembers
 * their local places. Lay puts them back before the piece's contents are chosen anew.
 */
namespace Laneway;

partial class TrackPiece
{
    /// <summary>So far below the street lies what is not laid.</summary>
    public const float ParkedY = -1000;

    readonly Dictionary<Node, Vector3> hiddenObstacles = [];

    /// <summary>Takes away the obstacles that begin before this z.</summary>
    public void DeactivateObstacles(float maxZ)
    {
        foreach (var child in Node.Children)
            DeactivateObstacles(child, maxZ);
    }

    /// <summary>Puts them back.</summary>
    public void RestoreHiddenObstacles()
    {
        foreach (var (obstacle, place) in hiddenObstacles)
            obstacle.OrNone()?.LocalPosition = place;
        hiddenObstacles.Clear();
    }

    void DeactivateObstacles(Node node, float maxZ)
    {
        // Only a flagged node can sink; its children go down with it, so the search stops there.
        if (node.Get<FlagObject>() is null)
        {
            foreach (var child in node.Children)
                DeactivateObstacles(child, maxZ);
            return;
        }
        var start = node.Get<Collider>() is { } collider ? collider.Bounds.Min.Z : node.Position.Z;
        if (start >= maxZ || node.Layer == Layers.Scenery)
            return;
        // A second call must not record the parked place, so the first entry stays.
        hiddenObstacles.TryAdd(node, node.LocalPosition);
        node.LocalPosition = node.LocalPosition with { Y = ParkedY };
    }
}
