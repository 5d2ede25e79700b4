namespace Laneway;

/// <summary>Coloured paper and golden stars for what is worth a celebration.</summary>
static class Confetti
{
    static readonly Emitter paper = new()
    {
        Burst = 70,
        Duration = .1f,
        Life = (1.2f, 2.2f),
        Speed = (300, 1100),
        Towards = Vector3.UnitY,
        Spread = 60,
        Gravity = new(0, -900, 0),
        Drag = 1.2f,
        Spin = (100, 500),
        Size = (16, 32),
        Mesh = Art.Bits.Petal(),
        Pass = Pass.Solid,
        Tints = [Tint.Of(0xFF5A68), Tint.Of(0xFFC83A), Tint.Of(0x42C63A), Tint.Of(0x2F97F2), Tint.Of(0xB07BFF)],
    };

    static readonly Emitter stars = paper with
    {
        Burst = 80,
        Life = (.6f, 1.3f),
        Speed = (500, 1900),
        Gravity = new(0, -2100, 0),
        Drag = 1.4f,
        Size = (22, 58),
        Sizes = [.5f, 1, 1, 0],
        Mesh = Art.Bits.Star(0xFFD24A),
        Tints = [Vector4.One],
    };

    public static Node Build(out Particles particles, Vector3 at) => Make(out particles, "Confetti", paper, at);

    /// <summary>A fountain out of a chest.</summary>
    public static Node Stars(out Particles particles, Vector3 at) => Make(out particles, "Stars", stars, at);

    static Node Make(out Particles particles, string name, Emitter emitter, Vector3 at) =>
        new(name, at) { (particles = new(emitter) { Auto = false }) };
}
