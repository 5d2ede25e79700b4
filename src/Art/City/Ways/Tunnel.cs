/*
 * Builds the front of a tunnel and the blocks behind it. Mouth makes the facade with its opening,
 * Inside one length of vault with lamps and garden. Both take the opening from Curve with nothing
 * added, which lets the facade and the vault meet edge to edge at z 0. Roof is the common height
 * of facade and garden, and Sewer uses it for its grass too.
 */
namespace Art;

/// <summary>A vault over all lanes from house to house, with a garden on top. A block is 40 long.</summary>
public static class Tunnel
{
    public const float Length = 40;
    const float Half = 32;
    const float Wide = 50;
    const float Top = 52;
    internal const float Roof = 62;
    const int Steps = 10;
    static readonly Vector3 stone = Rgb(0xF0CFA0);
    static readonly Vector3 inner = Rgb(0x7E6FC0);

    public static void Mouth(Sketch sketch) => Mouth(sketch, stone, Rgb(0x3E78B8));

    /// <summary>
    /// The parameter stone hides the field of the same name, so the colour used in here is the
    /// caller's.
    /// </summary>
    public static void Mouth(Sketch sketch, Vector3 stone, Vector3 plate)
    {
        var mesh = sketch.Solid;
        var palette = Palette.Paris;
        for (var i = 0; i < Steps; i++)
        {
            // pale wedge stones round the opening, the wall above them
            Vector3 from = Curve(i, 0);
            Vector3 to = Curve(i + 1, 0);
            // The outer edge of the stone ring is the opening grown by 5. Its crown at 52 + 5 = 57
            // must stay below Roof, or the wall above would turn over.
            Vector3 fromOut = Curve(i, 5);
            Vector3 toOut = Curve(i + 1, 5);
            Vector3 ahead = new(0, 0, -1);
            mesh.Quad(-Vector3.UnitZ, from + ahead, to + ahead, toOut + ahead, fromOut + ahead, palette.Trim * (i % 2 == 0 ? 1 : 0.9f));
            mesh.Quad(
                -Vector3.UnitZ, fromOut, toOut, toOut with { Y = Roof }, fromOut with { Y = Roof },
                stone * Lerp(0.86f, 1, fromOut.Y / Roof), stone * 1.04f);
            // The ring stands 1 before the wall; this strip closes the gap along the inside of the
            // opening.
            mesh.Quad(new(-from.X, -1, 0), from + ahead, to + ahead, to, from, palette.Trim * 0.6f);
        }
        foreach (var side in Sides)
        {
            // The wall beside the ring starts at Half + 5 = 37, just where the grown curve has its
            // foot. Both fives belong together.
            mesh.Quad(
                -Vector3.UnitZ, new(side * (Half + 5), 0, 0), new(side * Wide, 0, 0), new(side * Wide, Roof, 0),
                new(side * (Half + 5), Roof, 0),
                stone * 0.8f, stone * 1.04f);
            mesh.Box(new(side * 43, 31, -1.2f), new(6, 62, 3), Mix(stone, palette.Trim, 0.5f), 0.5f, 0.8f, 1.04f);
            mesh.Push(TurnY(180) * Move(side * 43, 30, -2.8f));
            mesh.Glow = 0.8f;
            mesh.Bud(default, new(2, 2.6f, 2), Rgb(0xFFD98A), Rgb(0xFFF6DC));
            mesh.Glow = 0;
            mesh.Pop();
        }
        mesh.Box(new(0, Roof + 0.6f, -0.6f), new(Wide * 2 + 2, 3, 4.4f), palette.Trim, 0.5f, 0.86f, 1.02f);
        // The plate spans 52.9 to 59.9, between the crown of the opening at 52 and the beam, which
        // begins at 61.1.
        mesh.Push(TurnY(180) * Move(0, 56.4f, -1.2f));
        mesh.Extrude(Outline.RoundedRectangle(22, 7, 3), 1.2f, 0.3f, plate);
        for (var i = -1; i <= 1; i++)
        {
            mesh.Push(i * 6, 0, 0.7f);
            mesh.Sign(Outline.Star(i == 0 ? 2.6f : 1.9f, i == 0 ? 1.2f : 0.9f, 5), 0.2f, palette.Trim);
            mesh.Pop();
        }
        mesh.Pop();
    }

    /// <summary>The inside of the vault with a line of lamps, and the garden over it.</summary>
    public static void Inside(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var palette = Palette.Paris;
        Vector3 deep = new(0, 0, Length);
        for (var i = 0; i < Steps; i++)
        {
            Vector3 from = Curve(i, 0);
            Vector3 to = Curve(i + 1, 0);
            // The sine is small at the feet and 1 at the crown, so the vault is darker low down.
            var color = inner * Lerp(0.72f, 0.9f, MathF.Sin((i + 0.5f) * MathF.PI / Steps));
            mesh.Quad(new(-from.X - to.X, -1, 0), from, to, to + deep, from + deep, color);
            // ribs
            foreach (var z in new[] { 0, Length / 2 })
                mesh.Quad(
                    new(-from.X - to.X, -1, 0), from * 0.985f + new Vector3(0, 0, z), to * 0.985f + new Vector3(0, 0, z),
                    to * 0.985f + new Vector3(0, 0, z + 3),
                    from * 0.985f + new Vector3(0, 0, z + 3), Mix(inner, White, 0.3f));
        }
        mesh.Glow = 1;
        // The lamps are centred at z 10 and 30, so their spacing of 20 carries on into the next
        // block.
        foreach (var side in Sides)
            for (var z = 8f; z < Length; z += 20)
                mesh.Box(new(side * 27, 33, z + 2), new(2.2f, 1.4f, 9), Rgb(0xFFE9A8), 0, 1, 1);
        mesh.Glow = 0;
        mesh.Tile(-Wide, Wide, Roof, 0, Length, palette.Strip, palette.StripShade);
        for (var i = 0; i < 4; i++)
            mesh.Puff(
                new((i - 1.5f) * 22, Roof + 3, 8 + i % 2 * 20), new(6, 5, 6), palette.LeafFoot, palette.LeafTop, i + 3);
    }

    /// <summary>The opening, so far outwards.</summary>
    static Vector3 Curve(int step, float outwards)
    {
        // Runs from the right foot at step 0 to the left foot at step 10. Powers below 1 widen the
        // ellipse: at step 2 with nothing added, x is about 28.2 instead of 25.9 and y about 34.9
        // instead of 30.6. Abs and Max keep negative numbers out of the fractional powers, which
        // would give NaN.
        var (sin, cos) = MathF.SinCos(step * MathF.PI / Steps);
        return new(
            MathF.Sign(cos) * MathF.Pow(MathF.Abs(cos), 0.6f) * (Half + outwards), MathF.Pow(MathF.Max(0, sin), 0.75f) * (Top + outwards),
            0);
    }
}
