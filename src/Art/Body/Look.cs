namespace Art;

/// <summary>Proportions, colours and clothes: all that tells one figure from another. Start from a build, say what differs.</summary>
public sealed record Look
{
    public static readonly Look Usual = new();
    public static readonly Look Kid = new() { Scale = .86f, Legs = .75f, Torso = .92f, Bulk = .92f, HeadSize = 1.26f };
    public static readonly Look Slim = new() { Legs = 1.02f, Bulk = .88f };
    public static readonly Look Tall = new() { Scale = 1.08f, Legs = 1.06f, Bulk = .98f, HeadSize = 1.1f };
    public static readonly Look Broad = new() { Scale = 1.06f, Legs = .86f, Bulk = 1.28f, HeadSize = 1.08f };
    public static readonly Look Stout = new() { Scale = .98f, Legs = .78f, Bulk = 1.14f, Belly = .8f, HeadSize = 1.14f };

    public string Name { get; init; } = "";

    public float Scale { get; init; } = 1;
    public float Legs { get; init; } = .9f;
    public float Torso { get; init; } = 1;
    public float HeadSize { get; init; } = 1.16f;
    public float Bulk { get; init; } = 1;
    public float Belly { get; init; }

    public Tint Skin { get; init; } = 0xE8A878;
    public Tint EyeColor { get; init; } = 0x3A2418;
    public Skull Skull { get; init; }
    public Nose Nose { get; init; }
    public Beard Beard { get; init; }
    public Eyewear Eyewear { get; init; }
    public bool Lashes { get; init; }
    public bool Grin { get; init; }

    public Hair Hair { get; init; }
    public Tint HairColor { get; init; } = 0x4A2B22;

    /// <summary>The colour into which long hair changes on its way down.</summary>
    public Tint? HairTip { get; init; }

    public Hat Hat { get; init; }
    public Brim Brim { get; init; } = Brim.Straw;
    public Crest Crest { get; init; }
    public Tint HatColor { get; init; } = 0xFFC83A;

    /// <summary>Ribbons of hats, and the second colour of all that stands on a head.</summary>
    public Tint HatBand { get; init; } = 0xFFF3DC;

    public Top Top { get; init; }
    public Tint TopColor { get; init; } = 0xFF6B4A;
    public Tint SecondColor { get; init; } = 0xFFF3DC;
    public Mark Mark { get; init; } = Mark.Arrows;

    /// <summary>The mark shines, and so do the eyes of heads that are not round.</summary>
    public bool Glow { get; init; }

    /// <summary>Bands round the chest, from the waist up.</summary>
    public IReadOnlyList<Tint> Hoops { get; init; } = [];
    public bool Dots { get; init; }

    /// <summary>A light belly, as animals have.</summary>
    public bool Patch { get; init; }
    public bool Pads { get; init; }
    public bool Bangles { get; init; }

    /// <summary>0 none, .3 short, 1 down to the shoes.</summary>
    public float Skirt { get; init; }
    public float SkirtWidth { get; init; } = 1;

    /// <summary>Tiers from the waist down; none: the colour of the top.</summary>
    public IReadOnlyList<Tint> SkirtColors { get; init; } = [];

    public bool Shorts { get; init; }
    public Tint TrouserColor { get; init; } = 0x2F4B8F;
    public Tint ShoeColor { get; init; } = 0x19B5A5;
    public Tint SoleColor { get; init; } = 0xFFFFFF;

    public Neck Neck { get; init; }
    public Tint NeckColor { get; init; } = 0x19B5A5;
    public Back Back { get; init; }
    public Blades Fan { get; init; } = new(7, 5.4f, 24, .5f);
    public Tint BackColor { get; init; } = 0x2F4B8F;
    public Tint BackSecond { get; init; } = 0xFFF3DC;
    public Tail Tail { get; init; }
    public Held Held { get; init; }
}
