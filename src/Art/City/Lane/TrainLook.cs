namespace Art;

/// <summary>Colours of a train. Only a coming one is red, with lit lamps and a striped bumper.</summary>
public sealed record TrainLook(Vector3 Color, Vector3 Trim, bool Coming = false)
{
    public static TrainLook Express { get; } = new(Rgb(0xEE4238), Rgb(0xFFE9C9), Coming: true);
    public static TrainLook Teal { get; } = new(Rgb(0x23A9A4), Rgb(0xFFC83A));
    public static TrainLook Blue { get; } = new(Rgb(0x3E5FC9), Rgb(0xFFD27A));
    public static TrainLook Orange { get; } = new(Rgb(0xF29A1F), Rgb(0xFFF3DC));
    public static TrainLook Violet { get; } = new(Rgb(0x7D5BD0), Rgb(0xFF8FA3));
}
