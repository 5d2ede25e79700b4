namespace Laneway;

/// <summary>The season of honours: how far the player has come, who runs with him, and what each level pays.</summary>
public sealed partial class HornorRankScreen : UIBaseScreen
{
    public enum RankPopupType
    {
        None,
        Hornor,
        Friends,
    }

    public required HornorScrollView hornorView;
    public required HornorFriendsScrollView friends;
    public required TabRow tabs;

    /// <summary>What a level takes, all of them together.</summary>
    public required HornorRuleTip rules;
    public required LocalisedText season_lab;
    public required Countdown hornorTimeLeft;

    /// <summary>Where the player's runner stands.</summary>
    public required Node stand;
    public required Sprite podium;
    public required Sprite disc;
    public required Sprite icon;
    public required Label levelLabel;
    public required Label placeLabel;
    public required Bar bar;
    public required Label barLabel;
    public required Label nextLabel;

    static HornorScore Honour => HornorScore.Instance;

    public override void Init()
    {
        base.Init();
        hornorTimeLeft.Over = () => StartRoutine(BeginSeason());
    }

    public override void Show()
    {
        base.Show();
        TutorialController.GoToTutorialStep(
            TutorialStep.AfterLookOverTheTaskScreen,
            TutorialStep.AfterLookOverTheRankPop,
            ElseCondiction: Prefs.Get(MainScreen.RankHint, 0) == 1);
        stand.Put(Kit.Player(21, "proud"));
        ChangeState(RankPopupType.Hornor);
    }

    public override void Hide()
    {
        hornorView.Hide();
        friends.Hide();
        base.Hide();
    }

    /// <summary>A reward that was due is taken.</summary>
    public override void OnGainFocus()
    {
        base.OnGainFocus();
        NotificationsObserver.Instance.NotifyNotificationDataChange(NotificationType.HonourReward);
    }

    public void ChangeState(RankPopupType type)
    {
        tabs.Choose(type == RankPopupType.Friends ? 1 : 0);
        if (type == RankPopupType.Friends)
        {
            hornorView.Hide();
            friends.Show();
        }
        else
        {
            friends.Hide();
            hornorView.Show();
        }
    }

    /// <summary>There are other rivals now. Clocks that agree by the second may still differ by parts of one.</summary>
    Steps BeginSeason()
    {
        yield return Wait.RealSeconds(2);
        ChangeState(RankPopupType.Hornor);
    }

    /// <summary>The group has come or changed.</summary>
    void FreshReward()
    {
        season_lab.keyNUM = Honour.current_season > 0 ? Honour.current_season.Grouped() : "–";
        season_lab.Refresh();
        hornorTimeLeft.Node.Active = Honour.left_seconds > 0;
        hornorTimeLeft.End = World.Clock.UtcNow.AddSeconds(Honour.left_seconds);
        ShowProgress();
        HornorRewardPopup.Check(HornorRewardPopup.Subject.Honour);
    }

    /// <summary>The bar ends where the next level begins; the champion's begins with whoever leads.</summary>
    void ShowProgress()
    {
        var score = Honour.Me?.score ?? 0;
        var place = Honour.GetMeIndex();
        var level = place < 0 || score == 0 ? Honours.Levels : int.Parse(Honour.toprun[place].hornorlevel);
        podium.Name = Honours.PodiumOf(level);
        disc.Name = Honours.DiscOf(level);
        icon.Name = Honours.IconOf(level);
        levelLabel.Text = Honours.NameOf(level);
        placeLabel.Text = score == 0 ? "" : Strings.Fill(LanguageKey.RANK_REWARD_LAB_01, place + 1);
        // who has no place stands alone beside his sign
        levelLabel.Node.LocalPosition = levelLabel.Node.LocalPosition with { Y = score == 0 ? 82 : 54 };
        var aim = level switch
        {
            1 => score,
            2 => Honour.toprun[0].score + 1,
            _ => Honour.topreward.ElementAtOrDefault(level - 2)?.min ?? 0,
        };
        bar.Value = aim > 0 ? (float)score / aim : 0;
        barLabel.Text = aim == 0 ? "" : level == 1 ? score.Grouped() : $"{score.Grouped()} / {aim.Grouped()}";
        nextLabel.Text = level == 1 || aim == 0
            ? ""
            : Strings.Fill(LanguageKey.DAILY_CHALLENGE_BEAT, (aim - score).Grouped(), Honours.NameOf(level - 1));
    }
}
