namespace Laneway;

/// <summary>A turn of the wheel: it gathers speed, runs and brakes. Where it is depends on the time alone, not on the frames.</summary>
/// <param name="way">Degrees to its end.</param>
public readonly struct WheelSpin(float way, float velocity, float acc, float dec)
{
    readonly float speeding = velocity / acc;
    readonly float braking = velocity / dec;

    /// <summary>Seconds at full speed.</summary>
    float Running => (way - velocity * (speeding + braking) / 2) / velocity;

    public float Seconds => speeding + Running + braking;

    /// <summary>Degrees that it has turned.</summary>
    public float TurnedAt(float time)
    {
        var left = Seconds - time;
        return left <= 0 ? way
            : time < speeding ? acc * time * time / 2
            : left < braking ? way - dec * left * left / 2
            : velocity * (time - speeding / 2);
    }

    /// <summary>The share of its full speed.</summary>
    public float SpeedAt(float time) => Math.Clamp(Math.Min(time / speeding, (Seconds - time) / braking), 0, 1);
}
