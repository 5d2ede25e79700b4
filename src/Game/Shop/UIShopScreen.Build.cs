/*
 * Builds the node tree of the shop: each section is made with its wares, all go into one scroll
 * list, and a Shelf gets their heights and, for some, a condition. The finished screen keeps the
 * shelf, the section nodes, the chest buttons and the footer, which the other half of the class
 * uses to scroll, refresh and lead the player. Callbacks made early reach the screen through a
 * captured variable.
 */
using static Laneway.LanguageKey;

namespace Laneway;

/// <summary>How the shop looks.</summary>
public sealed partial class UIShopScreen
{
    /// <summary>
    /// Place counts from 0 and fills rows from the left. Place(3) begins the second row: x is (0 -
    /// 1) * 232 = -232, y is -66 - 146 - 300 = -512.
    /// </summary>
    const int InRow = 3;
    const float Row = 300;
    const float Heading = 66;

    /// <summary>The template "Prefabs/screens/CoinsUI_shop".</summary>
    public static Node Build()
    {
        // Declared first because the callbacks below capture the variable, not its value. They may
        // run only after it is assigned further down.
        UIShopScreen screen = null!;
        var offers = PromotionManager.Build(() => screen.Refresh());
        var packs = new Node("Perks")
        {
            PerkCard.Both(() => screen.Refresh(), new(0, -PerkCard.Height / 2, 0), 322, new(175, 0, 0)),
        };
        // The free chest comes first, here and in uiChestButtons, where the tutorial takes index 0
        // to point at.
        var chests = Section(
            ListTitle_label_02,
            [
                UIChestButton.Build(out var free, ChestType.View, Place(0)),
                UIChestButton.Build(out var wooden, ChestType.Normal, Place(1)),
                UIChestButton.Build(out var silver, ChestType.Sliver, Place(2)),
            ],
            560); // beside it stands a button
        chests.Add(
            Kit.Square(out _, "Info", "sky", "info", new(310, -31, 0), 52).NotForEnter()
                .Leads(UIButtonChangeScreen.ScreenChangeType.PushPopup, "BoxPreviewInfoPopup"));
        var coins = Section(ListTitle_label_03, [.. Enumerable.Range(1, 6).Select(static i => CoinButtonHelper.Build(i, i, Place(i - 1)))]);
        // Ids run from 7 to 12, while the second argument starts again at 1 and the places at 0.
        var keys = Section(
            ListTitle_label_04, [.. Enumerable.Range(7, 6).Select(static i => CoinButtonHelper.Build(i, i - 6, Place(i - 7)))]);
        var gift = new Node("Gifts") { RestorePurchaseHelper.Build(new(0, -62, 0)) };
        var page = new Node("Page") { FbshopHelper.Build(new(0, -62, 0)) };
        var single = new Node("Single") { SmallChestOffer.Build(new(0, -62, 0)) };
        var company = new Node("Company");
        var list = Kit.Scroll(
            out var view, out var window, default, new(720, 1049), offers, packs, chests, single, gift, coins, keys, page, company);
        // Heights follow from the rows: three chests need 66 + 300 = 366, six wares 66 + 2 * 300 =
        // 666. A change in the number of wares must be carried over here.
        var shelf = new Shelf(
            view, window,
            new(offers, 262, -1, _ => offers.Children.Any(static offer => offer.Active)) { IsHead = true },
            new(packs, PerkCard.Height + 18, 0, static _ => !DailyLimitPackPopup.IsSoldOut) { IsHead = true },
            new(chests, Heading + Row, -1),
            new(single, 134, 1) { IsHead = true },
            new(coins, Heading + 2 * Row, 0),
            new(gift, 134, 1) { IsHead = true },
            new(keys, Heading + 2 * Row, 1),
            new(page, 134, 1, static _ => FbshopHelper.IsPossible),
            ShelfSection.Company(company, "frank", "hello", 15, -1));
        var foot = UIFooterHandler.Build(2);
        // ShopManager.barIndex indexes sections, so their order is fixed as top, coins, keys,
        // chests, although the chests stand above the coins in the list.
        screen = new()
        {
            shelf = shelf,
            sections = [offers, coins, keys, chests],
            uiChestButtons = [free, wooden, silver],
            footer = foot.Get<UIFooterHandler>()!,
        };
        var head = Kit.Header(out var back, COIN_SCREEN_STORE);
        back.Click = static _ => UIFooterHandler.OnClickLeave();
        return Kit.Screen("CoinsUI_shop", screen, list.With(shelf), head, Kit.Foot(foot));
    }

    /// <summary>The place of a ware in its section.</summary>
    static Vector3 Place(int i) => new((i % InRow - 1) * 232, -Heading - 146 - i / InRow * Row, 0);

    static Node Section(LanguageKey title, ReadOnlySpan<Node> wares, float width = 672) =>
        new Node("Section") { Kit.Heading(title, new(0, -32, 0), width) }.With(wares);
}
