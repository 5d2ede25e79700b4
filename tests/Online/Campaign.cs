namespace Tests;

/// <summary>A campaign that ends in two hours.</summary>
static class Campaign
{
    public static void Begin(string title, int cgId = 71)
    {
        var now = World.Current.Clock.UtcNow;
        CollectUpgradeManager.Instance.packs.Add(
            new() { title = title, cgId = cgId, startPackTime = now.AddDays(-1), endPackTime = now.AddHours(2) });
    }
}
