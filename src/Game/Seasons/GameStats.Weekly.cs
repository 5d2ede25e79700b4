/*
 * Keeps two weekly collections in Prefs, a count and an aim for each. The completed flags are not
 * stored but compared anew at each read, so they follow any change of count or aim.
 */
namespace Laneway;

/// <summary>The collections of the week.</summary>
public sealed partial class GameStats
{
    public int WeeklyCollectNum1 { get => Prefs.Get("WeeklyCollectNum111", 0); set => SetWeek("WeeklyCollectNum111", value); }
    public int WeeklyCollectNum2 { get => Prefs.Get("WeeklyCollectNum222", 0); set => SetWeek("WeeklyCollectNum222", value); }

    public int WeeklyCollectTaskMaxNum1
    {
        get => Prefs.Get(nameof(WeeklyCollectTaskMaxNum1), 2);
        set => SetWeek(nameof(WeeklyCollectTaskMaxNum1), value);
    }

    public int WeeklyCollectTaskMaxNum2
    {
        get => Prefs.Get(nameof(WeeklyCollectTaskMaxNum2), 2);
        set => SetWeek(nameof(WeeklyCollectTaskMaxNum2), value);
    }

    public bool WeeklyCollectTaskCompeleted1 => WeeklyCollectNum1 >= WeeklyCollectTaskMaxNum1;
    public bool WeeklyCollectTaskCompeleted2 => WeeklyCollectNum2 >= WeeklyCollectTaskMaxNum2;
    public bool WeeklyCollectTaskAllCompeleted => WeeklyCollectTaskCompeleted1 && WeeklyCollectTaskCompeleted2;

    /// <summary>Begins anew with other aims.</summary>
    public void ResetWeeklyCollectTask()
    {
        WeeklyCollectNum1 = 0;
        WeeklyCollectNum2 = 0;
        // Both aims are above zero, so with the counts at 0 neither collection is complete after a
        // reset.
        WeeklyCollectTaskMaxNum1 = World.Current.Random.Range(6, 11);
        WeeklyCollectTaskMaxNum2 = World.Current.Random.Range(4, 7);
    }

    static void SetWeek(string key, int value)
    {
        // A negative value is dropped, not raised to 0: setting -1 over a 5 leaves the 5.
        if (value >= 0)
            Prefs.Set(key, value);
    }
}
