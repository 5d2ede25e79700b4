namespace Art;

/// <summary>A red horseshoe with white ends, which point up.</summary>
public static class Magnet
{
    public static void Draw(Sketch sketch)
    {
        var (mesh, red) = (sketch.Solid, Rgb(0xF0383C));
        mesh.Push(TurnX(90));
        mesh.Ring(1.35f, 0.52f, red, 12, 8, 0, 180);
        mesh.Pop();
        foreach (var side in Sides)
        {
            mesh.Limb(new(side * 1.35f, 0, 0), new(side * 1.35f, 1.1f, 0), 0.52f, 0.52f, red, 8);
            mesh.Push(side * 1.35f, 1.2f, 0);
            mesh.Lathe(10, White * 0.97f, 1, 1, false, (0, 0), (0.58f, 0), (0.58f, 1), (0, 1));
            mesh.Pop();
        }
    }
}
