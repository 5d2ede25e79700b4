namespace Laneway;

/// <summary>The shop: offers, chests, coins for keys and keys for coins.</summary>
public sealed partial class UIShopScreen : UIBaseScreen
{
    /// <summary>Of <see cref="ShopManager.barIndex"/>.</summary>
    const int Chests = 3;

    public required Shelf shelf;

    /// <summary>Where each section begins: the top, coins, keys, chests.</summary>
    public required Node[] sections;
    public required UIChestButton[] uiChestButtons;
    public required UIFooterHandler footer;

    static ShopManager Shop => ShopManager.Instance;

    static PlayerInfo Player => PlayerInfo.Instance;

    static UIScreenController Screens => UIScreenController.Instance;

    public override void Init()
    {
        base.Init();
        foreach (var chest in uiChestButtons)
            chest.onClick += OnButtonClick;
        // the free chest waits until a new player is led to it
        if (Player.tutorialStep >= TutorialStep.AfterUnlockCharacterSkin)
            return;
        Shop.SetNewTime_Free();
        Shop.SetNewTime_Pay();
    }

    public override void Show()
    {
        if (Player.tutorialStep == TutorialStep.AfterUnlockCharacterSkin)
            Shop.ForceCoolingDownOver_Free();
        // who asks for coins or keys is led there
        if (Shop.barIndex == 0 && Shop.IsCoolingDownOver_Free() || Player.tutorialStep == TutorialStep.AfterUnlockCharacterSkin)
            Shop.barIndex = Chests;
        base.Show();
        ResetScrollViewImmediately();
        AdManager.Instance.CloseBanner();
    }

    public override void AfterShow()
    {
        base.AfterShow();
        if (Player.tutorialStep == TutorialStep.AfterUnlockCharacterSkin)
            PointAtFreeChest();
        else if (Shop.forceShowFreeVideoChest)
        {
            Shop.chestType = ChestType.View;
            Shop.forceShowFreeVideoChest = false;
            Screens.PushPopup("BoxPreviewPopup");
        }
    }

    void PointAtFreeChest()
    {
        var free = uiChestButtons[0];
        var place = UIPosScalesAndAtlas.Instance.shopScreenFree;
        var offset = place.FingerOffset + free.card.Buy.Node.LocalPosition;
        Screens.ReadyTutorial();
        Screens.ShowTutorial(free.Node, offset * 2 / Node.GetAbove<Canvas>()!.ActiveHeight, place.FingerRotZ);
    }

    void OnButtonClick()
    {
        TutorialController.GoToTutorialStep(
            TutorialStep.AfterUnlockCharacterSkin, TutorialStep.AfterShopClick, static () => Screens.HideTutorial());
        footer.UpdateShopTip();
    }

    public override void PrepareHide()
    {
        if (Player.tutorialStep == TutorialStep.AfterUnlockCharacterSkin)
            Screens.HideTutorial();
        base.PrepareHide();
    }

    public override void Hide()
    {
        Shop.barIndex = 0;
        Shop.forceShowFreeVideoChest = false;
        base.Hide();
    }

    public override void OnGainFocus()
    {
        base.OnGainFocus();
        foreach (var chest in uiChestButtons)
            chest.Refresh();
        footer.UpdateShopTip();
        footer.UpdateUpgradeTip();
    }

    /// <summary>To be called when a pack has been sold or an offer has changed.</summary>
    public void Refresh() => shelf.Arrange();

    public void ResetScrollViewImmediately() => shelf.GoTo(sections[Shop.barIndex], smoothly: false);

    public void ResetScrollViewSmooth() => shelf.GoTo(sections[Shop.barIndex], smoothly: true);

    /// <summary>Leads to a section of the shop from wherever the player is; no page may cover it.</summary>
    /// <param name="section">See <see cref="ShopManager.barIndex"/>.</param>
    public static void Open(int section)
    {
        Screens.CloseAllPopups();
        Shop.barIndex = section;
        if (Screens.GetTopScreenName() == "CoinsUI_shop" && Found is { isActive: true, isLeaving: false } shop)
            shop.ResetScrollViewSmooth();
        else
            Screens.SwitchScreen("CoinsUI_shop");
    }

    static UIShopScreen? Found => Screens.GetScreenFromCache("CoinsUI_shop") as UIShopScreen;
}
