namespace Art;

/// <summary>What makes one animal differ from another.</summary>
public sealed record AnimalLook(Tint Coat, Tint Belly)
{
    public Tint Face { get; init; } = Belly;
    public Tint Feet { get; init; } = Belly;
    public Tint Eyes { get; init; } = 0x2F2C48;
    public Tint Collar { get; init; } = 0x38C8E8;
    public bool Wool { get; init; }
    public bool Horns { get; init; }

    /// <summary>Ears stand up, otherwise they hang down.</summary>
    public bool Alert { get; init; }

    /// <summary>From a stump, 0, to a long one that stands up, 1.</summary>
    public float Tail { get; init; }

    public static IReadOnlyDictionary<string, AnimalLook> All { get; } = new Dictionary<string, AnimalLook>
    {
        ["Dog"] = new(0xF2994A, 0xFFF3DC) { Alert = true, Tail = .5f },
        ["Goat"] = new(0xFFF6E6, 0xF0D9BD) { Horns = true, Feet = 0x8A5A48, Collar = 0xF2545B },
        ["Lamb"] = new(0xFFB3CE, 0xFFF3E6) { Wool = true, Feet = 0xB98AD8, Collar = 0x3FC9A8 },
        ["Cat"] = new(0x4A3F86, 0x6A5AB0) { Alert = true, Tail = 1, Eyes = 0xB8F04A, Face = 0x564A98, Feet = 0x6A5AB0, Collar = 0xFF5F8F },
    };
}
