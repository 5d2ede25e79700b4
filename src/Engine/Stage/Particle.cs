namespace Engine;

/// <summary>One of the small things that <see cref="Particles"/> sends out.</summary>
public record struct Particle
{
    /// <summary>In the space of <see cref="Particles.Space"/>.</summary>
    public Vector3 Position;
    public Vector3 Velocity;
    public float Age;
    public float Life;
    public float Size;

    /// <summary>Degrees about its axis.</summary>
    public float Turn;

    /// <summary>Degrees that it turns in a second.</summary>
    public float Spin;
    public Vector3 Axis;
    public Vector4 Tint;
}
