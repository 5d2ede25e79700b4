namespace Art;

/// <summary>Colours of one city.</summary>
public sealed partial record Palette
{
    public required Vector3[] Walls { get; init; }
    public required Vector3[] Roofs { get; init; }
    public required RoofKind[] RoofKinds { get; init; }

    /// <summary>Awnings, shutters and doors.</summary>
    public required Vector3[] Accents { get; init; }
    public required Vector3 Trim { get; init; }
    public required Vector3 Metal { get; init; }

    public required Vector3 GlassFoot { get; init; }
    public required Vector3 GlassTop { get; init; }

    /// <summary>Share of windows with light behind them.</summary>
    public float LitWindows { get; init; }

    public required Vector3 Bed { get; init; }
    public required Vector3 Sleeper { get; init; }
    public required Vector3 Rail { get; init; }
    public required Vector3 RailTop { get; init; }

    /// <summary>What lies between the lanes, grass or paving.</summary>
    public required Vector3 Strip { get; init; }
    public required Vector3 StripShade { get; init; }
    public StripKind Strips { get; init; }

    public required Vector3 Kerb { get; init; }
    public required Vector3 Pavement { get; init; }
    public required Vector3 PavementShade { get; init; }

    public required Vector3 LeafFoot { get; init; }
    public required Vector3 LeafTop { get; init; }
    public required Vector3 Trunk { get; init; }
    public required Vector3 Shadow { get; init; }

    public required Vector3 CloudFoot { get; init; }
    public required Vector3 CloudTop { get; init; }

    /// <summary>The farthest and the nearest layer of the skyline.</summary>
    public required Vector3 FarCity { get; init; }
    public required Vector3 NearCity { get; init; }
}
