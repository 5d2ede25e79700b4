namespace Engine;

/// <summary>Sun, sky, fog and bend of one place; the values are those of the sunny city.</summary>
public sealed record Daylight
{
    public Vector3 SkyTop { get; init; } = new(.184f, .561f, .910f);
    public Vector3 SkyMiddle { get; init; } = new(.486f, .776f, .961f);

    /// <summary>The lowest sky, and the colour in which all far things end.</summary>
    public Vector3 Horizon { get; init; } = new(1, .914f, .788f);

    /// <summary>Degrees above eye level at which the sky begins; below 0 because the world bends down.</summary>
    public float SkyFoot { get; init; } = -9.5f;

    /// <summary>Degrees above eye level from which on the sky has its top colour.</summary>
    public float SkyCrown { get; init; } = 21;

    /// <summary>Towards the sun.</summary>
    public Vector3 SunDirection { get; init; } = new(-.5f, .74f, -.52f);
    public Vector3 SunColor { get; init; } = new(.82f, .71f, .48f);
    public Vector3 SkyLight { get; init; } = new(.46f, .54f, .76f);
    public Vector3 GroundLight { get; init; } = new(.88f, .72f, .70f);
    public Vector3 RimColor { get; init; } = new(1, .95f, .8f);
    public float RimStrength { get; init; } = .55f;

    public float FogNear { get; init; } = 150;
    public float FogFar { get; init; } = 730;
    public float FogPower { get; init; } = 1.15f;
    public float FogMax { get; init; } = 1;

    /// <summary>How fast the world sinks from <see cref="BendStart"/> on, in units per square unit.</summary>
    public float Bend { get; init; } = 1.1e-4f;
    public float BendStart { get; init; } = 60;

    /// <summary>How fast it turns to the right from there on.</summary>
    public float BendAside { get; init; }

    /// <summary>Below the ground: the global sky colours do not reach it, and it keeps its own light.</summary>
    public bool Underground { get; init; }

    /// <summary>Multiplies the colours of what stands behind the world.</summary>
    public Vector3 Backdrop { get; init; } = Vector3.One;

    /// <summary>On the way from one place to another; it is the light of the first as to <see cref="Underground"/>.</summary>
    public static Daylight Between(Daylight a, Daylight b, float share) =>
        a with
        {
            SkyTop = Vector3.Lerp(a.SkyTop, b.SkyTop, share),
            SkyMiddle = Vector3.Lerp(a.SkyMiddle, b.SkyMiddle, share),
            Horizon = Vector3.Lerp(a.Horizon, b.Horizon, share),
            SkyFoot = float.Lerp(a.SkyFoot, b.SkyFoot, share),
            SkyCrown = float.Lerp(a.SkyCrown, b.SkyCrown, share),
            SunDirection = Vector3.Lerp(a.SunDirection, b.SunDirection, share),
            SunColor = Vector3.Lerp(a.SunColor, b.SunColor, share),
            SkyLight = Vector3.Lerp(a.SkyLight, b.SkyLight, share),
            GroundLight = Vector3.Lerp(a.GroundLight, b.GroundLight, share),
            RimColor = Vector3.Lerp(a.RimColor, b.RimColor, share),
            RimStrength = float.Lerp(a.RimStrength, b.RimStrength, share),
            FogNear = float.Lerp(a.FogNear, b.FogNear, share),
            FogFar = float.Lerp(a.FogFar, b.FogFar, share),
            FogPower = float.Lerp(a.FogPower, b.FogPower, share),
            FogMax = float.Lerp(a.FogMax, b.FogMax, share),
        };

    /// <summary>
    /// The same place as the game's global values leave it. Their sky colours replace those of the place; the darker they are
    /// against them, the less light there is, so a tunnel is dark without a light of its own.
    /// </summary>
    internal Daylight Under(Material globals)
    {
        var top = Color("_SkyGradientTopColor", SkyTop);
        var foot = Color("_SkyGradientBottomColor", Horizon);
        var rate = Math.Min(1, Vector3.Dot(top + foot, Vector3.One) / Math.Max(.01f, Vector3.Dot(SkyTop + Horizon, Vector3.One)));
        var light = .4f + .6f * rate;
        var bend = globals.Has("_Distort") ? globals["_Distort"].Vector : new(BendAside, Bend, 0, 0);
        return this with
        {
            SkyTop = top,
            SkyMiddle = SkyMiddle * rate,
            Horizon = foot,
            SkyFoot = SkyFoot + globals["_SkyGradientOffset"],
            SunColor = SunColor * light,
            SkyLight = SkyLight * light,
            GroundLight = GroundLight * light,
            Backdrop = Color("_FogSilhouetteColor", Vector3.One) * Backdrop,
            Bend = bend.Y,
            BendAside = bend.X,
        };

        Vector3 Color(string name, Vector3 own) => globals.Has(name) && !Underground ? globals[name].Vector.AsVector3() : own;
    }
}
