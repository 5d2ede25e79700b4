namespace Art;

/// <summary>Colours of a train. Only a coming one is red, with lit lamps and a striped bumper.</summary>
public sealed record TrainLook(Vector3 Color, Vector3 Trim, bool Coming = false)
{
    public static IReadOnlyDictionary<string, TrainLook> All { get; } = new Dictionary<string, TrainLook>
    {
        ["Express"] = new(Rgb(0xEE4238), Rgb(0xFFE9C9), Coming: true),
        ["Teal"] = new(Rgb(0x23A9A4), Rgb(0xFFC83A)),
        ["Blue"] = new(Rgb(0x3E5FC9), Rgb(0xFFD27A)),
        ["Orange"] = new(Rgb(0xF29A1F), Rgb(0xFFF3DC)),
        ["Violet"] = new(Rgb(0x7D5BD0), Rgb(0xFF8FA3)),
        ["Silver"] = new(Rgb(0x86C4F2), Rgb(0xFFF3DC)),
        ["Mint"] = new(Rgb(0x6FD9B8), Rgb(0xFFF3DC)),
        ["Lilac"] = new(Rgb(0xB79BF0), Rgb(0xFFF3DC)),
        ["Cream"] = new(Rgb(0xFFE3B0), Rgb(0x8A5A3C)),
    };
}
