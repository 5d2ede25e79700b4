/*
 * Plans messages for the time the player is away, and handles the events of rewarded ads. Pausing
 * or quitting the app calls Random, which collects the entries of localNotifications that pass
 * IsWaiting, draws one and plans it twice, once soon and once repeating. Coming back asks the SDK
 * to cancel. OnFreeReward stands apart from this and only notes ad times and passes on rewards.
 */
namespace Laneway;

public sealed partial class Game
{
    /// <summary>
    /// The position of an entry is the number IsWaiting switches on, so both must be changed
    /// together; a number above 6 falls into its last case. Key is also the tag of the planned
    /// message.
    /// </summary>
    static readonly (string Key, string Title, string Text)[] localNotifications =
    [
        ("High Score Prizes", "📦Today's High Score Prizes", "Today's reward delivered, claim now >>"),
        ("Coin Meter", "🗝Coin Meter is full!", "Please accept these gift boxes full of rewards!"),
        ("CrazyRunner Prizes", "🎁Are these rewards yours?", "Come get them now~"),
        ("Parkour Pass", "Parkour Pass", "Wait! You forget claim the rewards!"),
        ("Event Coins", "🏃To win Event Coins", "Collect less than 10000 event coins to get character!"),
        ("Free chest", "⌛️Free chest cooldown over!⌛️", "You have a Free Chest yet to claim!"),
        ("Join Rank", "🏆Try challenging global players?", "High score required for leaderboard entry!"),
        ("Season ending", "🏁Season ending soon!", "🎁Don't miss your season rewards!"),
    ];

    /// <summary>An ad is on its way or being shown: the game stands behind it.</summary>
    public bool closePopupOnAdEvent;

    protected override void AppPause(bool paused)
    {
        // Holds in both directions: an ad neither plans a message when the app pauses nor cancels
        // one when it returns.
        if (closePopupOnAdEvent)
            return;
        if (paused)
            Random();
        else
            VantuSdk.Instance.CancelNotification("");
    }

    protected override void AppQuit()
    {
        Random();
        // StartGame counts this up, so quitting begins the count anew.
        Prefs.Set("min_stageLevel", 0);
    }

    /// <summary>Plans a message that brings the player back, about one of the things that wait for him.</summary>
    public void Random()
    {
        // Holds positions in the table, not entries. If 1, 4 and 5 are waiting, the draw gives 0
        // to 2 and is mapped back to one of those three.
        int[] waiting = [.. Enumerable.Range(0, localNotifications.Length).Where(IsWaiting)];
        if (waiting.Length == 0)
            return;
        var (key, title, text) = localNotifications[waiting[World.Random.Next(waiting.Length)]];
        World.Log.Info(key);
        Plan(key, 30, false);
        // 28,800 seconds are eight hours. The suffix gives the repeating message a tag of its own,
        // apart from the one planned after 30 seconds.
        Plan(key + "_repeat", 8 * 60 * 60, true);

        void Plan(string tag, long seconds, bool repeat) =>
            VantuSdk.Instance.PushNotificationTask(tag, title, text, "", "", "", "", 0, seconds, true, "", repeat);
    }

    bool IsWaiting(int notification)
    {
        var challenges = DailyChallengeDatas.Instance;
        var season = BattlePassManager.Instance;
        // Days drops the part of a day, so the last case holds from 2 days to just under 3: 2 days
        // 23 hours counts, 1 day 23 hours does not.
        return notification switch
        {
            0 => challenges.Has_chan_RewardToGet_InTask(true),
            1 => challenges.Has_coin_RewardToGet_InTask(true),
            2 => season.campaignInfoFromServer && season.endPackTime > Clock.LocalNow && HasLadderReward(),
            3 => BattlePassBtn.CheckState() == BattlePassBtn.btnState.GetReward,
            4 => player.amountOfDaibi > 9999,
            5 => ShopManager.Instance.IsCoolingDownOver_Free(),
            6 => challenges.Has_rank_ToJoin_InTask(),
            _ => season.campaignInfoFromServer && (season.endPackTime - Clock.LocalNow).Days == 2,
        };
    }

    static bool HasLadderReward()
    {
        var ladder = CrazyRunner.Instance;
        var score = Prefs.Get("CrazyRunnerScore", 0);
        // One of the six targets, 0 to 5, is enough. A score that was never saved reads as 0.
        return Enumerable.Range(0, 6).Any(target => score >= ladder.S(target) && !ladder.CR(target));
    }

    void OnFreeReward(VantuSdk.AdEvents adEvent, string placement)
    {
        // Showing and rewarding are separate events: an ad that was merely shown sets the time but
        // gives nothing.
        if (adEvent == VantuSdk.AdEvents.AD_SHOW_SUCCEED)
            AdManager.Instance.lastShowRewardedAdTime = Clock.Now;
        else if (adEvent == VantuSdk.AdEvents.AD_REWARD_USER)
            player.CheckViewVideo();
    }
}
