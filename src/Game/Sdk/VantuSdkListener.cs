namespace Laneway;

/// <summary>Tells the game what the platform's services report.</summary>
public sealed class VantuSdkListener : Component
{
    static readonly PerWorld<Action<VantuSdk.AdEvents, string>?> onRewardedAdEvent = new();

    public static event Action<VantuSdk.AdEvents, string> OnRewardedAdEvent
    {
        add => onRewardedAdEvent.Value += value;
        remove => onRewardedAdEvent.Value -= value;
    }
}
