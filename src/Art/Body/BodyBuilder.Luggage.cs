namespace Art;

partial class BodyBuilder
{
    /// <summary>A turtle's shell, a shield, a drum: round and seen from far away.</summary>
    void Dome()
    {
        mesh.Push(TurnX(-90) * Move(0, -.1f, 0));
        mesh.Lathe(14, look.BackColor, .85f, 1.06f, false, (0, 0), (1.95f, 0), (2.1f, .22f), (1.85f, .75f), (1.1f, 1.25f), (0, 1.45f));
        mesh.Lathe(14, look.BackSecond, 1, 1, false, (1.9f, .02f), (2.22f, .06f), (2.24f, .26f), (2, .42f));
        mesh.Pop();
        for (var i = 0; i < 6; i++)
        {
            var (x, y) = MathF.SinCos(i * 60 * Degree);
            mesh.Ellipsoid(new(1.2f * x, 1.2f * y - .1f, -1), new(.42f, .42f, .3f), look.BackSecond, 6);
        }
    }

    void Tanks()
    {
        foreach (var side in Sides)
        {
            mesh.Limb(new(side * .78f, 1.1f, -.75f), new(side * .78f, -1.1f, -.75f), .72f, .72f, look.BackColor, 10);
            mesh.Push(side * .78f, -1.95f, -.75f);
            mesh.Lathe(9, look.BackSecond, .8f, 1, false, (0, -.3f), (.62f, -.3f), (.4f, .4f));
            mesh.Pop();
        }
        mesh.Box(new(0, .3f, -.8f), new(2.6f, .5f, 1.6f), look.BackSecond, .1f);
    }

    void Surfboard()
    {
        mesh.Push(TurnY(180) * TurnZ(-14) * Move(.2f, .6f, -.7f));
        mesh.Extrude([.. Outline.Circle(1, 16).Select(corner => corner * new Vector2(1.45f, 4.6f))], .5f, .14f, look.BackColor);
        mesh.Push(0, 0, .25f);
        foreach (var side in Sides)
            mesh.Sign(Outline.Rectangle(side * .35f - .2f, side * .35f + .2f, -3.6f, 3.6f), .06f, look.BackSecond);
        mesh.Pop();
        mesh.Pop();
    }

    /// <summary>The great bow of a sash.</summary>
    void Obi()
    {
        mesh.Box(new(0, -.5f, -.25f), new(1, 1.1f, .8f), look.BackColor * .9f, .2f);
        foreach (var side in Sides)
        {
            mesh.Push(TurnZ(side * 20) * Move(side * 1.35f, -.25f, -.4f));
            mesh.Box(default, new(2, 1.6f, .6f), look.BackColor, .28f);
            mesh.Pop();
            mesh.Push(TurnZ(side * 12) * Move(side * .55f, -1.9f, -.35f));
            mesh.Box(default, new(.8f, 2, .3f), look.BackSecond, .12f);
            mesh.Pop();
        }
    }

    void Guitar()
    {
        mesh.Push(TurnY(180) * TurnZ(-32) * Move(0, -.4f, -.5f));
        mesh.Extrude(Outline.Round(16, i => 1.5f - .32f * MathF.Abs(MathF.Sin(i * 22.5f * Degree))), .9f, .15f, look.BackColor);
        mesh.Push(0, 1.5f, 0);
        mesh.Extrude(Outline.Circle(1, 12), .86f, .15f, look.BackColor);
        mesh.Pop();
        mesh.Box(new(0, 3.4f, .2f), new(.42f, 3, .4f), look.BackSecond, .08f);
        mesh.Box(new(0, 5.1f, .2f), new(.75f, .8f, .4f), look.BackColor * .8f, .08f);
        mesh.Push(0, .75f, .42f);
        mesh.Sign(Outline.Circle(.5f, 9), .1f, look.BackSecond);
        mesh.Pop();
        mesh.Pop();
    }

    /// <summary>Slung over the back, with a broom's straw, a mark or a blade at one end: an oar, a bat, a pencil.</summary>
    void Pole()
    {
        mesh.Push(TurnZ(36) * Move(0, .1f, -.55f));
        mesh.Limb(new(0, -3.4f, 0), new(0, 4.6f, 0), .17f, .17f, look.BackColor, 6);
        switch (look.Back)
        {
            case Back.Broom:
                mesh.Push(0, -3.4f, 0);
                mesh.Lathe(9, look.BackSecond, .8f, 1.05f, false, (0, -1.5f), (1, -1.5f), (.75f, -.2f), (.25f, .7f));
                mesh.Pop();
                break;
            case Back.Blade:
                mesh.Box(new(0, -2.2f, 0), new(1.2f, 3.8f, .5f), look.BackSecond, .2f);
                break;
            case Back.Staff:
                mesh.Glow = look.Glow ? 1 : 0;
                foreach (var face in Sides)
                {
                    mesh.Push(Stretch(1, 1, face) * TurnZ(-36) * Move(0, 5.3f, 0));
                    mesh.Mark(look.Mark, 1.7f, look.BackSecond, look.TopColor, .25f);
                    mesh.Pop();
                }
                mesh.Glow = 0;
                break;
        }
        mesh.Pop();
    }

    void Lollipop()
    {
        mesh.Push(TurnY(180) * Move(0, .5f, -.6f));
        mesh.Extrude(Outline.Circle(2.2f, 18), .8f, .2f, look.BackColor);
        for (var i = 0; i < 6; i++)
        {
            mesh.Push(TurnZ(i * 60) * Move(0, 0, .4f));
            mesh.Sign([new(.2f, .3f), new(1.3f, .9f), new(1.75f, .3f), new(1.1f, .1f)], .1f, look.BackSecond);
            mesh.Pop();
        }
        mesh.Box(new(0, -3, 0), new(.35f, 2, .35f), White, .1f);
        mesh.Pop();
    }
}
