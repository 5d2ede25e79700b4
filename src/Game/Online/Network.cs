namespace Laneway;

/// <summary>What the game has asked its servers for.</summary>
public static class Network
{
    /// <summary>Marks of the day; the first start of a new day clears them.</summary>
    public static class Cache
    {
        public static bool IsCacheAllRank { get => Get("CacheAllRankToday"); set => Set("CacheAllRankToday", value); }
        public static bool IsCacheVipRank { get => Get("CacheVipRankToday"); set => Set("CacheVipRankToday", value); }
        public static bool IsGetGameOverDailyGem { get => Get("GetGameOverDailyGem"); set => Set("GetGameOverDailyGem", value); }
        public static bool IsInitTodayStatistics { get => Get("InitTodayStatistics"); set => Set("InitTodayStatistics", value); }

        public static bool IsInitTodayStatisticsSlotBigRewardGrade
        {
            get => Get("InitTodayStatisticsSlotBigRewardGrade");
            set => Set("InitTodayStatisticsSlotBigRewardGrade", value);
        }

        static bool Get(string key) => Prefs.Get(key, 0) == 1;

        static void Set(string key, bool value) => Prefs.Set(key, value ? 1 : 0);
    }
}
