namespace Gallery;

/// <summary>The mark of the keyboard on buttons of every shape.</summary>
static class KeyExhibits
{
    static readonly Exhibit[] all =
    [
        Of("play", "FrontUI", false),
        Of("tab", "FrontUI", false, Key.Down, Key.Down),
        Of("resume", "PauseUI", false),
        Of("close", "SettingsPopup", true, Key.Next, Key.Next, Key.Next),
        Of("switch", "SettingsPopup", true, Key.Next, Key.Next, Key.Next, Key.Next, Key.Next),
        Of("tabs", "Task_popup", true, Key.Up),
        new("keys-name", static world => ScreenExhibits.Stage(world, "SettingsPopup", static name =>
        {
            Open(name, isPopup: true);
            ((SettingsPopup)UIScreenController.Instance.GetScreenFromCache(name)!).OnChangeNameClick();
        }), .5f, Scale: 1),
    ];

    static Exhibit Of(string name, string screen, bool isPopup, params Key[] keys) =>
        new("keys-" + name, world =>
        {
            ScreenExhibits.Stage(world, screen, name => Open(name, isPopup));
            world.Run(.7f);
            world.Choice.Show();
            world.Step();
            foreach (var key in keys)
            {
                Keys.Press(key);
                world.Run(.3f);
            }
        }, .3f, Scale: 1);

    static void Open(string name, bool isPopup)
    {
        if (isPopup)
            UIScreenController.Instance.PushPopup(name);
        else
            UIScreenController.Instance.SwitchScreen(name);
    }
}
