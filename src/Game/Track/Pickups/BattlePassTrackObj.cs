namespace Laneway;

/// <summary>A place on the track for a token of the season or, on weekends, for something to collect.</summary>
public sealed class BattlePassTrackObj : BaseO
{
    const int WeeklyLevel = 3;

    /// <summary>Units from one find to the next.</summary>
    static readonly float[] weeklyGaps = [4000, 5000, 8000, 12_000, 15_000];

    BattlePassPool pool = null!;
    TrackObject? BattlePassPickup;
    TrackObject? WeeklyCollectPickup;

    static GameStats Stats => GameStats.Instance;
    static float Way => Stats.meters * Game.Instance.distancePerMeter;

    protected override void Wake()
    {
        pool = BattlePassPool.Instance;
        base.Wake();
    }

    public override void OnActivate()
    {
        OnDeactivate();
        if (TutorialStep.FirstSteps.Contains(PlayerInfo.Instance.tutorialStep))
            return;
        if (BattlePassManager.Instance.IsInBattlePass())
            PlaceToken();
        if (BattlePassPickup is null && !CheckWeelyCollectInCd())
            PlaceFind();
    }

    public override void OnDeactivate()
    {
        if (BattlePassPickup is { } token)
        {
            token.Deactivate();
            pool.Put(token);
        }
        if (WeeklyCollectPickup is { } find)
        {
            find.Deactivate();
            pool.PutWeeklyCollect(find);
        }
        BattlePassPickup = null;
        WeeklyCollectPickup = null;
    }

    /// <summary>It is not yet time for the next find of the weekend.</summary>
    public static bool CheckWeelyCollectInCd() =>
        PlayerInfo.Instance.amountOfLevel < WeeklyLevel
        || Game.Instance.dayOfWeek is not (DayOfWeek.Saturday or DayOfWeek.Sunday)
        || Stats.WeeklyCollectTaskAllCompeleted
        || Way - Stats.LastMetersForWeeklyCollectPickup < weeklyGaps[Math.Min(Stats.SetWeeklyCollectTimes, weeklyGaps.Length - 1)];

    void PlaceToken()
    {
        var season = BattlePassDatas.Instance;
        var gaps = BattlePassDatas.Instance.updateMetersForBattlePassPickup;
        // whoever is ahead of the calendar finds fewer
        var factor = season.GetRewardLevelByCollectNum().level >= season.GetLockRewardLevel() ? 1.5f : 1;
        var due = Stats.LastMetersForBattlePassPickup + factor * gaps[Stats.MetersForBattlePassPickupTimes];
        if (Way < due)
            return;
        // not from where it lies: places are rare, and each wait for one would put off all later tokens
        Stats.LastMetersForBattlePassPickup = due;
        Stats.MetersForBattlePassPickupTimes = Math.Min(Stats.MetersForBattlePassPickupTimes + 1, gaps.Length - 1);
        BattlePassPickup = pool.GetBattlePassPickup();
        BattlePassPickup.PlaceBelow(Node, Node.Position);
    }

    void PlaceFind()
    {
        Stats.LastMetersForWeeklyCollectPickup = Way;
        Stats.SetWeeklyCollectTimes++;
        WeeklyCollectPickup = pool.GetWeelyCollectPickup();
        WeeklyCollectPickup.PlaceBelow(Node, Node.Position);
        WeeklyCollectPickup.Node.Get<WeeklyPickup>()!.Freshpickup();
    }
}
