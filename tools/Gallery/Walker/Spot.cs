namespace Gallery;

/// <summary>Where the player is, as far as it matters for what he can do next: what shows, over what, and after what.</summary>
readonly record struct Spot(string Shown, string Screen, bool IsEvent, bool IsAfterRun)
{
    public static Spot Now =>
        new(
            Visit.Shown,
            UIScreenController.Instance.GetTopScreenName() ?? "",
            CrazyRunner.Instance.InCrazyRunnerGame,
            PlayerInfo.Instance.lastScreenIsGameOver);

    public override string ToString() => Shown == Screen ? Shown : $"{Shown} over {Screen}";
}
