using System.Globalization;

namespace Laneway;

/// <summary>A run whose result the player has not seen, as far as he has come.</summary>
/// <param name="Event">In whose street he runs; none in the cities.</param>
/// <param name="IsOfDay">It counts for the challenges of the day.</param>
/// <param name="IsInChallenge">It counts for the scoring challenge.</param>
/// <param name="Week">In whose rankings it belongs.</param>
/// <param name="End">When the player was last seen in it, in UTC.</param>
public sealed record OpenRun(
    int Score, int Coins, float Seconds, EventMode? Event, bool IsOfDay, bool IsInChallenge, string Week, DateTime End)
{
    const int Pieces = 7;

    static GameStats Run => GameStats.Instance;

    /// <summary>Null as long as nothing is won.</summary>
    public static OpenRun? Now
    {
        get
        {
            if (Run.isShown || Run is { score: 0, coins: 0 })
                return null;
            var game = Game.Found;
            var mode = EventMode.OfRun;
            return new(
                Run.score, Run.coins, game is { IsInGame.Value: true } ? game.GetDuration() : Run.duration, mode,
                mode is null && game?.InDailyChallenge == true, mode is null && ScoringChallengeData.Instance.IsOn, Network.Score.Week,
                World.Current.Clock.UtcNow);
        }
    }

    public override string ToString() =>
        string.Create(CultureInfo.InvariantCulture, $"{Score},{Coins},{Seconds},{Event?.Scene},{IsOfDay},{IsInChallenge},{Week},{End:s}");

    /// <summary>Null for a text that is none.</summary>
    public static OpenRun? Parse(string text) =>
        text.Split(',') is { Length: >= Pieces } pieces
        && int.TryParse(pieces[0], CultureInfo.InvariantCulture, out var score)
        && int.TryParse(pieces[1], CultureInfo.InvariantCulture, out var coins)
        && float.TryParse(pieces[2], CultureInfo.InvariantCulture, out var seconds)
        && bool.TryParse(pieces[4], out var isOfDay)
        && bool.TryParse(pieces[5], out var isInChallenge)
            ? new(
                score, coins, seconds, EventMode.In(pieces[3]), isOfDay, isInChallenge, pieces[6],
                TimeOf(pieces.ElementAtOrDefault(Pieces)))
            : null;

    /// <summary>An older game did not write it.</summary>
    static DateTime TimeOf(string? text) =>
        DateTime.TryParse(
            text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var time)
            ? time
            : World.Current.Clock.UtcNow;
}
