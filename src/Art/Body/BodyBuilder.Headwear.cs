namespace Art;

partial class BodyBuilder
{
    void Headphones()
    {
        mesh.Push(TurnX(90) * Move(0, HeadMiddle - .02f, 0));
        mesh.Ring(1.92f, .17f, look.HatColor, 14, 6, 180, 360);
        mesh.Pop();
        foreach (var side in Sides)
        {
            mesh.Ellipsoid(new(side * 1.82f, 1.58f, 0), new(.4f, .72f, .72f), look.HatColor);
            mesh.Ellipsoid(new(side * 2.1f, 1.58f, 0), new(.2f, .46f, .46f), look.HatBand, 8);
        }
    }

    /// <summary>Its end lies over the back.</summary>
    void Headscarf()
    {
        Shell(1.15f, 44, 118, 150, look.HatColor, 1.1f, 24);
        mesh.Push(TurnX(18) * Stretch(1, 1.5f, 1) * Move(0, .12f, .1f));
        mesh.Ring(1.16f, .42f, look.HatColor * .95f);
        mesh.Pop();
        On = Bone.Chest;
        mesh.Loft(
            14, 2.3f, look.HatColor, .8f, 1,
            (-1.5f, 0, 0, -1.15f), (-1.4f, .7f, .2f, -1.15f), (-.3f, 1.3f, .45f, -.95f), (.4f, 1.2f, .6f, -.6f));
        On = Bone.Head;
    }

    void StationMaster()
    {
        mesh.Push(TurnX(-8) * Move(0, 2.64f, -.04f));
        mesh.Lathe(
            18, look.HatColor, .8f, 1.08f, false,
            (1.66f, 0), (1.8f, .04f), (1.98f, .95f), (1.92f, 1.25f), (1.5f, 1.46f), (0, 1.56f));
        mesh.Lathe(18, look.HatBand, 1, 1, false, (1.7f, .02f), (1.86f, .05f), (1.93f, .44f), (1.72f, .46f));
        Peak(look.HatBand * .8f, 1);
        mesh.Push(0, .62f, 1.86f);
        mesh.Sign(Outline.Circle(.46f, 12), .14f, cream);
        mesh.Pop();
        mesh.Pop();
    }

    void Turban()
    {
        Shell(1.16f, 56, 66, 80, look.HatColor, 1.05f);
        foreach (var tilt in new[] { -16, 0, 16 })
        {
            mesh.Push(TurnZ(tilt) * TurnX(-10) * Stretch(1, 1.5f, 1) * Move(0, tilt == 0 ? 3.2f : 2.75f, -.05f));
            mesh.Ring(tilt == 0 ? 1.4f : 1.62f, .44f, look.HatColor * (tilt == 0 ? 1.05f : .94f), 18, 6);
            mesh.Pop();
        }
        mesh.Ellipsoid(new(0, 3, 1.95f), new(.3f, .4f, .2f), look.HatBand, 8);
    }

    void Crown()
    {
        mesh.Push(TurnX(-8) * Move(0, 3.05f, -.1f));
        mesh.Lathe(14, look.HatColor, .9f, 1.05f, false, (1.3f, 0), (1.5f, 0), (1.6f, .55f), (1.42f, .55f), (1.3f, 0));
        for (var i = 0; i < 7; i++)
        {
            var (x, z) = MathF.SinCos(i * 360 / 7f * Degree);
            var direction = new Vector3(x, 0, z);
            mesh.Limb(direction * 1.5f + new Vector3(0, .4f, 0), direction * 1.8f + new Vector3(0, 1.35f, 0), .34f, .1f, look.HatColor, 5);
            mesh.Bud(direction * 1.86f + new Vector3(0, 1.5f, 0), new(.2f), look.HatBand, look.HatBand);
        }
        mesh.Pop();
    }

    void Wreath()
    {
        for (var i = 0; i < 12; i++)
        {
            var (x, z) = MathF.SinCos(i * 30 * Degree);
            var color = i % 2 == 0 ? look.HatColor : look.HatBand;
            mesh.Bud(new(1.62f * x, 2.75f - .2f * z, 1.55f * z), new(.46f, .42f, .46f), color * .85f, color);
        }
    }

    /// <summary>Cloth over head and shoulders, held by a ring.</summary>
    void Veil()
    {
        Shell(1.17f, 50, 100, 130, look.HatColor, 1.06f, 22);
        foreach (var face in Sides)
            mesh.Surface(
                9, 4, closed: false,
                (i, j) =>
                {
                    var (x, z) = MathF.SinCos(face * (i - 4) * 25 * Degree);
                    var radius = 1.74f + .12f * j - .03f * face;
                    return new(radius * x, 1.9f - 1.25f * j, -radius * z - .1f * j);
                },
                (_, j) => look.HatColor * Lerp(face < 0 ? 1 : .86f, .86f, j / 3f));
        HeadRing(2.75f, 1.72f, .17f, look.HatBand, tilt: -9, height: 1.2f);
    }

    void Mortarboard()
    {
        Shell(1.18f, 58, 70, 82, look.HatColor, 1.05f);
        mesh.Push(TurnY(45) * TurnX(-8) * Move(0, 3.95f, 0));
        mesh.Box(default, new(3.9f, .3f, 3.9f), look.HatColor, .08f);
        mesh.Pop();
        mesh.Limb(new(0, 4.15f, 0), new(2.1f, 4.05f, -.9f), .1f, .1f, look.HatBand, 5);
        mesh.Limb(new(2.1f, 4, -.9f), new(2.2f, 2.9f, -.95f), .12f, .3f, look.HatBand, 6);
    }
}
