using static Engine.Canvas;

namespace Laneway;

/// <summary>The player's card: his runner on his board, and what he has done.</summary>
public sealed class PlayerInfoPopup : UIBaseScreen
{
    public required Label username;
    public required Sprite CountrySpr;
    public required Label levelAmountLabel;
    public required Label scoreLbl;
    public required Label scoreMultiplier;
    public required Label highDisNum;
    public required Label TolHighDisNum;
    public required Label charNum;
    public required Label helmNum;
    public required Label achiNum;

    static PlayerInfo Player => PlayerInfo.Instance;

    public override void Show()
    {
        base.Show();
        username.Text = ServerManager.Instance.GetPlayerName();
        CountrySpr.Name = Flags.OfPlayer(ServerManager.Instance.CountryCode?.Value);
        levelAmountLabel.Text = Player.amountOfLevel.Grouped();
        scoreLbl.Text = Player.highestScore.Grouped();
        scoreMultiplier.Text = "×" + Player.multiplier.Grouped();
        highDisNum.Text = Metres("HighDis");
        TolHighDisNum.Text = Metres("TolHighDis");
        charNum.Text = $"{Characters.characterData.Keys.Count(Player.IsCollectionComplete)} / {Characters.characterData.Count}";
        helmNum.Text = $"{Helmets.helmData.Keys.Count(HelmetManager.Instance.isHelmetUnlocked)} / {Helmets.helmData.Count}";
        achiNum.Text =
            $"{Enumerable.Range(0, Achievements.NUMBER_OF_ACHIEVEMENTS).Count(IsFinished)} / {Achievements.NUMBER_OF_ACHIEVEMENTS}";
        StartRoutine(ShowRunner());
    }

    public override void Hide()
    {
        base.Hide();
        UIModelController.Instance.ClearPlayerInfoPopup();
    }

    /// <summary>The last of its goals is reached.</summary>
    static bool IsFinished(int achievement) =>
        TasksManager.Instance.GetTaskInfo(TasksManager.NumberOf(achievement, Achievements.Tiers - 1)).complete;

    static string Metres(string key) => Strings.Fill(LanguageKey.METRES, ((int)MathF.Round(Prefs.Get(key, 0f))).Grouped());

    /// <summary>The card opens first.</summary>
    Steps ShowRunner()
    {
        yield return Wait.RealSeconds(.2f);
        UIModelController.Instance.ActivatePlayerInfoModel();
        UIModelController.Instance.ShowHelmetMenuModel(Player.currentHelmet, updateAnimation: true);
    }

    /// <summary>The template "Prefabs/popups/PlayerInfo".</summary>
    public static Node Build()
    {
        var ribbon = Kit.Ribbon(out var name, At(360, 184), new(470, 90), 46);
        name.Markup = false;
        var face = OwnFace.Build(At(136, 350), 112)
            .With([
                Kit.Box(out var flag, "", new(-42, -44, 0), new(54, 36)),
                Kit.Icon("star", new(46, -44, 0), 64),
                Kit.Text(out var level, new(46, -47, 0), 26),
            ]);
        var friends = Kit.Square(out _, "Friends", "sky", "trophy", At(600, 616), 88).NotForEnter()
            .With(new TutorialButton { tutorialType = TutorialButton.TutorialPopupType.Facebook })
            .With([Kit.Pill(out var among, new(-4, -48, 0), 132)]);
        among.Node.Add(new LocalisedText { lanKey = nameof(LanguageKey.UI_SCREEN_RANK_FRIEND_TITLE) });
        Node[] deeds =
        [
            Deed(out var score, "trophy", LanguageKey.USE_INFO_HIGHSCORE, At(206, 782)),
            Deed(out var multiplier, "burst", LanguageKey.TASK_POPUP_MULTIPLIER, At(514, 782)),
            Deed(out var longest, "super-shoes", LanguageKey.HIGH_DISTANCES, At(206, 898)),
            Deed(out var metres, "train", LanguageKey.TOTAL_DISTANCES, At(514, 898)),
            Collection(out var runners, "character", LanguageKey.UI_BOTTOM_CHARACTER_FOOTER_CHARACTERS, At(154, 1014)),
            Collection(out var boards, "hoverboard", LanguageKey.UI_BOTTOM_CHARACTER_FOOTER_HOVERBOARDS, At(360, 1014)),
            Collection(out var medals, "medal", LanguageKey.UI_POPUP_ACHIEVEMENT_TITLE, At(566, 1014)),
        ];
        return Kit.Popup(
            "PlayerInfo",
            new PlayerInfoPopup
            {
                username = name,
                CountrySpr = flag,
                levelAmountLabel = level,
                scoreLbl = score,
                scoreMultiplier = multiplier,
                highDisNum = longest,
                TolHighDisNum = metres,
                charNum = runners,
                helmNum = boards,
                achiNum = medals,
            },
            Kit.Panel(Kit.In(24, 180, 672, 930), new(672, 930), 56),
            ribbon,
            Kit.Box("view/day", At(360, 492), new(608, 424)),
            Kit.Box("podium/sky", At(360, 652), new(330, 92)),
            CharacterScaler.Build(CharacterScaler.ScaleAnchorType.CharInfoAnchor, At(360, 652), room: 345),
            face,
            friends,
            MedalCase.Build(At(604, 346)),
            new Node("Deeds").With(deeds),
            Kit.Close(out _, At(676, 196)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup));
    }

    static Node Deed(out Label value, string icon, LanguageKey name, Vector3 at) =>
        Kit.Box("cell", at, new(298, 106))
            .With([
                Kit.Icon(icon, new(-104, 3, 0), 72),
                Kit.Text(out value, new(-58, 22, 0), 32, TextStyle.Dark, 196, align: 0),
                Kit.Text(name, new(-58, -18, 0), 24, TextStyle.Soft, 196, align: 0),
            ]);

    static Node Collection(out Label value, string icon, LanguageKey name, Vector3 at) =>
        Kit.Box("cell", at, new(194, 106))
            .With([
                Kit.Icon(icon, new(-64, 20, 0), 52),
                Kit.Text(out value, new(-32, 22, 0), 28, TextStyle.Dark, 120, align: 0),
                Kit.Text(name, new(0, -24, 0), 24, TextStyle.Soft, 176),
            ]);
}
