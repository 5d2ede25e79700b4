namespace Gallery;

/// <summary>What has happened in the game before a screen is shown, so that there is something to see on it.</summary>
static class ScreenStates
{
    static readonly Dictionary<string, Action> states = new()
    {
        ["FrontUI"] = static () =>
        {
            var player = PlayerInfo.Instance;
            (player.tutorialStep, player.amountOfLevel, player.amountOfExp, player.highestScore) = (6, 12, 160, 128450);
        },
        ["GameoverUI"] = static () =>
        {
            var (run, player) = (GameStats.Instance, PlayerInfo.Instance);
            (run.score, run.coins, run.duration) = (128450, 1284, 240);
            (player.highestScore, player.tutorialStep, player.numberOfRuns) = (121300, 6, 12);
        },
    };

    public static void Prepare(string screen)
    {
        var player = PlayerInfo.Instance;
        (player.amountOfCoins, player.amountOfKeys) = (48250, 36);
        states.GetValueOrDefault(screen)?.Invoke();
    }
}
