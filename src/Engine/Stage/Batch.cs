using System.Runtime.InteropServices;

namespace Engine;

/// <summary>What is drawn at once: a mesh at all places where a camera sees it, or one figure.</summary>
public sealed class Batch(Mesh mesh)
{
    readonly List<Copy> copies = [];
    readonly List<Place> bones = [];

    public Mesh Mesh { get; } = mesh;
    public MaterialLook Look { get; internal set; } = MaterialLook.Plain;
    public ReadOnlySpan<Copy> Copies => CollectionsMarshal.AsSpan(copies);

    /// <summary>Where the bones of a figure are; empty for rigid meshes.</summary>
    public ReadOnlySpan<Place> Bones => CollectionsMarshal.AsSpan(bones);
    public int Triangles => Mesh.Triangles * copies.Count;

    /// <summary>What lies behind it shows through.</summary>
    public bool IsClear { get; private set; }

    /// <summary>Distance of the nearest copy.</summary>
    internal float Near { get; private set; }

    /// <summary>For how many steps nobody has seen it.</summary>
    internal int Unseen { get; private set; }

    internal void Add(in Copy copy, float distance)
    {
        Near = copies.Count == 0 ? distance : Math.Min(Near, distance);
        IsClear = copy.Tint.W < 1 || copies.Count > 0 && IsClear;
        copies.Add(copy);
        Unseen = 0;
    }

    internal void AddBone(in Place place) => bones.Add(place);

    internal void Clear(int steps)
    {
        copies.Clear();
        bones.Clear();
        Unseen += steps;
    }
}
