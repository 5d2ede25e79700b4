namespace Laneway;

public sealed partial class BattlePassBtn
{
    static readonly PerWorld<btnState> lastState = new(static () => btnState.No_online);
    static readonly PerWorld<int> lastNeed = new(static () => 5);

    public enum btnState
    {
        /// <summary>Nothing to take yet.</summary>
        Normal,
        GetReward,

        /// <summary>The next tier is complete and opens on its day.</summary>
        Time,

        /// <summary>The season is over, or has not begun.</summary>
        Finish,

        /// <summary>No server has told of a season.</summary>
        No_online,
        FinishGetALL,
    }

    /// <summary>Where the season stands now.</summary>
    public static btnState btstate => CheckState();

    /// <summary>The tier that can be taken or that waits for its day.</summary>
    public static int ShowIdx
    {
        get
        {
            var next = GameStats.Instance.BattlePassRewardIdx + 1;
            return HasRewardToGet(next) ? next : BattlePassDatas.Instance.GetLockRewardLevel();
        }
    }

    /// <summary>How it stood when the last run began.</summary>
    public static btnState lastbtstate { get => lastState.Value; private set => lastState.Value = value; }

    /// <summary>The tokens that the player's tier took then.</summary>
    public static int LastLevelNeedNum { get => lastNeed.Value; private set => lastNeed.Value = value; }

    /// <summary>The player's tokens then.</summary>
    public static int LastCollectNum
    {
        get => Prefs.Get("BattlePassLastCollectNum", 0);
        private set => Prefs.Set("BattlePassLastCollectNum", value);
    }

    public static btnState CheckState()
    {
        var pass = BattlePassManager.Instance;
        if (!pass.campaignInfoFromServer)
            return BattlePassManager.OnLineSeasonName == "" ? btnState.No_online : btnState.Finish;
        var now = World.Current.Clock.LocalNow;
        return pass.endPackTime <= now || now < pass.startPackTime ? btnState.Finish
            : HasRewardToGet(GameStats.Instance.BattlePassRewardIdx + 1) ? btnState.GetReward
            : HasCd(BattlePassDatas.Instance.GetLockRewardLevel()) ? btnState.Time
            : btnState.Normal;
    }

    /// <param name="level">How many tiers are complete and open.</param>
    public static bool IsLockedByID(int tier, int level) => tier >= BattlePassDatas.Instance.GetLockRewardLevel() || tier >= level;

    /// <summary>
    /// This tier is the next to be taken, and complete. Those that repeat come only after all others, so no day holds them back.
    /// </summary>
    public static bool HasRewardToGet(int tier) =>
        GameStats.Instance.BattlePassRewardIdx == tier - 1 && !IsLockedByID(tier, BattlePassDatas.Instance.GetLockLevelALL());

    /// <summary>One of the tiers that come once can be taken.</summary>
    public static bool HasRewardToGet()
    {
        var next = GameStats.Instance.BattlePassRewardIdx + 1;
        return next < BattlePassDatas.Instance.BattlePassData.Length && HasRewardToGet(next);
    }

    /// <summary>The player has come to this tier before its day.</summary>
    public static bool HasCd(int tier)
    {
        var tiers = BattlePassDatas.Instance;
        return tier > 0 && tier == tiers.GetLockRewardLevel() && tiers.GetRewardLevelByCollectNum().level >= tier;
    }

    public static bool IsBattlePassOver() => !BattlePassManager.Instance.campaignInfoFromServer || CheckState() == btnState.Finish;

    /// <summary>Remembers where the season stands as a run begins.</summary>
    public static void SetStartState()
    {
        LastCollectNum = GameStats.Instance.BattlePassCollectNum;
        lastbtstate = CheckState();
        LastLevelNeedNum = BattlePassDatas.Instance.GetRewardLevelByLastCollectNum().need;
    }
}
