namespace Laneway;

/// <summary>Collections that run for some weeks.</summary>
public sealed class CollectUpgradeManager : IService
{
    public void RequestCampaignInfo() { }

    /// <summary>Chooses what lies on the track in this run.</summary>
    public void Restart() { }

    /// <summary>The campaign whose finds hang on the track; none before any was received.</summary>
    public Pack? GetRolePack() => null;

    /// <summary>The same while it is on.</summary>
    public Pack? GetActiveRolePack() => GetRolePack() is { } pack && pack.Check() ? pack : null;

    /// <summary>How many finds of this title the player has; only those of the running campaign count.</summary>
    public int this[string title]
    {
        get => 0;
        set { }
    }

    /// <summary>Where the last find was seen: from there it flies to its counter.</summary>
    public Vector3 flyStart { get; private set; }

    public void FlyStart(Node find) => flyStart = MainScreen.WorldToUI(find.Position);

    /// <summary>Adds the find that may lie in a slot in this run, and hides the others.</summary>
    public void PerformSelection(CollectUpgrade slot, List<Node> toVisit)
    {
        foreach (var find in slot.Node.Children)
            find.Active = false;
    }

    /// <summary>What the server has told.</summary>
    public List<Pack> packs { get; } = [];

    /// <summary>None before any was received.</summary>
    public Pack? GetPack(string id)
    {
        foreach (var pack in packs)
            if (pack.title == id)
                return pack;
        return null;
    }

    /// <summary>A campaign of the server.</summary>
    public sealed class Pack
    {
        public string title = "";

        /// <summary>By it the game remembers that its pack was bought.</summary>
        public int cgId;

        /// <summary>In UTC.</summary>
        public DateTime startPackTime;
        public DateTime endPackTime;

        /// <summary>It is running now.</summary>
        public bool Check() => World.Current.Clock.UtcNow is var now && startPackTime < now && now < endPackTime;
    }
}
