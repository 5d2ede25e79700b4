namespace Laneway;

/// <summary>What flies when experience or tokens of the season are won.</summary>
static class Flights
{
    static readonly Emitter stars = Bursting(Art.Bits.Star(0xFFD24A));
    static readonly Emitter tickets = Bursting(Art.Bits.Ticket());

    /// <summary>They flash up where the flock begins or ends.</summary>
    static readonly Emitter sparks = Sparkling(0xFFF6C8, 0xFFD24A, 0xFF9A3D);
    static readonly Emitter keySparks = Sparkling(0xFFE3F1, 0xFF6FAE, 0xE0418C);
    static readonly Emitter propSparks = Sparkling(0xE8FAFF, 0x6FD0FF, 0x2F97F2);

    public static Node Experience(out Fly fly) => Build(out fly, stars);

    public static Node Tokens(out Fly fly) => Build(out fly, tickets);

    static Node Build(out Fly fly, Emitter flock)
    {
        var start = new Particles(sparks) { Auto = false };
        var flying = new Particles(flock) { Auto = false };
        fly = new() { start = start, fly = flying };
        return new("Flight") { fly, new Node("Start") { start }, new Node("Flock") { flying } };
    }

    /// <summary>To be hung where a flight ends.</summary>
    public static Node End(out Particles? end) => new("End") { (end = new(sparks) { Auto = false }) };

    /// <summary>For icons of coins, of keys and of all else.</summary>
    public static Particles[] Trails() => [new(sparks) { Auto = false }, new(keySparks) { Auto = false }, new(propSparks) { Auto = false }];

    static Emitter Sparkling(uint first, uint then, uint last) =>
        new()
        {
            Burst = 18,
            Duration = .1f,
            Life = (.25f, .5f),
            Speed = (160, 520),
            Spread = 180,
            Drag = 4,
            Stretch = .04f,
            Size = (5, 11),
            Sizes = [1, .6f, 0],
            Colors = [Tint.Of(first), Tint.Of(then), Tint.Of(last, 0)],
        };

    static Emitter Bursting(Mesh mesh) =>
        new()
        {
            // longer than any flight, which takes them away itself
            Life = 4,
            Speed = (380, 1250),
            Spread = 180,
            Size = (30, 52),
            Spin = (160, 520),
            Mesh = mesh,
            Pass = Pass.Solid,
        };
}
