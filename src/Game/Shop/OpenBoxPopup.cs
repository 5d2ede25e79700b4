/*
 * Plays the opening of a chest whose prizes were taken before anything moves. Show fetches the
 * chest and starts the routine Open, which waits for a press and a release per prize and has
 * ShowReward bring up the card. Input reaches the routine only through the flags canOpen,
 * isFingerPressed and openHasStarted. Send lets a prize fly to the counters, which follow when it
 * lands. The routine and Skip both end in FinishOpen.
 */
namespace Laneway;

/// <summary>Opens a chest. All that is in it is the player's before the lid moves; then he lifts out one prize after another.</summary>
public sealed partial class OpenBoxPopup : UIBaseScreen
{
    /// <summary>When the chest lands.</summary>
    const float LandsAfter = .42f;
    const int MostIcons = 8;
    static readonly Vector3 Mouth = Canvas.At(360, 800);
    static readonly Vector3 CardPlace = Canvas.At(360, 410);

    public required Node boxParent;
    public required Radiance light;
    public required Node numberAnim;
    public required Label numberLbl;
    public required Label tapToCollectLabel;
    public required Node skipButton;
    public required UIChestReward uiChestReward;
    public required UIFinishPanel finishPanel;
    public required Particles appearPs;
    public required Particles openPs;
    public required Particles endPs;
    public required Fly fly;
    public required LevelBar levels;
    public required CoinBoxSizer purse;

    PrizeEntry[] prizes = [];
    ChestType chestType;
    ClipPlayer chestBoxAnim = null!;

    /// <summary>The chest hears the finger.</summary>
    bool canOpen;
    bool isFingerPressed;
    /// <summary>
    /// Open waits for this. OnReleased sets it, but only after a press that OnPressed let through.
    /// </summary>
    bool openHasStarted;

    public override void Show()
    {
        base.Show();
        var earned = ShopManager.Instance.TakeChest();
        chestType = earned.type;
        prizes = earned.Take();
        // Needs the new prizes: with none seen, Count leaves all of them out of the counters until
        // they land.
        Count(0, isAtOnce: true);
        finishPanel.Node.Active = uiChestReward.Node.Active = tapToCollectLabel.Enabled = skipButton.Active = numberAnim.Active = false;
        boxParent.Active = light.Node.Active = true;
        canOpen = false;
        chestBoxAnim = ChestModelFactory.GetChestForOpen(chestType, boxParent)!.Get<ClipPlayer>()!;
        // A routine left from an earlier chest would share the flags and the card with the new
        // one.
        StopRoutines();
        StartRoutine(Open());
    }

    public override void Hide()
    {
        base.Hide();
        // Show asks for a model under boxParent each time, so the old one has to go.
        foreach (var chest in boxParent.Children)
            chest.Destroy();
    }

    Steps Open()
    {
        chestBoxAnim.Play("Appear");
        light.Light = 0;
        AudioPlayer.Found?.PlaySound("pavno_Hr_ChestOpen", .5f, .5f, 1);
        yield return Wait.RealSeconds(LandsAfter);
        appearPs.Play();
        light.Shine(1, .8f);
        yield return Wait.RealSeconds(.3f);
        skipButton.Active = true;
        // Each round clears the flags before it waits, so one press lifts out one prize, and
        // letting go of an older press does nothing. A chest without prizes goes straight to the
        // end.
        for (var i = 0; i < prizes.Length; i++)
        {
            (isFingerPressed, openHasStarted, canOpen) = (false, false, true);
            numberAnim.Active = tapToCollectLabel.Enabled = true;
            // Counts what is still inside: of three prizes the badge reads 3 before the first
            // press and 2 after it. On the last one it is hidden rather than show 0.
            numberLbl.Text = $"{prizes.Length - i}";
            StartRoutine(Beat(numberAnim));
            chestBoxAnim.Fade("wait", .12f);
            yield return Wait.Until(() => openHasStarted);
            canOpen = tapToCollectLabel.Enabled = false;
            numberAnim.Active = i < prizes.Length - 1;
            numberLbl.Text = $"{prizes.Length - i - 1}";
            yield return Wait.For(ShowReward(prizes[i], i));
        }
        yield return Wait.RealSeconds(.9f);
        FinishOpen();
    }

