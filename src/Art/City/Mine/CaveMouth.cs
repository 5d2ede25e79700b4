namespace Art;

/// <summary>The end of the mine: a ring of rock that fills the vault, and the daylight in it. It stands at z 0.</summary>
public static class CaveMouth
{
    const int Steps = 14;

    public static void Draw(Sketch sketch)
    {
        var mesh = sketch.Solid;
        var dice = new Dice(5);
        var inner = Inner();
        var outer = Enumerable.Range(0, Steps + 1).Select(i => Curve(i, 52, 74)).ToArray();
        mesh.Glow = 1;
        for (var i = 0; i < Steps; i++)
        {
            var shade = 0.8f + 0.2f * dice.Share();
            Vector3 here = inner[i];
            Vector3 next = inner[i + 1];
            Vector3 back = new(0, 0, 10);
            mesh.Quad(-Vector3.UnitZ, here, next, outer[i + 1], outer[i], Rgb(0xA88ADF) * shade, Rgb(0x4A3A80) * shade);
            mesh.Quad(new(-here.X, -1, 0), here, next, next + back, here + back, Rgb(0xE8D8FF) * shade, Rgb(0xFFFFFF));
        }
        mesh.Glow = 0;
    }

    /// <summary>So bright that nothing is seen behind it, until it fades.</summary>
    public static void Light(Sketch sketch)
    {
        sketch.Pale.Glow = 1;
        sketch.Pale.Polygon(-Vector3.UnitZ, Rgb(0xDDF4FF), [.. Inner().Select(corner => corner with { Z = 10 })]);
        sketch.Pale.Glow = 0;
        sketch.Glow.FacingDisc(new(0, 20, -2), 56, Rgb(0xBFE9FF), 0.75f, 26);
    }

    static Vector3[] Inner()
    {
        var dice = new Dice(9);
        return [.. Enumerable.Range(0, Steps + 1).Select(i => Curve(i, dice.Between(26, 30), dice.Between(38, 44)))];
    }

    static Vector3 Curve(int step, float half, float height)
    {
        var (sin, cos) = MathF.SinCos(step * MathF.PI / Steps);
        return new(half * MathF.Sign(cos) * MathF.Pow(MathF.Abs(cos), 0.7f), MathF.Pow(MathF.Max(0, sin), 0.8f) * height, 0);
    }
}
