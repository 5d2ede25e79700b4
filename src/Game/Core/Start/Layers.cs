namespace Laneway;

/// <summary>What the layer numbers of objects mean.</summary>
public static class Layers
{
    /// <summary>Floors, roofs to run on, and helper volumes.</summary>
    public const int Default = 0;

    /// <summary>Glows, which need not be seen from afar.</summary>
    public const int TransparentFX = 1;

    /// <summary>Obstacles that throw the runner back into his lane and never end the run.</summary>
    public const int HitBounceOnly = 8;

    /// <summary>Things that a board keeps; the runner passes them.</summary>
    public const int KeepOnHelmet = 9;

    public const int Obstacle = 10;

    /// <summary>The runner's contact capsule.</summary>
    public const int Character = 11;

    /// <summary>Houses and trees, which are never cleared away.</summary>
    public const int Scenery = 16;

    public const int LoadScreenLayer = 19;
    public const int _2DGUI = 20;
    public const int CELEBRATION = 21;

    /// <summary>Models in the menus.</summary>
    public const int _3DGUI = 22;
}
