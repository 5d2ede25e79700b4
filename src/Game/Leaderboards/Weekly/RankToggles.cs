namespace Laneway;

/// <summary>Leads from the runners of the whole world to those whom the player meets, and back.</summary>
public sealed class RankToggles : Component
{
    public required TopRunToggle global;
    public required TopRunToggle friend;

    public void Global() => Choose(friends: false);

    public void Friend() => Choose(friends: true);

    void Choose(bool friends)
    {
        global.Toggle(!friends);
        friend.Toggle(friends);
    }
}
