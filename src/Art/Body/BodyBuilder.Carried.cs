namespace Art;

partial class BodyBuilder
{
    void Carried()
    {
        On = Bone.Chest;
        if (look.Back is Back.Pack or Back.Dome or Back.Ball or Back.Tanks or Back.Guitar or Back.Roll or Back.Float)
            Straps();
        if (look.Back == Back.Satchel)
            Satchel();
        // from here on the origin lies on the middle of the back
        mesh.Push(0, hip + torso * .58f, -1.12f * bulk);
        switch (look.Back)
        {
            case Back.Pack:
                mesh.Box(new(0, 0, -.85f), new(2.8f, 3.5f, 1.8f), look.BackColor, .4f);
                mesh.Box(new(0, -.75f, -1.85f), new(2, 1.4f, .5f), look.BackSecond, .2f);
                break;
            case Back.Dome:
                Dome();
                break;
            case Back.Ball:
                mesh.Ellipsoid(new(0, -.1f, -1.35f), new(1.75f, 1.75f, 1.6f), look.BackColor, 14);
                mesh.Push(TurnY(180) * Move(0, -.1f, -2.76f));
                mesh.Mark(look.Mark, 1.05f, look.BackSecond, look.BackColor, .2f);
                mesh.Pop();
                break;
            case Back.Tanks:
                Tanks();
                break;
            case Back.Float:
                mesh.Push(TurnX(90) * Move(0, -.1f, -.65f));
                for (var i = 0; i < 8; i++)
                    mesh.Ring(1.62f, .62f, i % 2 == 0 ? look.BackColor : look.BackSecond, 3, 8, i * 45, i * 45 + 45);
                mesh.Pop();
                break;
            case Back.Surfboard:
                Surfboard();
                break;
            case Back.Roll:
                mesh.Limb(new(-1.75f, .9f, -.75f), new(1.75f, .9f, -.75f), .72f, .72f, look.BackColor, 10);
                foreach (var side in Sides)
                    mesh.Limb(new(side * .85f, .9f, -.75f), new(side * 1.05f, .9f, -.75f), .8f, .8f, look.BackSecond, 8);
                break;
            case Back.Obi:
                Obi();
                break;
            case Back.Guitar:
                Guitar();
                break;
            case Back.Broom:
            case Back.Staff:
            case Back.Blade:
                Pole();
                break;
            case Back.Disc:
                Lollipop();
                break;
            case Back.Fan:
                FanOfBlades();
                break;
            case Back.Feathers:
            case Back.Butterfly:
            case Back.BatWings:
                Wings();
                break;
            case Back.Cape:
                Cape();
                break;
        }
        mesh.Pop();
    }

    void Straps()
    {
        foreach (var side in Sides)
            mesh.Tube(
                [
                    new(side * .85f * bulk, shoulder - .2f, -1.1f * bulk),
                    new(side * .88f * bulk, shoulder + .42f, 0),
                    new(side * .88f * bulk, shoulder - .4f, 1.12f * bulk),
                    new(side * .95f * bulk, hip + torso * .35f, 1.14f * bulk + belly * .6f),
                ],
                .17f, look.BackSecond * .9f, 5);
    }

    /// <summary>A round bag; its strap runs over one shoulder and round the other hip.</summary>
    void Satchel()
    {
        Vector3[] way =
        [
            new(1.1f, shoulder + .44f, 0),
            new(1, shoulder - .1f, .95f),
            new(.5f, hip + torso * .66f, 1.2f),
            new(-.4f, hip + torso * .42f, 1.24f),
            new(-1.24f, hip + torso * .2f, 1.1f),
            new(-1.68f, hip + torso * .12f, 0),
            new(-1.24f, hip + torso * .2f, -1.1f),
            new(0, hip + torso * .5f, -1.2f),
            new(1, shoulder - .1f, -.95f),
        ];
        mesh.Surface(
            way.Length, 4, closed: true,
            (i, j) =>
            {
                var place = way[i];
                var next = way[(i + 1) % way.Length] - way[(i + way.Length - 1) % way.Length];
                var outward = Vector3.Normalize(place - new Vector3(0, MathF.Min(place.Y, shoulder - .6f), 0));
                var across = Vector3.Normalize(Vector3.Cross(next, outward));
                return (place + across * (j < 2 ? -.2f : .2f) + outward * (j is 0 or 3 ? -.1f : .08f)) * new Vector3(bulk, 1, bulk);
            },
            (_, _) => look.BackColor);

        mesh.Push(TurnX(-85) * Move(0, hip + torso * .52f, -1.16f * bulk));
        mesh.Lathe(
            16, look.BackColor, .9f, 1.05f, false, (0, 0), (1.12f, 0), (1.26f, .12f), (1.26f, .62f), (1.12f, .78f), (.96f, .8f));
        mesh.Lathe(16, cream, 1, 1, false, (.98f, .78f), (.94f, .86f), (0, .92f));
        mesh.Pop();

        mesh.Push(TurnX(5) * Move(0, hip + torso * .52f, -1.16f * bulk - .9f));
        mesh.Tube([.. Enumerable.Range(-4, 9).Select(i => new Vector3(i * .225f, -.22f + .0275f * i * i, 0))], .075f, look.BackColor, 5);
        mesh.Ellipsoid(new(0, -.22f, -.05f), new(.25f, .25f, .15f), look.ShoeColor, 9);
        mesh.Pop();
    }
}
