namespace Laneway;

/// <summary>A field of the ring.</summary>
/// <param name="id">Its place on the ring.</param>
/// <param name="rewardNum">What it pays for one ticket.</param>
/// <param name="star">Stars for the great prize.</param>
/// <param name="rarity">From 1, often, to 3.</param>
public sealed record SlotItemData(int id, SlotRewardType rewardType, int rewardNum, int star, int rarity)
{
    public bool IsProp => SlotDataManager.IsPropItemType(rewardType);
}
