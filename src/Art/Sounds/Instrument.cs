namespace Art.Sounds;

/// <summary>Something that can be played, with its seat in the band.</summary>
/// <param name="Voices">For a pitch and a length in seconds.</param>
/// <param name="Room">Share that is heard in the room.</param>
public sealed record Instrument(string Name, double Volume, double Side, double Room, Func<double, double, IEnumerable<Voice>> Voices);