    /// <summary>The lid flies up, and the prize rises on its card.</summary>
    Steps ShowReward(PrizeEntry prize, int number)
    {
        chestBoxAnim.Fade("Open", .03f);
        AudioPlayer.Found?.PlaySound("kapai_open", restart: true);
        yield return Wait.RealSeconds(.08f);
        endPs.Play();
        uiChestReward.Node.Active = true;
        uiChestReward.Show(prize.itemType, prize.min);
        yield return Wait.For(uiChestReward.Appear(Mouth, CardPlace));
        openPs.Play();
        uiChestReward.InitProgress(counting: true, prize.min);
        var isLast = number == prizes.Length - 1;
        // Send stands first so that it runs for each prize, not just the last. Only experience as
        // the last prize earns the long wait.
        yield return Wait.RealSeconds(Send(prize, number + 1) && isLast ? 1.2f : .1f);
    }

    /// <summary>What is counted above flies there; true for experience, which takes a while.</summary>
    bool Send(PrizeEntry prize, int seen)
    {
        // Arrays compare by reference, so the one kept here tells Landed whether the same chest is
        // still on show. A type without a case below flies nowhere; it is counted with a later
        // prize or by FinishOpen.
        var (chest, card) = (prizes, uiChestReward.Node.Position);
        switch (prize.itemType)
        {
            case PrizeEntryType.SEB or PrizeEntryType.MEB or PrizeEntryType.LEB:
                fly.Leave(card, Landed);
                return true;
            case PrizeEntryType.Coin:
                AudioPlayer.Found?.PlaySound("coins_fly", restart: true);
                FlyUIControl.Instance.FlyIconNew(RewardType.coins, card, purse.CoinPlace, MostIcons, Landed);
                break;
            case PrizeEntryType.Key:
                // One icon for each key up to eight: 3 keys send 3, 20 send 8. Coins ask for eight
                // whatever the amount.
                FlyUIControl.Instance.FlyIconNew(RewardType.keys, card, purse.KeyPlace, Math.Min(prize.min, MostIcons), Landed);
                break;
        }
        return false;

        // by then another chest may be here
        void Landed()
        {
            if (chest == prizes)
                Count(seen);
        }
    }

    /// <summary>
    /// Half a sine wave: the scale goes from 1 up to 1.3 at the middle and back to 1, within a
    /// quarter of a second.
    /// </summary>
    static Steps Beat(Node badge) =>
        myTween.RealtimeTo(.25f, 0, 1, share => badge.LocalScale = new(1 + .3f * MathF.Sin(MathF.PI * share)));

    public void OnPressed()
    {
        if (!canOpen || isFingerPressed)
            return;
        isFingerPressed = true;
        chestBoxAnim.Fade("down", .04f);
        // The card of the prize before makes room while the finger is still down.
        StartRoutine(uiChestReward.Leave());
    }

    public void OnReleased() => openHasStarted |= isFingerPressed;

    void OnPress(bool down)
    {
        if (down)
            OnPressed();
        else
            OnReleased();
    }

    /// <summary>A key, or a tap that was too short to be a press.</summary>
    void OnTap()
    {
        OnPressed();
        OnReleased();
    }

    protected override void Step()
    {
        if (Keys.Pressed(Key.Escape) && onFocus)
            OnTap();
    }

    /// <summary>Straight to the end; nothing is lost.</summary>
    public void Skip()
    {
        // Stopped first, or Open would go on behind the panel and finish a second time.
        StopRoutines();
        FinishOpen();
    }

    void FinishOpen()
    {
        // Counts everything in, landed or not. Prizes still in flight then find seen no greater
        // than counted and change nothing.
        Count(prizes.Length);
        canOpen = boxParent.Active = light.Node.Active = uiChestReward.Node.Active = false;
        skipButton.Active = numberAnim.Active = tapToCollectLabel.Enabled = false;
        finishPanel.Show(chestType, prizes);
        endPs.Play();
    }
}
