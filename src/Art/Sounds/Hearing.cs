namespace Art.Sounds;

/// <summary>What a player hears of the others.</summary>
/// <param name="Luck">Differs from verse to verse, but is the same each time the game starts.</param>
public sealed record Hearing(Theme Theme, Scale Scale, Random Luck);
