using static Laneway.SlotRewardType;

namespace Laneway;

/// <summary>
/// A bag of numbers says how rare a result is, and none returns into it: whoever plays it empty has won each kind as often as it is
/// in there. Every round begins with a full one.
/// </summary>
public sealed partial class SlotDataManager
{
    const string Bag = "__SlotRandomList__";
    const string BagCount = "__SlotRandomListCount__";
    readonly List<int> _randomList;

    /// <summary>The size of a full bag, and the last number in it that is often, and that is rare.</summary>
    (int All, int Often, int Rare) Odds => CurrentBigReward.rewardType == SlotBigRewardType.gems ? (20, 14, 18) : (35, 27, 33);

    /// <summary>Takes the tickets, draws and pays. False, and nothing has changed, when there are too few.</summary>
    public bool StartTheDraw()
    {
        if (GetTicketCount() < _currnetBet)
            return false;
        AddTicketCount(-_currnetBet);
        currentDrawSlotItemDatas.Clear();
        var drawn = Prefs.Get(IsTaught, 0) == 1 ? RandomRewardOne() : SlotItemDatas[3];
        currentDrawSlotItemDatas.Add(drawn);
        CollectStar(drawn.star);
        switch (drawn.rewardType)
        {
            case prop_r1:
                Give(RandomNormalRewardOne());
                break;
            case prop_r2:
                foreach (var item in RandomNormalRewardTwo())
                    Give(item);
                break;
            case prop_x3:
                Give(RandomNormalRewardOne(), 3);
                break;
            case prop_x7:
                Give(RandomNormalRewardOne(), 7);
                break;
            default:
                Pay(drawn, 1);
                break;
        }
        PlayerInfo.Instance.SaveIfDirty();
        return true;
    }

    void Give(SlotItemData item, int times = 1)
    {
        currentDrawSlotItemDatas.Add(item);
        Pay(item, times);
        CollectStar(item.star);
    }

    void Pay(SlotItemData item, int times) =>
        FreeRewardManager.PayReward(GetRewardTypeBySlotRewardType(item.rewardType), item.rewardNum * _currnetBet * times, "slots");

    SlotItemData RandomRewardOne()
    {
        if (_randomList.Count == 0)
            FillBag();
        var (_, often, rare) = Odds;
        var place = Random.Next(_randomList.Count);
        var number = _randomList[place];
        _randomList.RemoveAt(place);
        WriteBag();
        return Pick(number <= often ? _slotItemDatasRarity1 : number <= rare ? _slotItemDatasRarity2 : _slotItemDatasRarity3);
    }

    static bool IsOften => Random.Next(10) < 8;

    static SlotItemData RandomNormalRewardOne() => Pick(IsOften ? _slotItemDatasRarity1 : _slotItemDatasRarity2ExclusiveProp);

    /// <summary>Never the same one twice.</summary>
    static SlotItemData[] RandomNormalRewardTwo()
    {
        List<SlotItemData> often = [.. _slotItemDatasRarity1];
        List<SlotItemData> rare = [.. _slotItemDatasRarity2ExclusiveProp];
        return [Take(), Take()];

        SlotItemData Take()
        {
            var from = IsOften ? often : rare;
            var item = Pick(from);
            from.Remove(item);
            return item;
        }
    }

    static SlotItemData Pick(IReadOnlyList<SlotItemData> from) => from[Random.Next(from.Count)];

    void FillBag()
    {
        _randomList.Clear();
        _randomList.AddRange(Enumerable.Range(1, Odds.All));
        WriteBag();
    }

    static List<int> ReadBag() => [.. Enumerable.Range(0, Prefs.Get(BagCount, 0)).Select(static i => Prefs.Get(Bag + i, 0))];

    void WriteBag()
    {
        for (var i = 0; i < Prefs.Get(BagCount, 0); i++)
            Prefs.Delete(Bag + i);
        for (var i = 0; i < _randomList.Count; i++)
            Prefs.Set(Bag + i, _randomList[i]);
        Prefs.Set(BagCount, _randomList.Count);
    }

    public static bool IsPropItemType(SlotRewardType type) => type < coins;

    public static RewardType GetRewardTypeBySlotRewardType(SlotRewardType type) =>
        type switch
        {
            coins => RewardType.coins,
            gems => RewardType.keys,
            helmetUse => RewardType.helmet,
            headStart2000 => RewardType.headstart2000,
            token => BattlePassManager.Instance.Settled(RewardType.daibi),
            _ => RewardType.notset,
        };
}
