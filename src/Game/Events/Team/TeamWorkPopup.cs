/*
 * Shows the team event's ladder of points and prizes, three runners of the team and the way to the
 * next run. Build makes the nodes and hangs the callbacks on them; Show renews the team's data and
 * lets Begin fill header, runners and track from it. When the header's time is over, GoOn renews
 * the data again and decides whether the page is filled anew. Taps leave through the track's Claim
 * for prizes and through OnClickGo for the next popup.
 */
namespace Laneway;

/// <summary>The points of the team, the steps that they reach, and the way to who runs next.</summary>
public sealed class TeamWorkPopup : UIBaseScreen
{
    const string Name = "TeamWorkPopup";
    EventHero hero = null!;
    StepTrack track = null!;
    Node play = null!;

    /// <summary>Says why nobody can run now.</summary>
    Node over = null!;
    Label why = null!;

    static TeamWorkData Team => TeamWorkData.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;
    static UIScreenController Screens => UIScreenController.Instance;

    public override void Show()
    {
        base.Show();
        Team.Renew();
        Begin();
    }

    /// <summary>A new period may begin before the player's eyes.</summary>
    void GoOn()
    {
        Team.Renew();
        // An end that is still ahead means that a period is running, so the whole page is filled
        // for it. Otherwise only the buttons are set anew; runners and track stay as they were.
        if (EventMode.Team.End() > Clock.UtcNow)
            Begin();
        else
            ShowWay();
    }

    /// <summary>
    /// Expects Team.Renew to have run just before, as both callers see to.
    /// </summary>
    void Begin()
    {
        // Comes first: it is handed the play button, whose Active decides at the end of this
        // method whether the lesson starts.
        ShowWay();
        hero.Time.End = EventMode.Team.End();
        hero.Part = Strings.Get(LanguageKey.BOND_NAME03);
        ShowTeam();
        track.Begin();
        // The old value goes in and the result replaces it, so the next call starts from what this
        // one returned.
        Team.clickteam = hero.Friends.freshFriendHeadItems(Team.clickteam, Player.teamFriendItems);
        if (TeamWorkData.firstShowHowToPlay && play.Active)
            StartRoutine(HowToPlaypopup.Teach(this, HowToPlaypopup.Page.Team));
    }

    void ShowWay() => EventPage.ShowWay(play, over, why, BattlePassManager.Instance.IsInBattlePass());

    /// <summary>Who runs next stands in front of those who follow.</summary>
    void ShowTeam()
    {
        var first = Team.LastSelectCharacter;
        // The team needs at least two members besides the first, because places 0 and 1 are both
        // read below and a shorter array would throw.
        var others = Team.TeamCharacters.Where(who => who != first).Take(2).ToArray();
        hero.Stage.Put(
            Member(others[0], new(-268, -110, 0), 14, "hello"), Member(others[1], new(-92, -110, 0), 14, "idle"),
            Kit.Box("podium/sky", new(-180, -132, 0), new(210, 62)), Member(first, new(-180, -126, 0), 18, "proud"));

        static Node Member(Characters.CharacterType who, Vector3 at, float size, string clip) =>
            Kit.Runner(who.ToString(), at, size, clip, isShaded: !Player.IsCollectionComplete(who));
    }

    /// <summary>Who runs next, or that there is nothing left to reach.</summary>
    public static void OnClickGo() => Screens.PushPopup(Team.AredayDidHightestScore ? "TeamWorkEndPopup" : "TeamWorkPreparePopup");

    /// <summary>The template "Prefabs/popups/TeamWorkPopup".</summary>
    public static Node Build()
    {
        var popup = new TeamWorkPopup();
        var wallet = CoinBoxSizer.Build(out var purse, funds: true);
        var hero = EventHero.Build(out popup.hero, EventMode.Team.View);
        popup.hero.Time.Over = popup.GoOn;
        // The track does not exist yet at this point. The lambda reads the field only when the
        // reward comes, long after the assignment further down.
        var video = new CheckRewardVideo("8", "team") { Rewarded = () => popup.track.Claim(ScoreLadder.ForVideo) };
        var steps = EventPage.Rows(
            out var rows, out var view, TeamWorkData.Steps, static step => Team.Ladder.RewardsScore[step],
            step => popup.track.Claim(step), video);
        popup.track = EventPage.Track(
            static () => Team.Ladder, popup.hero, rows, view, purse,
            static step => new(Team.Ladder.RewardsScore[step], TeamWorkData.RewardsOf(step)), static step => Team.Claim(step));
        popup.play = Kit.Button(out var go, LanguageKey.TAP_TO_PLAY, "Play", "sun", default, new(440, 112), 50, "play").Beckons();
        go.Click = static _ => OnClickGo();
        popup.over = Kit.Button(out _, out popup.why, "Over", "steel", default, new(440, 100), 40);
        popup.hero.Help.Click = static _ => HowToPlaypopup.Open(HowToPlaypopup.Page.Team);
        return EventPage.Build(Name, LanguageKey.TEMAWORK_TITLE, popup, hero, steps, view, wallet, popup.play, popup.over)
            .With(popup.track);
    }
}
