namespace Laneway;

public sealed partial class UIScreenController
{
    /// <summary>Chests opened over the end of a run since the game was started.</summary>
    int gameOverBoxOpenCount;

    /// <summary>What comes when a popup has closed: celebration, chests, at most one offer, then the end of the run itself.</summary>
    void GoOnAfter(string popup)
    {
        var isGameOver = GetTopScreenName() == "GameoverUI";
        switch (popup)
        {
            case "CelebrationPopup":
                if (!QueueChests())
                    GoOnWithGameOver();
                break;
            case "Box_Open" when isGameOver:
                if (!QueueBox(ChooseSuperChest() || ChooseWeeklyChest() || ChooseWordChest()) && !QueueOffer())
                    GoOnWithGameOver();
                break;
            case "SuperGisellePeacockPopup" or "LimitArabianPrinceGiftPopup" or "SuperDiamondPopup" or "SuperComboPopup" or "ValueRolePopup"
                when isGameOver:
                GoOnWithGameOver();
                break;
        }
    }

    /// <summary>
    /// What the run has earned: chests that were picked up, or else one for the word of the day or the collections of the week.
    /// </summary>
    public bool QueueChests() => QueueBox(ChooseRunChests() || ChooseSuperChest() || ChooseWordChest() || ChooseWeeklyChest());

    /// <summary>The game ends, and nobody will open the chests any more: all that is in them is paid.</summary>
    static void PayChests()
    {
        var shop = ShopManager.Instance;
        while (ChooseRunChests() || ChooseSuperChest() || ChooseWordChest())
            shop.KeepChest();
        while (shop.WaitingChests > 0)
            shop.TakeChest().Take();
    }

    void GoOnWithGameOver() => (GetScreenFromCache("GameoverUI") as GameOverScreen)?.SetupAfterChest();

    bool QueueBox(bool isChosen)
    {
        if (isChosen)
            QueuePopup("Box_Open");
        return isChosen;
    }

    static bool ChooseRunChests()
    {
        ShopManager.Instance.chestType = ChestPickup.Type;
        return GameStats.Instance.chestPickups > 0;
    }

    /// <summary>One at a time.</summary>
    static bool ChooseSuperChest()
    {
        if (GameStats.Instance.superChestPickups == 0)
            return false;
        GameStats.Instance.superChestPickups--;
        ShopManager.Instance.chestType = ChestType.View;
        return true;
    }

    /// <summary>For the word of the day.</summary>
    static bool ChooseWordChest()
    {
        if (DailyWordsData.Instance.TakeChest() is not var (count, type))
            return false;
        var shop = ShopManager.Instance;
        shop.chestType = type;
        shop.LetterGoldChest = type == ChestType.Gold;
        if (shop.LetterGoldChest)
            GameStats.Instance.chestPickups = count;
        return true;
    }

    /// <summary>For the collections of the week.</summary>
    static bool ChooseWeeklyChest()
    {
        if (!GameStats.Instance.WeeklyCollectTaskAllCompeleted)
            return false;
        ShopManager.Instance.chestType = ChestType.Free;
        GameStats.Instance.ResetWeeklyCollectTask();
        return true;
    }

    /// <summary>The campaigns whose packs come by themselves, the first one first.</summary>
    static readonly string[] offered =
    [
        CollectUpgradeManager.comboGiftTitle, CollectUpgradeManager.sambaComboGiftTitle, CollectUpgradeManager.diamondGiftTitle,
        CollectUpgradeManager.arabianLimitedTitle, CollectUpgradeManager.blackTitle,
    ];

    /// <summary>Only after the second chest.</summary>
    bool QueueOffer()
    {
        if (++gameOverBoxOpenCount != 2 || FindOffer() is not { } offer)
            return false;
        QueuePopup(offer);
        return true;
    }

    static string? FindOffer()
    {
        foreach (var title in offered)
            if (Pack.Of(title) is { IsInCampaign: true } pack)
                return pack.Popup;
        return null;
    }
}
