/*
 * Fills the catalog with a builder for each screen and popup, so that they can be opened by name.
 * Two tables pair a name with a function; AddTo walks them and files each pair under a path prefix
 * and a kind. No node is made at that point, since the tables hold the functions and not their
 * results. The tables are static fields, so what they read while they are being filled, such as
 * the Name members and Pack.All, must be ready before the tables are first used.
 */
using Popup = (string Name, System.Func<Engine.Node> Build);

namespace Laneway;

/// <summary>Screens and popups under the names by which they are opened.</summary>
static class Screens
{
    /// <summary>
    /// The name is the lookup key and has to match letter for letter what callers ask for, odd
    /// spelling included. The class behind it may be called something else, as with NotebookPanel
    /// and ShopBackgroundScreen. One class can also serve two names through two methods: RankScreen
    /// builds both RankScreen and FriendsUI. Entries that use a Name member take the key from the
    /// class, so the two can't drift apart.
    /// </summary>
    static readonly Popup[] screens =
    [
        ("NotebookPanel", ShopBackgroundScreen.Build),
        ("TutorialPanel", TutorialPanel.Build),

        // a run
        ("IngameUI", IngameScreen.Build),
        ("PauseUI", PauseScreen.Build),
        ("GameoverUI", GameOverScreen.Build),

        // the menu
        ("FrontUI", MainScreen.Build),
        ("CharacterScreen", CharacterScreen.Build),
        ("HelmScreen", HelmScreen.Build),
        ("RankScreen", RankScreen.Build),
        ("FriendsUI", RankScreen.BuildFriends),

        // events
        ("EventScreen", EventScreen.Build),
        (CrazyRunnerFront.Name, CrazyRunnerFront.Build),

        // the shop
        ("CoinsUI_shop", UIShopScreen.Build),
        ("UpgradesUI_shop", UpgradeScreen.Build),
        ("OffersUI_shop", OffersUI_Screen.Build),
    ];

