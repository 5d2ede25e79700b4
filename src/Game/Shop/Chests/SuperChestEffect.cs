/*
 * Runs the particles and the glow of a chest. Wake gives the glow renderers materials of their own
 * and notes their tints. StartEffect and StopEffect switch the particles at once but only set a
 * goal for the glow; Step moves glowAniFactor towards it, and Glow turns that into a tint.
 */
namespace Laneway;

/// <summary>Sparks and light around a precious chest; the light comes and goes softly.</summary>
public sealed class SuperChestEffect : Component
{
    const string TintColor = "_TintColor";
    const float FadeSeconds = 2;

    public Particles[] particleSystems = [];
    public Renderer[] glowRenderers = [];

    /// <summary>
    /// Shares its index with glowBaseColors and glowRenderers.
    /// </summary>
    Material[] glowMaterials = [];
    Vector4[] glowBaseColors = [];
    /// <summary>
    /// Runs evenly from 0 to 1; the softness comes in Glow.
    /// </summary>
    float glowAniFactor;
    bool glowShouldBeOn;

    public bool isRendering { get; private set; }

    protected override void Wake()
    {
        foreach (var particles in particleSystems)
            particles.Auto = false;
        // others may show the same models
        glowMaterials = [.. glowRenderers.Select(static glow => glow.Materials[0].Copy("glow"))];
        // Must be read before the first Glow, which overwrites the tint.
        glowBaseColors = [.. glowMaterials.Select(static material => material[TintColor].Vector)];
        for (var i = 0; i < glowRenderers.Length; i++)
            glowRenderers[i].Materials = [glowMaterials[i]];
        // The factor is 0, so this darkens the glow. Step would not do it, as it returns when the
        // goal is already reached.
        Glow();
    }

    protected override void Step()
    {
        var end = glowShouldBeOn ? 1 : 0;
        if (glowAniFactor == end)
            return;
        // The clamp lands exactly on 0 or 1, which the comparison above relies on. A change of
        // goal halfway turns back from .5 and takes one second, without a jump.
        glowAniFactor = Math.Clamp(glowAniFactor + (glowShouldBeOn ? 1 : -1) * Clock.RealDelta / FadeSeconds, 0, 1);
        Glow();
    }

    void Glow()
    {
        // Half a cosine wave, slow at both ends: .25 gives about .15, .5 gives .5, and 1 gives 1.
        var share = (1 - MathF.Cos(MathF.PI * glowAniFactor)) / 2;
        for (var i = 0; i < glowMaterials.Length; i++)
            glowMaterials[i][TintColor] = glowBaseColors[i] * share;
    }

    public void StartEffect()
    {
        if (isRendering)
            return;
        isRendering = true;
        glowShouldBeOn = true;
        foreach (var particles in particleSystems)
            particles.Play();
    }

    public void StopEffect()
    {
        // Already false while the light still fades, for up to two seconds.
        isRendering = false;
        glowShouldBeOn = false;
        foreach (var particles in particleSystems)
            particles.Stop();
    }

    /// <summary>Begins as if it had been going for so many seconds.</summary>
    public void FastForwardEffect(int seconds)
    {
        // Moves only the particles on; the glow keeps its own pace.
        foreach (var particles in particleSystems)
            particles.Ahead(seconds);
    }

    public void SetVisible(bool visible) => Node.Active = visible;

    /// <summary>The template "Prefabs/chests/superChestEffect", as large as a chest and around its foot.</summary>
    public static Node Build()
    {
        var rising = new Particles(new()
        {
            Rate = 16,
            Loop = true,
            Life = (1.1f, 2.2f),
            Speed = (3, 8),
            Spread = 24,
            Room = new(8.5f, 1, 2),
            Size = (.35f, 1.1f),
            Sizes = [0, 1, .8f, 0],
            Tints = [Tint.Of(0xFFF3A8), Tint.Of(0xFFD24A), Tint.Of(0xE3C2FF)],
        });
        var light = new Renderer("Models/Chests/Light");
        return new("SuperChestEffect")
        {
            new SuperChestEffect { particleSystems = [rising], glowRenderers = [light] },
            new Node("Sparks") { rising },
            new Node("Light") { light },
        };
    }
}
