namespace Laneway;

/// <summary>Gifts for time: each waits from its minute on until it is claimed, once.</summary>
public sealed class OnlineRewardManager : IService
{
    public const int NUMBER_OF_ONLINEZONE = 4;

    /// <summary>The earliest first.</summary>
    public OnlineZone[] Zones { get; } =
    [
        new(300, [(RewardType.coins, 500), (RewardType.keys, 1)]),
        new(600, [(RewardType.headstart2000, 1), (RewardType.scorebooster, 1)]),
        new(1200, [(RewardType.coins, 800), (RewardType.keys, 2)]),
        new(1800, [(RewardType.coins, 1200), (RewardType.keys, 5)]),
    ];

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>How many wait to be claimed.</summary>
    public int PayedOut
    {
        get
        {
            var time = Player.GetOnlineTime();
            var count = 0;
            for (var zone = 0; zone < Zones.Length; zone++)
                if (IsWaiting(zone, time))
                    count++;
            return count;
        }
    }

    bool IsWaiting(int zone, int time) => time >= Zones[zone].deadline && !Player.GetOnlineZonePayedOut(zone);

    /// <summary>Pays the first one that waits and saves; its number, or -1 when there is none.</summary>
    public int GetRewards()
    {
        var time = Player.GetOnlineTime();
        var zone = 0;
        while (zone < Zones.Length && !IsWaiting(zone, time))
            zone++;
        if (zone == Zones.Length)
            return -1;
        Player.SetOnlineZonePayedOut(zone, true);
        foreach (var (type, number) in Zones[zone].rewards)
        {
            FreeRewardManager.PayReward(type, number, "online");
            if (type == RewardType.coins)
                TasksManager.Instance.PlayerDidThis(TaskTarget.EarnCoin, number);
        }
        Player.SaveIfDirty();
        return zone;
    }

    /// <summary>How far the time has come: each zone takes the same share of the way.</summary>
    public float ShareOf(int seconds)
    {
        var share = 0f;
        var start = 0;
        foreach (var zone in Zones)
        {
            share += Math.Clamp((float)(seconds - start) / (zone.deadline - start), 0, 1) / Zones.Length;
            start = zone.deadline;
        }
        return share;
    }
}
