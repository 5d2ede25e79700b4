namespace Laneway;

/// <summary>What the shop remembers.</summary>
public sealed class ShopManager : IService
{
    /// <summary>The free chest may be opened again.</summary>
    public bool IsCoolingDownOver_Free() => false;
}
