namespace Gallery;

/// <summary>What a player may rely on, whatever he does. Each rule tells what is wrong, or nothing.</summary>
static class Rules
{
    static readonly Func<Step, string?>[] all =
        [NoError, NeverStuck, EscapeLeadsHome, TheMenuIsHisOwn, PlayRunsInTheCities, ARunCounts, NoKeySpends, NothingComesOrGoesInSecret];

    /// <summary>What is won here is the player's before he sees it.</summary>
    static readonly string[] paysFirst = ["Box_Open", "CelebrationPopup", "LotteryPopup", "SlotsPopup", "GameoverUI"];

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

    static string? PlayRunsInTheCities(Step step) =>
        step.From.Shown == "FrontUI" && step.Deed is Deed.Tap { Button: "PlayBtn" } && Visit.IsRunning && EventMode.OfRun is { } mode
            ? $"Play in the menu starts a run of {mode.Scene}."
            : null;

    static string? ARunCounts(Step step) =>
        Visit.Shown == "GameoverUI" && EventMode.OfRun is null && Player.highestScore < GameStats.Instance.score
            ? $"{GameStats.Instance.score} points do not count."
            : null;

    /// <summary>A price is paid by who has gone there.</summary>
    static string? NoKeySpends(Step step) =>
        step is { Deed: Deed.Press, HasChosen: false } or { Deed: Deed.Back } && step.Visit.Ledger.IsMoneySpent
            ? $"On {step.From} a key spends money by itself."
            : null;

    static string? NothingComesOrGoesInSecret(Step step)
    {
        // in a run he uses what he has, and whoever leaves its result or the game is paid what waits for him
        var isSilent = step.From is { Screen: "IngameUI" } or { IsAfterRun: true } || step.Deed is Deed.Reopen or Deed.Back;
        isSilent |= paysFirst.Contains(step.From.Shown) || paysFirst.Contains(Visit.Shown);
        return isSilent ? null : step.Visit.Ledger.Secrets.FirstOrDefault();
    }
}
