namespace Art.Sounds;

/// <summary>
/// The only notes that effects may play: C D E G A. They belong to the scale of every tune of the game,
/// so that no coin and no fanfare ever sounds wrong over the music.
/// </summary>
public static class Pitches
{
    public const int
        C2 = 36, D2 = 38, E2 = 40, G2 = 43, A2 = 45,
        C3 = 48, D3 = 50, E3 = 52, G3 = 55, A3 = 57,
        C4 = 60, D4 = 62, E4 = 64, G4 = 67, A4 = 69,
        C5 = 72, D5 = 74, E5 = 76, G5 = 79, A5 = 81,
        C6 = 84, D6 = 86, E6 = 88, G6 = 91, A6 = 93,
        C7 = 96, D7 = 98, E7 = 100, G7 = 103, A7 = 105;

    /// <summary>The note of a frequency, for sounds without a tune: engines, thuds, slides.</summary>
    public static double Hz(double hertz) => 69 + 12 * Math.Log2(hertz / 440);
}
