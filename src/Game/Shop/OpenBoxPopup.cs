namespace Laneway;

/// <summary>Opens a chest. All that is in it is the player's before the lid moves; then he lifts out one prize after another.</summary>
public sealed partial class OpenBoxPopup : UIBaseScreen
{
    public required Node boxParent;
    public required Node light;
    public required Node counter;
    public required Label numberLbl;
    public required Label tapToCollectLabel;
    public required Node skipButton;
    public required UIChestReward uiChestReward;
    public required UIFinishPanel finishPanel;
    public required Particles openPs;
    public required LevelBar levels;
    public required CoinBoxSizer purse;

    PrizeEntry[] prizes = [];
    ChestType chestType;
    bool isPressed;

    public override void Show()
    {
        base.Show();
        var earned = ShopManager.Instance.TakeChest();
        chestType = earned.type;
        prizes = earned.Take();
        Tell(0, isAtOnce: true);
        finishPanel.Node.Active = uiChestReward.Node.Active = tapToCollectLabel.Enabled = skipButton.Active = counter.Active = false;
        boxParent.Active = light.Active = true;
        World.Catalog.Make($"Prefabs/chests/{chestType}", boxParent);
        StartRoutine(Open());
    }

    public override void Hide()
    {
        base.Hide();
        foreach (var chest in boxParent.Children)
            chest.Destroy();
    }

    Steps Open()
    {
        var chest = boxParent.Children[^1].Get<ClipPlayer>()!;
        chest.Play("Appear");
        AudioPlayer.Found?.PlaySound("pavno_Hr_ChestOpen", .5f, .5f, 1);
        yield return Wait.RealSeconds(.55f);
        skipButton.Active = counter.Active = true;
        for (var i = 0; i < prizes.Length; i++)
        {
            numberLbl.Text = $"{prizes.Length - i}";
            tapToCollectLabel.Enabled = true;
            isPressed = false;
            yield return Wait.Until(() => isPressed);
            tapToCollectLabel.Enabled = false;
            counter.Active = i < prizes.Length - 1;
            numberLbl.Text = $"{prizes.Length - i - 1}";
            uiChestReward.Node.Active = false;
            chest["Open"]!.Time = 0;
            chest.Play("Open");
            yield return Wait.RealSeconds(.2f);
            openPs.Play();
            AudioPlayer.Found?.PlaySound("kapai_open", restart: true);
            uiChestReward.Show(prizes[i].itemType, prizes[i].min);
            Tell(i + 1);
            yield return Wait.For(Rise(uiChestReward.Node));
        }
        yield return Wait.RealSeconds(.9f);
        Finish();
    }

    Steps Rise(Node card)
    {
        for (var t = 0f; t < 1; t += Clock.RealDelta / .4f)
        {
            card.LocalPosition = Vector3.Lerp(Canvas.At(360, 800), Canvas.At(360, 410), Ease.Out(t));
            card.LocalScale = new(1.25f * Ease.BackOut(t));
            yield return Wait.Frame;
        }
        card.LocalScale = new(1.25f);
    }

    /// <summary>The counters know of the first prizes; the others are still in the chest.</summary>
    void Tell(int seen, bool isAtOnce = false)
    {
        var (coins, keys, points) = (0, 0, 0);
        foreach (var prize in prizes.AsSpan(seen))
            if (prize.itemType == PrizeEntryType.Coin)
                coins += prize.min;
            else if (prize.itemType == PrizeEntryType.Key)
                keys += prize.min;
            else
                points += prize.min * ChestsData.GetPrizeEntryTemplate(prize.itemType)!.ExpPoint;
        if (isAtOnce)
        {
            purse.Show(coins, keys);
            levels.Show(points);
            return;
        }
        purse.CountTo(coins, keys);
        levels.CountTo(points, 1);
    }

    public void OnPressed() => isPressed = true;

    protected override void Step()
    {
        if (Keys.Pressed(Key.Escape))
            OnPressed();
    }

    /// <summary>Straight to the end; nothing is lost.</summary>
    public void Skip()
    {
        StopRoutines();
        Tell(prizes.Length);
        Finish();
    }

    void Finish()
    {
        boxParent.Active = light.Active = uiChestReward.Node.Active = false;
        skipButton.Active = counter.Active = tapToCollectLabel.Enabled = false;
        finishPanel.Show(chestType, prizes);
        openPs.Play();
    }

    void CountDouble(PrizeEntry[] paid)
    {
        Tell(0, isAtOnce: true);
        Tell(paid.Length);
        openPs.Play();
    }
}
