namespace Laneway;

public sealed partial class CollectUpgradeManager
{
    /// <summary>A campaign.</summary>
    public sealed class Pack
    {
        public string title = "";

        /// <summary>By it the game remembers that its pack was bought.</summary>
        public int cgId;

        /// <summary>In UTC.</summary>
        public DateTime startPackTime;
        public DateTime endPackTime;

        /// <summary>It is running now. Who sets his clock back waits until it has caught up.</summary>
        public bool Check() =>
            World.Current.Clock.UtcNow is var now && lastLocalTime.Value < now && startPackTime < now && now < endPackTime;
    }
}
