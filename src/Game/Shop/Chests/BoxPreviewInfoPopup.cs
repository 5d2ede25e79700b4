/*
 * Previews a chest: its model on a stage, and a card for each kind of prize with amounts and
 * chance. Show, the tab buttons and Open all lead to Set, which keeps the type, marks its tab,
 * swaps the model and fills the cards from Chest.Preview. Hide clears the stage and goes back to
 * the View chest, so the next Show starts there.
 */
using static Laneway.LanguageKey;

namespace Laneway;

/// <summary>Shows before the purchase what a chest may hold, and how likely each thing is.</summary>
public sealed class BoxPreviewInfoPopup : UIBaseScreen
{
    const int InRow = 4;
    /// <summary>
    /// The number of cards made. Preview puts the likeliest prizes first, so any beyond this number
    /// are the least likely ones.
    /// </summary>
    const int Most = 12;

    /// <summary>
    /// The order counts: Build makes the buttons in it and pairs them with the click methods by
    /// position, and Set matches tab i with kinds[i]. A type that is not listed, such as Gold, can
    /// still be shown but marks no tab.
    /// </summary>
    static readonly (ChestType Type, LanguageKey Name)[] kinds =
        [(ChestType.Normal, BOX_NAME_NORMAL), (ChestType.Sliver, BOX_NAME_SLIVER), (ChestType.View, BOX_NAME_VIEW)];

    public required Node stage;
    public required ButtonFace[] tabs;
    public required UICard[] cards;
    ChestType chest = ChestType.View;

    public override void Show()
    {
        base.Show();
        // levels and boosters may have grown since
        Set(chest);
    }

    public override void Hide()
    {
        base.Hide();
        chest = ChestType.View;
        stage.Put();
    }

    /// <summary>Explains a chest that is to be won.</summary>
    public static void Open(ChestType type)
    {
        // Has to come first, as the next line expects to find the popup in the cache.
        UIScreenController.Instance.PushPopup("BoxPreviewInfoPopup");
        ((BoxPreviewInfoPopup)UIScreenController.Instance.GetScreenFromCache("BoxPreviewInfoPopup")!).Set(type);
    }

    public void OnNormalClick() => Set(ChestType.Normal);

    public void OnSliverClick() => Set(ChestType.Sliver);

    public void OnVideoClick() => Set(ChestType.View);

    public void Set(ChestType type)
    {
        chest = type;
        for (var i = 0; i < kinds.Length; i++)
            tabs[i].Tone = kinds[i].Type == type ? "sun" : "sky";
        stage.Put();
        // The type needs a model with a ClipPlayer; one without a prefab gives null and fails
        // here.
        var player = ChestModelFactory.GetChestForOpen(type, stage)!.Get<ClipPlayer>()!;
        player.Play("Appear");
        player.Queue("wait", .1f);
        // A chest that is not in the table has no prizes, which turns all cards off.
        var prizes = ChestsData.GetChest(type)?.Preview() ?? [];
        for (var i = 0; i < cards.Length; i++)
        {
            cards[i].Node.Active = i < prizes.Length;
            if (i >= prizes.Length)
                continue;
            var (prize, share) = prizes[i];
            var icon = ChestsData.GetPrizeEntryTemplate(prize.itemType)!.icon!;
            cards[i].Set("day", icon, prize.min, prize.max, showScore: prize.itemType == PrizeEntryType.Scorebooster);
            cards[i].SetChance(share);
        }
    }

    /// <summary>The template "Prefabs/popups/BoxPreviewInfoPopup".</summary>
    public static Node Build()
    {
        var chest = new Node("Chest", Canvas.At(360, 448)) { LocalRotation = Angles.ToQuaternion(new(-12, 22, 0)), LocalScale = new(17) };
        var cards = new UICard[Most];
        // Lazy: the cards are made only when the list below spreads the tiles, and the popup sees
        // them because it holds the same array. Going through the tiles twice would build a second
        // set. Card 5 is in column 1 of row 1, at x = 360 - 0.5 * 152 = 284 and y = 674 + 150 =
        // 824.
        var tiles = cards.Select((_, i) => UICard.Build(out cards[i], Canvas.At(360 + (i % InRow - 1.5f) * 152, 674 + i / InRow * 150)));
        var buttons = kinds.Select((kind, i) => Kit.Button(
            out _, kind.Name, kind.Type.ToString(), "sky", Canvas.At(360 + (i - 1) * 204, 550), new(190, 66), 24).NotForEnter()).ToArray();
        var popup = new BoxPreviewInfoPopup
        {
            stage = chest, cards = cards, tabs = [.. buttons.Select(static button => button.Get<ButtonFace>()!)],
        };
        foreach (var (button, choose) in buttons.Zip((Action[])[popup.OnNormalClick, popup.OnSliverClick, popup.OnVideoClick]))
            button.Get<HitBox>()!.Click = _ => choose();
        return Kit.Popup(
            "BoxPreviewInfoPopup", popup,
            [
                Kit.Panel(Kit.In(24, 166, 672, 916), new(672, 916), 56),
                Kit.Ribbon(BOX_PREVIEW_POPUP_REWARD_LABEL, Canvas.At(360, 170), new(470, 90), 46),
                Kit.Box("view/day", Canvas.At(360, 364), new(608, 272)),
                Kit.Box("podium/sky", Canvas.At(360, 446), new(330, 80)),
                chest, .. buttons, .. tiles,
                Kit.Close(out _, Canvas.At(676, 182)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup),
            ]).With(CoinBoxSizer.Build());
    }
}
