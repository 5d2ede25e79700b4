namespace Laneway;

/// <summary>Starts the game, and knows what holds as long as it runs.</summary>
public sealed class GlobalInit : Component
{
    /// <summary>Plays as if there were no network.</summary>
    public bool noNetWork;

    /// <summary>The last request was answered.</summary>
    public bool internetReachability;

    public bool CheckNetwork => !noNetWork && (Device.Online || internetReachability);
}
