namespace Laneway;

/// <summary>
/// What the player has won and does not have yet: a run that is still open, the coins of the last one, chests that nobody has opened. Each
/// save holds it beside what he has. It is paid when the game closes, or at the next start if it was killed.
/// </summary>
public sealed class Owed : IService
{
    const string Run = "OwedRun";
    const string Coins = "OwedCoins";
    const string Chests = "OwedChests";

    /// <summary>Of the run that has ended, with what friends and a video add.</summary>
    public int coins;

    /// <summary>In the order in which they will be opened.</summary>
    public readonly Queue<EarnedChest> chests = [];

    /// <summary>Before each save.</summary>
    public static void Note()
    {
        var owed = Owed.Instance;
        var run = GameStats.Instance;
        Prefs.Set(Run, OpenRun.Now?.ToString() ?? "");
        Prefs.Set(Coins, owed.coins);
        var found = run.chestPickups > 0 ? [new(ChestPickup.Type, run.chestPickups, false)] : Array.Empty<EarnedChest>();
        var great = Enumerable.Repeat(new EarnedChest(ChestType.View, 0, false), run.superChestPickups);
        Prefs.Set(Chests, string.Join(';', [.. owed.chests, .. found, .. great]));
    }

    /// <summary>The game has started again.</summary>
    public static void PayLast()
    {
        if (OpenRun.Parse(Prefs.Get(Run, "")) is { } run)
            GameOverScreen.Settle(run);
        Owed.Instance.coins = Prefs.Get(Coins, 0);
        Owed.Instance.PayCoins();
        foreach (var chest in Prefs.Get(Chests, "").Split(';'))
            EarnedChest.Parse(chest)?.Take();
        Note();
    }

    public void PayCoins()
    {
        if (coins == 0)
            return;
        var amount = coins;
        coins = 0;
        PlayerInfo.Instance.amountOfCoins += amount;
        TasksManager.Instance.PlayerDidThis(TaskTarget.EarnCoin, amount);
        PlayerInfo.Instance.SaveIfImmediatelyDirty();
    }
}
