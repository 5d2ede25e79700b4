using static Engine.Canvas;

namespace Laneway;

/// <summary>How the swap shop looks.</summary>
public sealed partial class CollectionPopup
{
    readonly List<Sprite> collectIcons = [];
    readonly SwapButton[] goods = new SwapButton[wares.Length];
    readonly Label[] amounts = new Label[wares.Length];
    Label collectAmountLabel = null!;
    Label roleName = null!;
    Label helmetName = null!;
    Countdown timeLbl = null!;
    SwapButton buyCharacter = null!;
    SwapButton buyHelmet = null!;
    Node model = null!;
    Node helmetmodel = null!;

    /// <summary>The template "Prefabs/popups/ActiviteCollectionPopup".</summary>
    public static Node Build()
    {
        var popup = new CollectionPopup();
        var rows = new Node("Wares");
        for (var i = 0; i < wares.Length; i++)
            rows.Add(popup.Ware(i, At(360 + (i % 3 - 1) * 206 + (i > 2 ? 103 : 0), 868 + i / 3 * 208)));
        return Kit.Popup(
            "ActiviteCollectionPopup",
            popup,
            Kit.Panel(Kit.In(24, 150, 672, 1056), new(672, 1056), 56),
            Kit.Ribbon(LanguageKey.UI_POPUP_ACTIVITE_COLLECTION_LIMITED_EXCHANGE, At(360, 154), new(470, 90), 46),
            Kit.Box("view/candy", At(360, 455), new(608, 474)),
            popup.Find(out popup.collectAmountLabel, At(126, 264)),
            Countdown.Build(out popup.timeLbl, At(548, 264)),
            popup.Prize(
                popup.model = new("Runner"), out popup.roleName, out popup.buyCharacter, "Character", At(214, 436),
                popup.OnGetCharacterClick),
            popup.Prize(
                popup.helmetmodel = new("Board"), out popup.helmetName, out popup.buyHelmet, "Helmet", At(506, 436),
                popup.OnGetHelmetClick),
            Kit.Text(LanguageKey.UI_POPUP_ACTIVITE_COLLECTION_PARKOUR_COLLECT, At(360, 721), 24, TextStyle.Dark, 600),
            Kit.Text(LanguageKey.UI_POPUP_ACTIVITE_COLLECTION_GET_REWARDS, At(360, 751), 24, TextStyle.Dark, 600),
            rows,
            Kit.Close(out _, At(676, 166)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup)).With(CoinBoxSizer.Build());
    }

    Node Find(out Label amount, Vector3 at)
    {
        var icon = Kit.Icon(out var sprite, "lollipop", default, 64);
        collectIcons.Add(sprite);
        return new("Finds", at) { icon, Kit.Text(out amount, new(42, 0, 0), 42, room: 150, align: 0) };
    }

    Node Prize(Node thing, out Label caption, out SwapButton button, string name, Vector3 at, Action swap)
    {
        var buy = SwapButton.Build(out button, out var icon, name, new(0, -208, 0), new(220, 68), 36, swap);
        collectIcons.Add(icon);
        return new("Prize", at)
        {
            Kit.Box("podium/grape", new(0, -90, 0), new(230, 66)), thing, Kit.Text(out caption, new(0, -114, 0), 25, room: 268),
            Kit.Text(LanguageKey.UI_POPUP_ACTIVITE_COLLECTION_LIMITED_ONE, new(0, -142, 0), 22, room: 284), buy,
        };
    }

    Node Ware(int place, Vector3 at)
    {
        var (type, name, _, _) = wares[place];
        var buy = SwapButton.Build(
            out goods[place], out var icon, type.ToString(), new(0, -58, 0), new(164, 60), 32, () => OnGetWareClick(place));
        goods[place].Buy.Add(new PressArea(down => OnPressWare(place, down)));
        collectIcons.Add(icon);
        var text = Kit.Text(out amounts[place], new(14, 58, 0), 34, TextStyle.Dark, 76, align: 0);
        return Kit.Box("cell", at, new(200, 200))
            .With([
                Kit.Box(RewardIcons.GetIconByRewardType(type), new(-34, 58, 0), new(70)), text,
                Kit.Text(name, new(0, 4, 0), 22, TextStyle.Soft, 192), buy,
            ]);
    }
}
