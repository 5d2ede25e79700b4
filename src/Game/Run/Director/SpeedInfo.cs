namespace Laneway;

/// <summary>How the speed of a run grows.</summary>
public record struct SpeedInfo()
{
    /// <summary>At the start of a run.</summary>
    public float min = 110;
    public float max = 220;

    /// <summary>Seconds until <see cref="max"/> is reached.</summary>
    public float rampUpDuration = 200;

    /// <summary>Whether a second ramp follows.</summary>
    public bool advanced_enable;
    public float advanced_max;
    public float advanced_rampUpDuration;
}
