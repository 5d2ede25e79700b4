namespace Laneway;

/// <summary>A place where a find of the running campaign may lie.</summary>
public sealed class CollectUpgrade : Randomizer
{
    public required Node Bracelet;
    public required Node Headset;
    public required Node Lollipop;

    public override void PerformRandomizer(List<Node> chosen) =>
        CollectUpgradeManager.Instance.PerformSelection(this, chosen);
}
