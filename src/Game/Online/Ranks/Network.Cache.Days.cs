namespace Laneway;

public static partial class Network
{
    /// <summary>Marks of the day; the first start of a new day clears them.</summary>
    public sealed partial class Cache
    {
        /// <summary>A list of today lies on the disk: the server is not asked again.</summary>
        public static bool IsCacheAllRank { get => Get("CacheAllRankToday"); set => Set("CacheAllRankToday", value); }
        public static bool IsCacheVipRank { get => Get("CacheVipRankToday"); set => Set("CacheVipRankToday", value); }

        /// <summary>The keys that the end of a run gives away once a day.</summary>
        public static bool IsGetGameOverDailyGem { get => Get("GetGameOverDailyGem"); set => Set("GetGameOverDailyGem", value); }

        public static bool NotGetGemAlready() => !IsGetGameOverDailyGem;

        public static void setDailyGem() => IsGetGameOverDailyGem = true;

        static bool Get(string key) => Prefs.Get(key, 0) == 1;

        static void Set(string key, bool value) => Prefs.Set(key, value ? 1 : 0);
    }
}
