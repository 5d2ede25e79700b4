using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Things in the lanes cast shadows of a few triangles, almost each another: they are put together and drawn at once.</summary>
public sealed partial class DrawList
{
    /// <summary>The most corners that are put together; what comes later is drawn by itself.</summary>
    public const int MostShadows = 3 * 1024;

    const int Simple = 3 * 64;
    readonly List<Vertex> shadows = new(MostShadows);

    /// <summary>Corners of triangles, counted from the eye.</summary>
    public ReadOnlySpan<Vertex> Shadows => CollectionsMarshal.AsSpan(shadows);

    bool Joins(Mesh mesh, Pass pass, MaterialLook look) =>
        pass == Pass.Shadow && mesh.Indices.Length <= Simple && shadows.Count + mesh.Indices.Length <= MostShadows && look == MaterialLook.Plain;

    void Join(Mesh mesh, in Place place, Vector4 tint)
    {
        foreach (var index in mesh.Indices)
        {
            ref readonly var corner = ref mesh.Vertices[index];
            shadows.Add(corner with { Position = place.Of(corner.Position), Color = corner.Color * tint });
        }
    }
}
