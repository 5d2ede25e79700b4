namespace Laneway;

/// <summary>Tells once a day what the weekday brings; from its first time on the days have their gifts.</summary>
public sealed class ActivityDailyPopup : UIBaseScreen
{
    public required ActivityHelper activity;

    public override void Show()
    {
        base.Show();
        // from now on every day begins with this
        if (!Prefs.Has("HadShowActivityPopup"))
            MainScreen.ChooseTrial(Clock.UtcNow.DayOfWeek);
        Prefs.Set("HadShowActivityPopup", 1);
        activity.Node.Active = true;
        activity.Show();
    }

    public override void Hide()
    {
        activity.Hide();
        base.Hide();
    }

    /// <summary>The template "Prefabs/popups/ActivityDailyPopup".</summary>
    public static Node Build()
    {
        var today = ActivityHelper.Build(out var helper, Canvas.At(360, 418));
        helper.Viewed = static () => PlayerInfo.Instance.showActivityOpen = true;
        return Kit.Popup(
            "ActivityDailyPopup",
            new ActivityDailyPopup { activity = helper },
            Kit.Panel(Kit.In(24, 190, 672, 796), new(672, 796), 56),
            Kit.Ribbon(LanguageKey.WEEKLY_ACTIVITY, Canvas.At(360, 194), new(470, 90), 46),
            today,
            Kit.Button(out _, LanguageKey.NEW_SEASON_LAB, "Go", "sun", Canvas.At(360, 882), new(400, 108), 46)
                .Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup),
            Kit.Close(out _, Canvas.At(676, 206)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup));
    }
}
