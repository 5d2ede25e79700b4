/*
 * Leads the player through a chest with one routine. Show takes the earned chest, has it paid,
 * holds the counters back and starts Open, which waits before each prize for a press and its
 * release and then runs ShowReward. Input reaches the routine through canOpen, isFingerPressed and
 * openHasStarted, which Open sets anew for each prize. The last prize and Skip both end in
 * FinishOpen.
 */
namespace Laneway;

/// <summary>Opens a chest. All that is in it is the player's before the lid moves; then he lifts out one prize after another.</summary>
public sealed partial class OpenBoxPopup : UIBaseScreen
{
    /// <summary>When the chest lands.</summary>
    const float LandsAfter = .42f;

    public required Node boxParent;
    public required CelebrationBackground light;
    public required Node numberAnim;
    public required Label numberLbl;
    public required Label tapToCollectLabel;
    public required Node skipButton;
    public required UIChestReward uiChestReward;
    public required UIFinishPanel finishPanel;
    public required Particles appearPs;

    /// <summary>Around a card that has arrived.</summary>
    public required Particles openPs;

    /// <summary>Out of the open chest.</summary>
    public required Particles endPs;
    public required Particles paper;
    public required Fly fly;
    public required LevelBar levels;
    public required CoinBoxSizer purse;

    /// <summary>
    /// The array itself also tells chests apart: Landed in Send compares the reference, so that a
    /// late icon of an earlier chest counts nothing here.
    /// </summary>
    PrizeEntry[] prizes = [];
    ChestType chestType;
    ClipPlayer chestBoxAnim = null!;

    /// <summary>The chest hears the finger.</summary>
    bool canOpen;
    bool isFingerPressed;
    /// <summary>
    /// Ends the wait in Open; set by a release, cleared before the next prize.
    /// </summary>
    bool openHasStarted;

    public override void Show()
    {
        base.Show();
        var earned = ShopManager.Instance.TakeChest();
        chestType = earned.type;
        prizes = earned.Take();
        // Take has paid already, so the counters must leave out the whole chest: with prizes of
        // 100 and 50 coins, 150 are held back. Count reads prizes, so it has to follow the
        // assignment.
        Count(0, isAtOnce: true);
        finishPanel.Node.Active = false;
        uiChestReward.Node.Active = false;
        tapToCollectLabel.Enabled = false;
        skipButton.Active = false;
        numberAnim.Active = false;
        light.Node.Active = true;
        boxParent.Active = true;
        canOpen = false;
        chestBoxAnim = ChestModelFactory.GetChestForOpen(chestType, boxParent)!.Get<ClipPlayer>()!;
        // An Open still waiting from an earlier chest would share the flags with the new one.
        StopRoutines();
        StartRoutine(Open());
    }

    public override void Hide()
    {
        base.Hide();
        boxParent.Put();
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
        for (var i = 0; i < prizes.Length; i++)
        {
            // Cleared before canOpen is set: a finger that went down too early is not remembered,
            // and lifting it opens nothing.
            isFingerPressed = false;
            openHasStarted = false;
            canOpen = true;
            tapToCollectLabel.Enabled = true;
            numberAnim.Active = true;
            numberLbl.Text = $"{prizes.Length - i}";
            StartRoutine(numberAnim.Beat(.3f));
            // Later rounds queue behind the lid's "Open" clip from ShowReward instead of cutting
            // into it.
            if (i == 0)
                chestBoxAnim.Fade("wait", .12f);
            else
                chestBoxAnim.Queue("wait", .1f);
            yield return Wait.Until(() => openHasStarted);
            canOpen = false;
            tapToCollectLabel.Enabled = false;
            // With three prizes the badge reads 3, then 2 once the first is on its way; in the
            // last round it is hidden, so its 0 is not seen.
            numberAnim.Active = i < prizes.Length - 1;
            numberLbl.Text = $"{prizes.Length - i - 1}";
            yield return Wait.For(ShowReward(prizes[i], i));
        }
        yield return Wait.RealSeconds(.9f);
        FinishOpen();
    }

    public void OnPressed()
    {
        if (!canOpen || isFingerPressed)
            return;
        isFingerPressed = true;
        chestBoxAnim.Fade("down", .04f);
        // The card of the prize before leaves on the press, which gives it a head start on the
        // next one, due after the release.
        StartRoutine(uiChestReward.Leave());
    }

    /// <summary>
    /// A release counts only after a press that was accepted.
    /// </summary>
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
        // Without this Open would run on behind the finish panel and come to FinishOpen a second
        // time.
        StopRoutines();
        FinishOpen();
    }

    void FinishOpen()
    {
        // Nothing is held back any more. Icons that land later bring a smaller or equal number,
        // which Count ignores.
        Count(prizes.Length);
        canOpen = false;
        boxParent.Active = false;
        light.Node.Active = false;
        uiChestReward.Node.Active = false;
        skipButton.Active = false;
        numberAnim.Active = false;
        tapToCollectLabel.Enabled = false;
        finishPanel.Show(chestType, prizes);
        paper.Play();
    }
}
