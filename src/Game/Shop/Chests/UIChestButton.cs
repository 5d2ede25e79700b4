/*
 * Keeps a shop cell in step with its chest. Refresh works out the state from the unlock type and
 * the free pause, and Follow repeats it every half second. OnClick acts on that state, OnCheered
 * answers the reward video, and both go through OpenChest to the popup.
 */
namespace Laneway;

/// <summary>Sells a chest. One is free every few hours, and in between there for a cheer.</summary>
public sealed class UIChestButton : Component
{
    /// <summary>Of the button.</summary>
    enum State
    {
        None,
        Buy,
        Cheer,
        Free,
    }

    public required ChestType chestType;
    public required WareCard card;
    public required Node chestModelParent;
    public required Node viewGo;
    ClipPlayer? chestAnimation;
    State state;

    /// <summary>The player has tapped it.</summary>
    public Action? onClick;

    static ShopManager Shop => ShopManager.Instance;

    protected override void Wake()
    {
        chestAnimation = ChestModelFactory.GetChestInCell(chestType, chestModelParent)!.Get<ClipPlayer>();
        card.Buy.Click = _ => OnClick();
        viewGo.Get<CheckRewardVideo>()!.Rewarded = OnCheered;
    }

    protected override void TurnedOn()
    {
        // Refresh never arrives at None, so the first call after this draws the card in full and
        // sets buttons and animation again.
        state = State.None;
        Refresh();
        StartRoutine(Follow());
    }

    /// <summary>The pause runs on while the player looks.</summary>
    Steps Follow()
    {
        while (true)
        {
            yield return Wait.RealSeconds(.5f);
            Refresh();
        }
    }

    public void Refresh()
    {
        if (ChestsData.GetChest(chestType) is not { } chest)
        {
            World.Log.Error("There is not chest of " + chestType);
            return;
        }
        // Coin and key chests are for sale whatever the pause; any other unlock type counts as
        // free, with a cheer offered until the pause is over.
        var now = chest.unlockType is Chest.UnlockType.coin or Chest.UnlockType.key ? State.Buy
            : Shop.IsCoolingDownOver_Free() ? State.Free
            : State.Cheer;
        var name = Strings.Get(ChestsData.GetChestTemplate(chestType)?.description ?? LanguageKey.NULL);
        // Price and free label are written only on a change of state, but the cheer text carries a
        // countdown and is written each time.
        if (now == State.Buy && state != now)
            card.Show(
                chest.unlockType == Chest.UnlockType.coin ? "sky" : "grape", "", name,
                chest.unlockType == Chest.UnlockType.coin ? "coin" : "key", chest.price.Grouped());
        else if (now == State.Free && state != now)
            card.Show("leaf", "", name, "gift", Strings.Get(LanguageKey.SHOP_BOX_LABEL_FERR));
        else if (now == State.Cheer)
            card.Show(
                "leaf", "", name, "gift", "",
                Phrases.Join(Strings.Get(LanguageKey.UI_SCREEN_SHOP_FREE_GEMS_CD), Shop.GetCoolingDownTime_Free()));
        // From here on only a change matters; otherwise the clip would be told to play again every
        // half second.
        if (state == now)
            return;
        state = now;
        // Just one of the two buttons is in sight.
        card.Buy.Node.Active = state != State.Cheer;
        viewGo.Active = state == State.Cheer;
        if (state == State.Free)
            chestAnimation!.Play("Video_box_can_open");
        else
            chestAnimation!.Stop();
    }

    public void OnClick()
    {
        switch (state)
        {
            // The state can be half a second old, so the pause is asked again.
            case State.Free when Shop.IsCoolingDownOver_Free():
                // taken before it opens: whoever leaves now has had it
                Shop.SetNewTime_Free();
                PlayerInfo.Instance.openFreeChestCount++;
                OpenChest();
                break;
            // The purchase itself happens in this condition. If it returns false, nothing is
            // counted or opened, and only onClick is raised.
            case State.Buy when PurchaseHandler.Instance.PurchaseChest(chestType):
                if (chestType == ChestType.Normal)
                    PlayerInfo.Instance.openNormalChestCount++;
                OpenChest();
                break;
        }
        onClick.Raise();
    }

    void OnCheered()
    {
        // The free pause is left as it is, so a cheer does not put off the next free chest.
        PlayerInfo.Instance.openFreeViewChestCountPerDay++;
        OpenChest();
    }

    void OpenChest()
    {
        // Set before the push, because the popup asks ShopManager for its chest when it is shown.
        Shop.chestType = chestType;
        UIScreenController.Instance.PushPopup("Box_Open");
        // Shows the new state without waiting for Follow: a free chest just taken turns to Cheer.
        Refresh();
    }

    public static Node Build(out UIChestButton button, ChestType type, Vector3 at)
    {
        var stage = new Node("Model", new(0, 24, 0)) { LocalScale = new(10), LocalRotation = Angles.ToQuaternion(new(-14, 152, 0)) };
        var cheer = Kit.Button(
                out _, LanguageKey.UI_SCREEN_CHARACTER_SELECT_BUTTON_WATCH, "Cheer", "sun", new(0, -94, 0), new(184, 72), 32, "cheer", 46)
            .With(new CheckRewardVideo("16", "shopchest"));
        // The card is null only until the next line, where WareCard.Build writes it into this
        // button.
        button = new() { chestType = type, card = null!, chestModelParent = stage, viewGo = cheer };
        var cell = WareCard.Build(out button.card, at, stage);
        return cell.With(cheer).With(button);
    }
}
