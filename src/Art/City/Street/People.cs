namespace Art;

/// <summary>Toy people on the pavement: passers-by who wave, chat, and hold balloons. They look towards +z.</summary>
static class People
{
    static readonly Vector3[] skins = [Rgb(0xFFE0C4), Rgb(0xFFCDA6), Rgb(0xE0A57A), Rgb(0xB07A56)];
    static readonly Vector3[] hairs = [Rgb(0x6B4030), Rgb(0x3A3354), Rgb(0xF0B050), Rgb(0xC8603A), Rgb(0xEFE6DC)];

    /// <summary>Where they stand along a block: one at the kerb, one on his way, two who chat.</summary>
    static readonly float[] places = [15, 34, 44, 49];

    /// <summary>Those on one side, for a pavement that ends so far from the middle.</summary>
    public static void Gather(MeshBuilder mesh, Palette palette, int side, float end, int seed)
    {
        var dice = new Dice(seed * 7 + side);
        float[] turns = [side * -140, dice.Pick(0, 180) + dice.Between(-25, 25), dice.Between(-20, 20), 180 + dice.Between(-20, 20)];
        for (var i = 0; i < places.Length; i++)
        {
            var place = Place(side, end, i);
            var hand = i == 0 ? 1 + dice.Below(2) : 0;
            var size = dice.Between(0.9f, 1.06f) * (hand == 2 ? 0.8f : 1);
            var coat = dice.Pick(palette.Accents);
            var hat = dice.Pick(palette.Accents);
            var skin = dice.Pick(skins);
            var hair = dice.Pick(hairs);
            mesh.Push(TurnY(turns[i]) * Stretch(size, size, size) * Move(place.X, place.Y, place.Z));
            if (!mesh.Simplified)
                Draw(mesh, coat, hat, skin, hair, hand);
            else if (i < 3)
                mesh.Lathe(4, coat, 0.8f, 1, false, (1.8f, 0), (1.7f, 8.4f), (0, 11));
            mesh.Pop();
        }
    }

    /// <summary>Their shadows, which lie on every block alike.</summary>
    public static void Shade(Sketch sketch, Palette palette, float end)
    {
        foreach (var side in Sides)
            for (var i = 0; i < places.Length && !sketch.Simplified; i++)
                sketch.Shadow.GroundDisc(Place(side, end, i) + new Vector3(1, 0.13f, 1), 3.4f, palette.Shadow, 0.6f, 6);
    }

    static Vector3 Place(int side, float end, int number) =>
        Street.Beside(side, number == 0 ? MathF.Max(36.5f, end - 9.5f) : end - 3.5f, places[number]);

    static void Draw(MeshBuilder mesh, Vector3 coat, Vector3 hat, Vector3 skin, Vector3 hair, int hand)
    {
        mesh.Box(new(0, 1, 0.1f), new(2.4f, 2, 1.3f), Rgb(0x3C4A78));
        mesh.Lathe(6, coat, 0.78f, 1.06f, false, (2.05f, 1.6f), (1.5f, 4.8f), (1.45f, 6.2f), (0.5f, 7.3f));
        mesh.Ellipsoid(new(0, 8.9f, 0), new(1.95f, 2, 1.9f), skin, 6);
        mesh.Ellipsoid(new(0, 9.5f, -0.35f), new(2.15f, 1.9f, 2), hair, 6);
        if (hair.X > 0.8f)
            mesh.Lathe(6, hat, 0.9f, 1.05f, false, (2.9f, 9.9f), (1.7f, 10.3f), (1.5f, 11.8f), (0, 12.2f));
        foreach (var side in Sides)
            mesh.Polygon(
                Vector3.UnitZ, Rgb(0x2F2C48), new(side * 0.8f - 0.3f, 8.4f, 2), new(side * 0.8f + 0.3f, 8.4f, 2),
                new(side * 0.8f + 0.3f, 9.2f, 1.95f), new(side * 0.8f - 0.3f, 9.2f, 1.95f));
        Arm(-1, new(-2.7f, 3.6f, 0.5f));
        Arm(1, hand > 0 ? new(3.4f, 9.4f, 0.4f) : new(2.7f, 3.6f, 0.7f));
        if (hand == 2)
            Balloon(mesh, new(3.4f, 9.4f, 0.4f), hat);

        void Arm(int side, Vector3 end) => mesh.Tube([new(side * 1.3f, 6.2f, 0), end], 0.6f, coat * 0.94f, 3, 0.5f);
    }

    static void Balloon(MeshBuilder mesh, Vector3 hand, Vector3 color)
    {
        var top = hand + new Vector3(0.6f, 8, -0.4f);
        mesh.Tube([hand, top], 0.12f, White, 3);
        mesh.Ellipsoid(top + new Vector3(0, 2, 0), new(2.2f, 2.7f, 2.2f), color, 8, 0.9f, 1.2f);
    }
}
