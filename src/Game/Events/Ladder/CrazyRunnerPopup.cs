/*
 * Shows how the player stands in the wild race and lets him claim targets, start a race or buy the
 * next stage. The race itself keeps score, stage and claims; this screen only reads them, and
 * Refresh draws them anew after a change. Now works out the player's state, and Refresh keeps it
 * in a field. Step compares the two, so a season that ends or a stage that opens shows without a
 * click.
 */
namespace Laneway;

/// <summary>The wild race: its stage, the six targets of it, and the way into the race.</summary>
public sealed partial class CrazyRunnerPopup : UIBaseScreen
{
    const string Name = "CrazyRunnerPopup";
    EventHero hero = null!;
    LadderRow[] superRunnerCells1 = null!;
    ScrollView view = null!;
    CoinBoxSizer upcoinBoxSizer = null!;

    /// <summary>What stands below the targets: the way to race, the way to the next stage, or why there is none.</summary>
    Node play = null!;
    Node cd = null!;
    Node end = null!;
    Label info = null!;
    Label endText = null!;
    Label description = null!;
    Countdown timeLeft = null!;
    /// <summary>
    /// The state that Refresh drew last. The page is out of date as soon as it differs from Now.
    /// </summary>
    State shown;

    /// <summary>What the player can do now.</summary>
    enum State
    {
        /// <summary>
        /// Stands only before the first Refresh; Now never gives it.
        /// </summary>
        None,
        Locked,
        Closed,
        Playing,
        Waiting,
        Finished,
    }

    static CrazyRunner Race => CrazyRunner.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;
    static UIScreenController Screens => UIScreenController.Instance;
    static BattlePassManager Season => BattlePassManager.Instance;

    /// <summary>
    /// The order matters: a finished race also counts as a done stage, so Finished has to be asked
    /// before Waiting, or the player would wait for a stage that never comes.
    /// </summary>
    static State Now =>
        Player.amountOfLevel < CrazyRunner.LeastLevel ? State.Locked
        : !Season.IsInBattlePass() ? State.Closed
        : Race.IsDone ? State.Finished
        : Race.IsStageDone ? State.Waiting
        : State.Playing;

    public override void Show()
    {
        base.Show();
        // Comes before all that reads the stage, so that the page opens on the new one when its
        // day has come.
        Race.OpenNextStage();
        hero.Time.End = EventMode.Race.End();
        hero.Stage.Put(
            Kit.Box("podium/sky", new(-170, -126, 0), new(250, 74)),
            Kit.Runner(GlobalInit.Instance.SuperRunCharReward.ToString(), new(-170, -120, 0), 19, "warmUp"));
        description.Text = Strings.Fill(LanguageKey.EVENT_CRAZY_RUNNER_POPUP_BOTTOM_INFO, FinalPrize);
        Refresh();
        freshfriend();
        // The first target that is not taken, leaving out the one for a cheer; 0 when all are
        // taken.
        var next = Enumerable.Range(0, CrazyRunner.Targets).FirstOrDefault(static target => !Race.CRnotVideo(target));
        // Leaves one row before the target in view: target 0 gives place 0, target 2 gives 1/3,
        // targets 4 and 5 give 1.
        view.Place = Math.Clamp((next - 1) / 3f, 0, 1);
        view.Rest();
        if (CrazyRunner.firstShowHowToPlay && shown == State.Playing)
            StartRoutine(HowToPlaypopup.Teach(this, HowToPlaypopup.Page.Race));
    }

    /// <summary>Who had the runner before the season wins keys.</summary>
    public static string FinalPrize =>
        Season.isUnlockSeasonCharacter
            ? Strings.Fill(LanguageKey.CELEBRATION_POPUP_KEYS_AMOUNT, Race.GR(CrazyRunner.Stages, CrazyRunner.Targets - 1)[0].Amount)
            : Strings.Get(Characters.characterData[GlobalInit.Instance.SuperRunCharReward].name);

    /// <summary>
    /// The strip gets the stored count and gives back the new one. Entering a stage sets the count
    /// to 0, so this has to run again after that.
    /// </summary>
    void freshfriend() => Race.clickcrazy = hero.Friends.freshFriendHeadItems(Race.clickcrazy, Player.crazyFriendItems);

