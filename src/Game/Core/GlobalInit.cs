namespace Laneway;

/// <summary>Starts the game, and knows what holds as long as it runs.</summary>
public sealed class GlobalInit : Component
{
    /// <summary>Plays as if there were no network.</summary>
    public bool noNetWork;

    /// <summary>The last request was answered.</summary>
    public bool internetReachability;

    /// <summary>The character of the ladder, and its prize.</summary>
    public Characters.CharacterType SuperRunCharReward = Characters.CharacterType.crazyRunner02;

    public bool CheckNetwork => !noNetWork && (Device.Online || internetReachability);
}
