/*
 * Credits rewards to the player's profile and queues popups that present them. PayReward does the
 * crediting for one kind of reward, and the private Show does the presenting: it counts coins for
 * the tasks, puts the data in a queue and pushes the popup, which fetches its data with
 * GetRewardPopupData. Most public methods combine the two, while those for the shop, the wheel and
 * OnlyShow expect that payment has already been made. A login chest takes neither path and opens
 * its own screen.
 */
using static Laneway.DailyLandingAward;
using static Laneway.Characters;

namespace Laneway;

/// <summary>Grants rewards. What is called Set also shows them in a popup; they are the player's before it opens.</summary>
public static class FreeRewardManager
{
    /// <summary>
    /// One entry belongs to one push of the popup, first in, first out. Each world has its own
    /// queue.
    /// </summary>
    static readonly PerWorld<Queue<FreeRewardPopupData>> waiting = new(static () => []);

    static UIPosScalesAndAtlas Shown => UIPosScalesAndAtlas.Instance;

    /// <summary>Calls of the popup that the player has not seen yet.</summary>
    public static int WaitingRewards => waiting.Value.Count;

    /// <summary>What the reward popup shows next; each is given out once.</summary>
    public static FreeRewardPopupData GetRewardPopupData() => waiting.Value.TryDequeue(out var data) ? data : new([], null);

    /// <param name="source">Where it comes from, for the statistics.</param>
    public static void PayReward(RewardType type, int amount, string? source = null)
    {
        // A type without a matching case changes nothing and raises no error. Statistics are sent
        // for coins, keys and daibi, and only when a source is given.
        var player = PlayerInfo.Instance;
        switch (type)
        {
            case RewardType.coins:
                player.amountOfCoins += amount;
                Report(StatisticsEventOne.coins_get);
                break;
            case RewardType.keys:
                player.amountOfKeys += amount;
                Report(StatisticsEventOne.gems_get);
                break;
            case RewardType.daibi:
                player.amountOfDaibi += amount;
                Report(StatisticsEventOne.eventcoins_get);
                break;
            case RewardType.headstart2000:
                player.IncreaseUpgradeAmount(PropType.headstart2000, amount);
                break;
            case RewardType.scorebooster:
                player.IncreaseUpgradeAmount(PropType.scorebooster, amount);
                break;
            case RewardType.helmet:
                player.IncreaseUpgradeAmount(PropType.helmet, amount);
                break;
            // RunnerOf gives null for whatever is not a runner's token, so other types pass on to
            // the cases below.
            case var _ when RunnerOf(type) is { } runner:
                player.CollectSymbol(runner, amount);
                break;
            case RewardType.seb or RewardType.meb or RewardType.leb:
                // The amount counts bottles, not points: 3 bottles worth 50 points each would add
                // 150.
                player.amountOfExp += amount * PointsOf(type);
                break;
            // Finds are credited under the title of the running campaign's pack. Without a
            // campaign the guard fails and nothing is paid.
            case RewardType.collect when CollectUpgradeManager.Instance.GetActiveRolePack() is { } pack:
                CollectUpgradeManager.Instance[pack.title] += amount;
                break;
            case RewardType.bp_helmet:
                // The helmet comes from the global settings and the amount is ignored; the same
                // goes for the role below.
                player.Grant(GlobalInit.Instance.SuperRunHelmReward);
                break;
            case RewardType.bp_role:
                player.Grant(GlobalInit.Instance.SuperRunCharReward, 0);
                break;
            case RewardType.bp_icon:
                GameStats.Instance.BattlePassCollectNum += amount;
                break;
            case RewardType.slotTickt:
                SlotDataManager.Instance.AddTicketCount(amount);
                break;
        }

        void Report(StatisticsEventOne kind)
        {
            // The source and the amount travel as one text, such as "daily,200".
            if (source is not null)
                VantuApp.Instance.Statistics3(kind, $"{source},{amount}");
        }
    }

    /// <summary>Tokens of somebody whom the player has with all his outfits become keys.</summary>
    public static RewardType Useful(RewardType type) =>
        RunnerOf(type) is { } runner && PlayerInfo.Instance.CheckSymbol(runner) ? RewardType.keys : type;

    /// <summary>Whose tokens these are; null for anything else.</summary>
    public static CharacterType? RunnerOf(RewardType tokens) =>
        tokens switch
        {
            RewardType.leeSymbol => CharacterType.lee,
            RewardType.turtlefokSymbol => CharacterType.turtlefok,
            RewardType.vampireSymbol => CharacterType.vampire,
            RewardType.workerSymbol => CharacterType.constructionWorker,
            _ => null,
        };

    /// <summary>All of a kind in one.</summary>
    public static (RewardType Type, int Amount)[] Sum(IEnumerable<(RewardType Type, int Amount)> rewards) =>
        [
            .. rewards.GroupBy(static reward => reward.Type, static reward => reward.Amount)
                .Select(static kind => (kind.Key, kind.Sum())),
        ];

    /// <summary>
    /// Pays without a popup, and so without counting coins for the EarnCoin task, which happens in
    /// Show. A caller that wants them counted has to do it, as the doubling in GetFreeRewardPopup
    /// does.
    /// </summary>
    public static void GetAwards(string? source, params ReadOnlySpan<(RewardType type, int amount)> rewards)
    {
        foreach (var (type, amount) in rewards)
            PayReward(type, amount, source);
    }

    /// <summary>Up to five, the main one first.</summary>
    public static void SetAwards(Action? callback, params (RewardType type, int amount)[] rewards)
    {
        // No source is passed, so these payments leave no statistics. Payment comes first because
        // Show may run the callback at once.
        GetAwards(null, rewards);
        Show(callback, rewards);
    }

