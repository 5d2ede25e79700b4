/*
 * Runs the timed offer to go on after a crash. Show clears the answer's flags and lets
 * ShowFirstOffer choose between the trial and NormalShow, which sets the clock to six seconds and
 * fills in the buttons, the video's bonus and the rival's line, in that order. Step counts
 * timeLeft down and calls CloseSaveMe at its end, unless an answer came first. OnLooseFocus may
 * stop the game's time; OnGainFocus, Answer and Hide each give it back.
 */
using System.Globalization;

namespace Laneway;

/// <summary>Offers for six seconds to go on after a crash.</summary>
public sealed partial class SaveMePopup : UIBaseScreen
{
    const float ANIMATION_DURATION = 6;

    /// <summary>Seconds at the beginning in which a hasty tap does not end the run, and at the end in which no keys are taken.</summary>
    const float Guard = 1;

    public required Sprite clockSprite;
    public required Label timeLabel;
    public required Label saveMePrice;
    public required Sprite propIcon;
    public required Node propAnim;
    public required Node WatchVideoBtn;
    public required Node UseKeysBtn;
    public required Node FreeBtn;
    public required Node CloseBtn;
    public required Node clock;
    public required Panel closeLook;

    /// <summary>How little is missing to overtake somebody.</summary>
    public required Label RankPkLab;

    /// <summary>One of the two shows.</summary>
    public required Node Normal;
    public required SaveMe_TryRole TryRolePop;
    float timeLeft;
    int second;

    static Game Game => Game.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;

    public override void Show()
    {
        base.Show();
        // Flags left from an earlier showing would make Step and the click handlers return at
        // once.
        isAnswered = false;
        isWatching = false;
        isOwed = false;
        SaveMeManager.IS_PURCHASE_RUNNING_INGAME = true;
        (UIScreenController.Instance.GetScreenFromCache("IngameUI") as IngameScreen)?.SetPauseButtonVisibility(false);
        ShowFirstOffer();
    }

    void NormalShow()
    {
        PelkoSdk.Instance.SetBACK_HOME_AD_TIME(true);
        timeLeft = ANIMATION_DURATION;
        // The first ShowTime rounds 6 to 6, which differs from -1, so the label is written at
        // once.
        second = -1;
        Normal.Active = true;
        TryRolePop.Node.Active = false;
        ShowButtons();
        ShowBonus();
        ShowRival();
        ShowTime();
    }

    public override void Hide()
    {
        Clock.Release(this);
        PelkoSdk.Instance.SetBACK_HOME_AD_TIME(false);
        base.Hide();
    }

    /// <summary>A popup over the offer stops its clock.</summary>
    public override void OnLooseFocus()
    {
        base.OnLooseFocus();
        // Answer releases the time and then closes the popup; a claim made after that would hold
        // up the run that goes on.
        if (!isAnswered)
            Clock.Claim(this, 0);
    }

    public override void OnGainFocus()
    {
        base.OnGainFocus();
        Clock.Release(this);
    }

    protected override void Step()
    {
        // The trial has no time limit: Normal is off while it shows, so nothing counts.
        if (isAnswered || isWatching || !Normal.Active)
            return;
        timeLeft -= Clock.Delta;
        ShowTime();
        // The label shows 0 for the last fifth of a second before the offer counts as turned down.
        if (timeLeft <= -.2f)
            CloseSaveMe();
    }

    /// <summary>
    /// The close button fades in between 5 and 4.8 seconds left, so it is half visible at 4.9. The
    /// label and the sound change only when the rounded-up second does: going from 2.1 to 1.9 turns
    /// 3 into 2 and plays the sound once.
    /// </summary>
    void ShowTime()
    {
        // it comes when it can be used
        closeLook.Alpha = Math.Clamp((ANIMATION_DURATION - Guard - timeLeft) / .2f, 0, 1);
        clockSprite.Fill = timeLeft / ANIMATION_DURATION;
        if (second != (int)MathF.Ceiling(timeLeft))
        {
            second = (int)MathF.Ceiling(timeLeft);
            timeLabel.Text = Math.Max(second, 0).ToString(CultureInfo.InvariantCulture);
            if (second is > 0 and <= 3)
                AudioPlayer.Found?.PlaySound("low_time", restart: true);
        }
    }

