namespace Gallery;

/// <summary>Something solid ahead of the runner; ramps rise along the way.</summary>
readonly record struct Block(float Left, float Right, float Start, float End, float Bottom, float Top, float Rise)
{
    public float TopAt(float z) => Top + Rise * (Math.Clamp(z, Start, End) - Start);

    /// <summary>Null when nothing can run into it.</summary>
    public static Block? Of(Collider thing)
    {
        if (thing.Trigger && thing.Node.Name is not ("bush" or "powerbox" or "lightSignal" or "HitB1Wall"))
            return null;
        var bounds = thing.Bounds;
        var slope = thing.Node.Forward;
        var rise = slope.Z > .01f ? slope.Y / slope.Z : 0;
        // what is inclined reaches from its lower end to its upper one
        var top = bounds.Max.Y - Math.Max(0, rise) * bounds.Size.Z;
        return new(bounds.Min.X, bounds.Max.X, bounds.Min.Z, bounds.Max.Z, rise == 0 ? bounds.Min.Y : -100, top, rise);
    }
}
