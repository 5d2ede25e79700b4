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
    };

    public static void Prepare(string screen)
    {
        var player = PlayerInfo.Instance;
        (player.amountOfCoins, player.amountOfKeys) = (48250, 36);
        states.GetValueOrDefault(screen)?.Invoke();
    }
}
