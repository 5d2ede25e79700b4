namespace Art;

/// <summary>A striped roof over a platform; its iron posts stand at the far edge, out of everybody's way.</summary>
static class Canopy
{
    const float Middle = 19;
    const float HalfWidth = 10.5f;
    const float Ridge = 17.5f;
    const float Eaves = 14.5f;
    const float Stripe = 4;
    static readonly Vector3 coral = Rgb(0xFF6B4A);
    static readonly Vector3 cream = Rgb(0xFFF6E6);

    public static void Draw(MeshBuilder mesh, Palette palette, float start, float end)
    {
        for (var z = start + 4; z < end; z += 17)
            Post(mesh, palette, z);
        for (var z = start; z < end - 1; z += Stripe)
        {
            var color = (int)((z - start) / Stripe) % 2 == 0 ? coral : cream;
            foreach (var side in Sides)
            {
                Slope(side, z, 0, Vector3.UnitY, color);
                Slope(side, z, -0.4f, -Vector3.UnitY, color * 0.74f);
            }
            Fringe(-Vector3.UnitX, new(Middle - HalfWidth, Eaves, z), new(0, 0, Stripe), color);
        }
        mesh.Polygon(
            -Vector3.UnitZ, Rgb(0xFF8A66), new(Middle - HalfWidth, Eaves, start), new(Middle, Ridge, start),
            new(Middle + HalfWidth, Eaves, start));
        const float Width = 2 * HalfWidth / 7;
        for (var i = 0; i < 7; i++)
            Fringe(-Vector3.UnitZ, new(Middle - HalfWidth + i * Width, Eaves, start), new(Width, 0, 0), i % 2 == 0 ? coral : cream);

        void Fringe(Vector3 outward, Vector3 from, Vector3 way, Vector3 color) =>
            mesh.Polygon(
                outward, color, from, from + way, from + way - new Vector3(0, 1.6f, 0), from + way / 2 - new Vector3(0, 2.5f, 0),
                from - new Vector3(0, 1.6f, 0));

        void Slope(int side, float z, float y, Vector3 outward, Vector3 color) =>
            mesh.Quad(
                outward, new(Middle, Ridge + y, z), new(Middle, Ridge + y, z + Stripe),
                new(Middle + side * HalfWidth, Eaves + y, z + Stripe), new(Middle + side * HalfWidth, Eaves + y, z), color, color * 0.95f);
    }

    static void Post(MeshBuilder mesh, Palette palette, float z)
    {
        mesh.Push(Middle + HalfWidth - 1, 0, z);
        mesh.Lathe(10, palette.Metal, 0.85f, 1.1f, false, (1.7f, 0), (1.6f, 2), (0.8f, 3), (0.7f, 14.5f), (0, 14.5f));
        mesh.Tube([new(0, 8, 0), new(-3, 11.5f, 0), new(-9, 14, 0), new(-17, 14.5f, 0)], 0.5f, palette.Metal);
        mesh.Pop();
    }
}
