using static Laneway.InAppData;

namespace Laneway;

/// <summary>Sells for coins, keys, event coins and finds. True means paid and granted; who has too little hears how to get more.</summary>
public sealed partial class PurchaseHandler : IService
{
    /// <summary>A power-up has reached its next tier.</summary>
    public event Action<PropType>? OnUpgradePurchase;

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>Keys for every kind that is no currency.</summary>
    public static int BalanceOf(DataType currency) =>
        currency switch
        {
            DataType.Coin => Player.amountOfCoins,
            DataType.charge => Player.amountOfDaibi,
            _ => Player.amountOfKeys,
        };

    /// <summary>The next tier of a power-up.</summary>
    public bool PurchaseUpgradeTiers(PropType type, bool isPopup)
    {
        var price = Upgrades.upgrades[type].getPrice(Player.GetCurrentTier(type) + 1);
        if (!Pay(DataType.Coin, price, isPopup, NameOf(type) + "level", "upgrade_props"))
            return false;
        PurchaseUpgradeFreeTiers(type);
        return true;
    }

    /// <summary>Raises a power-up by one tier for nothing.</summary>
    public void PurchaseUpgradeFreeTiers(PropType type)
    {
        Player.IncreasePowerupTier(type);
        TasksManager.Instance.PlayerDidThis(TaskTarget.HaveUpgrades, 1);
        OnUpgradePurchase.Raise(type);
    }

    /// <summary>One consumable, a small chest that is opened at once, or the right to skip a mission.</summary>
    public bool PurchaseUpgrade(PropType type, bool isPopup)
    {
        var skipped = type switch
        {
            PropType.skiptask1 => 0,
            PropType.skiptask2 => 1,
            PropType.skiptask3 => 2,
            _ => -1,
        };
        var isConsumable = type is PropType.helmet or PropType.headstart2000 or PropType.scorebooster;
        if (skipped < 0 && !isConsumable && type != PropType.chest)
            return false;
        if (!Pay(DataType.Coin, Upgrades.upgrades[type].getPrice(0), isPopup, NameOf(type), "buy_props", skipped))
            return false;
        if (isConsumable)
            Player.IncreaseUpgradeAmount(type, 1);
        if (type == PropType.headstart2000)
            TasksManager.Instance.PlayerDidThis(TaskTarget.HaveHeadStartLarge, 1);
        if (type != PropType.chest)
            return true;
        RewardManager.AddSmallChest();
        UIScreenController.Found?.QueueChest(queue: false);
        TasksManager.Instance.PlayerDidThis(TaskTarget.BuyMysterybox, 1);
        return true;
    }

    /// <summary>Takes the price of so many rides; the buyer adds them.</summary>
    public bool PurchaseHelmet(int count) =>
        Pay(DataType.Coin, Upgrades.upgrades[PropType.helmet].pricesRaw![0] * count, true, "helmet", "buy_props");

    /// <summary>Takes the price of a chest; the buyer opens it.</summary>
    public bool PurchaseChest(ChestType type) =>
        ChestsData.GetChest(type) switch
        {
            { unlockType: Chest.UnlockType.coin, price: var price } =>
                Pay(DataType.Coin, price, true, "shop_normalchest", "shop_buy_chest"),
            { unlockType: Chest.UnlockType.key, price: var price } => Pay(DataType.Key, price, true, "shop_silverchest", "shop_buy_chest"),
            var chest => chest is not null,
        };

    /// <summary>Event coins for keys.</summary>
    public bool PurchaseEventCoins(int amount, int keys, bool isPopup)
    {
        if (!Pay(DataType.Key, keys, isPopup, "eventcoins_notenough"))
            return false;
        FreeRewardManager.PayReward(RewardType.daibi, amount, "gems_buy");
        return true;
    }

    public void PurchaseKeysIfNeeded(int price) => InAppManager.Instance.SetupNativePopup(price, true, DataType.Key);

    public void PurchaseCoinsIfNeeded(int price) => InAppManager.Instance.SetupNativePopup(price, true, DataType.Coin);

    /// <summary>What the statistics call it.</summary>
    static string NameOf(PropType type) =>
        type switch
        {
            PropType.headstart2000 => "headstart",
            PropType.flypack => "jetpack",
            PropType.supershoes => "sneaker",
            PropType.coinmagnet => "magnet",
            PropType.doubleMultiplier => "multiplier",
            _ => type.ToString(),
        };

    /// <summary>A price below 0 means that there is nothing to buy.</summary>
    /// <param name="label">What is bought, for the statistics.</param>
    /// <param name="group">What else counts there with it.</param>
    /// <param name="mission">Does not count what is spent on skipping it.</param>
    static bool Pay(
        DataType currency, int price, bool isPopup, string label, string group = "", int mission = -1, Action? paying = null)
    {
        if (price < 0)
            return false;
        if (BalanceOf(currency) < price)
        {
            InAppManager.Instance.SetupNativePopup(price, isPopup, currency);
            return false;
        }
        paying?.Invoke();
        AudioPlayer.Found?.PlaySound("ui_buy", restart: true);
        // paid before missions hear of it: what they pay out comes on top
        switch (currency)
        {
            case DataType.Coin:
                Player.amountOfCoins -= price;
                TasksManager.Instance.PlayerDidThis(TaskTarget.SpendCoin, price, mission);
                Report(StatisticsEventOne.coins_spend, "coins");
                break;
            case DataType.Key:
                Player.amountOfKeys -= price;
                TasksManager.Instance.PlayerDidThis(TaskTarget.SpendKeys, price);
                Report(StatisticsEventOne.gems_spend, "gems");
                break;
            case DataType.charge:
                Player.amountOfDaibi -= price;
                Report(StatisticsEventOne.eventcoins_spend, "eventcoins");
                break;
        }
        return true;

        void Report(StatisticsEventOne kind, string money)
        {
            // who skips a mission has bought nothing
            if (mission >= 0)
                return;
            VantuApp.Instance.Statistics3(kind, label, price);
            if (group != "")
                VantuApp.Instance.Statistics2($"spend_{money}_{group}", price, null);
        }
    }
}
