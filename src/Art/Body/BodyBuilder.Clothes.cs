namespace Art;

partial class BodyBuilder
{
    void Clothes()
    {
        On = Bone.Chest;
        Patterns();
        if (look.Skirt > 0)
            Skirt();
        switch (look.Top)
        {
            case Top.Vest:
                Vest();
                break;
            case Top.Dungarees:
                Dungarees();
                break;
            case Top.Jacket:
                Jacket();
                break;
            case Top.Coat:
                Coat();
                break;
            case Top.LongCoat:
                LongCoat();
                break;
            case Top.Suit:
                Suit();
                break;
            case Top.Robe:
                Robe();
                break;
            default:
                Marks(front: .62f);
                break;
        }
    }

    /// <summary>Padded in three rolls, with a zip.</summary>
    void Vest()
    {
        mesh.Loft(
            16, 2.8f, look.TopColor, .86f, 1.06f,
            Ring(.2f, 1.64f, 1.24f), Ring(.75f, 1.8f, 1.38f), Ring(1.15f, 1.66f, 1.24f),
            Ring(1.2f, 1.66f, 1.24f), Ring(1.65f, 1.84f, 1.42f),
            Ring(2.1f, 1.7f, 1.26f), Ring(2.15f, 1.7f, 1.26f), Ring(2.65f, 1.76f, 1.34f), Ring(3.1f, 1.5f, 1.12f),
            (shoulder + .42f, bulk, .85f * bulk, 0));
        mesh.Box(new(0, hip + torso * .5f, 1.36f * bulk + 1.5f * Bulge(.5f)), new(.14f, torso * .8f, .12f), look.SecondColor);

        (float, float, float, float) Ring(float up, float wide, float deep)
        {
            var belly = Bulge((Hem + up - hip) / torso);
            return (Hem + up, wide * bulk + .5f * belly, deep * bulk + belly, .5f * belly);
        }
    }

    void Dungarees()
    {
        mesh.Loft(
            16, 2.7f, look.TopColor, .85f, 1.03f,
            (Hem - .1f, 1.4f * bulk, bulk, 0),
            (Hem, 1.6f * bulk, 1.2f * bulk, 0),
            (hip + torso * .36f, 1.54f * bulk, 1.18f * bulk, 0),
            (hip + torso * .42f, 1.45f * bulk, 1.08f * bulk, 0));
        foreach (var face in Sides)
        {
            mesh.Box(new(0, hip + torso * .52f, face * 1.16f * bulk), new(1.7f * bulk, torso * .52f, .2f), look.TopColor, .08f);
            foreach (var side in Sides)
                mesh.Box(
                    new(side * .72f * bulk, hip + torso * .86f, face * 1.02f * bulk), new(.34f, torso * .36f, .24f),
                    look.TopColor * .92f, .05f);
        }
        mesh.Box(new(0, hip + torso * .55f, 1.28f * bulk), new(.9f, .7f, .1f), look.TopColor * 1.12f, .04f);
        foreach (var side in Sides)
            mesh.Dome(new(side * .72f * bulk, hip + torso * .74f, 1.2f * bulk), new(.16f, .16f, .1f), Rgb(0xFFD65A), 9);
    }

    /// <summary>Stripe round the chest, zip and pockets.</summary>
    void Jacket()
    {
        Band(.39f, .53f, look.SecondColor, .03f);
        mesh.Box(new(0, hip + torso * .46f, 1.16f * bulk), new(.11f, torso * .84f, .12f), look.TopColor * .7f);
        foreach (var side in Sides)
        {
            mesh.Push(TurnZ(side * 14) * Move(side * .86f * bulk, hip + torso * .24f, 1.09f * bulk));
            mesh.Box(default, new(.8f, .14f, .12f), look.TopColor * .7f, .04f);
            mesh.Pop();
        }
    }

    /// <summary>Buttons and a belt.</summary>
    void Coat()
    {
        Marks(front: 0);
        mesh.Box(new(0, hip + torso * .3f, 1.14f * bulk), new(.14f, torso * 1.1f, .14f), look.SecondColor);
        for (var i = 0; i < 3; i++)
            Button(.38f, .2f + .24f * i, 1.2f * bulk);
        mesh.Push(0, hip + torso * .22f, 0);
        mesh.Loft(
            16, 2.7f, look.SecondColor * .9f, 1, 1,
            (0, 1.4f * bulk, bulk, 0), (.02f, 1.6f * bulk, 1.2f * bulk, 0), (.34f, 1.6f * bulk, 1.2f * bulk, 0),
            (.36f, 1.4f * bulk, bulk, 0));
        mesh.Pop();
    }

    /// <summary>Open over a shirt, with lapels and buttons.</summary>
    void Suit()
    {
        var front = 1.14f * bulk + belly * .62f;
        mesh.Push(TurnX(-3) * Move(0, hip + torso * .52f, front));
        mesh.Sign([new(-.62f, 1.45f), new(.62f, 1.45f), new(0, -.7f)], .12f, look.SecondColor);
        foreach (var side in Sides)
            mesh.Sign([new(side * .4f, 1.5f), new(side, 1.3f), new(side * .8f, .5f), new(0, -.8f)], .18f, look.TopColor * .72f);
        mesh.Pop();
        for (var i = 0; i < 2; i++)
            Button(.1f, .14f + .14f * i, front + .08f);
        Marks(front: 0);
    }

    void Button(float x, float height, float z) => mesh.Dome(new(x, hip + torso * height, z), new(.14f, .14f, .09f), look.SecondColor, 9);

    /// <summary>A place on the front, so far to the right and at a share of the way from hips to shoulders.</summary>
    Vector3 OnChest(float x, float height)
    {
        var round = MathF.Pow(1 - MathF.Pow(MathF.Abs(x) / 1.6f, 2.7f), 1 / 2.7f) * (1 - MathF.Max(0, height - .8f));
        return new(x * bulk, hip + torso * height, (1.15f * bulk + 1.5f * Bulge(height)) * round);
    }

    /// <summary>Crossed collar, wide cuffs and a sash; with a long skirt it becomes a gown.</summary>
    void Robe()
    {
        foreach (var side in Sides)
            mesh.Tube(
                [OnChest(side * .8f, 1.04f), OnChest(side * .62f, .84f), OnChest(side * .3f, .62f), OnChest(-side * .24f, .36f)], .22f,
                look.SecondColor, 5);
        Band(.14f, .34f, look.SecondColor, .08f);
        Marks(front: 0);
    }
}
