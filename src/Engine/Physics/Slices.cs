using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Finds colliders by place. A street is long and narrow, so they lie in slices along z.</summary>
sealed class Slices
{
    const float Length = 32;

    // a ring: slices so far apart that they share a number are told apart by the bounds
    const int Count = 64;

    // the last one is for all that is longer than a slice
    readonly List<(Bounds Bounds, Collider Collider)>[] slices =
    [
        .. Enumerable.Range(0, Count + 1).Select(_ => new List<(Bounds, Collider)>()),
    ];

    static int Number(float z) => (int)MathF.Floor(z / Length);

    public void Put(Collider collider, in Bounds bounds)
    {
        var slice = bounds.Max.Z - bounds.Min.Z > Length ? Count : Number(bounds.Center.Z) & (Count - 1);
        if (collider.Slice != slice)
        {
            Remove(collider);
            (collider.Slice, collider.Place) = (slice, slices[slice].Count);
            slices[slice].Add(default);
        }
        slices[slice][collider.Place] = (bounds, collider);
    }

    public void Remove(Collider collider)
    {
        if (collider.Slice < 0)
            return;
        var slice = slices[collider.Slice];
        slice[collider.Place] = slice[^1];
        slice[^1].Collider.Place = collider.Place;
        slice.RemoveAt(slice.Count - 1);
        collider.Slice = -1;
    }

    public void Find(in Bounds place, List<Collider> found)
    {
        var (from, to) = (Number(place.Min.Z - Length / 2), Number(place.Max.Z + Length / 2));
        for (var i = from; i <= to && i < from + Count; i++)
            Find(slices[i & (Count - 1)], place, found);
        Find(slices[Count], place, found);
    }

    static void Find(List<(Bounds Bounds, Collider Collider)> slice, in Bounds place, List<Collider> found)
    {
        foreach (ref readonly var thing in CollectionsMarshal.AsSpan(slice))
            if (thing.Bounds.Meets(place))
                found.Add(thing.Collider);
    }
}
