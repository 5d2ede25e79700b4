using System.Globalization;

namespace Laneway;

/// <summary>The six offers of the day, and what the offers' screen tells its popups.</summary>
public sealed partial class OffersDatas : IService
{
    public const int Slots = 6;

    /// <summary>How long tokens count twice for event coins.</summary>
    public static readonly TimeSpan BoughtLength = TimeSpan.FromDays(1);

    /// <summary>How much longer tokens count twice for a cheer.</summary>
    public static readonly TimeSpan CheerLength = TimeSpan.FromMinutes(15);

    /// <summary>Written by a version with three offers a day.</summary>
    static readonly string[] legacyKeys = ["TodayThreeReward_1", "TodayThreeReward_2", "TodayThreeReward_3"];

    /// <summary>When the next day brings new offers, in UTC.</summary>
    public readonly DateTimeS freshTime = new("OffersRewardFreshTime", World.Current.Clock.UtcNow);

    /// <summary>Until then each token of the season counts twice, in UTC.</summary>
    public readonly DateTimeS freshTimeBPX2 = new("BPX2FreshTime", World.Current.Clock.UtcNow);

    /// <summary>Each token counts twice now.</summary>
    public bool IsBPX2 => freshTimeBPX2.NextFreeDTime >= Now;

    /// <summary>What a day of double tokens costs, in event coins.</summary>
    public int BPX2price => 2500;

    /// <summary>Somebody or a board of the season that the player looks at.</summary>
    public RewardType A_prop;
    public Characters.CharacterType A_characterType = Characters.CharacterType.slick;
    public Helmets.HelmType A_helmType = Helmets.HelmType.notset;

    /// <summary>The offer that the player looks at, from 1 to 6.</summary>
    public int B_prop;

    /// <summary>An offer was taken, or there are new ones.</summary>
    public event Action? freshEvent;

    static DateTime Now => World.Current.Clock.UtcNow;

    /// <summary>What a slot offers now.</summary>
    /// <param name="slot">From 1 to 6.</param>
    public OneOffersRewardPool this[int slot]
    {
        get
        {
            var offer = rewardsPool[Read(slot).Index];
            return BattlePassManager.Instance.isOver ? offer.AfterSeason() : offer;
        }
    }

    /// <summary>Today's gift, which asks for nothing.</summary>
    public bool IsFree(int slot) => slot == 1 && GlobalInit.IsFlashDealsAdFreeToday && !IsSold(slot);

    public bool IsSold(int slot) => Read(slot).IsSold;

    /// <summary>Gives what a slot offers, once.</summary>
    public void Take(int slot, OneOffersRewardPool offer)
    {
        FreeRewardManager.PayReward(offer.reward, offer.rewardnum, "flashdeals");
        // it may have become midnight meanwhile
        var isThere = this[slot] == offer;
        if (isThere && IsFree(slot))
        {
            GlobalInit.IsFlashDealsAdFreeToday = false;
            Write(slot, Draw(static one => one.isVideo));
        }
        else if (isThere)
            Write(slot, Read(slot).Index, isSold: true);
        PlayerInfo.Instance.SaveIfDirty();
        freshEvent.Raise();
    }

    /// <summary>The first look after midnight brings six new offers and a new gift.</summary>
    public void FreshOffersPoolTime()
    {
        if (freshTime.NextFreeDTime > Now && !Prefs.Has(legacyKeys[0]))
            return;
        foreach (var key in legacyKeys)
            Prefs.Delete(key);
        GlobalInit.IsFlashDealsAdFreeToday = true;
        freshTime.SetFreeTime(GetTomorrowZeroTime(Now));
        freshOffersRewardsPool();
    }

    /// <summary>Six new offers; those of the next day come in their time.</summary>
    public void freshOffersRewardsPool()
    {
        Write(1, GlobalInit.IsFlashDealsAdFreeToday ? 0 : Draw(static one => one.isVideo));
        Write(3, Draw(static one => one.need == RewardType.keys));
        foreach (var slot in (int[])[2, 4, 5, 6])
            Write(slot, Draw(static one => !one.isVideo && one.need != RewardType.keys));
        freshEvent.Raise();
    }

    public static DateTime GetTomorrowZeroTime(DateTime date) => date.Date.AddDays(1);

    /// <summary>Double tokens were bought: they last a day.</summary>
    public void SetBPX2() => freshTimeBPX2.SetFreeTime(Now + BoughtLength);

    /// <summary>A cheer adds a quarter of an hour to what is left of them.</summary>
    public void SetBPX2FromAD() =>
        freshTimeBPX2.SetFreeTime((freshTimeBPX2.NextFreeDTime > Now ? freshTimeBPX2.NextFreeDTime : Now) + CheerLength);

    /// <summary>The place of an offer that makes sense today: nobody pays coins for coins.</summary>
    static int Draw(Func<OneOffersRewardPool, bool> fits)
    {
        var isOver = BattlePassManager.Instance.isOver;
        int[] places =
            [
                .. Enumerable.Range(0, rewardsPool.Count)
                    .Where(i => fits(rewardsPool[i]) && !(isOver && IsIdle(rewardsPool[i].AfterSeason()))),
            ];
        return places[World.Current.Random.Next(places.Length)];
    }

    static bool IsIdle(OneOffersRewardPool offer) => offer.reward == offer.need;

    static string KeyOf(int slot) => string.Create(CultureInfo.InvariantCulture, $"__TodaySixReward_{slot}__");

    static void Write(int slot, int index, bool isSold = false) =>
        Prefs.Set(KeyOf(slot), string.Create(CultureInfo.InvariantCulture, $"{index},{(isSold ? 1 : 0)}"));

    /// <summary>What cannot be read is the first offer, like what was never written.</summary>
    static (int Index, bool IsSold) Read(int slot)
    {
        var parts = Prefs.Get(KeyOf(slot), "0,0").Split(',');
        return int.TryParse(parts[0], CultureInfo.InvariantCulture, out var index) && index >= 0 && index < rewardsPool.Count
            ? (index, parts[^1] == "1")
            : default;
    }
}
