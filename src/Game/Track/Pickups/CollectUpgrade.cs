namespace Laneway;

/// <summary>A place where a find of the running campaign may lie.</summary>
public sealed class CollectUpgrade : Randomizer
{
    public override void PerformRandomizer(List<Node> chosen) =>
        CollectUpgradeManager.Instance.PerformSelection(this, chosen);
}