    /// <summary>
    /// Builders that need arguments are wrapped in a lambda, so one class can serve several names:
    /// PowerupPopup serves three, told apart by the offer. The spread at the end adds one entry per
    /// pack, and each lambda keeps its own pack. CharSpecialsPopup instead passes a function that
    /// reads Pack.Sale when it is called, so it follows a change of the sale. A pack added to
    /// Pack.All needs no line here, but its Popup must differ from the other names, so that one
    /// path means one popup.
    /// </summary>
    static readonly Popup[] popups =
    [
        // everywhere
        ("CrossRushPopup", CrossPopup.Build),
        ("VideoLoadingPopup", VideoLoadingPopup.Build),

        // groups that compete
        ("HornorRankPopup", HornorRankScreen.Build),
        ("HornorRewardPopup", HornorRewardPopup.Build),
        (ScoringChallengeScreen.Name, ScoringChallengeScreen.Build),

        // a run
        ("SaveMePopup", SaveMePopup.Build),
        ("HeadStartPopup", static () => PowerupPopup.Build(PowerupOffer.HeadStart)),
        ("ScoreBoosterPopup", static () => PowerupPopup.Build(PowerupOffer.ScoreBooster)),
        ("HelmetPopup", static () => PowerupPopup.Build(PowerupOffer.Board)),

        // the menu
        ("ExitPopup", ExitPopup.Build),
        ("DamagedSavePopup", DamagedSavePopup.Build),
        ("Task_popup", TaskAndAchievementPopup.Build),
        (TaskPopup.Name, TaskPopup.Build),
        ("InGameTaskPopup", InGameTaskTipPopup.Build),
        ("SettingsPopup", SettingsPopup.Build),
        ("RedeemPopup", RedeemPopup.Build),
        ("EmailPopup", EmailPopup.Build),
        ("Email_information_Popup", EmailLine.Build),
        ("NewUpdatePopup", NewUpdatePopup.Build),
        ("OnlineRewardsPopup", OnlineRewardsPopup.Build),
        ("PromotionInfoPopup", PromotionInfoPopup.Build),
        ("PlayerInfo", PlayerInfoPopup.Build),
        ("RatingPopup", RatingPopup.Build),
        ("NoNetworkPopup", NoNetworkPopup.Build),
        ("NoNetworkTipPopup", NoNetworkTipPopup.Build),
        ("NoNetworkGetPopup", NoNetworkGetPopup.Build),
        ("BondSystemPopup", BondSystemPopup.Build),
        ("RankLoadingPopup", RankLoadingPopup.Build),
        (UIPreBragPopupHelper.Name, UIPreBragPopupHelper.Build),
        ("BragPopup", BragPopup.Build),
        ("SeasoRoleOrBoardPopup", SeasoRoleOrBoardPopup.Build),
        ("LettersCollectionPopup", LettersCollectionPopup.Build),
        ("ActivityDailyPopup", ActivityDailyPopup.Build),
        (DailyTaskPopup.Name, DailyTaskPopup.Build),
        ("DailyChallengePopup", DailyChallengePopup.Build),

        // games and gifts
        ("SlotsPopup", SlotsPopup.Build),
        ("SlotsTicketPopup", SlotsTicketPopup.Build),
        ("LotteryPopup", WheelSurfPopup.Build),
        ("VideoShopPopup", VideoShopPopup.Build),
        ("ActiviteCollectionPopup", CollectionPopup.Build),
        ("WatchVideoPopup", WatchFreeViewPopup.Build),
        (RoleVideoUnlockPopup.Name, RoleVideoUnlockPopup.Build),
        (TryCharacterPopup.Name, TryCharacterPopup.Build),

        // the season
        (BattlePassPopup.Name, BattlePassPopup.Build),
        ("NewSeasonPopup", NewSeasonPopup.Build),
        (SeasonOverTip.Name, SeasonOverTip.Build),
        (BattlePassDouble.Name, BattlePassDouble.Build),
        ("BattlePassTokensPopup", BattlePassTokensPopup.Build),
        ("BPX2PropPopup", BPX2PropPopup.Build),
        ("HolidayADPopup", HolidayADPopup.Build),

        // missions and rewards
        ("CelebrationPopup", CelebrationPopup.Build),
        ("LevelUp_TaskPopup", LevelUp_TaskPopup.Build),
        ("LevelUpPopup", LevelUpPopUp.Build),
        ("PlayerLevelPopup", PlayerLevelPopup.Build),
        (NewLevelVersionTip.Name, NewLevelVersionTip.Build),
        (UnlockNewScreenPopup.Name, UnlockNewScreenPopup.Build),
        ("DailyRewardsPopup", DailyLandingPopup.Build),
        ("DailyLandingTipPopup", DailyLandingTipPopup.Build),
        ("GetFreeRewardPopup", GetFreeRewardPopup.Build),
        ("GameOverDoubleConfirmPopup", GameOverDoubleConfirmPopup.Build),

        // events
        ("HowToPlaypopup", HowToPlaypopup.Build),
        (CrazyRunnerLoading.Name, CrazyRunnerLoading.Build),
        ("CrazyRunnerPopup", CrazyRunnerPopup.Build),
        ("CrazyRunnerPreparePopup", CrazyRunnerPreparePopup.Build),
        ("CrazyRunnerStartPopup", static () => EventStartPopup.Build("CrazyRunnerStartPopup", EventMode.Race)),
        ("CrazyRunnerEndPopup", static () => EventEndPopup.Build(
            "CrazyRunnerEndPopup", EventMode.Race, LanguageKey.EVENT_CRAZY_RUNNER_END_POPUP_INFO,
            static () => CrazyRunnerLoading.Run(EventMode.Race))),
        ("TeamWorkPopup", TeamWorkPopup.Build),
        ("TeamWorkPreparePopup", TeamWorkPreparePopup.Build),
        ("TeamWorkStartPopup", static () => EventStartPopup.Build("TeamWorkStartPopup", EventMode.Team)),
        ("TeamWorkEndPopup", static () => EventEndPopup.Build(
            "TeamWorkEndPopup", EventMode.Team, LanguageKey.EVENT_TEAM_WORK_END_INFO, TeamWorkPreparePopup.Open)),
        ("MarethonPopup", MarathonChallengePopup.Build),
        ("MarethonStartPopup", static () => EventStartPopup.Build("MarethonStartPopup", EventMode.Marathon)),

        // the shop
        ("Box_Open", OpenBoxPopup.Build),
        ("BoxPreviewInfoPopup", BoxPreviewInfoPopup.Build),
        ("BoxPreviewPopup", BoxPreviewInfoPopup.Build),
        ("BuyPopup", UIBuyPopup.Build),
        ("NotEnoughCurencyPopup", NotEnoughCurencyPopup.Build),
        ("NotEnoughEventCoinsPopup", NotEnoughEventCurencyPopup.Build),
        ("OffersPropPopup", OffersPropPopup.Build),
        ("CharSpecialsPopup", static () => PackPopup.Build("CharSpecialsPopup", static () => Pack.Sale)),
        ("InDayGiftPopup", InDayGiftPopup.Build),
        ("DoubleAndScorePackPopup", DailyLimitPackPopup.Build),
        .. Pack.All.Select(static pack => (pack.Popup, (Func<Node>)(() => PackPopup.Build(pack.Popup, () => pack)))),
    ];

    /// <summary>
    /// Names in the tables carry no folder; the prefix added here makes the full path, so
    /// "IngameUI" becomes "Prefabs/screens/IngameUI". Call it before anything is looked up under
    /// these paths.
    /// </summary>
    public static void AddTo(Catalog catalog)
    {
        // The builder is passed on uncalled, and the third argument marks the entry as a screen.
        foreach (var (name, build) in screens)
            catalog.Add("Prefabs/screens/" + name, build, "screen");
        // A name could stand in both tables without a clash, because popups get a folder of their
        // own.
        foreach (var (name, build) in popups)
            catalog.Add("Prefabs/popups/" + name, build, "popup");
    }
}
