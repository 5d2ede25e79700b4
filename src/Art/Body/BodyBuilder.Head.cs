namespace Art;

partial class BodyBuilder
{
    /// <summary>From here on the chin lies at 0 and the crown at about 3.5.</summary>
    const float HeadMiddle = 1.78f;

    static readonly (float y, float rx, float rz, float oz)[] skullRings =
    [
        (.02f, 0, 0, .15f),
        (.06f, .62f, .6f, .18f),
        (.32f, 1.08f, 1.06f, .12f),
        (.85f, 1.46f, 1.4f, .04f),
        (1.55f, 1.62f, 1.55f, 0),
        (2.25f, 1.6f, 1.56f, 0),
        (2.85f, 1.34f, 1.34f, 0),
        (3.28f, .82f, .84f, 0),
        (3.46f, 0, 0, 0),
    ];

    bool IsHuman => look.Skull == Skull.Round;

    void Head()
    {
        On = Bone.Head;
        mesh.Push(0, Nape, 0);
        mesh.Lathe(9, look.Skin * .9f, 1, 1, false, (.54f, -.9f), (.52f, .5f));
        mesh.Pop();
        mesh.Push(Matrix4x4.CreateScale(look.HeadSize) * Move(0, Nape + .05f, .1f));
        SkullShape();
        // ribs would hide the face
        mesh.Push(0, 0, look.Skull == Skull.Pumpkin ? .24f : 0);
        Face();
        mesh.Pop();
        HairDo();
        HatOn();
        CrestOn();
        mesh.Pop();
    }

    void SkullShape()
    {
        switch (look.Skull)
        {
            case Skull.Round:
                mesh.Loft(18, 2.25f, look.Skin, .9f, 1.02f, skullRings);
                break;
            case Skull.Box:
                mesh.Box(new(0, 1.72f, 0), new(3.3f, 3.2f, 2.9f), look.Skin, .5f, .9f, 1.04f);
                mesh.Box(new(0, 1.65f, 1.46f), new(2.6f, 1.25f, .2f), Rgb(0x2B2D52), .08f);
                break;
            case Skull.Pumpkin:
                Ribbed(1, (i, _) => i % 3 == 0 ? 1 : 1.13f, (i, _) => i % 3 == 0 ? .78f : 1.02f);
                mesh.Limb(new(0, 3.3f, 0), new(.25f, 4.15f, -.1f), .4f, .26f, Rgb(0x4E9A3A), 7);
                break;
            case Skull.Cob:
                Ribbed(1.3f, (i, j) => (i + j) % 2 == 0 ? 1.02f : .94f, (i, j) => (i + j) % 2 == 0 ? 1.04f : .84f);
                foreach (var side in Sides)
                    mesh.Limb(new(side * 1.3f, .3f, -.7f), new(side * 2.3f, 3.4f, -1), .9f, .1f, Rgb(0x6CC04A), 7);
                break;
        }
    }

    /// <summary>A skull with ribs or grains: how far they stand out, and how bright they are.</summary>
    void Ribbed(float taller, Func<int, int, float> relief, Func<int, int, float> shade) =>
        mesh.Surface(
            24, skullRings.Length, closed: true,
            (i, j) =>
            {
                var (y, rx, rz, _) = skullRings[j];
                var angle = (i + .5f) * 15 * Degree;
                return new(rx * relief(i, j) * MathF.Cos(angle), y * taller, rz * relief(i, j) * MathF.Sin(angle));
            },
            (i, j) => look.Skin * shade(i, j));
}
