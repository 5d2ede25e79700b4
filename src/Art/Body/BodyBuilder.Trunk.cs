namespace Art;

partial class BodyBuilder
{
    /// <summary>Where the top ends, above the hips.</summary>
    float Hem =>
        hip
        + look.Top switch
        {
            _ when look.Skirt > 0 => .12f,
            Top.Coat => -1.5f,
            Top.Dress => -1.7f,
            Top.Tee => .05f,
            Top.Jacket => .12f,
            _ => -.15f,
        };

    /// <summary>The top hangs over the thighs.</summary>
    bool HasTails => Hem < hip - 1;

    /// <summary>Dungarees and vests show the sleeves of what is worn below.</summary>
    Tint ShirtColor => look.Top is Top.Dungarees or Top.Vest ? look.SecondColor : look.TopColor;

    void Trunk()
    {
        On = Bone.Chest;
        var flare = look.Top switch
        {
            _ when look.Skirt > 0 => 1,
            Top.Coat => 1.16f,
            Top.Dress => 1.45f,
            _ => 1,
        };
        var wide = bulk * flare;
        // the seat moves in there
        (float, float, float, float)[] roomy =
            HasTails ? [(hip - .6f, 1.56f * wide + belly * .35f, 1.2f * wide + belly * .65f, belly * .35f)] : [];
        if (HasTails)
            mesh.BoneAt = place => place.Y < hip ? OnLegs(place) : (float)Bone.Chest;
        mesh.Loft(
            16, 2.7f, ShirtColor, .8f, 1.05f,
            [
                (Hem + .6f, 0, 0, 0),
                (Hem, 1.3f * wide + belly * .2f, .92f * wide + belly * .4f, belly * .25f),
                (Hem, 1.5f * wide + belly * .32f, 1.08f * wide + belly * .5f, belly * .25f),
                (Hem + .35f, 1.56f * wide + belly * .32f, 1.14f * wide + belly * .6f, belly * .3f),
                .. roomy,
                (hip + torso * .36f, 1.47f * bulk + belly * .42f, 1.1f * bulk + belly * .75f, belly * .45f),
                (hip + torso * .7f, 1.62f * bulk, 1.16f * bulk + belly * .35f, belly * .18f),
                (hip + torso * .92f, 1.56f * bulk, 1.06f * bulk, 0),
                (shoulder + .28f, 1.12f * bulk, .84f * bulk, 0),
                (shoulder + .52f, .62f, .6f, 0),
                (shoulder + .52f, 0, 0, 0),
            ]);
        mesh.BoneAt = null;
        if (look.Top is Top.Jacket or Top.Vest)
            mesh.Loft(
                16, 2.7f, look.TopColor * .81f, 1, 1,
                (Hem - .08f, 1.4f * bulk, bulk + belly * .5f, belly * .25f),
                (Hem - .02f, 1.6f * bulk, 1.18f * bulk + belly * .6f, belly * .27f),
                (Hem + .42f, 1.62f * bulk, 1.2f * bulk + belly * .65f, belly * .3f),
                (Hem + .5f, 1.45f * bulk, 1.05f * bulk + belly * .5f, belly * .3f));
    }

    /// <summary>How far the belly swells at a share of the way from hips to shoulders.</summary>
    float Bulge(float height) =>
        belly * MathF.Max(0, height < .36f ? Lerp(.6f, .75f, height / .36f) : Lerp(.75f, .05f, (height - .36f) / .5f));

    /// <summary>A band round the chest, between two shares of the way from hips to shoulders.</summary>
    void Band(float from, float to, Vector3 color, float wider = .05f)
    {
        mesh.Loft(
            16, 2.7f, color, .97f, 1.02f, Ring(from, .92f), Ring(from + .005f, 1 + wider), Ring(to, 1 + wider), Ring(to + .005f, .92f));

        (float, float, float, float) Ring(float height, float size) =>
            (
                hip + torso * height,
                (Lerp(1.54f, 1.62f, height / .7f) * bulk + Bulge(height) * .5f) * size,
                (Lerp(1.12f, 1.16f, height / .7f) * bulk + Bulge(height)) * size,
                Bulge(height) * .5f
            );
    }
}
