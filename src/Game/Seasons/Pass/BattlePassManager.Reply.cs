using System.Globalization;
using System.Text.Json;

namespace Laneway;

public sealed partial class BattlePassManager
{
    const int DaysOfHolidayPacks = 15;

    /// <summary>So many event coins of this season have become others.</summary>
    const string Rest = "SeasonRest";

    readonly Aside aside = new(
        "SeasonAside",
        "BattlePassCollectNum", "BattlePassRewardIdx", "BattlePassNewSeaon", "BattlePassLastGetLevel",
        "CrazyRunnerScore", "CrazyRunnerReward", "CrazyRunnerLevel", "CrazyRunnerLastLevel", "CrazyRunnerAdd", "CrazyRunnerMutiply",
        Rest, nameof(isUnlockSeasonCharacter), nameof(isUnlockSeasonHelmet), "carzyFirstShowHowToPlay", "CrazyRunnerMask",
        "teamHistoryScore", "teamChallengeReward");

    /// <summary>
    /// Asks for the season of the day until the server has confirmed it. The game may have stood open since the last one, which waits for
    /// whoever still runs in one of its events, or looks at what that has brought.
    /// </summary>
    public void RequestBattlePassInfo()
    {
        if (EventMode.OfRun is not null)
            return;
        if (Season.At(Clock.UtcNow) is var today && today != Season.Current)
            today.Begin();
        if (isOver)
            PayReached();
        else
            TakeRestBack();
        if (campaignInfoFromServer || packTime > Clock.Now)
            return;
        packTime = Clock.Now + PauseBetweenRequests;
        ScoreRankRequest.Instance.RequestBattlePassDataAES(reply => Analysis(reply));
    }

    /// <summary>Takes the server's word; false when it says nothing whole, and then nothing changes.</summary>
    public bool Analysis(string? reply)
    {
        if (Parse(reply) is not var (season, start, end))
            return false;
        Local_startPackTime = start;
        Local_endPackTime = end;
        // who hears of the same season again keeps what he has
        if (season != OnLineSeasonName)
            StartAnew(season);
        SetTryChar = true;
        CharacterScreen.forceRefreshOnCharacterScreen = true;
        HelmScreen.forceRefreshOnHelmetScreen = true;
        return true;
    }

    /// <summary>All that the player has reached in the season that ends is his, with its own prizes, and its coins become others.</summary>
    void PayReached()
    {
        // nobody has told of any, or this game does not know it
        if (Season.Named(OnLineSeasonName) is not { Prizes: var prizes } season)
            return;
        // its tokens may fill a tier
        CrazyRunner.Instance.PayReached(prizes);
        TeamWorkData.Instance.PayReached();
        var tiers = BattlePassDatas.Instance;
        var level = tiers.GetRewardLevelByCollectNum().level;
        Unclaimed.Pay(LanguageKey.SEASON_OVER_TITLE, tiers.Take(level, season), prizes.passRunner, prizes.passBoard);
        if (PlayerInfo.Instance is not { amountOfDaibi: > 0 and var left } player)
            return;
        player.amountOfDaibi = 0;
        Prefs.Set(Rest, Prefs.Get(Rest, 0) + left);
        Unclaimed.PayRest(LanguageKey.SEASON_OVER_TITLE, left);
    }

    /// <summary>The season is not over at all.</summary>
    static void TakeRestBack()
    {
        if (Unclaimed.TakeRestBack(Rest) is > 0 and var coins)
            PlayerInfo.Instance.amountOfDaibi += coins;
    }

    /// <summary>
    /// What was collected for the last season is paid, and gone. Only when the clock has been wrong for a while, it goes on as it was.
    /// </summary>
    void StartAnew(string season)
    {
        // first of all, so that a season that goes on knows of it
        PayReached();
        aside.Put(OnLineSeasonName);
        var stats = GameStats.Instance;
        var prizes = Season.Current.Prizes;
        isUnlockSeasonCharacter = PlayerInfo.Instance.IsUnlockCharacterType(prizes.ladderRunner);
        isUnlockSeasonHelmet = HelmetManager.Instance.isHelmetUnlocked(prizes.ladderBoard);
        endHolidayAdPackTime = endPackTime - Clock.LocalNow > TimeSpan.FromDays(DaysOfHolidayPacks)
            ? Stamp(Clock.UtcNow.AddDays(DaysOfHolidayPacks))
            : Local_endPackTime;
        stats.BattlePassNewSeaon = true;
        stats.BattlePassCollectNum = 0;
        stats.BattlePassRewardIdx = -1;
        Prefs.Set("BattlePassLastGetLevel", 1);
        CrazyRunner.Instance.BeginSeason();
        TeamWorkData.Instance.SetTeamWork();
        Prefs.Set(Rest, 0);
        OnLineSeasonName = season;
        aside.TakeBack(season);
        TakeRestBack();
    }

    static (string Season, string Start, string End)? Parse(string? reply)
    {
        if (string.IsNullOrEmpty(reply))
            return null;
        try
        {
            var root = ForeignJson.Parse(reply);
            if ((string?)root?["msg"] != "success" || root["data"] is not { } data)
                return null;
            var season = data["season"]?.ToString();
            var start = data["start_time"]?.ToString();
            var end = data["end_time"]?.ToString();
            return season is { Length: > 0 }
                && start is not null
                && end is not null
                && TryReadStamp(start, out _)
                && TryReadStamp(end, out _)
                ? ("Season" + season, start, end)
                : null;
        }
        catch (Exception fault) when (fault is JsonException or InvalidOperationException or FormatException)
        {
            return null;
        }
    }

    static string Stamp(DateTime utc) => ((long)(utc - DateTime.UnixEpoch).TotalSeconds).ToString(CultureInfo.InvariantCulture);
}