    public override void OnGainFocus()
    {
        base.OnGainFocus();
        Refresh();
    }

    /// <summary>The next stage opens while the player waits for it, and the season may end.</summary>
    protected override void Step()
    {
        // Looks only at each 30th frame, and not while another screen has the focus.
        if (Clock.Frame % 30 != 0 || !onFocus)
            return;
        // Opening a stage clears the taken rewards, so Now is no longer Waiting and the check
        // below redraws the page in the same step.
        if (shown == State.Waiting && Race.OpenNextStage())
            freshfriend();
        if (shown != Now)
            Refresh();
    }

    void Refresh()
    {
        shown = Now;
        play.Active = shown is State.Playing or State.Finished;
        cd.Active = shown == State.Waiting;
        // no more points count before the rewards are taken
        play.Get<ButtonFace>()!.Off = shown == State.Playing && Race.C(CrazyRunner.Targets - 1);
        // What remains is Locked and Closed: there is no way into the race, only a text that says
        // why.
        end.Active = !play.Active && !cd.Active;
        endText.Text = shown == State.Locked ? EventPage.Locked : Strings.Get(LanguageKey.BP_TIME_END);
        hero.Part = Strings.Fill(LanguageKey.EVENT_CRAZY_RUNNER_POPUP_START_BTN, $"{Race.Stage + 1} / {CrazyRunner.Stages}");
        // Stage counts from 0, so the next one is called Stage + 2: at stage 0 this reads 2 / 5.
        info.Text = Strings.Fill(
            LanguageKey.EVENT_CRAZY_RUNNER_POPUP_CD_INFO, $"{Math.Min(Race.Stage + 2, CrazyRunner.Stages)} / {CrazyRunner.Stages}");
        // NextStageTime is local, so the zone is taken off to get UTC for the countdown.
        timeLeft.End = shown == State.Waiting ? Race.NextStageTime - Clock.Zone : default;
        hero.Show(Race.Score, Race.S(Race.Next));
        for (var target = 0; target < CrazyRunner.Targets; target++)
            ShowTarget(target);
    }

    void ShowTarget(int target)
    {
        var (aim, rewards) = new StepText(Race.S(target), Race.GR(Race.Stage + 1, target));
        // Only a board or runner that is the sole reward gets the season's own name; the runner
        // gets his face as well, while the board keeps its icon.
        if (Race.GR(Race.Stage + 1, target) is [(RewardType.bp_helmet or RewardType.bp_role, _)] prize)
            rewards[0] = prize[0].Type == RewardType.bp_role
                ? (
                    "face/" + GlobalInit.Instance.SuperRunCharReward,
                    Strings.Get(Characters.characterData[GlobalInit.Instance.SuperRunCharReward].name))
                : (rewards[0].Icon, Strings.Get(Helmets.helmData[GlobalInit.Instance.SuperRunHelmReward].name));
        // Taken is asked first, since a taken target is still a reached one. With 50000 points in
        // the first stage at multiplier 1, targets 0 to 2 are reached, 3 is coming and the last
        // two are locked.
        superRunnerCells1[target].Show(
            aim,
            Race.CR(target) ? RewardState.Taken
                : Race.C(target) ? RewardState.Ready
                : target == Race.Next ? RewardState.Coming
                : RewardState.Locked,
            rewards);
    }

    void GetReward(int target)
    {
        var rewards = Race.GR(Race.Stage + 1, target);
        if (!Race.Claim(target))
            return;
        AudioPlayer.Found?.PlaySound("Get_reward_sfx");
        upcoinBoxSizer.Collect(superRunnerCells1[target].Node.Position, rewards);
        // If this was the last one to take, the page changes to Waiting here, and Step may soon
        // open the next stage.
        Refresh();
    }

    void OnStartClick()
    {
        // A finished race keeps the button on, and Entry then leads to the end popup.
        if (!play.Get<ButtonFace>()!.Off)
            Screens.PushPopup(Race.Entry);
    }

    /// <summary>The next stage at once.</summary>
    void OnCdClick()
    {
        // A bought stage moves the calendar too: bought at stage 1, the next one opens on day 5
        // instead of day 3.
        if (!Race.BuyNextStage())
            return;
        freshfriend();
        Refresh();
    }
}
