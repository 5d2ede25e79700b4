namespace Laneway;

/// <summary>A bubble that explains the level, below the button that was tapped; any touch or key closes it.</summary>
public sealed class PlayerLevelPopup : UIBaseScreen
{
    public required Node Tipshow;
    public required Node arrow;

    /// <summary>The screen over which it has opened.</summary>
    string? page;

    static UIScreenController Screens => UIScreenController.Instance;

    public override void Show()
    {
        base.Show();
        page = Screens.GetTopScreenName();
        Tipshow.Position = Game.PopClickBtnPos;
        // it may not reach over the edge
        var room = Node.GetAbove<Canvas>()!.ActiveWidth / 2 - 230;
        var place = Tipshow.LocalPosition;
        Tipshow.LocalPosition = new(Math.Clamp(place.X, -room, room), place.Y - 136, 0);
        arrow.LocalPosition = new(Math.Clamp(place.X - Tipshow.LocalPosition.X, -180, 180), 80, 0);
    }

    protected override void Step()
    {
        if (World.Pointer.WentDown || Keys.Any || Screens.GetTopScreenName() != page)
            Screens.ClosePopupplus(Node.Name);
    }

    /// <summary>The template "Prefabs/popups/PlayerLevelPopup".</summary>
    public static Node Build()
    {
        var bubble = Kit.Bubble(out var arrow, LanguageKey.LV_TIPS_LAB, default);
        return new("PlayerLevelPopup") { new Panel(), new PlayerLevelPopup { Tipshow = bubble, arrow = arrow }, bubble };
    }
}
