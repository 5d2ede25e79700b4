namespace Laneway;

/// <summary>Other games that are shown.</summary>
public sealed class PromotionGameInfoManager : IService
{
    public void RequestPromotionGameInfo() { }
}
