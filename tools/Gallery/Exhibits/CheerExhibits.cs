namespace Gallery;

/// <summary>Who cheers for the player, and what buttons show until somebody can come again.</summary>
static class CheerExhibits
{
    static readonly Exhibit[] all =
    [
        Of("cheer", "", static _ => Cheer.Begin("")) with { Seconds = 1.4f },
        Of("cheer-gift", "", static _ => Cheer.Begin("")) with { Seconds = 2.95f },
        Of("cheer-skip", "Task_popup", SecondSet),
        Of("cheer-rest", "Task_popup", static name =>
        {
            Rest();
            SecondSet(name);
        }),
        Of("cheer-rest-boards", "HelmetPopup", static name =>
        {
            Rest();
            UIScreenController.Instance.PushPopup(name);
        }),
    ];

    static Exhibit Of(string name, string screen, Action<string> open) =>
        new(name, world => ScreenExhibits.Stage(world, screen, open), Seconds: .5f, Scale: 1);

    /// <summary>From there on a mission may be skipped for a cheer.</summary>
    static void SecondSet(string popup)
    {
        PlayerInfo.Instance.InitCurrentTaskSet(1, 3, resetProgress: true);
        UIScreenController.Instance.PushPopup(popup);
    }

    static void Rest()
    {
        _ = Cheer.IsReady;
        WatchFreeViewSystem.Instance.SetFreeTime("Cheer");
    }
}
