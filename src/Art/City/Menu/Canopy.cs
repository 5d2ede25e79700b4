namespace Art;

/// <summary>A striped roof over a platform; its iron posts stand at the far edge, out of everybody's way.</summary>
static class Canopy
{
    const float Middle = 19;
    const float HalfWidth = 10.5f;
    const float Ridge = 26.5f;
    const float Eaves = 23;
    const float Stripe = 4;

    public static void Draw(MeshBuilder mesh, Palette palette, float start, float end)
    {
        for (var z = start + 4; z < end; z += 17)
            Post(mesh, palette, z);
        for (var z = start; z < end - 1; z += Stripe)
        {
            var color = (int)((z - start) / Stripe) % 2 == 0 ? Rgb(0xFF6B4A) : Rgb(0xFFF6E6);
            foreach (var side in Sides)
            {
                Slope(side, z, 0, Vector3.UnitY, color);
                Slope(side, z, -0.4f, -Vector3.UnitY, color * 0.74f);
            }
            const float Edge = Middle - HalfWidth;
            mesh.Polygon(
                -Vector3.UnitX, color, new(Edge, Eaves, z), new(Edge, Eaves, z + Stripe), new(Edge, Eaves - 1.6f, z + Stripe),
                new(Edge, Eaves - 2.5f, z + Stripe / 2), new(Edge, Eaves - 1.6f, z));
        }
        mesh.Polygon(
            -Vector3.UnitZ, Rgb(0xFF8A66), new(Middle - HalfWidth, Eaves, start), new(Middle, Ridge, start),
            new(Middle + HalfWidth, Eaves, start), new(Middle + HalfWidth, Eaves - 1.6f, start),
            new(Middle - HalfWidth, Eaves - 1.6f, start));

        void Slope(int side, float z, float y, Vector3 outward, Vector3 color) =>
            mesh.Quad(
                outward, new(Middle, Ridge + y, z), new(Middle, Ridge + y, z + Stripe),
                new(Middle + side * HalfWidth, Eaves + y, z + Stripe), new(Middle + side * HalfWidth, Eaves + y, z), color, color * 0.95f);
    }

    static void Post(MeshBuilder mesh, Palette palette, float z)
    {
        mesh.Push(Middle + HalfWidth - 1, 0, z);
        mesh.Lathe(10, palette.Metal, 0.85f, 1.1f, false, (1.7f, 0), (1.6f, 2), (0.8f, 3), (0.7f, 23), (0, 23));
        mesh.Tube([new(0, 13, 0), new(-3, 18, 0), new(-9, 22.4f, 0), new(-17, 23.4f, 0)], 0.5f, palette.Metal);
        mesh.Pop();
    }
}
