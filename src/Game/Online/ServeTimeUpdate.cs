namespace Laneway;

/// <summary>The time that rewards and rankings go by. Without a time server it is the computer's own.</summary>
public sealed class ServeTimeUpdate : IService
{
    /// <summary>UTC; none while the time is not known.</summary>
    public Func<DateTime?> Source { get; set; } = static () => World.Current.Clock.UtcNow;

    public bool ServerTimeValid() => Source() is not null;

    public DateTime ServerDateTime() => Source() ?? DateTime.UnixEpoch;
}