    /// <summary>The first crash of some characters is free; keys are offered beside a video only after the first one.</summary>
    void ShowButtons()
    {
        const int MostKeys = 300;
        var run = GameStats.Instance;
        var isFree = run.reviveCount > 0;
        // Showing the free button uses up one free revive, whether it is tapped or not.
        if (isFree)
            run.reviveCount--;
        var hasVideo = !isFree && Globals.GetVideoState() == Globals.RewardVideoState.Hasvideo;
        FreeBtn.Active = isFree;
        WatchVideoBtn.Active = hasVideo;
        // Without a video, keys are offered at any price. Beside one, a video must have been
        // watched in this run and the price before the bonus be at most 300: doubling from 2 it
        // passes at 256 and fails at 512.
        UseKeysBtn.Active =
            !isFree && (!hasVideo || SaveMeManager.numberOfViewInCurrentRun > 0 && SaveMeManager.numberOfUsedKeysInCurrentRun <= MostKeys);
        PlaceButtons(keysLead: !hasVideo);
        saveMePrice.Text = SaveMeManager.GetNumberOfKeysToSaveMe().ToString(CultureInfo.InvariantCulture);
        if (hasVideo)
            Report("show");
    }

    /// <summary>A video brings a power-up along.</summary>
    void ShowBonus()
    {
        // Relies on ShowButtons having run. The old power-up is cleared before the early return,
        // so none is left over when there is no video.
        propAnim.Active = WatchVideoBtn.Active;
        SaveMeManager.propType = PropType._notset;
        if (!propAnim.Active)
            return;
        var track = TrackController.Instance;
        List<PropType> bonuses = [PropType.coinmagnet];
        if (track.AllowFlypack1)
            bonuses.AddRange([PropType.headstart2000, PropType.flypack]);
        if (track.AllowFlypack2)
            bonuses.Add(PropType.supershoes);
        // The magnet is in the list on every track, so there is something to draw; with both flags
        // set it is one of four.
        SaveMeManager.propType = bonuses[World.Random.Next(bonuses.Count)];
        propIcon.Name = Upgrades.upgrades[SaveMeManager.propType].iconName ?? "";
    }

    void ShowRival()
    {
        // The event's step goes before the rival, and neither shows until the tutorial is done.
        // With no line the box is hidden and the clock moves down from 486 to 530.
        var line = Player.tutorialCompleted ? NextStep() ?? NextRival() : null;
        RankPkLab.Node.Parent!.Active = line is not null;
        clock.LocalPosition = Canvas.At(360, line is null ? 530 : 486);
        RankPkLab.Text = line ?? "";
    }

    /// <summary>Points to the next reward of the event that is run, or of the day's challenge.</summary>
    static string? NextStep() =>
        HighestScoreHelper_Daily.Found is { Missing: { } gap } step
            ? Strings.Fill(LanguageKey.DAILY_CHALLENGE_BEAT, gap.Grouped(), step.Title)
            : null;

    /// <summary>
    /// Null unless a gap is left and the rival's panel is still visible.
    /// </summary>
    static string? NextRival() =>
        HighestScoreHelper.Found is { Gap: > 0 and var gap, panel.Alpha: > 0 } rival
            ? Strings.Fill(LanguageKey.SAVE_ME_PK_LAB, gap.Grouped(), rival._playerName)
            : null;

    static void Report(string what)
    {
        VantuApp.Instance.Statistics3(StatisticsEventOne.data_video, what + ",saveme");
        VantuApp.Instance.Statistics2(what + "_video_saveme", 0, null);
        PelkoSdk.Instance.TrackEventToFirebase("Video_revival_" + what, "");
    }
}
