namespace Engine;

/// <summary>A mesh of a <see cref="Model"/>, with a simpler one for far away. Parts outside the view are not drawn.</summary>
public sealed record ModelPart(Pass Pass, Mesh Mesh, Mesh? Far = null)
{
    /// <summary>From here on nobody can tell the simpler mesh of most things from the other.</summary>
    public const float FarAway = 190;

    /// <summary>The distance from which on the simpler mesh is drawn.</summary>
    public float SimplerFrom { get; init; } = FarAway;

    /// <summary>
    /// Its two ends fit together. The x of its material's "_MainTex" slides it along by so many of its lengths, and what leaves on
    /// the right comes in on the left.
    /// </summary>
    public bool Repeats { get; init; }

    /// <summary>Nothing of it is nearer to x 0 than this, so one can look through between its two sides.</summary>
    public float Hollow { get; init; }

    /// <summary>Other things hide it from eyes that are not so high.</summary>
    public float SeenFrom { get; init; }

    /// <summary>Not drawn while the eye is in it or close above it, where nothing else could be seen.</summary>
    public bool StepsAside { get; init; }
}
