namespace Engine;

/// <summary>A mesh with all the places where a camera sees it, or one figure with its bones.</summary>
public sealed class Batch
{
    readonly List<Place> places = [];

    public required Mesh Mesh { get; init; }

    /// <summary>One for each copy; of a figure one for each bone.</summary>
    public ReadOnlySpan<Place> Places => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(places);
    public bool Skinned { get; init; }
    public int Triangles => Mesh.Triangles * (Skinned ? 1 : places.Count);

    internal void Add(Place place) => places.Add(place);

    internal void Clear() => places.Clear();
}
