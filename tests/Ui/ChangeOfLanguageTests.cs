/*
 * Checks that a change of language reaches what has been built already. TextsOf collects the
 * labels of a screen in German, either on its first visit or after one in English, and the two
 * results must be equal. A label that was set once and not again would keep its English text and
 * show up as a difference. The other test does the same for a countdown that stays on the screen.
 */
namespace Tests;

public sealed class ChangeOfLanguageTests
{
    /// <summary>What was shown before the player chose his language reads like what is shown for the first time.</summary>
    [Theory]
    [InlineData("CoinsUI_shop")]
    [InlineData("UpgradesUI_shop")]
    [InlineData("OffersUI_shop")]
    [InlineData("CharacterScreen")]
    [InlineData("HelmScreen")]
    [InlineData("EventScreen")]
    [InlineData("SettingsPopup")]
    [InlineData("VideoShopPopup")]
    [InlineData("DailyRewardsPopup")]
    [InlineData("LotteryPopup")]
    [InlineData("LettersCollectionPopup")]
    [InlineData("PlayerInfo")]
    [InlineData("BattlePassPopup")]
    [InlineData("DailyTaskPopup")]
    [InlineData("HolidayADPopup")]
    [InlineData("BPX2PropPopup")]
    [InlineData("BoxPreviewInfoPopup")]
    [InlineData("ActiviteCollectionPopup")]
    [InlineData("SlotsPopup")]
    [InlineData("LevelUpPopup")]
    [InlineData("BattlePassTokensPopup")]
    [InlineData("BattlePassDouble")]
    [InlineData("HornorRankPopup")]
    [InlineData("DoubleAndScorePackPopup")]
    [InlineData("MarethonPopup")]
    [InlineData("CrazyRunnerPopup")]
    [InlineData("TeamWorkPopup")]
    [InlineData("DailyChallengePopup")]
    [InlineData("NoviePackPopup")]
    [InlineData("MasterPackPopup")]
    [InlineData("SuperComboPopup")]
    [InlineData("HowToPlaypopup")]
    [InlineData("InDayGiftPopup")]
    [InlineData("EmailPopup")]
    public void ASeenScreenSpeaksTheNewLanguage(string name) => Assert.Equal(TextsOf(name, isSeen: false), TextsOf(name, isSeen: true));

    [Fact]
    public void ACountdownThatShowsGoesOnInTheNewLanguage()
    {
        using var game = new Interface();
        Strings.Language = "English";
        game.World.Add(Countdown.Build(out var time, default));
        // 3 days less 5 minutes are 2 days, 23 hours and 55 minutes. The minutes are dropped, not
        // rounded up, so it reads 2d 23h.
        time.End = game.World.Clock.UtcNow.AddDays(3).AddMinutes(-5);
        Assert.Equal("2d 23h", Text());
        Strings.Language = "German";
        // A single step has to be enough, though the time shown has not changed: the text must
        // follow the language as well.
        game.World.Step();
        Assert.Equal("2T 23h", Text());

        string Text() => time.Node.GetBelow<Label>()!.Text;
    }

    static string TextsOf(string name, bool isSeen)
    {
        // Both runs start at the same fixed moment, so dates and countdowns do not differ by the
        // time of day at which the tests run.
        using var game = new Interface(now: new(2026, 3, 5, 12, 0, 0, DateTimeKind.Utc));
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        // its shop has nothing to tell without one
        Campaign.Begin(CollectUpgradeManager.role1Title);
        game.Screens.PushScreen("FrontUI");
        game.Settle();
        // Clears away popups that may have come with the front page, so that both runs go on from
        // the same state.
        game.Screens.CloseAllPopups();
        game.Settle();
        if (isSeen)
        {
            Strings.Language = "English";
            Visit();
            // The screen is left before the language changes, so it is not on show at that moment
            // and has to catch up on the next visit.
            game.Screens.CloseAllPopups();
            game.Screens.SwitchScreen("FrontUI");
            game.Settle();
        }
        Strings.Language = "German";
        Visit();
        // The labels are joined in the order of the tree, so a missing or moved one is noticed as
        // well as a wrong text.
        return string.Join('\n', game.Of(name).Node.AllBelow<Label>().Select(static label => label.Text));

        void Visit()
        {
            // Popups and screens are opened in different ways; a prefab in the popup folder tells
            // which of them the name is.
            if (game.World.Catalog.Has("Prefabs/popups/" + name))
                game.Screens.PushPopup(name);
            else
                game.Screens.PushScreen(name);
            game.Settle();
        }
    }
}
