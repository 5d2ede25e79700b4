namespace Laneway;

/// <summary>What the layer numbers of objects mean.</summary>
public static class Layers
{
    /// <summary>Floors, roofs to run on, and helper volumes.</summary>
    public const int Default = 0;

    /// <summary>Obstacles that throw the runner back into his lane and never end the run.</summary>
    public const int HitBounceOnly = 8;

    /// <summary>Things that a board keeps; the runner passes them.</summary>
    public const int KeepOnHelmet = 9;

    public const int Obstacle = 10;

    /// <summary>The runner's contact capsule.</summary>
    public const int Character = 11;

    /// <summary>Houses and trees, which are never cleared away.</summary>
    public const int Scenery = 16;
}
