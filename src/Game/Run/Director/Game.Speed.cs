namespace Laneway;

public sealed partial class Game
{
    public SpeedInfo speed = new();

    /// <summary>What a board with speed reaches.</summary>
    public float superSpeed = 260;

    /// <summary>What the speed curve gives now.</summary>
    public float currentLevelSpeed = 30;

    /// <summary>The board's own speed.</summary>
    public float currentHelmLevelSpeed;

    /// <summary>The board's speed when the ramp began.</summary>
    public float initHelmLevelSpeed;

    /// <summary>When the board's ramp began.</summary>
    public double internalHelmStartTime;

    float _currentSpeed;

    /// <summary>What the movement states move with; a fast board overrules what they set.</summary>
    public float currentSpeed
    {
        get => IsBoardFast && currentHelmLevelSpeed > currentLevelSpeed ? currentHelmLevelSpeed : _currentSpeed;
        set => _currentSpeed = value;
    }

    /// <summary>1 at the start of a run.</summary>
    public float NormalizedGameSpeed => currentSpeed / speed.min;

    static bool IsBoardFast => Helmet.Instance is { IsActive: true, UseSpeed: true };

    /// <summary>The speed after so many seconds.</summary>
    public static float Speed(float time, SpeedInfo info)
    {
        if (time < info.rampUpDuration)
            return info.min + (info.max - info.min) * time / info.rampUpDuration;
        if (!info.advanced_enable)
            return info.max;
        var more = time - info.rampUpDuration;
        return more < info.advanced_rampUpDuration
            ? info.max + (info.advanced_max - info.max) * more / info.advanced_rampUpDuration
            : info.advanced_max;
    }

    /// <summary>A board with speed takes one second to its top speed.</summary>
    void StepBoardSpeed()
    {
        var time = (float)(Clock.Now - internalHelmStartTime);
        if (IsBoardFast)
            currentHelmLevelSpeed = float.Lerp(initHelmLevelSpeed, superSpeed, Math.Min(time, 1));
        else if (!Helmet.Instance.IsActive && currentHelmLevelSpeed > currentLevelSpeed)
        {
            var slower = float.Lerp(currentLevelSpeed, currentHelmLevelSpeed, time);
            currentHelmLevelSpeed = Math.Max(currentLevelSpeed, Math.Min(slower, initHelmLevelSpeed));
        }
    }

    void GetRemoteConfigSpeedCurve() =>
        speed = SpeedCurveInfo.Parse(VantuSdk.Instance.GetVantuRemoteConfigString("speed_curve")).From(speed);
}
