namespace Laneway;

/// <summary>Rays and a halo behind what is celebrated. They turn, and light up or fade.</summary>
public sealed class CelebrationBackground : Component
{
    const float DegreesASecond = 14;
    const float Beams = .75f;

    Node backgroundRoot = null!;
    Sprite beams = null!;
    Sprite halo = null!;

    /// <summary>From 0, dark, to 1.</summary>
    public float Light
    {
        get;
        set
        {
            field = value;
            (beams.Alpha, halo.Alpha) = (Beams * value, value);
        }
    } = 1;

    public void Shine(float light, float seconds)
    {
        StopRoutines();
        StartRoutine(myTween.RealtimeTo(seconds, Light, light, share => Light = share));
    }

    protected override void Step() =>
        backgroundRoot.LocalRotation = Angles.ToQuaternion(new(0, 0, (float)(Clock.RealNow * DegreesASecond % 360)));

    public static Node Build(out CelebrationBackground background, Vector3 at, float size)
    {
        var made = background = new();
        made.backgroundRoot = Kit.Box(out made.beams, "rays", default, new(size));
        made.beams.Color = Tint.Of(0xFFE98A, Beams);
        return new("Background", at) { made, made.backgroundRoot, Kit.Box(out made.halo, "halo", default, new(size * .69f)) };
    }
}
