namespace Laneway;

/// <summary>A place on the track where one of these may lie.</summary>
public sealed class SpawnUpgrade : Randomizer
{
    public required Node dailyWord;
    public required Node doubleScoreMultiplier;
    public required Node flypackPickup;
    public required Node superShoes;
    public required Node magnetBooster;
    public required Node gem;
    public required Node helmet;

    public override void PerformRandomizer(List<Node> chosen) => SpawnUpgradeManager.Instance.PerformSelection(this, chosen);
}
