namespace Laneway;

/// <summary>How somebody is when nobody runs: names of clips.</summary>
/// <param name="Breath">He stands like that between all else.</param>
/// <param name="startClip">The first thing he does.</param>
/// <param name="Idles">What he likes to do now and then.</param>
public sealed record Manner(string Breath, string startClip, params string[] Idles)
{
    public static readonly string[] HighscorePopup = ["hello", "applaud", "dance"];
    public static readonly string[] UnlockPopup = ["proud", "cool", "triumph", "hello"];

    /// <summary>For a figure that stands still: a clip, and the share of it at which he does.</summary>
    public (string Clip, float Moment) Pose { get; init; } = (Breath, 0);

    /// <summary>In another outfit he feels a little different.</summary>
    public Manner In(int outfit) =>
        outfit == 0
            ? this
            : this with { Breath = Manners.Stances[outfit % Manners.Stances.Length], startClip = Idles[outfit % Idles.Length] };
}
