namespace Laneway;

/// <summary>The end of a run is judged once, then celebrated; the counting waits for that.</summary>
public sealed partial class GameOverScreen
{
    const int LeastJudged = 1_000_000;

    /// <summary>More than this a second no run can earn.</summary>
    const float MostASecond = 2 * 61 * 63.75f;

    bool hasBeenSetupAfterAGame;
    bool isCheating;

    public override void Show()
    {
        if (isShow)
        {
            // the shop that covered it has left, and a popup that led there
            GainFocus();
            Collider(true);
            // a chest that was opened there had nobody to go on with
            if (hasBeenSetupAfterAGame && !Screens.isShowingPopup)
                GoOn();
            return;
        }
        isShow = true;
        Run.isShown = true;
        PelkoSdk.Instance.TrackEventToFirebase("tutorial_run", "");
        AddBonds();
        Player.lastScreenIsGameOver = true;
        if (Player.tutorialStep == TutorialStep.AfterLookOverTheTaskScreen)
            Prefs.Set("canshowrankpoptip", 1);
        dailyKeys.Active = Network.Cache.NotGetGemAlready() && Player.tutorialStep >= TutorialStep.AfterUnlockCharacterSkin;
        OfferWheel();
        base.Show();
        CharacterCamera.Found?.StepBack(!Canvas.Instance.IsWide);
        fade.Forward();
        // the runner of the menu's stage stands there already
        if (Game.Found is { } game)
            game.topMenu.SendAway();
        else
            UIModelController.Instance.ActivateCelebrationHelmWithStripes(Player.currentHelmet, UIModelController.ModelScreen.GameOver);
        Player.gameOverFullAdCount++;
        selectUI.Show();
        battlePassbtn.Node.Active = !IsEvent
            && BattlePassBtn.lastbtstate is not (BattlePassBtn.btnState.Finish or BattlePassBtn.btnState.No_online);
        battlePassbtn.FreshUI(BattlePassBtn.btstate);
        UISliderInController.Instance.Stop = true;
        isCheating = JudgeCheating(Run.score, Run.duration);
        if (isCheating)
        {
            Run.score = 0;
            UISliderInController.Instance.OnSocreCheatingPickedUp();
        }
        else if (Run.score switch { >= 1_000_000 => "1000000", >= 500_000 => "500000", >= 100_000 => "100000", _ => null } is { } reached)
            VantuApp.Instance.Statistics2("score_upper_" + reached, 0, null);
        ShowBest();
        SubmitScore(Run.score);
        CountForDay();
        eventBtn.FreshGameoverUIBefore();
        ShowWord();
        SetupBeforeChest();
        upgradeHomeTip();
        Celebrate();
        // whoever pulls the plug now finds all of it at the next start
        Player.SaveIfDirty();
    }

    void AddBonds()
    {
        Run.score = WithBond(EntanglementAbility.ScoreBoost, Run.score);
        Tell(EntanglementAbility.ScoreBoost, ScoreAddLab);
        Tell(EntanglementAbility.CoinBoost, CoinAddLab);

        static void Tell(EntanglementAbility ability, Label label)
        {
            var value = CharactersEntanglementController.BonusOf(ability);
            label.Node.Active = value > 0;
            label.Text = Strings.Fill(LanguageKey.BOND_BUFF_GAMEOVER, value);
        }
    }

    public static bool JudgeCheating(float score, float seconds) => score >= LeastJudged && seconds * MostASecond < score;

    static void CountForDay()
    {
        if (!IsEvent && Game.Found?.InDailyChallenge == true)
            DailyChallengeDatas.Instance.Ran(Run.score, Run.coins);
    }

    void ShowBest()
    {
        var score = Run.score;
        var best = Player.highestScore;
        var isBest = score > best && Player.numberOfRuns >= 2;
        Prefs.Set("CanRate", isBest ? 1 : 0);
        // the record has a celebration of its own, once; here it is seen what was beaten
        scoreTitleLabel.Text = Strings.Get(LanguageKey.UI_SCREEN_GAME_OVER_TITLE);
        bestLabel.Text = Strings.Fill(
            isBest ? LanguageKey.OLD_HIGHSCORE : LanguageKey.DAILY_TASK_RANK_END_DES, (isBest ? best : Math.Max(best, score)).Grouped());
        // the season keeps every best, that of the very first run too
        Player.highestScore = Math.Max(best, score);
        if (!isBest)
            return;
        HighestScoreSystem.Instance.End(score);
        PushNewHighScoreCelebrationScreen(score);
        Prefs.Set("IsHighScore", 1);
    }

    void ShowWord()
    {
        wordTip.Node.Active = !IsEvent && !DailyWordsData.Instance.isDailyWordComplete;
        if (wordTip.Node.Active)
            wordTip.Show();
        MakeRoom();
    }

    static void PushNewHighScoreCelebrationScreen(int score) =>
        RewardManager.AddRewardToUnlock(
            new()
            {
                CelebrationRewardOrigin = CelebrationRewardOrigin.NewHighScore,
                rewardType = CelebrationRewardType.highscore,
                characterType = (Characters.CharacterType)Player.currentCharacter,
                characterThemeIndex = Player.currentThemeIndex,
                score = score,
            }
        );

    void SetupBeforeChest()
    {
        hasBeenSetupAfterAGame = true;
        Owed.Instance.coins = WithBond(EntanglementAbility.CoinBoost, Run.coins);
        total = Owed.Instance.coins;
        coins = Owed.Instance.coins;
        scoreLabel.Text = Run.coins == 0 ? Run.score.Grouped() : "0";
        collectedCoinLabel.Text = "0";
        ShowMultiplier();
    }

    void ShowMultiplier() => multipleNumber.Text = "×" + Player.multiplier.Grouped();

    /// <summary>Celebrations first, then chests; when all are closed the screen goes on by itself.</summary>
    void Celebrate()
    {
        Game.Found?.CheckUnlockCharInGame();
        if (RewardManager.rewardsToUnlockCount > 0)
            Screens.QueuePopup("CelebrationPopup");
        else
            GoOn();
    }

    void GoOn()
    {
        if (!Screens.QueueChests())
            SetupAfterChest();
    }

    /// <summary>Goes on when the celebrations and chests are over.</summary>
    public void SetupAfterChest()
    {
        if (!hasBeenSetupAfterAGame)
            return;
        hasBeenSetupAfterAGame = false;
        Game.Found?.ResetTest(true);
        // the player's own runner is back, and a chest may have brought a level
        ShowMultiplier();
        if (Run.coins > 0)
            TasksManager.Instance.PlayerDidThis(TaskTarget.GetExactlyAmountOfCoins, Run.coins);
        StartRoutine(CountUpCoins());
    }
}
