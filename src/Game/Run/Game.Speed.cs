namespace Laneway;

public sealed partial class Game
{
    public SpeedInfo speed = new();

    /// <summary>What a board with speed reaches.</summary>
    public float superSpeed = 260;

    /// <summary>What the speed curve gives now.</summary>
    public float currentLevelSpeed = 30;

    /// <summary>The board's own speed, its speed when the ramp began, and when that was.</summary>
    public float currentHelmLevelSpeed;
    public float initHelmLevelSpeed;
    public double internalHelmStartTime;

    float _currentSpeed;

    /// <summary>What the movement states move with; a fast board overrules what they set.</summary>
    public float currentSpeed
    {
        get =>
            Helmet.Instance is { IsActive: true, useSpeed: true } && currentHelmLevelSpeed > currentLevelSpeed
                ? currentHelmLevelSpeed
                : _currentSpeed;
        set => _currentSpeed = value;
    }

    /// <summary>1 at the start of a run.</summary>
    public float NormalizedGameSpeed => currentSpeed / speed.min;
}
