namespace Gallery;

/// <summary>Rankings in groups: on the way, leading, without rivals, offline, and what they pay.</summary>
static class GroupExhibits
{
    static readonly Exhibit[] all =
    [
        Honour("middle", static () => Groups.Honour(128450)),
        Honour("first", static () => Groups.Honour(2100300)),
        Honour("alone", static () => Groups.Honour(0, hasRivals: false)),
        Honour("new", static () => Groups.Honour(0)),
        Honour("reward", static () => Groups.Rewarded(171200)),
        Honour("rules", static () => Groups.Honour(128450), static popup => popup.rules.Fill()),
        Honour("friends", static () => Groups.Honour(128450), static popup => popup.ChangeState(HornorRankScreen.RankPopupType.Friends)),
    ];

    static Exhibit Honour(string state, Action prepare, Action<HornorRankScreen>? then = null) =>
        new("honour-" + state, world => ScreenExhibits.Stage(world, "HornorRankPopup", name =>
        {
            prepare();
            UIScreenController.Instance.PushPopup(name);
            world.Run(.4f);
            then?.Invoke((HornorRankScreen)UIScreenController.Instance.GetScreenFromCache(name)!);
        }), Seconds: 1, Scale: 1);
}
