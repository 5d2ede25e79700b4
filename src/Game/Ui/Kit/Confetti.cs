namespace Laneway;

/// <summary>Coloured paper for what is worth a celebration.</summary>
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

    public static Node Build(out Particles particles, Vector3 at) => new("Confetti", at) { (particles = new(paper) { Auto = false }) };
}
