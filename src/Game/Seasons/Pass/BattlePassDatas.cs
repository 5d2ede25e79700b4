namespace Laneway;

/// <summary>The tiers of the season pass: how far the player has come, and how far the calendar lets him.</summary>
public sealed class BattlePassDatas : IService
{
    /// <summary>Stands for no tier that the calendar keeps shut.</summary>
    public const int NoLock = 999;

    const int KeysForRunner = 30;
    const int CoinsForBoard = 10_000;

    /// <summary>So far apart tokens lie on the track, in units; the last one holds for all further ones.</summary>
    public float[] updateMetersForBattlePassPickup = [1400, 2100, 2800, 3500, 4900, 7000];

    public BattlePassItemData[] BattlePassData { get; } = BattlePassItemData.All;

    /// <summary>What follows the tiers; the last of it comes again and again.</summary>
    public BattlePassItemData_Loop[] BattlePassData_Loop { get; } = BattlePassItemData_Loop.All;

    static BattlePassManager Pass => BattlePassManager.Instance;

    /// <summary>Whole days since the season began.</summary>
    public int DaysFromStart => (World.Current.Clock.LocalNow - Pass.startPackTime).Days;

    /// <summary>When the next tier opens, in local time; the start of the season when all are open.</summary>
    public DateTime NextLevelLockTime =>
        Pass.startPackTime.AddDays(GetLockRewardLevel() is var tier and not NoLock ? BattlePassData[tier].lockedday : 0);

    /// <summary>The first tier that the calendar keeps shut, else <see cref="NoLock"/>.</summary>
    public int GetLockRewardLevel()
    {
        var days = DaysFromStart;
        foreach (var tier in BattlePassData)
            if (tier.lockedday > days)
                return tier.idx;
        return NoLock;
    }

    /// <summary>How many tiers are complete, tokens for the next one, and how many it takes.</summary>
    public (int level, int tokens, int need) GetRewardLevelByCollectNum() => Walk(GameStats.Instance.BattlePassCollectNum);

    /// <summary>How many tiers so many tokens complete.</summary>
    public int LevelOf(int tokens) => Walk(tokens).level;

    /// <summary>Tiers and tokens as they were when the last run began.</summary>
    public (int level, int tokens, int need) GetRewardLevelByLastCollectNum() => Walk(BattlePassBtn.LastCollectNum);

    /// <summary>
    /// Tiers and tokens as players see them: beyond the calendar's lock all tokens gather in the tier that it keeps shut.
    /// </summary>
    public (int level, int tokens, int need) GetShownLevel()
    {
        var reached = GetRewardLevelByCollectNum();
        var shut = GetLockRewardLevel();
        return reached.level < shut
            ? reached
            : (shut, GameStats.Instance.BattlePassCollectNum - GetLastBpNumByLevel(shut), GetBpDistanceByLevel(shut));
    }

    /// <summary>How many tiers are complete and open.</summary>
    public int GetLockLevelALL() => Math.Min(GetRewardLevelByCollectNum().level, GetLockRewardLevel());

    /// <summary>The tokens that a tier takes.</summary>
    public int GetDistanceNum(int tier) =>
        tier < BattlePassData.Length
            ? BattlePassData[tier].distance
            : BattlePassData_Loop[Math.Min(tier - BattlePassData.Length, BattlePassData_Loop.Length - 1)].distance;

    /// <summary>The tokens that a tier takes which comes once; 0 for others.</summary>
    public int GetBpDistanceByLevel(int tier) => tier >= 0 && tier < BattlePassData.Length ? BattlePassData[tier].distance : 0;

    /// <summary>The tokens that all tiers before this one take; 0 beyond those that come once.</summary>
    public int GetLastBpNumByLevel(int tier)
    {
        var sum = 0;
        for (var i = 0; i < tier && tier <= BattlePassData.Length; i++)
            sum += BattlePassData[i].distance;
        return sum;
    }

    /// <summary>The last tier whose reward is taken; -1 when there is none.</summary>
    public int GetBattlePassRewardLevel() => GameStats.Instance.BattlePassRewardIdx;

    /// <summary>
    /// A tier that comes once, with what it pays this player; null when there is none. Who had the season's runner or board
    /// already gets something else. Who wins it here still finds it here.
    /// </summary>
    public BattlePassItemData? GetBattlePassItemData(int idx) => GetBattlePassItemData(idx, Season.Current);

    BattlePassItemData? GetBattlePassItemData(int idx, Season season)
    {
        if (idx < 0 || idx >= BattlePassData.Length)
            return null;
        var tier = BattlePassData[idx];
        var prizes = season.Prizes;
        return tier.Freereward switch
        {
            RewardType.bp_role when WasOwned("Charunlocked" + season.Name, PlayerInfo.Instance.IsUnlockCharacterType(prizes.passRunner)) =>
                tier with { Freereward = RewardType.keys, FreerewardNum = KeysForRunner },
            RewardType.bp_helmet when WasOwned("helmetunlocked" + season.Name, HelmetManager.Instance.isHelmetUnlocked(prizes.passBoard)) =>
                tier with { Freereward = RewardType.coins, FreerewardNum = CoinsForBoard },
            _ => tier,
        };
    }

    /// <summary>Marks all tiers before this one as taken; gives what those pay that were not, all of a kind in one.</summary>
    /// <param name="season">Whose prizes they are.</param>
    public (RewardType Type, int Amount)[] Take(int end, Season season)
    {
        var stats = GameStats.Instance;
        var first = stats.BattlePassRewardIdx + 1;
        if (first >= end)
            return [];
        stats.BattlePassRewardIdx = end - 1;
        if (first < BattlePassData.Length && end >= BattlePassData.Length)
            GameCenter.GameCenterManager.Instance.Unlock(GameCenter.GameCenterManager.SeasonExpert);
        return RewardsOf(first, end, season);
    }

    /// <summary>What the tiers from the first to that before the end pay, all of a kind in one.</summary>
    public (RewardType Type, int Amount)[] RewardsOf(int first, int end, Season season) =>
        FreeRewardManager.Sum(Enumerable.Range(first, end - first).SelectMany(tier => RewardsOf(tier, season)));

    (RewardType Type, int Amount)[] RewardsOf(int tier, Season season)
    {
        if (GetBattlePassItemData(tier, season) is { } once)
            return [(once.Freereward, once.FreerewardNum)];
        var loop = BattlePassData_Loop[Math.Min(tier - BattlePassData.Length, BattlePassData_Loop.Length - 1)];
        return [(loop.Freereward, loop.FreerewardNum), (loop.Freereward2, loop.FreerewardNum2)];
    }

    /// <summary>The first look in a season decides.</summary>
    static bool WasOwned(string key, bool isOwned)
    {
        if (!Prefs.Has(key))
            Prefs.Set(key, isOwned ? 1 : 0);
        return Prefs.Get(key, 0) == 1;
    }

    (int level, int tokens, int need) Walk(int tokens)
    {
        var all = BattlePassData.Length + BattlePassData_Loop.Length;
        for (var tier = 0; tier < all; tier++)
        {
            var need = GetDistanceNum(tier);
            if (tokens < need)
                return (tier, tokens, need);
            tokens -= need;
        }
        var last = GetDistanceNum(all);
        return (all + tokens / last, tokens % last, last);
    }
}
