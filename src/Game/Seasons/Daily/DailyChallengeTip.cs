namespace Laneway;

/// <summary>Explains in two sentences how the points of a day are rewarded.</summary>
public static class DailyChallengeTip
{
    public static Node Build(out Bubble bubble, Vector3 at) =>
        Bubble.Build(
            out bubble, out _, "How", at, new(560, 190),
            Kit.Text(LanguageKey.DAILY_CHALLENGE_MAIN, new(0, 58, 0), 32, TextStyle.Dark, 520),
            Kit.Text(LanguageKey.DAILY_CHALLENGE_TIPTEXT, new(0, 8, 0), 26, TextStyle.Dark, 520),
            Kit.Text(LanguageKey.DAILY_CHALLENGE_TIPTEXT_1, new(0, -36, 0), 26, TextStyle.Dark, 520));
}
