/*
 * Checks which screens and popups hold a CharacterModel while the stack changes, and which of
 * these models are active in the tree. Each test builds its own Interface, acts through
 * game.Screens or a controller, and lets time pass with Settle or World.Run before it looks at the
 * nodes. Two tests compare the whole picture as one string from Figures, so a figure too many, one
 * too few and one active under a cover all fail the same assertion.
 */
namespace Tests;

public sealed class MenuFigureTests
{
    /// <summary>Whoever is covered waits, whoever has left is gone, and nobody stands there twice.</summary>
    [Fact]
    public void EveryPopupHasOneFigureWhichLeavesWithIt()
    {
        using var game = new Interface();
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(3);
        Assert.Equal("GameoverUI*", Figures(game));

        game.Screens.PushPopup("PlayerInfo");
        game.Settle();
        game.Screens.PushPopup("DailyLandingTipPopup");
        game.Screens.PushPopup("LevelUpPopup");
        game.Settle();
        // Names come sorted, not stacked: PlayerInfo was pushed first yet stands last. The star
        // belongs to LevelUpPopup because it was pushed last.
        Assert.Equal("DailyLandingTipPopup GameoverUI LevelUpPopup* PlayerInfo", Figures(game));
        // Closed by name from below the top, so its figure has to go while the star stays where it
        // was.
        game.Screens.ClosePopupplus("DailyLandingTipPopup");
        game.Settle();
        Assert.Equal("GameoverUI LevelUpPopup* PlayerInfo", Figures(game));
        game.Screens.CloseAllPopups();
        game.Settle();
        Assert.Equal("GameoverUI*", Figures(game));

        game.Screens.SwitchScreen("FrontUI");
        game.Settle();
        // With hidden: true a model that was merely switched off would be found as well, so the
        // figures have to be removed and not just hidden.
        Assert.Empty(game.World.Root.AllBelow<CharacterModel>(hidden: true));
    }

    /// <summary>At the top that is the last of all.</summary>
    [Theory]
    [InlineData(Characters.CharacterType.frank, false)]
    [InlineData(Characters.CharacterType.princess, false)]
    [InlineData(Characters.CharacterType.princess, true)]
    public void ANewLevelShowsWhomItOpensAndCallsNobodyNewWhomThePlayerHas(Characters.CharacterType who, bool isOwned)
    {
        using var game = new Interface();
        var runner = Characters.characterData[who];
        // The princess is tried at the highest level, anybody else at the level in his own
        // character data.
        PlayerInfo.Instance.amountOfLevel = who == Characters.CharacterType.princess ? PlayerInfo.MaxLevel : runner.Level;
        if (isOwned)
            PlayerInfo.Instance.Grant(who, 0);
        game.Screens.CloseAllPopups();
        game.Settle();
        game.Screens.PushPopup("LevelUpPopup");
        game.Settle();
        var popup = (LevelUpPopUp)game.Of("LevelUpPopup");
        Assert.Equal((Strings.Get(runner.name), !isOwned), (popup.characterNameLbl.Text, popup.levelunlock.Node.Active));
    }

    [Fact]
    public void AScreenThatWasLeftBelowAPopupHasItsFigureTheNextTime()
    {
        using var game = new Interface();
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(3);
        game.Screens.PushPopup("ExitPopup");
        // GameoverUI is left and entered again while ExitPopup still lies above; only afterwards
        // is the popup closed, and exactly one active figure must remain.
        foreach (var screen in (string[])["FrontUI", "GameoverUI"])
        {
            game.Screens.SwitchScreen(screen);
            game.World.Run(3);
        }
        game.Screens.CloseAllPopups();
        game.Settle();
        Assert.Equal("GameoverUI*", Figures(game));
    }

    /// <summary>A screen may ask for its figure before it shows.</summary>
    [Fact]
    public void AFigureThatWasCalledTooEarlyIsThereInTime()
    {
        using var game = new Interface();
        var place = CharacterScaler.Build(CharacterScaler.ScaleAnchorType.TutorialPupupAnchor, default);
        var card = new Node("Card") { place };
        game.Screens.popupAnchor.Add(card);
        card.Active = false;
        // The card is inactive at this call, so the request has to outlast the wait until the card
        // is switched on.
        UIModelController.Instance.ActivateLimitRoleModel(Characters.CharacterType.clown, 0);
        game.Settle();
        card.Active = true;
        game.Settle();
        var model = place.Children.Single().Get<CharacterModel>()!;
        Assert.True(model.customize.Shown.EndsWith("clown", StringComparison.Ordinal) && model.characterAnimation.IsPlaying());
    }

    /// <summary>The screens where figures stand; those that can be seen, and move, have a star.</summary>
    static string Figures(Interface game) =>
        string.Join(
            ' ',
            game.World.Root.AllBelow<CharacterModel>(hidden: true)
                .Select(static model => model.Node.GetAbove<UIBaseScreen>()!.Node.Name + (model.Node.ActiveInTree ? "*" : ""))
                .Order());
}
