namespace Gallery;

/// <summary>What a player may rely on, whatever he does. Each rule tells what is wrong, or nothing.</summary>
static class Rules
{
    static readonly Func<Step, string?>[] all =
    [
        NoError, NeverStuck, EscapeLeadsHome, TheMenuIsHisOwn, NothingIsLeftBehind, PlayRunsInTheCities, ARunGoesOn, ARunCounts,
        NoKeySpends, NothingIsLostBetweenGames, ThePurseIsTrue, NothingComesOrGoesInSecret,
    ];

    /// <summary>What comes here is seen later, or was promised before.</summary>
    static readonly string[] silent = ["Box_Open", "CelebrationPopup", "LotteryPopup", "SlotsPopup", "GameoverUI", VideoLoadingPopup.Name];

    static PlayerInfo Player => PlayerInfo.Instance;

    public static string? Broken(Step step) =>
        step.IsOpen is null ? NoError(step) : all.Select(rule => rule(step)).FirstOrDefault(static fault => fault is not null);

    static string? NoError(Step step) => step.Visit.World.Log.Errors is [var error, ..] ? "The log has an error: " + error : null;

    static string? NeverStuck(Step step) => step.IsOpen == true ? null : $"Nothing can be pressed on {Spot.Now}.";

    static string? EscapeLeadsHome(Step step) =>
        step.Deed is Deed.Back && !Visit.IsInMenu ? $"Escape does not lead from {step.From} to the menu, but to {Spot.Now}." : null;

    static string? TheMenuIsHisOwn(Step step)
    {
        if (!Visit.IsInMenu)
            return null;
        var runner = (Characters.CharacterType)Player.currentCharacter;
        return EventMode.OfRun is { } mode ? $"The menu stands in the street of {mode.Scene}."
            : !Game.Instance.endless.Active ? "The menu stands outside the cities."
            : !Player.IsCollectionComplete(runner) ? $"In the menu stands {runner}, whom the player does not own."
            : null;
    }

    /// <summary>What belongs to one screen ends with it.</summary>
    static string? NothingIsLeftBehind(Step step)
    {
        if (!Visit.IsInMenu && !Visit.IsRunning)
            return null;
        var left = Canvas.Instance.Node.AllBelow<UIBaseScreen>().Find(static screen => screen.isActive && !Belongs(screen));
        return left is not null ? $"{left.Node.Name} stays on {Visit.Shown}."
            : step.Visit.World.Globals["_CharColor"] < 1 ? $"The runners of {Visit.Shown} stand in the dark."
            : null;

        // in the menu a finger may point at something
        static bool Belongs(UIBaseScreen screen) =>
            screen.Node.Name == Visit.Shown || screen is TutorialPanel hand && (Visit.IsInMenu || !hand.dark.Enabled);
    }

    static string? PlayRunsInTheCities(Step step) =>
        step.From.Shown == "FrontUI" && step.Deed is Deed.Tap { Button: "PlayBtn" } && Visit.IsRunning && EventMode.OfRun is { } mode
            ? $"Play in the menu starts a run of {mode.Scene}."
            : null;

    /// <summary>Unless he learns, when the clock waits for him.</summary>
    static string? ARunGoesOn(Step step)
    {
        const float CountDown = 5;
        var world = step.Visit.World;
        var isMeant = !Visit.IsRunning || Visit.IsLearning;
        return isMeant || world.RunUntil(() => world.Clock.Scale > 0, CountDown) ? null : "The run stands still.";
    }

    static string? ARunCounts(Step step) =>
        Visit.Shown == "GameoverUI" && EventMode.OfRun is null && Player.highestScore < GameStats.Instance.score
            ? $"{GameStats.Instance.score} points do not count."
            : null;

    /// <summary>A price is paid by who has gone there.</summary>
    static string? NoKeySpends(Step step) =>
        step is { Deed: Deed.Press, HasChosen: false } or { Deed: Deed.Back } && step.Visit.Ledger.IsMoneySpent
            ? $"On {step.From} a key spends money by itself."
            : null;

    /// <summary>Pulling the plug may undo what he did last. The end of a season turns its coins into others, and says so.</summary>
    static string? NothingIsLostBetweenGames(Step step) =>
        step.Deed is Deed.Reopen { IsKilled: false } && !Unclaimed.IsUntold ? step.Visit.Ledger.Losses.FirstOrDefault() : null;

    /// <summary>At the latest when the last coin has landed. New players have none in the menu.</summary>
    static string? ThePurseIsTrue(Step step)
    {
        const float Landing = 5;
        return step.Visit.World.RunUntil(static () => !Visit.IsInMenu || IsTrue(MainScreen.Instance.purse), Landing)
            ? null
            : $"The menu does not show {Player.amountOfCoins} coins and {Player.amountOfKeys} keys.";

        static bool IsTrue(CoinBoxSizer purse) =>
            !purse.Node.ActiveInTree || Shows(purse, Player.amountOfCoins) && Shows(purse, Player.amountOfKeys);

        static bool Shows(CoinBoxSizer purse, int amount) => purse.Node.AllBelow<Label>().Exists(label => label.Text == amount.Grouped());
    }

    static string? NothingComesOrGoesInSecret(Step step)
    {
        // in a run he uses what he has, and whoever leaves its result or the game is paid what waits for him
        var isSilent = step.From is { Screen: "IngameUI" } or { IsAfterRun: true } || step.Deed is Deed.Reopen or Deed.Back;
        // the menu will tell what has ended
        isSilent |= Unclaimed.IsUntold || silent.Contains(step.From.Shown) || silent.Contains(Visit.Shown);
        return isSilent ? null : step.Visit.Ledger.Secrets.FirstOrDefault();
    }
}
