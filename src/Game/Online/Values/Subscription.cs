namespace Laneway;

/// <summary>Whether the player is a subscriber: yes or no.</summary>
public sealed class Subscription : StringKeyValue
{
    // stored under the name of another value since the first games
    public Subscription(string userId)
        : base("subscription", "Network_Score_" + userId, static () => "no")
    {
        if (IsNew)
            Keep(Value);
    }
}
