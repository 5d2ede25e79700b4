using System.Globalization;
using static Laneway.Characters;
using static Laneway.Helmets;

namespace Laneway;

/// <summary>
/// What ends pays what was reached in it: whoever clears its counters first hands over here all that nobody has taken, in the same frame.
/// The menu tells it once.
/// </summary>
public static class Unclaimed
{
    const string Title = "UnclaimedTitle";
    const string Rewards = "UnclaimedRewards";
    const string Rest = "UnclaimedRest";

    /// <summary>Something was paid that the player does not know of.</summary>
    public static bool IsUntold => Notes != "";

    /// <summary>All of it, as it is saved.</summary>
    public static string Notes => Prefs.Get(Rewards, "");

    /// <summary>The title of what has ended; the season's when that is among it.</summary>
    public static LanguageKey Ended =>
        Enum.TryParse(Prefs.Get(Title, ""), out LanguageKey ended) ? ended : LanguageKey.SEASON_OVER_TITLE;

    /// <summary>Money that is worth nothing any more has become coins.</summary>
    public static bool HasRest => UntoldRest > 0;

    /// <summary>The coins that it has become.</summary>
    static int UntoldRest { get => Prefs.Get(Rest, 0); set => Prefs.Set(Rest, value); }

    /// <summary>Runners and boards by their names, then all other goods.</summary>
    public static IEnumerable<(RewardType Type, string Name, int Amount)> Untold
    {
        get
        {
            var goods = new Dictionary<RewardType, int>();
            foreach (var reward in Notes.Split(';'))
                if (reward.Split(' ') is [var name, var what] && Enum.TryParse(name, out RewardType type))
                    if (int.TryParse(what, CultureInfo.InvariantCulture, out var amount))
                        goods[type] = goods.GetValueOrDefault(type) + amount;
                    else
                        yield return (type, what, 1);
            foreach (var (type, amount) in goods)
                if (amount > 0)
                    yield return (type, "", amount);
        }
    }

    /// <param name="rewards">Marked as taken.</param>
    /// <param name="runner">Who can be won there.</param>
    public static void Pay(
        LanguageKey ended, IEnumerable<(RewardType Type, int Amount)> rewards, CharacterType runner = CharacterType.none,
        HelmType board = HelmType.none)
    {
        foreach (var (reward, amount) in rewards)
            switch (reward == RewardType.daibi ? RewardType.coins : reward)
            {
                case RewardType.bp_role:
                    PlayerInfo.Instance.Win(runner);
                    Note(ended, reward, runner.ToString());
                    break;
                case RewardType.bp_helmet:
                    PlayerInfo.Instance.UnlockHelmet(board);
                    Note(ended, reward, board.ToString());
                    break;
                case var type:
                    FreeRewardManager.PayReward(type, amount, "ended");
                    // these only bring what is paid next
                    if (type != RewardType.bp_icon)
                        Note(ended, type, amount.ToString(CultureInfo.InvariantCulture));
                    break;
            }
    }

    /// <summary>Event coins or finds that are left over.</summary>
    public static void PayRest(LanguageKey ended, int coins)
    {
        Pay(ended, [(RewardType.coins, coins)]);
        UntoldRest += coins;
    }

    /// <summary>
    /// Only the clock was wrong, and nothing was left over. Takes the coins for it back, as far as the player has not spent them, and tells
    /// nobody of them any more. Gives how much of it is his again.
    /// </summary>
    /// <param name="counter">The preference that knows what has become coins.</param>
    /// <param name="worth">Coins for each.</param>
    public static int TakeRestBack(string counter, int worth = 1)
    {
        var rest = Prefs.Get(counter, 0);
        if (rest == 0)
            return 0;
        var left = Math.Min(rest, PlayerInfo.Instance.amountOfCoins / worth);
        PlayerInfo.Instance.amountOfCoins -= left * worth;
        Prefs.Set(counter, 0);
        if (UntoldRest > 0)
            LeaveOut(Math.Min(rest * worth, UntoldRest));
        return left;
    }

    /// <summary>These coins are not told of. When nothing else is left to tell, the notice goes.</summary>
    static void LeaveOut(int coins)
    {
        UntoldRest -= coins;
        Note(Ended, RewardType.coins, (-coins).ToString(CultureInfo.InvariantCulture));
        if (Untold.Any())
            return;
        Forget();
        if (UIScreenController.Found is { } screens && screens.PopupContains(SeasonOverTip.Name))
            screens.ClosePopupplus(SeasonOverTip.Name);
    }

    public static void Forget()
    {
        Prefs.Set(Rewards, "");
        UntoldRest = 0;
    }

    static void Note(LanguageKey ended, RewardType type, string what)
    {
        // who comes back after weeks is told of the season first of all
        if (!IsUntold || ended == LanguageKey.SEASON_OVER_TITLE)
            Prefs.Set(Title, ended.ToString());
        Prefs.Set(Rewards, $"{Notes}{type} {what};");
    }
}
