namespace Art;

/// <summary>Posts of bars. Each stands around x 0 and z 0.</summary>
static class Posts
{
    static readonly Vector3 white = Rgb(0xF5F1FF);
    static readonly Vector3 navy = Rgb(0x2E3F9E);
    static readonly Vector3 foot = Rgb(0x5A5480);
    static readonly Vector3 bamboo = Rgb(0xE0A95A);
    static readonly Vector3 steel = Rgb(0x3FA594);
    static readonly Vector3 timber = Rgb(0xB9784F);

    /// <summary>An upright post with a light on top; the side, -1 or 1, is that of the lane on which it stands.</summary>
    public static void Upright(MeshBuilder mesh, PostKind kind, float height, int side)
    {
        switch (kind)
        {
            case PostKind.Bamboo:
                foreach (var x in new[] { -0.55f, 0.75f })
                    Cane(mesh, new(side * x, 0, 0), height, 0.75f);
                Ropes(mesh, height);
                Lamp(mesh, new(0, height + 0.3f, 0), 1.3f, Rgb(0xFF6A3C), Rgb(0xFFD27A));
                break;
            case PostKind.Steel:
                Lattice(mesh, height);
                Lamp(mesh, new(0, height + 0.5f, 0), 1.2f);
                break;
            case PostKind.Sugar:
                Sweets.Pole(mesh, default, height, 1.25f, White, Rgb(0xB98AF0));
                mesh.Ellipsoid(new(0, 1.2f, 0), new(1.8f, 1.6f, 1.8f), Rgb(0x5FD8BC), mesh.Simplified ? 5 : 8);
                mesh.Ellipsoid(new(0, height - 0.6f, 0), new(1.6f), Rgb(0xFF8FB4), mesh.Simplified ? 5 : 8);
                break;
            case PostKind.Timber:
                mesh.Box(new(0, height / 2, 0), new(2.4f, height, 2.2f), timber, 0.4f, 0.74f, 1.06f);
                foreach (var y in new[] { 2, height - 2 })
                    mesh.Box(new(0, y, 0), new(2.7f, 1.1f, 2.5f), Rgb(0x8F8AB8), 0.15f);
                Lamp(mesh, new(0, height + 0.5f, 0), 1.2f);
                break;
            default:
                mesh.Box(new(0, height / 2, 0), new(1.8f, height, 1.8f), navy, 0.35f, 0.75f, 1.05f);
                mesh.Box(new(0, 0.6f, 0), new(2.8f, 1.2f, 4), foot, 0.3f);
                Lamp(mesh, new(0, height + 0.5f, 0), 1.2f);
                break;
        }
    }

    /// <summary>Two leaning legs below a jump bar, 10 high with a light on top.</summary>
    public static void Trestle(MeshBuilder mesh, PostKind kind)
    {
        foreach (var leg in Sides)
        {
            mesh.Push(TurnX(leg * -14) * Move(0, 4.4f, leg * 1.4f));
            switch (kind)
            {
                case PostKind.Bamboo:
                    Cane(mesh, new(0, -4.7f, 0), 9.4f, 0.7f);
                    break;
                case PostKind.Sugar:
                    Sweets.Pole(mesh, new(0, -4.7f, 0), 9.4f, 0.85f, White, Rgb(0xB98AF0));
                    break;
                default:
                    var color = kind switch
                    {
                        PostKind.Steel => steel,
                        PostKind.Timber => timber,
                        _ => white,
                    };
                    mesh.Box(Vector3.Zero, new(1.3f, 9.4f, 1.1f), color, 0.25f);
                    break;
            }
            mesh.Pop();
        }
        if (kind == PostKind.Sugar)
            mesh.Ellipsoid(new(0, 10.1f, 0), new(1.3f), Rgb(0x5FD8BC), mesh.Simplified ? 5 : 8);
        else
            Lamp(mesh, new(0, 10.4f, 0), 0.9f);
        if (kind is PostKind.Iron or PostKind.Steel)
            mesh.Box(new(0, 0.5f, 0), new(2.4f, 1, 6.4f), foot, 0.3f);
    }

    /// <summary>A pole of bamboo with its knots.</summary>
    static void Cane(MeshBuilder mesh, Vector3 place, float height, float radius)
    {
        mesh.Push(place.X, place.Y, place.Z);
        mesh.Lathe(mesh.Simplified ? 4 : 6, bamboo, 0.8f, 1.08f, false, (radius, 0), (radius, height));
        for (var y = 3f; y < height - 1 && !mesh.Simplified; y += 6)
            mesh.Lathe(6, bamboo * 1.16f, 1, 0.9f, false, (radius * 1.25f, y), (radius, y + 0.8f));
        mesh.Pop();
    }

    static void Ropes(MeshBuilder mesh, float height)
    {
        foreach (var y in new[] { height * 0.36f, height * 0.9f })
            mesh.Box(new(0, y, 0), new(3, 1, 1.9f), Rgb(0xF2545B), 0.2f);
    }

    /// <summary>Two beams with crossed bars between them.</summary>
    static void Lattice(MeshBuilder mesh, float height)
    {
        foreach (var x in Sides)
            mesh.Box(new(x * 1.05f, height / 2, 0), new(0.6f, height, 1.4f), steel, 0, 0.76f, 1.08f);
        for (var y = 1f; y < height - 2 && !mesh.Simplified; y += 3)
            foreach (var face in Sides)
                mesh.Quad(
                    new(0, 0, face), new(-0.9f, y, face * 0.6f), new(-0.9f, y + 0.7f, face * 0.6f), new(0.9f, y + 3.3f, face * 0.6f),
                    new(0.9f, y + 2.6f, face * 0.6f), steel * 1.15f);
        mesh.Box(new(0, 0.6f, 0), new(3.2f, 1.2f, 3.6f), foot, 0.3f);
    }

    static void Lamp(MeshBuilder mesh, Vector3 center, float radius) => Lamp(mesh, center, radius, Rgb(0xFFB11A), Rgb(0xFFD23F));

    static void Lamp(MeshBuilder mesh, Vector3 center, float radius, Vector3 low, Vector3 high)
    {
        mesh.Glow = 0.7f;
        mesh.Bud(center, new(radius), low, high);
        mesh.Glow = 0;
    }
}
