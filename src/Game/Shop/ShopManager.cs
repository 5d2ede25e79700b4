namespace Laneway;

/// <summary>What the shop remembers; its pauses outlive the game.</summary>
public sealed class ShopManager : IService
{
    readonly TimeCoolDown freeCoolDown = new("FreeChestCoolingDown", 3 * 60 * 60);
    readonly TimeCoolDown payCoolDown = new("PayCollingDown", 3 * 24 * 60 * 60, immediatly: true);
    ShopPopupData? popupData;

    /// <summary>The section that the shop opens at: 0 its top, 1 coins, 2 keys, 3 chests.</summary>
    public int barIndex;

    /// <summary>When the shop has opened, it shows once what the free chest may hold.</summary>
    public bool forceShowFreeVideoChest;

    /// <summary>The kind of chest that the next call for the popup "Box_Open" means.</summary>
    public ChestType chestType;

    /// <summary>It comes from the word of the day.</summary>
    public bool LetterGoldChest;

    /// <summary>What was in a chest was doubled, and has brought a new level.</summary>
    public bool haveLevelup;

    static Queue<EarnedChest> chests => Owed.Instance.chests;

    /// <summary>Chests that the player has earned and not seen yet.</summary>
    public int WaitingChests => chests.Count;

    /// <summary>The free chest may be opened again.</summary>
    public bool IsCoolingDownOver_Free() => freeCoolDown.IsCoolingDownOver();

    public void SetNewTime_Free() => freeCoolDown.SetFreeTime();

    public void ForceCoolingDownOver_Free() => freeCoolDown.ForceCoolingDownOver();

    public string GetCoolingDownTime_Free() => freeCoolDown.GetCoolingDownTime1();

    /// <summary>It is the turn of the next one-time offer.</summary>
    public bool IsCoolingDownOver_Pay() => payCoolDown.IsCoolingDownOver();

    public void SetNewTime_Pay() => payCoolDown.SetFreeTime();

    public void ForceCoolingDownOver_Pay() => payCoolDown.ForceCoolingDownOver();

    /// <summary>When it will be, in UTC.</summary>
    public DateTime PayEnd => payCoolDown.NextFreeDTime;

    public string GetCoolingDownTime_Pay() => payCoolDown.GetCoolingDownTime1();

    /// <summary>What the popup "BuyPopup" sells; null when nothing was ever sold there.</summary>
    public ShopPopupData? GetShopPopupData() => popupData;

    /// <summary>Sells something on the spot.</summary>
    public void SetShopType(ShopPopupData data)
    {
        popupData = data;
        UIScreenController.Found?.PushPopup("BuyPopup");
    }

    /// <summary>Keeps the chest that is meant now, until its turn has come; what has brought it is never saved without it.</summary>
    public void KeepChest()
    {
        chests.Enqueue(Meant());
        PlayerInfo.Instance.SaveIfDirty();
    }

    /// <summary>The chest whose turn it is.</summary>
    public EarnedChest TakeChest() => chests.TryDequeue(out var chest) ? chest : Meant();

    /// <summary>The chests of a run are given away once; those of other kinds leave them alone.</summary>
    EarnedChest Meant()
    {
        var run = GameStats.Instance;
        var chest = new EarnedChest(chestType, run.chestPickups, LetterGoldChest);
        if (chestType is ChestType.Gold or ChestType.Game)
            run.chestPickups = 0;
        LetterGoldChest = false;
        return chest;
    }
}
