/*
 * Folds a row of items and their background by one number, the share, where 0 is folded and 1 is
 * open. Show flips the saved state and runs the share from one end to the other, while TurnedOn
 * and Step jump straight to the end that the profile names. All of them go through Place, which
 * alone moves the items. The mask doubles as the sign that a move is under way.
 */
namespace Laneway;

/// <summary>A side menu that folds up under its arrow, and stays as the player has left it.</summary>
public sealed class MenuSlider : Component
{
    public ScrollDirection direction = ScrollDirection.Down;
    public required Sprite menuBg;
    public required Node menuArrow;

    /// <summary>Something waits in the folded menu.</summary>
    public required Sprite menuTip;
    public required Node[] tweens;

    /// <summary>The last of them comes and goes.</summary>
    public required IFrontUiPosContoller last;

    /// <summary>Takes the taps while the menu moves.</summary>
    public required HitBox _menuMask;
    public float menuBgHideValue = 52;
    public float duration = .3f;
    Vector3[] places = [];
    float menuBgInitialValue;

    static PlayerInfo Player => PlayerInfo.Instance;

    static NotificationsObserver News => NotificationsObserver.Instance;

    static bool IsSomethingWaiting =>
        EmailManager.Instance.Check()
        || News.GetValueByNotificationType(NotificationType.AchiementFinished)
        || News.GetValueByNotificationType(NotificationType.DialyLandingReward)
        || News.GetValueByNotificationType(NotificationType.HonourReward);

    bool FoldsSideways => direction is ScrollDirection.Left or ScrollDirection.Right;

    protected override void Wake()
    {
        // The open places must be read before the first Place, which overwrites the items'
        // positions with a share of them.
        places = [.. tweens.Select(static item => item.LocalPosition)];
        menuBgInitialValue = FoldsSideways ? menuBg.Size.X : menuBg.Size.Y;
    }

    protected override void TurnedOn() => Place(Player.menuSliderShow ? 1 : 0);

    protected override void Step()
    {
        menuTip.Enabled = !Player.menuSliderShow && !_menuMask.Enabled && IsSomethingWaiting;
        if (!last.check() || _menuMask.Enabled)
            return;
        // Place reads InShow for the item and for the length of the background, so it is set
        // first.
        last.InShow = last.getActive();
        Place(Player.menuSliderShow ? 1 : 0);
    }

    /// <summary>Folds the menu up, or lets it out again.</summary>
    public void Show()
    {
        if (_menuMask.Enabled)
            return;
        var opens = !Player.menuSliderShow;
        _menuMask.Enabled = true;
        StartRoutine(myTween.RealtimeTo(duration, opens ? 0 : 1, opens ? 1 : 0, share => Place(Ease.InOut(share))));
        AudioPlayer.Found?.PlaySound("chilun", true);
        // Saved at the start of the move: a menu that is turned off halfway comes back in its new
        // state.
        Player.menuSliderShow = opens;
    }

    /// <param name="share">0 is folded, 1 open.</param>
    void Place(float share)
    {
        foreach (var (i, item) in tweens.Index())
        {
            item.LocalPosition = places[i] * share;
            item.LocalScale = new(share);
            item.Active = share > 0 && (item != last.Node || last.InShow);
        }
        // Without the last item the background ends one gap sooner, so at least two items are
        // needed. With the last two places 80 apart and an open size of 300, it opens to 220.
        var whole = last.InShow ? menuBgInitialValue : menuBgInitialValue - Vector3.Distance(places[^1], places[^2]);
        var size = float.Lerp(menuBgHideValue, whole, share);
        if (direction != ScrollDirection.Stationary)
            menuBg.Size = FoldsSideways ? menuBg.Size with { X = size } : menuBg.Size with { Y = size };
        menuArrow.LocalRotation = Angles.ToQuaternion(new(0, 0, 180 * share));
        // Lifts the mask only at an exact end, so the easing has to arrive at 0 or 1.
        if (share is 0 or 1)
            _menuMask.Enabled = false;
    }
}
