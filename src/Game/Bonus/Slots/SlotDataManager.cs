using static Laneway.Helmets;

namespace Laneway;

/// <summary>Decides what the slot machine gives, and gives it. Its screen shows afterwards what is the player's already.</summary>
public sealed partial class SlotDataManager : IService
{
    const string Tickets = "__SlotTicketCount__";
    const string Stars = "__SlotStarCount__";
    const string Round = "__SlotBigRewardIndex__";
    const string Board = "__SlotBigRewardCurrentHelmet__";

    /// <summary>1 once the first draw was made, whose result is settled.</summary>
    public const string IsTaught = "__IsShowTutorialGoClick__";

    static readonly int[] _betTimes = [1, 3, 5, 10, 20, 50, 100];

    /// <summary>Tickets for a draw, and how many times it pays.</summary>
    int _currnetBet = 1;
    int _currentBigRewardIndex;

    /// <summary>What the last draw has given: the field drawn, then what it has led to.</summary>
    public readonly List<SlotItemData> currentDrawSlotItemDatas = [];

    public SlotDataManager()
    {
        _randomList = ReadBag();
        InitBigRewarData();
    }

    public SlotBigRewardData CurrentBigReward => SlotBigRewardDatas[_currentBigRewardIndex % SlotBigRewardDatas.Length];

    /// <summary>Only in a round for a board.</summary>
    public HelmType CurrentHelmet =>
        Enum.TryParse<HelmType>(Prefs.Get(Board, ""), ignoreCase: true, out var board) ? board : HelmType.notset;

    static Random Random => World.Current.Random;

    public int GetTicketCount() => Prefs.Get(Tickets, 0);

    public void SetTicketCount(int n) => Prefs.Set(Tickets, n);

    public void AddTicketCount(int n) => SetTicketCount(GetTicketCount() + n);

    public int GetBet() => _currnetBet;

    public void ResetBet() => _currnetBet = 1;

    /// <summary>The next bet, or the first when the player has too few tickets for it.</summary>
    public int SwitchBetTime()
    {
        var next = _betTimes[(Array.IndexOf(_betTimes, _currnetBet) + 1) % _betTimes.Length];
        return _currnetBet = GetTicketCount() < next ? 1 : next;
    }

    public int GetCollectStar() => Prefs.Get(Stars, 0);

    void SetCollectStar(int n) => Prefs.Set(Stars, n);

    /// <summary>Enough stars win the great prize at once. What is left of them is lost, and the next round begins.</summary>
    void CollectStar(int n)
    {
        SetCollectStar(GetCollectStar() + n);
        var round = CurrentBigReward;
        if (GetCollectStar() < round.needStar)
            return;
        if (round.rewardType == SlotBigRewardType.helmet)
            PlayerInfo.Instance.UnlockHelmet(CurrentHelmet);
        else
            FreeRewardManager.PayReward(RewardType.keys, round.rewardNum, "slots");
        NextBigRewardIndex();
    }

    void NextBigRewardIndex()
    {
        SetCollectStar(0);
        Prefs.Set(Round, (_currentBigRewardIndex + 1) % SlotBigRewardDatas.Length);
        InitBigRewarData();
        FillBag();
    }

    /// <summary>The board of a round may have been bought meanwhile; when the player has them all, the round is left out.</summary>
    public void InitBigRewarData()
    {
        _currentBigRewardIndex = Prefs.Get(Round, GetCollectStar() == 0 ? 1 : 0);
        Prefs.Set(Round, _currentBigRewardIndex);
        if (CurrentBigReward.rewardType != SlotBigRewardType.helmet || IsLocked(CurrentHelmet))
            return;
        HelmType[] left = [.. HelmetPool.Where(IsLocked)];
        if (left.Length > 0)
            Prefs.Set(Board, left[Random.Next(left.Length)].ToString());
        else
            NextBigRewardIndex();
    }

    static bool IsLocked(HelmType board) => HelmetPool.Contains(board) && !HelmetManager.Instance.isHelmetUnlocked(board);
}
