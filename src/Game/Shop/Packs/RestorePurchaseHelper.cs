/*
 * Offers a list cell whose button pays out coins or keys. Build makes the cell, hands reward to
 * the video component as its Rewarded callback and attaches the helper; Wake then fills the gains
 * node with both icons, and TurnedOn writes the title.
 */
namespace Laneway;

/// <summary>Gives coins or keys for a cheer; which of them is drawn by lot.</summary>
public sealed class RestorePurchaseHelper : Component
{
    readonly ListCell cell;
    readonly Node gains;

    RestorePurchaseHelper(ListCell cell, Node gains)
    {
        this.cell = cell;
        this.gains = gains;
    }

    protected override void Wake()
    {
        var places = UIPosScalesAndAtlas.Instance;
        gains.Add(Kit.Gain("coin", places.freeViewCoinReward, default, 26, TextStyle.Dark));
        gains.Add(Kit.Gain("key", places.freeViewGemReward, new(120, 0, 0), 26, TextStyle.Dark));
    }

    protected override void TurnedOn() => cell.Show("icon/gift", Strings.Get(LanguageKey.UI_SCREEN_SHOP__FREE_COINS_GEMS), "");

    /// <summary>
    /// A single draw decides: .3 is below .5 and gives coins, while .5 itself already gives keys.
    /// Only the kind is settled here; no amount is passed on.
    /// </summary>
    static void reward() =>
        FreeRewardManager.SetFreeViewReward(World.Current.Random.Range(0f, 1f) < .5f ? RewardType.coins : RewardType.keys, "restore", null);

    public static Node Build(Vector3 at)
    {
        var gains = new Node("Gains", new(-200, -20, 0));
        var video = new CheckRewardVideo("1", "show_video_shop_gem") { Rewarded = reward };
        var button = Kit.Button(out _, LanguageKey.SHOP_BOX_LABEL_FERR, "Gift", "sun", new(222, 5, 0), new(200, 80), 32, "cheer", 48);
        return ListCell.Build(out var cell, at, new(672, 116), 230)
            .With([gains, button.NotForEnter().With(video)]).With(new RestorePurchaseHelper(cell, gains));
    }
}
