using System.Globalization;

namespace Laneway;

/// <summary>The season: its name and its dates, as the server tells them.</summary>
public sealed partial class BattlePassManager : IService
{
    /// <summary>In seconds.</summary>
    const int PauseBetweenRequests = 30;
    double packTime;

    /// <summary>There are new runners to try; whoever offers them takes this back.</summary>
    public bool SetTryChar;

    /// <summary>The season of the game.</summary>
    public static string CurSeasonName => Season.Current.Name;

    /// <summary>The season that the server named last; empty when it never did.</summary>
    public static string OnLineSeasonName
    {
        get => Prefs.Get("BattlePassSeasonName", "");
        set => Prefs.Set("BattlePassSeasonName", value);
    }

    /// <summary>The server has confirmed the season of the game.</summary>
    public bool campaignInfoFromServer => OnLineSeasonName == CurSeasonName;

    /// <summary>As the server sent them: seconds or milliseconds since 1970.</summary>
    public string Local_startPackTime { get => Read("BattlePassstartPackTime"); set => Prefs.Set("BattlePassstartPackTime", value); }
    public string Local_endPackTime { get => Read("BattlePassendPackTime"); set => Prefs.Set("BattlePassendPackTime", value); }
    public string endHolidayAdPackTime { get => Read("endHolidayAdPackTime"); set => Prefs.Set("endHolidayAdPackTime", value); }

    /// <summary>When the season begins, in local time; the earliest date while nobody has told.</summary>
    public DateTime startPackTime => ConvertToDateTime(Local_startPackTime);
    public DateTime endPackTime => ConvertToDateTime(Local_endPackTime);
    public DateTime HolidayAdendPackTime => ConvertToDateTime(endHolidayAdPackTime);

    /// <summary>The prizes of the stage ladder were the player's before the season began.</summary>
    public bool isUnlockSeasonCharacter
    {
        get => Is(nameof(isUnlockSeasonCharacter));
        private set => Set(nameof(isUnlockSeasonCharacter), value);
    }
    public bool isUnlockSeasonHelmet { get => Is(nameof(isUnlockSeasonHelmet)); private set => Set(nameof(isUnlockSeasonHelmet), value); }

    static Clock Clock => World.Current.Clock;

    /// <summary>The season has come to its end, or nobody knows of one.</summary>
    public bool isOver => BattlePassBtn.btstate == BattlePassBtn.btnState.Finish || endPackTime <= Clock.LocalNow;

    /// <summary>When the season is over its coins would be worth nothing: then there are others.</summary>
    public RewardType Settled(RewardType type) => type == RewardType.daibi && isOver ? RewardType.coins : type;

    public (RewardType Type, int Amount)[] Settled((RewardType Type, int Amount)[] rewards) =>
        Array.ConvertAll(rewards, reward => (Settled(reward.Type), reward.Amount));

    /// <summary>The season is running.</summary>
    public bool IsInBattlePass() => campaignInfoFromServer && Clock.LocalNow is var now && startPackTime < now && now < endPackTime;

    /// <summary>For what stays open over its end: whoever asks now and then finds the next one, too.</summary>
    public bool GoesOn()
    {
        if (IsInBattlePass())
            return true;
        RequestBattlePassInfo();
        return false;
    }

    /// <summary>
    /// By the offset that holds now, not by that of the date: what lies between the two is then as long as it really is, also
    /// when the clocks change meanwhile.
    /// </summary>
    public static DateTime ConvertToDateTime(string stamp) =>
        TryReadStamp(stamp, out var utc) ? DateTime.SpecifyKind(utc + Clock.Zone, DateTimeKind.Local) : default;

    /// <summary>For clocks that count down.</summary>
    public static DateTime ToUtc(DateTime local) => local == default ? default : DateTime.SpecifyKind(local - Clock.Zone, DateTimeKind.Utc);

    static bool TryReadStamp(string stamp, out DateTime utc)
    {
        utc = default;
        if (stamp.Length is not (10 or 13) || !long.TryParse(stamp, NumberStyles.None, CultureInfo.InvariantCulture, out var number))
            return false;
        utc = DateTime.UnixEpoch.AddMilliseconds(stamp.Length == 10 ? number * 1000 : number);
        return true;
    }

    static string Read(string key) => Prefs.Get(key, "0");

    static bool Is(string key) => Prefs.Get(key, 0) == 1;

    static void Set(string key, bool value) => Prefs.Set(key, value ? 1 : 0);
}
