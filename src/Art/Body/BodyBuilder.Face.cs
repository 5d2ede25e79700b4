namespace Art;

partial class BodyBuilder
{
    void Face()
    {
        foreach (var side in Sides)
        {
            if (HasEars)
                mesh.Ellipsoid(new(side * 1.6f, 1.52f, -.05f), new(.26f, .44f, .34f), look.Skin * .96f, 7);
            Eye(side);
            if (IsHuman)
                BrowAndCheek(side);
        }
        NoseShape();
        if (look.Beard != Beard.None)
            BeardShape();
        else if (look.Nose is not (Nose.Beak or Nose.Muzzle))
            Mouth();
        OverEyes();
    }

    bool HasEars =>
        IsHuman
        && look.Nose != Nose.Carrot
        && look.Hair is not (Hair.Bob or Hair.Long)
        && look.Hat is not (Hat.Scarf or Hat.Hood or Hat.Helmet or Hat.Veil or Hat.Phones);

    void Eye(int side)
    {
        if (look.Glow && !IsHuman)
        {
            mesh.Glow = 1;
            mesh.Dome(new(side * .66f, 1.68f, 1.5f), new(.4f, .46f, .16f), look.EyeColor, 14);
        }
        else
        {
            mesh.Dome(new(side * .64f, 1.66f, 1.3f), new(.4f, .5f, .24f), White, 16);
            mesh.Dome(new(side * .6f, 1.64f, 1.48f), new(.26f, .35f, .1f), look.EyeColor, 16, 1.6f, .8f);
            mesh.Glow = 1;
            mesh.Dome(new(side * .6f + .1f, 1.79f, 1.56f), new(.09f, .105f, .05f), White, 10);
        }
        mesh.Glow = 0;
        On = Bone.Lids;
        mesh.Dome(new(side * .64f, 1.66f, 1.36f), new(.46f, .56f, .35f), look.Skin * .97f, 6);
        mesh.Quad(
            Vector3.UnitZ, new(side * .34f, 1.47f, 1.715f), new(side * .94f, 1.47f, 1.715f), new(side * .94f, 1.58f, 1.715f),
            new(side * .34f, 1.58f, 1.715f), look.EyeColor * .7f);
        On = Bone.Head;
    }

    void BrowAndCheek(int side)
    {
        // who holds the paddle looks stern
        var inner = look.Held == Held.Paddle ? 2.26f : 2.36f;
        var outer = look.Held == Held.Paddle ? 2.5f : 2.33f;
        mesh.Limb(new(side * .36f, inner, 1.46f), new(side * .95f, outer, 1.27f), .105f, .085f, look.HairColor * .85f, 5);
        mesh.Push(TurnY(side * 40) * Move(side, 1.06f, 1.165f));
        mesh.Dome(default, new(.27f, .18f, .05f), Mix(look.Skin, Rgb(0xFF7A66), .3f), 12);
        mesh.Pop();
        if (look.Lashes)
            mesh.Limb(new(side * .97f, 1.93f, 1.3f), new(side * 1.2f, 2.1f, 1.17f), .065f, .03f, look.EyeColor * .6f, 5);
    }

    void NoseShape()
    {
        switch (look.Nose)
        {
            case Nose.Human when IsHuman:
                mesh.Dome(new(0, 1.26f, 1.54f), new(.21f, .19f, .26f), Mix(look.Skin, Rgb(0xFF7A5A), .18f), 12, .95f, 1.04f);
                break;
            case Nose.Ball:
                mesh.Ellipsoid(new(0, 1.26f, 1.72f), new(.44f, .42f, .42f), Rgb(0xF0484C), 9);
                break;
            case Nose.Carrot:
                mesh.Limb(new(0, 1.26f, 1.5f), new(0, 1.2f, 2.7f), .3f, .05f, Rgb(0xFF8A2A), 8);
                break;
            case Nose.Beak:
                mesh.Push(TurnX(90) * Move(0, 1.1f, 1.35f));
                mesh.Lathe(8, Rgb(0xFFA22E), .9f, 1.05f, false, (.62f, 0), (.5f, .5f), (.05f, 1.2f));
                mesh.Pop();
                break;
            case Nose.Muzzle:
                mesh.Limb(new(0, .95f, 1.1f), new(0, .9f, 2.05f), .82f, .55f, Mix(look.Skin, White, .35f), 10);
                mesh.Ellipsoid(new(0, 1.22f, 2.5f), new(.3f, .22f, .2f), dark, 7);
                break;
        }
    }

    void BeardShape()
    {
        foreach (var side in Sides)
        {
            mesh.Limb(new(side * .16f, .92f, 1.62f), new(side * .92f, .66f, 1.46f), .34f, .25f, look.HairColor, 7);
            if (look.Beard == Beard.Moustache)
                mesh.Limb(new(side * .92f, .66f, 1.46f), new(side * 1.46f, .98f, 1.16f), .27f, .07f, look.HairColor, 7);
        }
        if (look.Beard != Beard.Moustache)
            mesh.Ellipsoid(new(0, .28f, .75f), new(1.34f, .85f, .95f), look.HairColor * .96f, 12);
        if (look.Beard == Beard.Long)
            mesh.Limb(new(0, .1f, 1.2f), new(0, -1.9f, 1.75f), .95f, .25f, look.HairColor * .96f);
    }

    void Mouth()
    {
        if (look.Grin)
        {
            mesh.Push(TurnX(20) * Move(0, .74f, 1.37f));
            mesh.Sign(
                [
                    .. Enumerable.Range(0, 11).Select(i =>
                    {
                        var (sin, cos) = MathF.SinCos(-i * 18 * Degree);
                        return new Vector2(.44f * cos, -.33f * MathF.Pow(MathF.Abs(sin), .62f) + .08f * MathF.Abs(cos));
                    }),
                ],
                .08f, Rgb(0x9C2B3E));
            mesh.Box(new(0, -.02f, .07f), new(.6f, .12f, .06f), White, 0, 1, 1);
            mesh.Pop();
            return;
        }
        var lips = look.Lashes ? Rgb(0xC93A4B) : Mix(look.Skin * .45f, Rgb(0x7A1F2B), .5f);
        mesh.Tube(
            [.. Enumerable.Range(-3, 7).Select(i => new Vector3(i * .153f, .7f + i * i * .019f, 1.4f - i * i * .011f))], .085f, lips, 5);
    }
}
