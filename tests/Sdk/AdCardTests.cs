/*
 * Follows rewarded adverts from AdManager to the events of the listener: a card watched to its end
 * pays, one closed early does not.
 */
namespace Tests;

public sealed class AdCardTests
{
    [Fact]
    public void TheRewardComesOnceAndOnlyToWhoeverWaited()
    {
        using var world = new World(Contents.Catalog);
        world.Add(new("Interface") { new Canvas(), new Panel() });
        VantuSdk.Instance.Init();
        List<string> told = [];
        VantuSdkListener.OnRewardedAdEvent += (what, placement) => told.Add($"{what} {placement}");

        AdManager.Instance.ShowRewardedAd("default", "15");
        Assert.Equal((false, 0), (VantuSdk.Instance.HasRewardedAd(), world.Clock.Scale));
        // Asked for while the first card is open, so its failure is told before the reward of 15.
        AdManager.Instance.ShowRewardedAd("default", "16");
        world.Run(6);
        Assert.Equal(["AD_SHOW_SUCCEED 15", "AD_SHOW_FAILED 16", "AD_REWARD_USER 15", "AD_CLOSED 15"], told);
        Assert.Equal((true, 1), (VantuSdk.Instance.HasRewardedAd(), world.Clock.Scale));

        AdManager.Instance.ShowRewardedAd("default", "17");
        world.Run(.2f);
        Assert.True(world.Pointer.Tap(AdCard.Instance.Node.Find("Close")!));
        world.Run(6);
        // Skips the four events of the first round; closing after .2 s leaves out AD_REWARD_USER.
        Assert.Equal(["AD_SHOW_SUCCEED 17", "AD_CLOSED 17"], told[4..]);
        Assert.Empty(world.Log.Errors);
    }
}
