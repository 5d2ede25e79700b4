/*
 * Builds the two sheets that lie over the slot machine, the ticket shop and the rules, both on the
 * frame that Sheet makes. TicketShop also fills videoCard and TicketTopLabel, which the ticket
 * code writes to later, so it has to run before the shop is opened or the labels are refreshed.
 * Clicks go to handlers in the other parts of the class.
 */
using static Engine.Canvas;

namespace Laneway;

/// <summary>What opens over the slot machine.</summary>
public sealed partial class SlotsPopup
{
    /// <summary>
    /// The ribbon and the cross are placed from top, so a sheet moves as one when top changes; the
    /// parts bring their own canvas positions and have to be moved by hand.
    /// </summary>
    static Node Sheet(string name, LanguageKey title, float top, float height, Action close, params ReadOnlySpan<Node> parts)
    {
        var cross = Kit.Close(out var box, At(684, top + 16));
        box.Click = _ => close();
        return new(name)
        {
            new Panel { Depth = 2 },
            Kit.Veil(out _),
            Kit.Panel(Kit.In(16, top, 688, height), new(688, height), 56),
            Kit.Ribbon(title, At(360, top + 4), new(450, 88), 44),
            new Node("Parts").With(parts),
            cross,
        };
    }

    Node TicketShop()
    {
        var cheer = Small(WareCard.Build(out videoCard, At(148, 664)));
        // The card's own "Buy" node carries the video check, which calls OnFreeReward when it
        // pays; the card must have a node of that name.
        cheer.Find("Buy")!.Add(new CheckRewardVideo("21", "buyprop") { Rewarded = OnFreeReward });
        return Sheet(
            "Tickets", LanguageKey.SLOTS_SHOP_TITLE, 392, 486, OnTicketShopCloseClick,
            Kit.Icon("ticket", At(316, 482), 60), Kit.Text(out TicketTopLabel, At(356, 482), 40, room: 160, align: 0),
            cheer, Ware("orange", 3, new(InAppData.DataType.Coin, 900), At(360, 664)),
            Ware("coral", 20, new(InAppData.DataType.Key, 30), At(572, 664)));

        // Each call has its own node, tickets and price, and the click keeps them, so the tickets
        // fly from the card that was tapped.
        Node Ware(string tone, int tickets, Price price, Vector3 at)
        {
            var node = WareCard.Build(out var card, at);
            // The price icon is passed without its "icon/" prefix, unlike the ware's icon, so
            // Price.Icon has to begin with that prefix.
            card.Show(tone, "icon/ticket", tickets.Grouped(), price.Icon["icon/".Length..], price.Amount.Grouped());
            card.Buy.Click = _ => Buy(node, tickets, price);
            return Small(node);
        }

        static Node Small(Node card)
        {
            card.LocalScale = new(.93f);
            return card;
        }
    }

    Node Help()
    {
        (string Icon, LanguageKey Text)[] lines =
        [
            ("ticket", LanguageKey.SLOTS_HELP_DES1), ("play", LanguageKey.SLOTS_HELP_DES2), ("star", LanguageKey.SLOTS_HELP_DES3),
            ("gift", LanguageKey.SLOTS_HELP_DES4), ("retry", LanguageKey.SLOTS_HELP_DES5), ("burst", LanguageKey.SLOTS_HELP_DES6),
            ("calendar", LanguageKey.SLOTS_HELP_DES7),
        ];
        var list = new Node("Lines");
        // Rows stand 96 apart: the first at 376, the seventh at 376 + 6 * 96 = 952, inside a sheet
        // that runs from 250 to 1040. An eighth row would need a taller sheet.
        foreach (var (i, (icon, text)) in lines.Index())
            list.Add(Kit.Box("cell", At(360, 376 + i * 96), new(616, 88))
                .With([Kit.Icon(icon, new(-260, 3, 0), 62), Kit.Text(text, new(-210, 3, 0), 26, TextStyle.Dark, 496, 2, 0)]));
        return Sheet("Rules", LanguageKey.SLOTS_TITLE, 250, 790, OnHelpTipCloseClick, list);
    }
}
