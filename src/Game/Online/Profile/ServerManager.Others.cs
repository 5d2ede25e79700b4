/*
 * Holds one TopRunInfo for each player, made on first demand, and three separate tables of TopRun
 * entries for the global, friend and VIP lists, all keyed by userId.
 */
namespace Laneway;

/// <summary>What is known of the players in lists.</summary>
public sealed partial class ServerManager
{
    readonly Dictionary<string, TopRunInfo> allTopRunDatas = [];
    readonly Dictionary<string, TopRun> globalDatas = [];
    readonly Dictionary<string, TopRun> friendDatas = [];
    readonly Dictionary<string, TopRun> vipDatas = [];

    /// <summary>The same object for the same player each time.</summary>
    public TopRunInfo GetTopRunInfo(string userId)
    {
        // Without a number there is nothing to share by: each call gets a new object that is not
        // kept, so what is written to it is not found again.
        if (userId == "")
            return new();
        if (!allTopRunDatas.TryGetValue(userId, out var info))
        {
            info = new();
            allTopRunDatas[userId] = info;
        }
        return info;
    }

    public TopRunInfo GetTopRunInfo(TopRun run) => GetTopRunInfo(run.userId);

    /// <summary>The first entry of a player stays.</summary>
    public void AddGlobalTopRun(TopRun run) => globalDatas.TryAdd(run.userId, run);

    public void AddFriendTopRun(TopRun run) => friendDatas.TryAdd(run.userId, run);

    public void AddVipTopRun(TopRun run) => vipDatas.TryAdd(run.userId, run);

    /// <summary>
    /// Null for a player who was not added to this list, even if another list has him.
    /// </summary>
    public TopRun? GetGlobalTopRun(string userId) => globalDatas.GetValueOrDefault(userId);

    public TopRun? GetFriendTopRun(string userId) => friendDatas.GetValueOrDefault(userId);

    public TopRun? GetVipTopRun(string userId) => vipDatas.GetValueOrDefault(userId);
}
