/*
 * Shows the shop page of helpers and upgrades and gives away one free step at a time. Build lays
 * the page out. While it is open, Show, OnGainFocus and a bought step all go through Renew, which
 * restarts the Refresh routine. Refresh tells the cached rows through RefreshUpgrade which type is
 * free, then waits if no free step is due yet. The state they share is freeType: drawn at random,
 * kept from one refresh to the next, and cleared by Raised.
 */
using static Laneway.LanguageKey;

namespace Laneway;

/// <summary>Helpers for one run, and power-ups that last longer from step to step.</summary>
public sealed class UpgradeScreen : UIBaseScreen
{
    const float Heading = 94;
    const float Row = 154;

    /// <summary>A free step is for those that have come no farther.</summary>
    const int LastFreeTier = 2;

    /// <summary>Seconds in which a step is celebrated.</summary>
    const float Pause = .8f;
    public required UIFooterHandler footer;
    UpgradeHelper[] cachedUpgradeHelpers = [];

    /// <summary>Whose next step is free, until any step is taken.</summary>
    PropType freeType;


    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>
    /// Gathered once, so a row added to the page after Wake is not refreshed.
    /// </summary>
    protected override void Wake() => cachedUpgradeHelpers = [.. Node.AllBelow<UpgradeHelper>(hidden: true)];

    protected override void TurnedOn()
    {
        Player.onCoinsChanged += footer.UpdateUpgradeTip;
        PurchaseHandler.Instance.OnUpgradePurchase += Raised;
    }

    /// <summary>
    /// Takes off just what TurnedOn put on; the two must stay in step, or a closed page goes on
    /// answering to coins and purchases.
    /// </summary>
    protected override void TurnedOff()
    {
        Player.onCoinsChanged -= footer.UpdateUpgradeTip;
        PurchaseHandler.Instance.OnUpgradePurchase -= Raised;
    }

    public override void Show()
    {
        base.Show();
        AdManager.Instance.CloseBanner();
        Renew();
    }

    public override void OnGainFocus()
    {
        base.OnGainFocus();
        Renew();
    }

    void RefreshUpgrade()
    {
        // A free step that is due is not enough: a rewarded ad must be ready or Cheer.IsExpected
        // must hold. Otherwise the rows get _notset and none is free.
        var isFree = Player.CheckIfFreeUpgrade() && (VantuSdk.Instance.HasRewardedAd() || Cheer.IsExpected);
        // Draws only while nothing is drawn, so opening the page again does not change the pick.
        // Rows at tier 0 to 2 take part; when all are past that, freeType stays _notset, and the
        // length check keeps the index off an empty array.
        if (freeType == PropType._notset
            && Array.FindAll(cachedUpgradeHelpers, static row => Player.GetCurrentTier(row.type) <= LastFreeTier) is { Length: > 0 } rows)
            freeType = rows[World.Random.Next(rows.Length)].type;
        foreach (var row in cachedUpgradeHelpers)
            row.RefreshUpgrade(isFree ? freeType : PropType._notset);
    }

    void Raised(PropType type)
    {
        // Cleared before Renew, so that the refresh after the pause draws anew from the tiers as
        // they are then.
        freeType = PropType._notset;
        // the coins went a moment before the step counted
        footer.UpdateUpgradeTip();
        Renew(Pause);
    }

    void Renew(float pause = 0)
    {
        // Without this each Show or focus would leave one more Refresh waiting beside the last.
        StopRoutines();
        StartRoutine(Refresh(pause));
    }

    /// <summary>Again when the pause between two free steps is over, for the page may still be open then.</summary>
    Steps Refresh(float pause)
    {
        if (pause > 0)
            yield return Wait.RealSeconds(pause);
        RefreshUpgrade();
        // The free step was already due when the rows were refreshed, so there is nothing to wait
        // for.
        if (Player.CheckIfFreeUpgrade())
            yield break;
        yield return Wait.Until(Player.CheckIfFreeUpgrade);
        RefreshUpgrade();
    }

    /// <summary>The template "Prefabs/screens/UpgradesUI_shop".</summary>
    public static Node Build()
    {
        var cards = WareCard.Size.Y + UIUpgradeButton.More + 20;
        var helpers = Section(ListTitle_label_05, PROP_DESCRIPTION);
        // The index 0, 1, 2 gives x = -232, 0, 232: three cards side by side around the middle,
        // all at y = -94 - 146 = -240.
        foreach (var (i, type) in ((PropType[])[PropType.helmet, PropType.headstart2000, PropType.scorebooster]).Index())
            helpers.Add(UIUpgradeButton.Build(type, new((i - 1) * 232, -Heading - 146, 0)));
        // Six rows, which the shelf below counts on with Heading + 6 * Row = 94 + 924 = 1018;
        // another row here needs that 6 changed too.
        var upgrades = Section(
            UPGRADES_TITLE, UPGRADES_DESCRIPTION,
            (PropType.coinmagnet, UPGRADE_DESCRIBE_MAGENTE),
            (PropType.supershoes, UPGRADE_DESCRIBE_SUPER_SENAKERS),
            (PropType.doubleMultiplier, UPGRADE_DESCRIBE_MULTIPLIER),
            (PropType.flypack, UPGRADE_DESCRIBE_JETPACK),
            (PropType.headstart2000, UPGRADES_MEGAHEADSTART_DESCRIPTION_MYSTERY),
            (PropType.scorebooster, UPGRADES_SCOREBOOSTER_DESCRIPTION_MYSTERY));
        var company = new Node("Company");
        var friend = new Node("Friend");
        var list = Kit.Scroll(out var view, out var window, default, default, helpers, upgrades, company, friend);
        var shelf = new Shelf(
            view, window,
            new(helpers, Heading + cards, -1),
            new(upgrades, Heading + 6 * Row, 0),
            ShelfSection.Company(company, "headset", "cool", 46, 1),
            ShelfSection.Company(friend, "slick", "warmUp", 25, -1));
        var foot = UIFooterHandler.Build(1);
        var head = Kit.Header(out var back, UI_BOTTOM_SHOP_FOOTER_UPGRADES);
        back.Click = static _ => UIFooterHandler.OnClickLeave();
        return Kit.Screen(
            "UpgradesUI_shop", new UpgradeScreen { footer = foot.Get<UIFooterHandler>()! }, list.With(shelf), head, Kit.Foot(foot));
    }

    static Node Section(LanguageKey title, LanguageKey more, params ReadOnlySpan<(PropType Type, LanguageKey Use)> rows)
    {
        var section = new Node("Section") { Kit.Heading(title, new(0, -32, 0), more: more) };
        for (var i = 0; i < rows.Length; i++)
            section.Add(UpgradeHelper.Build(rows[i].Type, rows[i].Use, new(0, -Heading - UpgradeHelper.Size.Y / 2 - i * Row, 0)));
        return section;
    }
}
