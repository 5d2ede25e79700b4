using System.Runtime.InteropServices;

namespace Engine;

/// <summary>
/// Shadows, ramps, birds: what has few triangles comes in so many kinds that it is put together and drawn at once, one draw for a pass.
/// </summary>
public sealed partial class DrawList
{
    /// <summary>The most corners that are put together; what comes later is drawn by itself.</summary>
    public const int MostJoined = 3 * 1024;

    const int Simple = 3 * 64;

    // what stands in the interface may be cut off
    bool isStage;
    readonly List<Vertex>[] joined = [.. Enum.GetValues<Pass>().Select(_ => new List<Vertex>())];

    /// <summary>Corners of triangles, counted from the eye.</summary>
    public ReadOnlySpan<Vertex> Joined(Pass pass) => CollectionsMarshal.AsSpan(joined[(int)pass]);

    bool Joins(ModelPart part, Mesh mesh, MaterialLook look) =>
        isStage
        && part is { Pass: Pass.Solid or Pass.Shadow, Repeats: false }
        && mesh.Indices.Length <= Simple
        && joined[(int)part.Pass].Count + mesh.Indices.Length <= MostJoined
        && look == MaterialLook.Plain;

    void Join(Mesh mesh, Pass pass, in Place place, Vector4 tint)
    {
        foreach (var index in mesh.Indices)
        {
            ref readonly var corner = ref mesh.Vertices[index];
            joined[(int)pass].Add(
                corner with
                {
                    Position = place.Of(corner.Position),
                    Normal = place.Of(corner.Normal) - place.Of(default),
                    Color = corner.Color * tint,
                });
        }
    }
}
