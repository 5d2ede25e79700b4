namespace Art;

/// <summary>Colours of a train. Only a coming one is red, with lit lamps and a striped bumper.</summary>
public sealed record TrainLook(Vector3 Color, Vector3 Trim, bool Coming = false)
{
    /// <summary>The lines along its roof, which tell that one can run there: never pale.</summary>
    public Vector3 Edge => Trim.Z > 0.7f ? Color : Trim;

    public static IReadOnlyDictionary<string, TrainLook> All { get; } = new Dictionary<string, TrainLook>
    {
        ["Express"] = new(Rgb(0xEE4238), Rgb(0xFFE9C9), Coming: true),
        ["Teal"] = new(Rgb(0x23A9A4), Rgb(0xFFC83A)),
        ["Blue"] = new(Rgb(0x3E5FC9), Rgb(0xFFD27A)),
        ["Orange"] = new(Rgb(0xF29A1F), Rgb(0xFFF3DC)),
        ["Violet"] = new(Rgb(0x7D5BD0), Rgb(0xFF8FA3)),
        ["Silver"] = new(Rgb(0x86C4F2), Rgb(0xFFF3DC)),
        ["Mint"] = new(Rgb(0x35BF9C), Rgb(0xFFF3DC)),
        ["Lilac"] = new(Rgb(0x9672EA), Rgb(0xFFF3DC)),
        ["Caramel"] = new(Rgb(0xF0A24E), Rgb(0xFFF3DC)),
    };
}
