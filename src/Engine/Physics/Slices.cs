namespace Engine;

/// <summary>Finds colliders by place. A street is long and narrow, so they hang together in slices along z.</summary>
sealed class Slices
{
    const float Length = 32;

    // a ring: slices so far apart that they share a number are told apart by the bounds
    const int Count = 64;

    // the first collider of each; the last slice is for all that is longer than one
    readonly Collider?[] slices = new Collider?[Count + 1];

    static int Number(float z) => (int)MathF.Floor(z / Length);

    public void Put(Collider collider, in Bounds bounds)
    {
        collider.Place = bounds;
        var slice = bounds.Size.Z > Length ? Count : Number(bounds.Center.Z) & (Count - 1);
        if (collider.Slice == slice)
            return;
        Remove(collider);
        collider.Slice = slice;
        collider.Next = slices[slice];
        collider.Next?.Previous = collider;
        slices[slice] = collider;
    }

    public void Remove(Collider collider)
    {
        if (collider.Slice < 0)
            return;
        if (collider.Previous is { } previous)
            previous.Next = collider.Next;
        else
            slices[collider.Slice] = collider.Next;
        collider.Next?.Previous = collider.Previous;
        collider.Slice = -1;
        collider.Next = null;
        collider.Previous = null;
    }

    public void Find(in Bounds place, List<Collider> found)
    {
        var from = Number(place.Min.Z - Length / 2);
        var to = Number(place.Max.Z + Length / 2);
        for (var i = from; i <= to && i < from + Count; i++)
            Find(slices[i & (Count - 1)], place, found);
        Find(slices[Count], place, found);
    }

    static void Find(Collider? first, in Bounds place, List<Collider> found)
    {
        for (var collider = first; collider is not null; collider = collider.Next)
            if (collider.Place.Meets(place))
                found.Add(collider);
    }
}
