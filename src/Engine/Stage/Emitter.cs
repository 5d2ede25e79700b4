namespace Engine;

/// <summary>How particles are born, fly and fade; lengths are in the units of the object that sends them out.</summary>
public sealed record Emitter
{
    /// <summary>So many a second.</summary>
    public float Rate { get; init; }

    /// <summary>So many at once when it begins, and again in each round of a loop.</summary>
    public int Burst { get; init; }

    /// <summary>Seconds for which it sends.</summary>
    public float Duration { get; init; } = 1;
    public bool Loop { get; init; }

    /// <summary>Begins as if it had been going for a whole life.</summary>
    public bool Warm { get; init; }

    /// <summary>The most that fly at the same time.</summary>
    public int Most { get; init; } = 200;

    public Between Life { get; init; } = 1;
    public Between Speed { get; init; }
    public Between Size { get; init; } = 1;

    /// <summary>The direction in which they start, seen from the object.</summary>
    public Vector3 Towards { get; init; } = Vector3.UnitY;

    /// <summary>Degrees by which they stray from it; 180 is every direction.</summary>
    public float Spread { get; init; }

    /// <summary>Half the size of the box in which they begin.</summary>
    public Vector3 Room { get; init; }

    /// <summary>They begin in a ball that fills the box, not in the box.</summary>
    public bool Round { get; init; }

    /// <summary>Units a second that the speed gains each second.</summary>
    public Vector3 Gravity { get; init; }

    /// <summary>The share of its speed that a particle loses in a second, about.</summary>
    public float Drag { get; init; }

    /// <summary>Degrees a second.</summary>
    public Between Spin { get; init; }

    /// <summary>Colours over the life, in even steps.</summary>
    public Vector4[] Colors { get; init; } = [Vector4.One];

    /// <summary>Each particle gets one of these for good, which multiplies its colour.</summary>
    public Vector4[] Tints { get; init; } = [Vector4.One];

    /// <summary>The share of its size that a particle has over its life, in even steps.</summary>
    public float[] Sizes { get; init; } = [1];

    /// <summary>Draws each as long as its way in so many seconds.</summary>
    public float Stretch { get; init; }

    /// <summary>What flies; a soft disc that faces the camera unless it is something else.</summary>
    public Mesh Mesh { get; init; } = Mesh.SoftDisc;
    public Pass Pass { get; init; } = Pass.Pale;

    /// <summary>
    /// Nearer to the camera they are not seen, or one would fill the picture; at twice the way they have their full size.
    /// </summary>
    public float Near { get; init; }

    /// <summary>They move along with the object instead of staying behind.</summary>
    public bool Follows { get; init; }
}
