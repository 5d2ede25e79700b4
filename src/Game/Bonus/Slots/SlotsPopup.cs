/*
 * Opens the slot machine, reads its buttons and keeps its state, _sLotState, which tells whether a
 * new draw may begin. Show resets what an earlier visit left and ends in ShowIdleCellHighlightAni,
 * which sets Idle, lets the light stroll and runs the lessons. From Idle, a release of the button
 * starts Draw, while Step turns a long press into auto mode and then draws. SetSLotState is the
 * one place here that changes the state, together with the button face, the mask and the darkness
 * that follow from it.
 */
using static Laneway.SLotState;

namespace Laneway;

/// <summary>The slot machine. A tap draws once, a longer one on and on; what is shown is paid already.</summary>
public sealed partial class SlotsPopup : UIBaseScreen
{
    const string IsBetTaught = "__IsShowTutorialBetClick__";

    /// <summary>Seconds after which a press starts one draw after another.</summary>
    const double LongPress = 2;

    /// <summary>Tickets for the first try, and a higher bet after it.</summary>
    const int FirstTickets = 4;

    SLotState _sLotState;
    bool _isAutoMode;

    /// <summary>When the button went down; 0 while it is up.</summary>
    double _pressGoBtnStartTime;

    static SlotDataManager Data => SlotDataManager.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;
    static bool IsGoTaught => Prefs.Get(SlotDataManager.IsTaught, 0) == 1;

    public override void Show()
    {
        // Stops old routines before the counters are reset: a star's routine left from the last
        // visit would take starsOnWay from 0 to -1.
        StopRoutines();
        base.Show();
        Data.ResetBet();
        // Has to come before RefreshBigReward, which reads the current round from the data.
        Data.InitBigRewarData();
        foreach (var (i, cell) in SlotCells.Index())
            cell.InitUI(SlotDataManager.SlotItemDatas[i]);
        coinsOnWay = 0;
        keysOnWay = 0;
        starsOnWay = 0;
        purse.Show(0, 0);
        ShowBet();
        RefreshTicketLabel();
        RefreshBigReward(Data.GetCollectStar());
        ticketShop.Active = false;
        helpTipPop.Active = false;
        boostTipAnim.Node.Active = false;
        tutorial.Active = false;
        BoostTween.Node.Active = false;
        BigRewardTween.Node.Active = false;
        flash.Alpha = 0;
        SetAuto(false);
        ShowIdleCellHighlightAni();
    }

    protected override void TurnedOff()
    {
        // Forgets a press that was still held, or Step would take it for a long one when the popup
        // is next shown.
        _pressGoBtnStartTime = 0;
        StopGoAudio();
    }

    protected override void Step()
    {
        // The press has to last and the machine has to be idle: pressed at 10.0, it starts auto
        // mode in the first step at 12.0 or later. While a lesson is up, a long press does
        // nothing.
        if (_pressGoBtnStartTime == 0 || tutorial.Active || _sLotState != Idle || Clock.RealNow - _pressGoBtnStartTime < LongPress)
            return;
        // Zeroed first, so a button that stays down does not start auto mode again when Idle
        // returns.
        _pressGoBtnStartTime = 0;
        SetAuto(true);
        Draw();
    }

    void OnGoBtnPress(bool isDown) => _pressGoBtnStartTime = isDown ? Clock.RealNow : 0;

    void OnGoBtnRelease()
    {
        // A release during a draw is ignored, so the one that ends a long press adds no second
        // draw while the first runs.
        if (_sLotState == Idle)
            Draw();
    }

    /// <summary>The draw that is shown goes on to its end.</summary>
    void OnStopBtnRelease() => SetAuto(false);

    void SetAuto(bool isOn)
    {
        _isAutoMode = isOn;
        goBtn.Active = !isOn;
        StopBtn.Active = isOn;
    }

    /// <summary>The light strolls until the next draw.</summary>
    void ShowIdleCellHighlightAni()
    {
        // Idle has to be set before Stroll starts, since its loop ends as soon as the state is
        // another.
        SetSLotState(Idle);
        foreach (var cell in SlotCells)
            cell.Reset();
        Release();
        lightAni.Play("Slots_light_alter");
        StartRoutine(Stroll());
        Teach();
    }

    void SetSLotState(SLotState state)
    {
        _sLotState = state;
        goFace.Off = state != Idle;
        mask.Enabled = state != Idle;
        // Run alone darkens the cells, to .5; any other state brings them back to 0, starting from
        // the darkness of the first cell.
        StartRoutine(Dim(state == Run ? .5f : 0));
    }

    /// <summary>The light stands out when all else is dark.</summary>
    Steps Dim(float dark) =>
        myTween.RealtimeTo(.25f, SlotCells[0].Dark, dark, share =>
        {
            foreach (var cell in SlotCells)
                cell.Dark = share;
        });

    Steps Stroll()
    {
        // The index is kept between strolls and wraps from the last cell to the first. A change of
        // state is noticed after the current wait, not at once.
        for (; _sLotState == Idle; _currentIndex = (_currentIndex + 1) % SlotCells.Length)
        {
            SlotCells[_currentIndex].LightUp(idleHighLightDuration, hasTrail: false);
            yield return Wait.RealSeconds(idleHighLightDuration);
        }
    }

    /// <summary>First how to draw, then how to win more.</summary>
    void Teach()
    {
        // A learned draw means that the bet lesson is next; with both learned, the tutorial stays
        // hidden and nothing else happens.
        var isBet = IsGoTaught;
        tutorial.Active = !isBet || Prefs.Get(IsBetTaught, 0) != 1;
        if (!tutorial.Active)
            return;
        // Raises the count to 4 and does not add 4: a player with 1 ticket gets 4, one with 6
        // keeps 6.
        if (!isBet && Data.GetTicketCount() < FirstTickets)
            Data.SetTicketCount(FirstTickets);
        RefreshTicketLabel();
        tutor_boostBtn.Active = isBet;
        tutor_finger.LocalPosition = isBet ? Canvas.At(250, 1020) : Canvas.At(500, 612);
    }

    void OnBetBtnClick()
    {
        Data.SwitchBetTime();
        ShowBet();
        StartRoutine(boostTicketLabel.Node.Beat(.1f));
        AudioPlayer.Found?.PlaySound("Slots_Boost_tip", restart: true);
        boostTipLabel.Text = Strings.Fill(LanguageKey.SLOTS_BOOST_TIP_DES, Data.GetBet());
        boostTipAnim.Node.Active = true;
        // Rewound so that a quick second click plays the tip from its start.
        boostTipAnim["Slots_BoostTIP"].Time = 0;
        boostTipAnim.Play("Slots_BoostTIP");
        // Before the first draw is learned, a click changes the bet but neither counts as the bet
        // lesson nor closes the tutorial.
        if (!IsGoTaught)
            return;
        Prefs.Set(IsBetTaught, 1);
        tutorial.Active = false;
    }

    void OnHelpBtnClick() => helpTipPop.Active = true;

    void OnHelpTipCloseClick() => helpTipPop.Active = false;

    void ShowBet() => boostTicketLabel.Text = Strings.Fill(LanguageKey.SLOTS_BOOST_BTN, Data.GetBet());

    void RefreshTicketLabel()
    {
        TicketBottomLabel.Text = Data.GetTicketCount().Grouped();
        TicketTopLabel.Text = TicketBottomLabel.Text;
    }
}
