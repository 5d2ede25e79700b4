namespace Laneway;

/// <summary>The next stage opens on its day, or at once for keys.</summary>
public sealed partial class CrazyRunner
{
    public const int StagePrice = 300;

    /// <summary>Days after the start of the season on which the next stage opens by itself.</summary>
    static readonly int[] days = [1, 3, 5, 7];

    /// <summary>When the next stage opens, in local time; never after the last.</summary>
    public DateTime NextStageTime =>
        Stage < days.Length ? BattlePassManager.Instance.startPackTime.AddDays(days[Stage]) : DateTime.MaxValue;

    /// <summary>A new season: the race begins at its foot, and is new in the hub as team work is.</summary>
    public void BeginSeason()
    {
        foreach (var key in (ReadOnlySpan<string>)[
            "CrazyRunnerScore", "CrazyRunnerReward", "CrazyRunnerLevel", "CrazyRunnerLastLevel", "CrazyRunnerAdd", "CrazyClick",
        ])
            Prefs.Set(key, 0);
        foreach (var key in (ReadOnlySpan<string>)["carzyFirstShowHowToPlay", "CrazyRunnerMask", "TeamWorkMask"])
            Prefs.Set(key, 1);
        timeCoolDown.ForceCoolingDownOver();
        Prefs.Set("CrazyRunnerMutiply", Multiplier);
    }

    /// <summary>Goes on to the next stage when its day has come and this one is done. Tells whether it has.</summary>
    public bool OpenNextStage()
    {
        if (Stage == Stages - 1 || !IsStageDone || World.Current.Clock.LocalNow <= NextStageTime)
            return false;
        Enter("CrazyRunnerLevel");
        return true;
    }

    /// <summary>Goes on at once for keys. False when there are too few, or nothing is left to buy.</summary>
    public bool BuyNextStage() =>
        Stage < Stages - 1
            && IsStageDone
            && PurchaseHandler.Instance.PurchasePack(
                new(InAppData.DataType.Key, StagePrice), "crazy_stage", () => Enter("CrazyRunnerAdd"));

    /// <summary>The multiplier of the player's level. It stays for a whole stage.</summary>
    int Multiplier => three[Math.Min(two.Count(static level => level < Player.amountOfLevel), three.Length - 1)];

    void Enter(string key)
    {
        // nobody had to wait for the one that takes a cheer
        FreeRewardManager.GetAwards("crazy", Take(VideoTarget));
        Prefs.Set(key, Prefs.Get(key, 0) + 1);
        Prefs.Set("CrazyRunnerReward", 0);
        Prefs.Set("CrazyRunnerCDPrice", 2);
        clickcrazy = 0;
        RaiseScore();
    }

    /// <summary>What was reached counts at the measure of the player's level now.</summary>
    public void RaiseScore()
    {
        var multiplier = Multiplier;
        if (multiplier > three[0] && Stage > 0 && multiplier != Prefs.Get("CrazyRunnerMutiply", 0))
            Score = Math.Max(Score, calculateByCRMutiply(multiplier, one[Stage - 1][^1]));
        Prefs.Set("CrazyRunnerMutiply", multiplier);
    }
}
