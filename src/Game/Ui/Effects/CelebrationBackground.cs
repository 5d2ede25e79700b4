/*
 * Build stacks rays, a halo and glitter, and hands out the component that drives them. Shine moves
 * Light to a new value over real time, and Light passes it on to the three parts. The rays turn by
 * themselves in Step.
 */
namespace Laneway;

/// <summary>Turning rays, a halo and glitter behind what is celebrated. They light up or fade.</summary>
public sealed class CelebrationBackground : Component
{
    const float DegreesASecond = 14;
    const float Beams = .75f;

    /// <summary>For rays of this size.</summary>
    const float Usual = 1000;

    static readonly Emitter glitter = new()
    {
        Rate = 18,
        Loop = true,
        Life = (1.4f, 2.4f),
        Speed = (90, 240),
        Spread = 16,
        Room = new(330, 260, 0),
        Spin = (30, 140),
        Size = (12, 30),
        Sizes = [0, 1, .6f, 0],
        Mesh = Art.Bits.Star(0xFFE58A),
    };

    Node backgroundRoot = null!;

    /// <summary>Where the glitter comes from.</summary>
    Node celebrationCloner = null!;
    Sprite beams = null!;
    Sprite halo = null!;

    /// <summary>From 0, dark, to 1.</summary>
    public float Light
    {
        get;
        // The initial 1 goes straight to the backing field and not through here, where the parts
        // would still be null; Build gives the rays their matching alpha.
        set
        {
            field = value;
            beams.Alpha = Beams * value;
            halo.Alpha = value;
            celebrationCloner.Active = value > 0;
        }
    } = 1;

    public void Shine(float light, float seconds)
    {
        // A fade still under way ends here, or both would write Light; the new one starts from
        // where it stopped.
        StopRoutines();
        StartRoutine(myTween.RealtimeTo(seconds, Light, light, share => Light = share));
    }

    /// <summary>Glitter rises, or else it falls.</summary>
    public void InvertParticlesDirection(bool falls) => celebrationCloner.LocalRotation = Angles.ToQuaternion(new(0, 0, falls ? 180 : 0));

    /// <summary>For somebody who cannot wait.</summary>
    public void SetParticleAnimationSpeed(float speed) => celebrationCloner.Get<Particles>()!.Speed = speed;

    /// <summary>
    /// The angle comes from the clock and not from the last frame: after 30 s it is 420 % 360, or
    /// 60 degrees.
    /// </summary>
    protected override void Step() =>
        backgroundRoot.LocalRotation = Angles.ToQuaternion(new(0, 0, (float)(Clock.RealNow * DegreesASecond % 360)));

    public static Node Build(out CelebrationBackground background, Vector3 at, float size)
    {
        background = new();
        var made = background;
        made.backgroundRoot = Kit.Box(out made.beams, "rays", default, new(size));
        made.beams.Color = Tint.Of(0xFFE98A, Beams);
        made.celebrationCloner = new("Glitter") { new Particles(glitter) };
        // The glitter is laid out for 1000, so a size of 500 gives a scale of .5.
        made.celebrationCloner.LocalScale = new(size / Usual);
        return new("Background", at)
        {
            made, made.backgroundRoot, Kit.Box(out made.halo, "halo", default, new(size * .69f)), made.celebrationCloner,
        };
    }
}
