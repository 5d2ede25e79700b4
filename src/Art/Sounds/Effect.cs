namespace Art.Sounds;

/// <summary>A sound that the game plays by name.</summary>
/// <param name="Loudness">dB of its loudest <see cref="Moment"/>.</param>
public sealed record Effect(string Name, double Loudness, Func<IEnumerable<Voice>> Recipe)
{
    public const double Moment = .2;

    /// <summary>Seconds of the loop; 0 plays once.</summary>
    public double Loop { get; init; }

    /// <summary>Share that is heard in the room; 0 is dry.</summary>
    public double Room { get; init; }

    public Tape Record()
    {
        Voice[] voices = [.. Recipe()];
        var echo = Room > 0 && Loop == 0 ? .35 : 0;
        var seconds = Loop > 0 ? Loop : voices.Max(voice => voice.Start + voice.Length) + echo;
        var tape = new Tape((int)(seconds * Synth.Rate), Loop > 0);
        tape.Add(voices);
        if (Room > 0)
            SmallRoom.Add(tape, tape.Middle(Room), .45);
        Master.Finish(tape, Loudness, Moment);
        return tape.UpToSilence();
    }
}
