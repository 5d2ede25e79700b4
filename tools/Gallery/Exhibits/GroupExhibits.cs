namespace Gallery;

/// <summary>Rankings in groups: on the way, leading, without rivals, offline, and what they pay.</summary>
static class GroupExhibits
{
    static readonly Exhibit[] all =
    [
        Honour("middle", static () => Groups.Honour(128450)),
        Honour("first", static () => Groups.Honour(2100300)),
        Honour("alone", static () => Groups.Honour(0, hasRivals: false)),
        Honour("new", static () => Groups.Honour(0)),
        Honour("reward", static () => Groups.Rewarded(171200)),
        Honour("offline", static () =>
        {
            Web.Use(new Unplugged());
            HornorScore.Instance.GetServerData = false;
        }) with { Seconds = 6 },
        Honour("rules", static () => Groups.Honour(128450), static popup => popup.rules.Fill()),
        Honour("friends", static () => Groups.Honour(128450), static popup => popup.ChangeState(HornorRankScreen.RankPopupType.Friends)),
        new("honour-result", static world => ScreenExhibits.Stage(world, "GameoverUI", static name =>
        {
            for (var word = DailyWordsData.Instance; !word.isDailyWordComplete;)
                word.PickedupLetter(word.GetNewDailyLetter());
            DailyWordsData.Instance.TakeChest();
            UIScreenController.Instance.SwitchScreen(name);
        }), Seconds: 6, Scale: 1),
        Live("HornorRankPopup"),
        Live(ScoringChallengeScreen.Name),
        Lost("RankScreen", static name => UIScreenController.Instance.SwitchScreen(name)),
        Lost("HornorRankPopup", static name => UIScreenController.Instance.PushPopup(name)),
        Lost("GameoverUI", static name =>
        {
            GameStats.Instance.score = 128450;
            for (var word = DailyWordsData.Instance; !word.isDailyWordComplete;)
                word.PickedupLetter(word.GetNewDailyLetter());
            DailyWordsData.Instance.TakeChest();
            UIScreenController.Instance.SwitchScreen(name);
        }),
        Lost("EmailPopup", static name => UIScreenController.Instance.PushPopup(name)),
        Scoring("middle", static () => Groups.Scoring(128450)),
        Scoring("first", static () => Groups.Scoring(2128450)),
        Scoring("offline", static () => Web.Use(new Unplugged())) with { Seconds = 6 },
        Scoring("over", static () => Groups.Scoring(128450, hours: 120)),
        Scoring("reward", static () =>
        {
            Prefs.Set("current_season_SC", 1000);
            Groups.Scoring(128450, 1);
        }),
        new("scoring-menu", static world => ScreenExhibits.Stage(world, "FrontUI", static name =>
        {
            PlayerInfo.Instance.EntanglementIsAlreadyTeached = true;
            Groups.Scoring(128450);
            Groups.Rewarded(171200);
            UIScreenController.Instance.SwitchScreen(name);
            World.Current.Run(1);
            UIScreenController.Instance.CloseAllPopups();
        }), Seconds: 2, Scale: 1),
    ];

    /// <summary>With the rivals that the game itself invents.</summary>
    static Exhibit Live(string popup) =>
        new("live-" + popup, world => ScreenExhibits.Stage(world, "", _ =>
        {
            world.Clock.UtcNow = new(2026, 7, 4, 12, 0, 0, DateTimeKind.Utc);
            ScreenStates.LogIn();
            HornorScore.Instance.Submit(71450);
            ScoringChallengeData.Instance.pullDataInGameOver = true;
            ScoringChallengeData.Instance.Submit(71450);
            world.Run(1);
            UIScreenController.Instance.PushPopup(popup);
        }), Seconds: 2, Scale: 1);

    /// <summary>No server has ever answered.</summary>
    static Exhibit Lost(string name, Action<string> open) =>
        new("lost-" + name, world => ScreenExhibits.Stage(world, "", _ =>
        {
            Web.Use(new Unplugged());
            open(name);
        }), Seconds: 7, Scale: 1);

    static Exhibit Scoring(string state, Action prepare) =>
        new("scoring-" + state, world => ScreenExhibits.Stage(world, ScoringChallengeScreen.Name, name =>
        {
            prepare();
            UIScreenController.Instance.PushPopup(name);
        }), Seconds: 1.4f, Scale: 1);

    static Exhibit Honour(string state, Action prepare, Action<HornorRankScreen>? then = null) =>
        new("honour-" + state, world => ScreenExhibits.Stage(world, "HornorRankPopup", name =>
        {
            prepare();
            UIScreenController.Instance.PushPopup(name);
            world.Run(.4f);
            then?.Invoke((HornorRankScreen)UIScreenController.Instance.GetScreenFromCache(name)!);
        }), Seconds: 1, Scale: 1);

    sealed class Unplugged : HttpMessageHandler
    {
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel) =>
            throw new HttpRequestException("unplugged");
    }
}
