/*
 * Offers keys for watching a video: CheckRewardVideo runs the video and calls reward, while the
 * label only tells the amount, read once on waking.
 */
namespace Laneway;

/// <summary>Keys for a cheer, beside the runners and boards that cost them.</summary>
public sealed class FreeRewardButton : Component
{
    public required Label tipLbl;

    protected override void Wake() => tipLbl.Text = "+" + UIPosScalesAndAtlas.Instance.freeViewGemReward.Grouped();

    static void reward() => FreeRewardManager.SetFreeViewReward(RewardType.keys, "restore", null);

    public static Node Build(Vector3 at)
    {
        var gain = Kit.Pill(out var amount, new(0, -46, 0), 92, 24).With(Kit.Icon("key", new(-26, 0, 0), 38));
        // Moved right to leave room for the key icon at the left of the pill.
        amount.Node.LocalPosition = new(16, 0, 0);
        return Kit.Square(out _, "FreeKeys", "sun", "cheer", at, 92)
            .NotForEnter()
            .With(new CheckRewardVideo("2", "show_video_rolehelmet") { Rewarded = reward, remainGo = gain })
            .With(new FreeRewardButton { tipLbl = amount })
            .With(gain);
    }
}
