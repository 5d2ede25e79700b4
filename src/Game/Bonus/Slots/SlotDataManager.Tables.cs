using static Laneway.Helmets;
using static Laneway.SlotRewardType;

namespace Laneway;

public sealed partial class SlotDataManager
{
    /// <summary>In the order of the ring. The fourth is what a new player wins first.</summary>
    public static readonly SlotItemData[] SlotItemDatas =
    [
        new(0, coins, 50, 0, 1),
        new(1, prop_r1, 0, 0, 2),
        new(2, helmetUse, 1, 0, 1),
        new(3, coins, 800, 2, 3),
        new(4, coins, 60, 0, 1),
        new(5, headStart2000, 1, 0, 2),
        new(6, prop_x3, 0, 1, 3),
        new(7, coins, 80, 0, 1),
        new(8, token, 10, 0, 1),
        new(9, prop_r2, 0, 0, 2),
        new(10, helmetUse, 1, 0, 1),
        new(11, gems, 1, 0, 2),
        new(12, prop_x7, 0, 1, 3),
        new(13, coins, 200, 0, 2),
    ];

    /// <summary>Played in turn; a new player begins with the second. One for keys must be among them: boards come to an end.</summary>
    public static readonly SlotBigRewardData[] SlotBigRewardDatas =
    [
        new(SlotBigRewardType.gems, 777, 200),
        new(SlotBigRewardType.helmet, 1, 6),
        new(SlotBigRewardType.helmet, 1, 6),
        new(SlotBigRewardType.helmet, 1, 6),
    ];

    /// <summary>The boards that can be won.</summary>
    public static readonly HelmType[] HelmetPool =
    [
        HelmType.taxi, HelmType.balloons, HelmType.phone, HelmType.carrot, HelmType.arrow, HelmType.music, HelmType.splash, HelmType.cloud,
        HelmType.bluesea,
    ];

    static readonly SlotItemData[] _slotItemDatasRarity1 = [.. SlotItemDatas.Where(static item => item.rarity == 1)];
    static readonly SlotItemData[] _slotItemDatasRarity2 = [.. SlotItemDatas.Where(static item => item.rarity == 2)];
    static readonly SlotItemData[] _slotItemDatasRarity2ExclusiveProp = [.. _slotItemDatasRarity2.Where(static item => !item.IsProp)];
    static readonly SlotItemData[] _slotItemDatasRarity3 = [.. SlotItemDatas.Where(static item => item.rarity == 3)];
}
