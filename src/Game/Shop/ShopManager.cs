namespace Laneway;

/// <summary>What the shop remembers.</summary>
public sealed class ShopManager : IService
{
    /// <summary>The section that the shop opens at.</summary>
    public int barIndex;

    /// <summary>The chest that opens next.</summary>
    public ChestType chestType;

    /// <summary>It comes from the word of the day.</summary>
    public bool LetterGoldChest;

    /// <summary>The free chest may be opened again.</summary>
    public bool IsCoolingDownOver_Free() => false;
}
