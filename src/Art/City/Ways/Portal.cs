/*
 * Draws a ring of stones on a plinth and, as a separate sketch, the whirl of light that fills it.
 * Draw centres the ring at height Middle, while Light is built around the origin, so it has to be
 * raised by Middle to sit in the ring. Both squeeze a circle into an upright oval, and the two
 * shapes must be changed together.
 */
namespace Art;

/// <summary>A round gate over one lane that leads to another city, 20 wide and 36 high. Its light turns on its own.</summary>
public static class Portal
{
    public const float Middle = 18;
    const float Radius = 14;

    public static void Draw(Sketch sketch)
    {
        const int Stones = 14;
        var mesh = sketch.Solid;
        for (var i = 0; i < Stones; i++)
        {
            var color = i % 2 == 0 ? Rgb(0x7A4DF0) : Rgb(0x5B3FD0);
            // Read from left to right: out to the ring, round it, squeeze, lift. Squeezing after
            // the turn makes the whole ring oval: its outer reach of 17 stays 17 upwards but
            // becomes about 10.5 sideways.
            mesh.Push(Move(0, Radius + 0.8f, 0) * TurnZ(i * 360f / Stones) * Stretch(0.62f, 1, 1) * Move(0, Middle, 0));
            mesh.Box(default, new(7.4f, 4.4f, 5), color, 0.6f, 0.9f, 1.1f, 0.2f);
            if (i % 2 == 0 && !mesh.Simplified)
            {
                mesh.Glow = 0.8f;
                mesh.Push(TurnY(180) * Move(0, 0, -2.55f));
                mesh.Sign(Outline.Star(1.7f, 0.8f, 5), 0.2f, Rgb(0xFFF2B0));
                mesh.Pop();
                mesh.Glow = 0;
            }
            mesh.Pop();
        }
        // The lowest stone ends at 18 - 14.8 - 2.2 = 1, so it is sunk by 1 into this plinth, which
        // is 2 high.
        mesh.Box(new(0, 1, 0), new(17, 2, 8), Rgb(0x4A3BA8), 0.5f);
        sketch.Glow.FacingDisc(new(0, Middle, -1), 24, Rgb(0x38B8F0), 0.4f, 20);
        sketch.Shadow.GroundDisc(new(2, 0.2f, 2), 13, Rgb(0x2A2560), 0.42f, 16, 0.5f);
    }

    /// <summary>A whirl of light around its origin; turn it about z.</summary>
    public static void Light(Sketch sketch)
    {
        const int Arms = 9;
        const int Steps = 7;
        var mesh = sketch.Solid;
        mesh.Glow = 1;
        Vector3[] colors = [Rgb(0x38E8E0), Rgb(0x3B7BF0), Rgb(0xA06BFF)];
        for (var arm = 0; arm < Arms; arm++)
            for (var step = 0; step < Steps; step++)
            {
                Vector3 At(int way, int turn)
                {
                    // The share runs from 0 in the middle to 1 at the rim and also adds up to 130
                    // degrees, which bends the arms. At step 0 both inner corners fall together
                    // and the quad becomes a triangle.
                    var share = way / (float)Steps;
                    var (sin, cos) = MathF.SinCos((turn * 360f / Arms + share * 130) * Degree);
                    return new(cos * share * 8.4f, sin * share * Radius * 0.97f, 0);
                }
                var color = colors[arm % colors.Length];
                // Fades from white to the full colour, which is reached at way 5, as 5 / 7 * 1.5
                // is above 1.
                Vector3 Shade(int way) => Mix(White, color, Clamp01(way / (float)Steps * 1.5f));
                mesh.Quad(
                    -Vector3.UnitZ, At(step, arm), At(step, arm + 1), At(step + 1, arm + 1), At(step + 1, arm), Shade(step),
                    Shade(step + 1));
            }
        mesh.Glow = 0;
    }
}
