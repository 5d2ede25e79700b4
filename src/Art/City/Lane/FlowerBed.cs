namespace Art;

/// <summary>A raised bed that fills a lane, 40 long and 10 high: jump onto it and run through the flowers.</summary>
public static class FlowerBed
{
    public const float Length = 40;
    public const float Height = 10;

    public static void Draw(Sketch sketch, Palette palette, Vector3 box, params Vector3[] flowers)
    {
        var mesh = sketch.Solid;
        mesh.Box(new(0, 4.2f, Length / 2), new(15.6f, 8.4f, Length - 1), box, 0, 0.74f, 1.02f);
        mesh.Box(new(0, 0.8f, Length / 2), new(16.6f, 1.6f, Length - 0.2f), box * 0.84f, 0);
        foreach (var side in Sides)
        {
            mesh.Box(new(side * 7.8f, Height - 0.8f, Length / 2), new(1.4f, 1.6f, Length), palette.Trim, 0.3f);
            mesh.Box(new(0, Height - 0.8f, Length / 2 + side * (Length / 2 - 0.7f)), new(14.4f, 1.6f, 1.4f), palette.Trim, 0.3f);
        }
        mesh.Tile(-7.2f, 7.2f, Height - 0.6f, 1.2f, Length - 1.2f, palette.LeafFoot, Mix(palette.LeafFoot, palette.LeafTop, 0.5f));
        // rows of one colour each, lower in the middle, where one runs
        for (var row = 0; row < 6; row++)
            for (var i = -1; i <= 1; i++)
                if (!mesh.Simplified || i == 0)
                    Flower(
                        new(i * 4.9f + row % 2 * 0.6f, Height - (i == 0 ? 0.4f : 0.1f), 3.6f + row * 6.5f), flowers[row % flowers.Length]);
        // some hang over the front, for whoever comes running
        for (var i = 0; i < 4; i++)
            Flower(new(i * 3.8f - 5.7f, Height - 2.2f - i % 2 * 1.2f, 0), flowers[i % flowers.Length]);
        sketch.CastShadow(-8, 8, 0.5f, Length - 0.5f, 7, 0.4f, 1.6f);

        void Flower(Vector3 place, Vector3 color) =>
            mesh.Bud(place, new(mesh.Simplified ? 3 : 1.7f, 1, 1.7f), Mix(color, palette.LeafFoot, 0.35f), color);
    }
}
