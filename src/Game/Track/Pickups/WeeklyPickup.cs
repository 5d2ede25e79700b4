namespace Laneway;

/// <summary>One of the two things that can be collected this weekend.</summary>
public sealed class WeeklyPickup : IPickup
{
    const string CurWeeklyPickupId = "CurWeeklyPickupId";
    const int Pairs = 3;
    static readonly PerWorld<int> placed = new();
    static readonly PerWorld<int> collected = new(static () => 1);

    /// <summary>What it is now, from 1 to 6. Odd numbers are the first of their pair.</summary>
    int curWeeklycollectid;

    /// <summary>What was collected last.</summary>
    public static int weeklyCollectId => collected.Value;
    public static bool IsFirstCollect => weeklyCollectId % 2 == 1;

    static GameStats Stats => GameStats.Instance;

    /// <summary>Each week has a pair of its own and asks for other numbers of it. Gives the number of the pair.</summary>
    public static int CheckWeek()
    {
        var day = World.Current.Clock.UtcNow;
        // Saturday and Sunday ask for the same, whatever the year
        var week = day.AddDays(day.DayOfWeek == DayOfWeek.Sunday ? -1 : 0).DayOfYear / 7 + 1;
        // a chest that is earned waits for the end of the next run, whatever week it is
        if (week != Prefs.Get(CurWeeklyPickupId, 0) && !Stats.WeeklyCollectTaskAllCompeleted)
            Stats.ResetWeeklyCollectTask();
        Prefs.Set(CurWeeklyPickupId, week);
        return week % Pairs;
    }

    /// <summary>Has just been placed: chooses which of the two it is. They take turns until there is enough of one.</summary>
    public void Freshpickup()
    {
        var pair = CheckWeek();
        var isFirstsTurn = placed.Value++ % 2 == 0;
        var isFirst = !Stats.WeeklyCollectTaskCompeleted1 && (isFirstsTurn || Stats.WeeklyCollectTaskCompeleted2);
        curWeeklycollectid = 2 * pair + (isFirst ? 1 : 2);
        var chosen = curWeeklycollectid;
        World.LoadModel($"Models/Pickups/Weekly {chosen}", model =>
        {
            if (chosen == curWeeklycollectid)
                meshRenderer!.Model = model;
        });
    }

    public override void NotifyPickup(PickupParticles pickupParticles)
    {
        if (!canPickup)
            return;
        collected.Value = curWeeklycollectid;
        if (IsFirstCollect)
            Stats.WeeklyCollectNum1++;
        else
            Stats.WeeklyCollectNum2++;
        pickupParticles.PickedupPowerUp("token");
        CollectUpgradeManager.Instance.FlyStart(Node);
        Stats.weeklycollectPickups++;
        base.NotifyPickup(pickupParticles);
    }
}