    /// <summary>The experience in a bottle; 0 for what is none.</summary>
    public static int PointsOf(RewardType type) =>
        type switch
        {
            RewardType.seb => ChestsData.GetPrizeEntryTemplate(PrizeEntryType.SEB)!.ExpPoint,
            RewardType.meb => ChestsData.GetPrizeEntryTemplate(PrizeEntryType.MEB)!.ExpPoint,
            RewardType.leb => ChestsData.GetPrizeEntryTemplate(PrizeEntryType.LEB)!.ExpPoint,
            _ => 0,
        };

    /// <param name="method">See <see cref="FreeRewardPopupData"/>.</param>
    public static void SetRewardType(RewardType type, int amount, string? source, Action? callback, string? method = null)
    {
        // The source goes to the statistics only, the method to the popup only.
        PayReward(type, amount, source);
        Show(callback, [(type, amount)], method);
    }

    /// <summary>Shows a reward that is already paid.</summary>
    public static void SetRewardTypeOnlyShow(RewardType type, int amount, Action? callback) => Show(callback, [(type, amount)]);

    /// <summary>Shows up to five rewards that are already paid.</summary>
    public static void SetAwardsOnlyShow(Action? callback, params (RewardType type, int amount)[] rewards) => Show(callback, rewards);

    /// <summary>Shows what the shop has sold and paid.</summary>
    public static void SetPayInShopAward(RewardType type, int amount, Action? callback) => Show(callback, [(type, amount)]);

    /// <summary>Shows what the wheel has paid.</summary>
    public static void SetWheelReward(WheelRewardType type, int amount, Action? callback) => Show(callback, [(TypeOf(type), amount)]);

    /// <summary>
    /// Whatever is not listed counts as coins, so a new kind on the wheel needs a line here or it
    /// is shown as coins.
    /// </summary>
    public static RewardType TypeOf(WheelRewardType type) =>
        type switch
        {
            WheelRewardType.Key => RewardType.keys,
            WheelRewardType.Scorebooster => RewardType.scorebooster,
            WheelRewardType.Headstart => RewardType.headstart2000,
            WheelRewardType.LeeSymbol => RewardType.leeSymbol,
            WheelRewardType.TurtlefokSymbol => RewardType.turtlefokSymbol,
            WheelRewardType.SEB => RewardType.seb,
            WheelRewardType.MEB => RewardType.meb,
            WheelRewardType.LEB => RewardType.leb,
            WheelRewardType.VampireSymbol => RewardType.vampireSymbol,
            WheelRewardType.WorkSymbol => RewardType.workerSymbol,
            _ => RewardType.coins,
        };

    /// <summary>For a video that was offered without a price.</summary>
    public static void SetFreeViewReward(RewardType type, string? source, Action? callback) =>
        SetRewardType(type, type == RewardType.coins ? Shown.freeViewCoinReward : Shown.freeViewGemReward, source, callback);

    /// <summary>Finds of the campaign that is on; nothing without one.</summary>
    public static void SetCollectReward(int amount, string? source, Action? callback)
    {
        // Checked here as well as in PayReward: otherwise a popup would open for finds that were
        // not credited. Without a campaign the callback is not called either.
        if (CollectUpgradeManager.Instance.GetActiveRolePack() is not null)
            SetRewardType(RewardType.collect, amount, source, callback);
    }

    /// <summary>Pays the login reward of a day.</summary>
    public static void SetDailyLandingAward(DailyLandingAward award, Action? callback)
    {
        // Nothing is paid here for a chest. Its type is left with the shop manager before the
        // screen is pushed, and the callback runs at once instead of waiting until the chest has
        // been opened.
        if (award.type == DailyLandingRewardType.Chest)
        {
            ShopManager.Instance.chestType = award.chestType;
            UIScreenController.Found?.PushPopup("Box_Open");
            callback?.Invoke();
            return;
        }
        // Any other type is paid as coins.
        var type = award.type switch
        {
            DailyLandingRewardType.Keys => RewardType.keys,
            DailyLandingRewardType.ScoreBooster => RewardType.scorebooster,
            DailyLandingRewardType.HeadSprint => RewardType.headstart2000,
            _ => RewardType.coins,
        };
        PayReward(type, award.Amount, "daily");
        // Claimed makes the popup send the rewards off by itself, without a press of its button.
        Show(callback, [(type, award.Amount)], FreeRewardPopupData.Claimed);
    }

    /// <summary>
    /// The common end of every method that presents rewards. It pays nothing; the callback runs
    /// when the popup is done, or immediately if there is no screen to show it on.
    /// </summary>
    static void Show(Action? callback, (RewardType type, int num)[] rewards, string? method = null)
    {
        // Coins count for the task here and not in PayReward, so those paid elsewhere and only
        // shown count too. This comes before the test for screens, so they count even when no
        // popup can open. Showing the same payment twice would count it twice.
        foreach (var (type, amount) in rewards)
            if (type == RewardType.coins)
                TasksManager.Instance.PlayerDidThis(TaskTarget.EarnCoin, amount);
        // Without screens nothing is queued, as no popup would ever take it out; the caller still
        // gets its answer.
        if (UIScreenController.Found is not { } screens)
        {
            callback?.Invoke();
            return;
        }
        // Queued before the push, because the popup takes its data from the queue as it is shown.
        waiting.Value.Enqueue(new(rewards, callback, method));
        screens.PushPopup("GetFreeRewardPopup");
    }
}
