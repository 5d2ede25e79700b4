namespace Art;

partial class BodyBuilder
{
    /// <summary>Ears and horns take the colour of what they stand on: hat, hood or hair.</summary>
    Vector3 CrestColor =>
        look switch
        {
            { Hat: not Hat.None } => look.HatColor,
            { Hair: not Hair.None } => look.HairColor,
            _ => look.Skin,
        };

    void CrestOn()
    {
        foreach (var side in Sides)
            switch (look.Crest)
            {
                case Crest.RoundEars:
                    mesh.Ellipsoid(new(side * 1.4f, 3.35f, 0), new(.72f, .72f, .35f), CrestColor, 9);
                    mesh.Ellipsoid(new(side * 1.4f, 3.35f, .25f), new(.42f, .42f, .2f), look.HatBand, 7);
                    break;
                case Crest.PointedEars:
                    Horn(side, 1.05f, 3, 0, 1.5f, 4.5f, -.1f, .72f, .1f, CrestColor);
                    Horn(side, 1.08f, 3.05f, .36f, 1.42f, 4.1f, .2f, .4f, .06f, look.HatBand);
                    break;
                case Crest.LongEars:
                    Horn(side, .75f, 3.3f, 0, 1.15f, 5.6f, -.3f, .42f, .5f, CrestColor);
                    Horn(side, .78f, 3.6f, .3f, 1.12f, 5.4f, .1f, .2f, .28f, look.HatBand);
                    break;
                case Crest.Horns:
                    Horn(side, 1.4f, 2.9f, 0, 2.4f, 3.3f, 0, .44f, .32f, look.HatBand);
                    Horn(side, 2.4f, 3.3f, 0, 2.7f, 4.4f, .1f, .32f, .06f, look.HatBand);
                    break;
                case Crest.Antlers:
                    Horn(side, .9f, 3.2f, 0, 1.9f, 4.9f, -.1f, .24f, .2f, look.HatBand);
                    Horn(side, 1.9f, 4.9f, -.1f, 1.7f, 6, 0, .2f, .1f, look.HatBand);
                    Horn(side, 1.6f, 4.4f, 0, 2.7f, 5, 0, .2f, .1f, look.HatBand);
                    Horn(side, 1.3f, 3.9f, 0, .95f, 4.8f, .2f, .18f, .1f, look.HatBand);
                    break;
                case Crest.ElfEars:
                    Horn(side, 1.45f, 1.5f, 0, 2.75f, 2.35f, -.35f, .46f, .08f, look.Skin);
                    break;
                case Crest.Bells:
                    var half = side > 0 ? look.HatBand : CrestColor;
                    Horn(side, .5f, 3.2f, 0, 2.1f, 4.3f, 0, 1, .6f, half);
                    Horn(side, 2.1f, 4.3f, 0, 3.1f, 2.9f, 0, .6f, .2f, half);
                    mesh.Ellipsoid(new(side * 3.2f, 2.55f, 0), new(.42f), look.NeckColor, 7);
                    break;
                case Crest.SideWings:
                    Horn(side, 1.7f, 3.2f, -.4f, 2.9f, 3.3f, -.4f, .12f, .12f, look.HatBand);
                    mesh.Ellipsoid(new(side * 3.3f, 3.32f, -.4f), new(.85f, .42f, .14f), CrestColor, 9);
                    break;
                case Crest.Antennae:
                    Horn(side, .8f, 3.2f, 0, 1.3f, 4.6f, 0, .1f, .1f, CrestColor * .8f);
                    mesh.Glow = 1;
                    mesh.Ellipsoid(new(side * 1.35f, 4.8f, 0), new(.34f), look.HatBand, 7);
                    mesh.Glow = 0;
                    break;
                case Crest.FrogEyes:
                    mesh.Ellipsoid(new(side * .95f, 3.55f, .55f), new(.68f, .68f, .62f), CrestColor, 9);
                    mesh.Dome(new(side * .95f, 3.62f, .92f), new(.48f, .48f, .34f), White, 14);
                    mesh.Dome(new(side * .93f, 3.62f, 1.18f), new(.22f, .27f, .12f), look.EyeColor);
                    break;
            }
        MiddleCrest();
    }

    void Horn(int side, float x, float y, float z, float endX, float endY, float endZ, float radius, float endRadius, Vector3 color) =>
        mesh.Limb(new(side * x, y, z), new(side * endX, endY, endZ), radius, endRadius, color, 7);

    void MiddleCrest()
    {
        switch (look.Crest)
        {
            case Crest.Fin:
                mesh.Push(Stretch(.55f, 1, 1));
                mesh.Limb(new(0, 3.2f, .1f), new(0, 5.5f, -1.3f), 1.5f, .2f, CrestColor);
                mesh.Pop();
                break;
            case Crest.Spines:
                SpineRow(34, .95f, .08f);
                break;
            case Crest.Comb:
                SpineRow(17, .9f, .42f);
                break;
            case Crest.Plume:
                for (var i = -1; i < 2; i++)
                    mesh.Limb(
                        new(0, 3.5f, -.2f), new(i * 1.1f, 5.5f - .35f * Math.Abs(i), -.9f), .16f, .5f,
                        i == 0 ? look.HatBand : look.SecondColor, 7);
                break;
        }
    }

    /// <summary>From the forehead over the crown to the neck.</summary>
    void SpineRow(float step, float length, float tip)
    {
        for (var i = 0; i < 5; i++)
        {
            var (back, up) = MathF.SinCos((-18 + i * step) * Degree);
            var direction = new Vector3(0, up, -back);
            var root = new Vector3(0, HeadMiddle, 0) + direction * 1.85f;
            mesh.Limb(root, root + direction * length, .5f, tip, look.HatBand, 7);
        }
    }
}
