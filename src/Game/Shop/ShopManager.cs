namespace Laneway;

/// <summary>What the shop remembers.</summary>
public sealed class ShopManager : IService
{
    readonly Queue<EarnedChest> chests = [];

    /// <summary>The section that the shop opens at.</summary>
    public int barIndex;

    /// <summary>The kind of chest that the next call for the popup "Box_Open" means.</summary>
    public ChestType chestType;

    /// <summary>It comes from the word of the day.</summary>
    public bool LetterGoldChest;

    /// <summary>What was in a chest was doubled, and has brought a new level.</summary>
    public bool haveLevelup;

    /// <summary>Chests that the player has earned and not seen yet.</summary>
    public int WaitingChests => chests.Count;

    /// <summary>The free chest may be opened again.</summary>
    public bool IsCoolingDownOver_Free() => false;

    /// <summary>Keeps the chest that is meant now, until its turn has come.</summary>
    public void KeepChest() => chests.Enqueue(Meant());

    /// <summary>The chest whose turn it is.</summary>
    public EarnedChest TakeChest() => chests.TryDequeue(out var chest) ? chest : Meant();

    /// <summary>The chests of a run are given away once; those of other kinds leave them alone.</summary>
    EarnedChest Meant()
    {
        var (run, chest) = (GameStats.Instance, new EarnedChest(chestType, GameStats.Instance.chestPickups, LetterGoldChest));
        if (chestType is ChestType.Gold or ChestType.Game)
            run.chestPickups = 0;
        LetterGoldChest = false;
        return chest;
    }
}
