/*
 * Builds small street furniture out of boxes, lathed shapes and signs. Each method pushes its
 * place, draws around it with y 0 as the ground, and pops all it pushed, so the mesh returns to
 * the caller's transform. Parts that look another way get a push of their own inside that one. On
 * a simplified mesh round parts have fewer sides, and the hydrant's outlets and the cart's wheels
 * are left out.
 */
namespace Art;

/// <summary>Small things on the pavement of the tall city. Each stands at its place.</summary>
static class Sidewalk
{
    public static void Hydrant(MeshBuilder mesh, Vector3 place)
    {
        var orange = Rgb(0xFF6A3C);
        var sides = mesh.Simplified ? 5 : 9;
        mesh.Push(place.X, place.Y, place.Z);
        mesh.Lathe(
            sides, orange, 0.82f, 1.08f, false,
            (1.7f, 0), (1.7f, 0.7f), (1.15f, 0.9f), (1.15f, 4), (1.6f, 4), (1.6f, 4.6f), (1.2f, 5.4f), (0.4f, 6), (0, 6.2f));
        // One box through the column makes both outlets: it is 3.8 long and the column's radius is
        // 1.15 here, so 0.75 shows at each end.
        if (!mesh.Simplified)
            mesh.Box(new(0, 3, 0), new(3.8f, 1.2f, 1.2f), Mix(orange, White, 0.35f), 0.3f);
        mesh.Pop();
    }

    /// <summary>A blue box with a round lid for letters.</summary>
    public static void Mailbox(MeshBuilder mesh, Vector3 place)
    {
        var blue = Rgb(0x3A6FD8);
        mesh.Push(place.X, place.Y, place.Z);
        mesh.Box(new(0, 4.4f, 0), new(4, 6.4f, 4), blue, 0.4f, 0.8f, 1.04f);
        // A lathe turns around y, so the two turns lay the cylinder along z. Its radius of 2 fits
        // the box, which is 4 wide, and its lower half sinks into it.
        mesh.Push(TurnZ(90) * TurnY(90) * Move(0, 7.4f, 0));
        mesh.Lathe(mesh.Simplified ? 6 : 12, blue * 1.06f, 1, 1, false, (0, -2), (2, -2), (2, 2), (0, 2));
        mesh.Pop();
        mesh.Push(TurnY(180) * Move(0, 6, -2.1f));
        mesh.Sign(Outline.Rectangle(-1.4f, 1.4f, -0.9f, 0.5f), 0.1f, White);
        mesh.Pop();
        mesh.Box(new(0, 0.6f, 0), new(3.2f, 1.2f, 3.2f), blue * 0.7f);
        mesh.Pop();
    }

    /// <summary>A silver cart with a striped parasol.</summary>
    public static void Cart(MeshBuilder mesh, Palette palette, Vector3 place, Vector3 color)
    {
        mesh.Push(place.X, place.Y, place.Z);
        mesh.Box(new(0, 3.8f, 0), new(5.4f, 4.4f, 9), Rgb(0xD5E3F5), 0.5f, 0.82f, 1.04f);
        mesh.Box(new(0, 4.4f, 0), new(5.6f, 1.2f, 9.2f), color);
        mesh.Box(new(0, 6.3f, 0), new(6, 0.6f, 9.6f), palette.Trim, 0.2f);
        if (!mesh.Simplified)
            foreach (var z in new[] { -2.6f, 2.6f })
                Wheel.Draw(mesh, new(0, 1.5f, z), 1.5f, 3);
        // Stretched around the cart's own origin, since the default place is zero.
        mesh.Push(Stretch(1.25f, 1.3f, 1.25f));
        Furniture.Cafe(mesh, palette, default, color);
        mesh.Pop();
        mesh.Pop();
    }

    /// <summary>Steps that lead down below two green globes.</summary>
    public static void Underground(MeshBuilder mesh, Palette palette, Vector3 place)
    {
        var green = palette.Accents[1];
        mesh.Push(place.X, place.Y, place.Z);
        mesh.Tile(-3.2f, 3.2f, 0.1f, -6, 6, Rgb(0x5A5480), Rgb(0x3F3A6A));
        foreach (var side in Sides)
        {
            mesh.Box(new(side * 3.6f, 2.4f, 0), new(0.7f, 4.8f, 13), green, 0.2f, 0.84f, 1.1f);
            mesh.Box(new(side * 3.6f, 5, -6.4f), new(1, 10, 1), green * 0.9f);
            // Glow stays set on the mesh, so it goes back to 0 before the next post and the board
            // are drawn.
            mesh.Glow = 0.6f;
            mesh.Ellipsoid(new(side * 3.6f, 11, -6.4f), new(1.5f), Rgb(0xB8F5D8), mesh.Simplified ? 5 : 8);
            mesh.Glow = 0;
        }
        mesh.Box(new(0, 8, -6.4f), new(7, 2.2f, 0.8f), Rgb(0x3A4670), 0.2f);
        mesh.Push(TurnY(180) * Move(0, 8, -6.9f));
        mesh.Sign(Outline.Circle(0.8f, 8), 0.05f, White);
        mesh.Pop();
        mesh.Pop();
    }
}
