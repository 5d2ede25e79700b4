namespace Laneway;

/// <summary>Each prize rises on its card and flies to where it is counted. The counters know of no more than the player has seen.</summary>
public sealed partial class OpenBoxPopup
{
    const float LeastSeconds = 1.5f;
    const int MostIcons = 8;
    static readonly Vector3 Mouth = Canvas.At(360, 750);
    static readonly Vector3 CardPlace = Canvas.At(360, 410);

    /// <summary>So many prizes are counted.</summary>
    int counted;

    /// <summary>The lid flies up, and the prize rises on its card.</summary>
    Steps ShowReward(PrizeEntry prize, int number)
    {
        chestBoxAnim.Fade("Open", .03f);
        AudioPlayer.Found?.PlaySound("kapai_open", restart: true);
        yield return Wait.RealSeconds(.08f);
        endPs.Play();
        uiChestReward.Node.Active = true;
        uiChestReward.Show(prize.itemType, prize.min);
        yield return Wait.For(uiChestReward.Appear(Mouth, CardPlace));
        openPs.Play();
        uiChestReward.InitProgress(counting: true);
        var isLast = number == prizes.Length - 1;
        yield return Wait.RealSeconds(Send(prize, number + 1) && isLast ? 1.2f : .1f);
    }

    /// <summary>What is counted above flies there; true for experience, which takes a while.</summary>
    bool Send(PrizeEntry prize, int seen)
    {
        var chest = prizes;
        var card = uiChestReward.IconPlace;
        switch (prize.itemType)
        {
            case PrizeEntryType.SEB or PrizeEntryType.MEB or PrizeEntryType.LEB:
                fly.Leave(card, Landed);
                return true;
            case PrizeEntryType.Coin:
                AudioPlayer.Found?.PlaySound("coins_fly", restart: true);
                FlyUIControl.Instance.FlyIconNew(RewardType.coins, card, purse.CoinPlace, MostIcons, Landed);
                break;
            case PrizeEntryType.Key:
                FlyUIControl.Instance.FlyIconNew(RewardType.keys, card, purse.KeyPlace, Math.Min(prize.min, MostIcons), Landed);
                break;
        }
        return false;

        // by then another chest may be here
        void Landed()
        {
            if (chest == prizes)
                Count(seen);
        }
    }

    /// <summary>Counts the first prizes in; the others are still in the chest.</summary>
    void Count(int seen, bool isAtOnce = false)
    {
        // what flies longer may land later than the prize after it
        if (!isAtOnce && seen <= counted)
            return;
        counted = seen;
        var coins = 0;
        var keys = 0;
        var points = 0;
        foreach (var prize in prizes.AsSpan(seen))
            if (prize.itemType == PrizeEntryType.Coin)
                coins += prize.min;
            else if (prize.itemType == PrizeEntryType.Key)
                keys += prize.min;
            else
                points += prize.min * ChestsData.GetPrizeEntryTemplate(prize.itemType)!.ExpPoint;
        if (isAtOnce)
        {
            purse.Show(coins, keys);
            levels.Show(points);
            return;
        }
        purse.CountTo(coins, keys);
        levels.CountTo(points, LeastSeconds);
    }

    void CountDouble(PrizeEntry[] paid)
    {
        Count(0, isAtOnce: true);
        Count(paid.Length);
        paper.Play();
    }
}
