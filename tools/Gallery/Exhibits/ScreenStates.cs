namespace Gallery;

/// <summary>What has happened in the game before a screen is shown, so that there is something to see on it.</summary>
static class ScreenStates
{
    static readonly Dictionary<string, Action> states = [];

    public static void Prepare(string screen)
    {
        var player = PlayerInfo.Instance;
        (player.amountOfCoins, player.amountOfKeys) = (48250, 36);
        states.GetValueOrDefault(screen)?.Invoke();
    }
}
