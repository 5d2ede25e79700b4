namespace Laneway;

/// <summary>The holiday packs: one after another is taken, and there is always a next.</summary>
public sealed class ChristmasPackSystem : IService
{
    /// <summary>So many come once; those after them take turns.</summary>
    const int Once = 5;

    public enum UnlockType
    {
        Free,
        Video,
    }

    public ChristmasPackReward[] ChristmasPackRewards { get; } = ChristmasPackReward.All;

    /// <summary>How many packs are taken.</summary>
    public int Claimed { get => Prefs.Get("ChristmasPacksReward", 0); private set => Prefs.Set("ChristmasPacksReward", value); }

    /// <summary>How many of them the player has seen leave.</summary>
    public int Seen { get => Prefs.Get("ChristmasPacksAni", 0); set => Prefs.Set("ChristmasPacksAni", value); }

    /// <summary>The first days of a season, which is not over.</summary>
    public static bool IsOpen =>
        BattlePassBtn.btstate != BattlePassBtn.btnState.Finish
            && BattlePassManager.Instance.HolidayAdendPackTime >= World.Current.Clock.LocalNow;

    /// <param name="number">From 1 on.</param>
    public ChristmasPackReward PackOf(int number)
    {
        var place = number - 1;
        return ChristmasPackRewards[place < Once ? place : Once + (place - Once) % (ChristmasPackRewards.Length - Once)];
    }

    /// <summary>Pays the next pack and shows it.</summary>
    public void Take(Action collected)
    {
        var pack = PackOf(Claimed + 1);
        Claimed++;
        FreeRewardManager.SetAwards(collected, pack.Rewards);
        PlayerInfo.Instance.SaveIfDirty();
    }
}
