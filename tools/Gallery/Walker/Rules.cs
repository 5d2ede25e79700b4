namespace Gallery;

/// <summary>What a player may rely on, whatever he does. Each rule tells what is wrong, or nothing.</summary>
static class Rules
{
    static readonly Func<Step, string?>[] all = [NoError, NeverStuck, EscapeLeadsHome, TheMenuIsHisOwn, PlayRunsInTheCities, NothingComesOrGoesInSecret];

    static PlayerInfo Player => PlayerInfo.Instance;

    public static string? Broken(Step step) => all.Select(rule => rule(step)).FirstOrDefault(static fault => fault is not null);

    static string? NoError(Step step) => step.Visit.World.Log.Errors is [var error, ..] ? "The log has an error: " + error : null;

    static string? NeverStuck(Step step) => step.IsSettled ? null : $"Nothing can be pressed on {Spot.Now}.";

    static string? EscapeLeadsHome(Step step) => step.Deed is Deed.Back && !Visit.IsInMenu ? $"Escape does not lead from {step.From} to the menu." : null;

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

    /// <summary>In a run he uses what he has. What lies in a chest is his before he sees it, and so is what he leaves when he closes the game.</summary>
    static string? NothingComesOrGoesInSecret(Step step) =>
        step.From.Screen == "IngameUI" || Visit.Shown == Ledger.Chest || step.Deed is Deed.Reopen ? null : step.Visit.Ledger.Secrets.FirstOrDefault();
}
