namespace Laneway;

/// <summary>What happens each time the menu comes up: it brings itself and the day up to date, then shows what is new.</summary>
public sealed partial class MainScreen
{
    public override void Show()
    {
        Player.lastScreenIsGameOver = false;
        GlobalInit.Found?.LookForNewDay();
        CollectUpgradeManager.Instance.RequestCampaignInfo();
        Season.RequestBattlePassInfo();
        MarathonChallengeDatas.Instance.RequestCampaignCommon();
        HornorScore.Instance.LookForReward();
        DailyWordsData.Instance.Renew();
        eventHelp.Show();
        base.Show();
        InitAssets.Found?.SetCharacterShadowLight(InitAssets.MenuLight);
        TopMenuAnimations.Found?.Invite();
        avatarInfoHelper.Refresh();
        rankHelper.RefreshScoreUI();
        UpdatehelmLabel();
        Screens.HideTutorial();
        NotificationsObserver.Instance.NotifyNotificationDataChange();
        CompleteTutorial();
        if (Player.tutorialCompleted)
        {
            BeginDay();
            ShowVideoTip();
        }
        if (Player.HasLostProfile)
            Screens.QueuePopup("DamagedSavePopup");
        StartRoutine(CheckTutorial());
        if (Player.tutorialCompleted && !ShowNews())
            return;
        TeachBonds();
        AskForRating();
    }

    /// <summary>Once a day. It may become midnight while the menu is open, so gifts of the day ask for this, too.</summary>
    public void BeginDay()
    {
        var today = Clock.UtcNow.Date;
        if (Math.Abs((today - Player.gameOverFullAdDate).TotalDays) < 1)
            return;
        canOpenDailyOnce = true;
        Player.gameOverFullAdDate = today;
        Player.nextDailyLimit = true;
        Player.nextBlackFive = true;
        Player.newDayVideoShop = true;
        Player.videoShopEveryDayShowTip = true;
        Player.gameOverFullAdCount = 0;
        Player.openFreeViewChestCountPerDay = 0;
        Player.clickGameOverChestButtonCountPerDay = 0;
        Player.collectPopupShow = false;
        Player.istodayClickChallengeActive = 0;
        Prefs.Set("NotEnoughKey", 0);
        if (Prefs.Has("HadShowActivityPopup"))
            ChooseTrial(today.DayOfWeek);
        Prefs.Set("ShowActivityDailyPopup", 1);
        Prefs.Set("HasPomotionInfoPopup", 0);
        Prefs.Set(OfferOfToday, 0);
    }

    /// <summary>Some days lend a runner, others a board that the player does not have.</summary>
    public static void ChooseTrial(DayOfWeek today)
    {
        switch (today)
        {
            case DayOfWeek.Monday or DayOfWeek.Thursday:
                Player.characterOrHelmetIndex = (Player.characterOrHelmetIndex + 1) % Game.characterTypes.Length;
                break;
            case DayOfWeek.Wednesday:
                var start = Player.helmetIndex;
                do
                    Player.helmetIndex = (Player.helmetIndex + 1) % Game.helmetTypes.Length;
                while (Player.helmetIndex != start && HelmetManager.Instance.isHelmetUnlocked(Game.helmetTypes[Player.helmetIndex]));
                Player.OnTryingHelmet = true;
                if (Game.helmetTypes[Player.helmetIndex] is var board && HelmetManager.Instance.isHelmetUnlocked(board))
                    Player.currentHelmet = board;
                break;
        }
    }
}
