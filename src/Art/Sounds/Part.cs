namespace Art.Sounds;

/// <summary>One player: an instrument and what it makes of a theme.</summary>
public sealed record Part(Instrument Instrument, Func<Hearing, IEnumerable<Note>> Play);
