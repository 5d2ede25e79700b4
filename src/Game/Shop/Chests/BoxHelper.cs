namespace Laneway;

/// <summary>A way into the shop that draws the eye when a chest can be had there for nothing.</summary>
public sealed class BoxHelper : Component
{
    public required Node tipGo;

    /// <summary>Of the button at the end of a run, which also calls for the first chest of the day that takes a cheer.</summary>
    public ButtonFace? bg;

    static PlayerInfo Player => PlayerInfo.Instance;

    protected override void TurnedOn()
    {
        tipGo.Active = IsCalling;
        bg?.Tone = IsCalling ? "orange" : "sky";
    }

    bool IsCalling =>
        Player.tutorialStep >= TutorialStep.AfterUnlockCharacterSkin
        && (ShopManager.Instance.IsCoolingDownOver_Free()
            || bg is not null && Player is { openFreeViewChestCountPerDay: 0, clickGameOverChestButtonCountPerDay: 0 });

    /// <summary>To the chests, or to the offers when there is nothing for free.</summary>
    public void OnClickGo()
    {
        var shop = ShopManager.Instance;
        var screens = UIScreenController.Instance;
        var isFree = IsCalling;
        if (isFree)
        {
            shop.barIndex = 3;
            shop.forceShowFreeVideoChest = true;
        }
        if (Player.openFreeViewChestCountPerDay == 0)
            Player.clickGameOverChestButtonCountPerDay++;
        AdManager.Instance.AddChangeScreenTimes();
        screens.PushScreen(isFree ? "CoinsUI_shop" : "OffersUI_shop");
    }

    /// <summary>The button at the end of a run.</summary>
    public static Node Build()
    {
        var dot = Kit.Box("badge", new(44, 44, 0), new(26));
        var button = Kit.Square(out var box, "Chest", "sky", "chest-wood", default, 104);
        var helper = new BoxHelper { tipGo = dot, bg = button.Get<ButtonFace>() };
        box.Click = _ => helper.OnClickGo();
        return button.With([Kit.Caption(LanguageKey.ListTitle_label_02), dot]).With(helper);
    }
}
