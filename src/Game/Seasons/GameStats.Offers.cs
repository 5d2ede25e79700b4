namespace Laneway;

public sealed partial class GameStats
{
    public void InitOfferRewardPoolList() { }
}
