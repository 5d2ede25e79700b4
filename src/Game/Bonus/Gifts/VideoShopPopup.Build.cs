/*
 * Builds the nodes of the popup and ties its buttons to the logic in the other half of the class.
 * Build makes a row for each entry of limitedItems, one cheer button that moves between the rows,
 * and the hero box on top. What is visible, locked or named is left to Refresh, which works on the
 * fields filled in by this code.
 */
using static Engine.Canvas;

namespace Laneway;

/// <summary>How the gifts of the day look.</summary>
public sealed partial class VideoShopPopup
{
    /// <summary>
    /// The spot of the free button: the hero stands at (360, 418) and the button 128 to the right
    /// and 56 below its middle. The cheer button moves there once the rows are done.
    /// </summary>
    static readonly Vector3 heroPlace = At(488, 474);

    /// <summary>
    /// These arrays run parallel to limitedItems: Build fills index i and Refresh uses it for the
    /// same gift.
    /// </summary>
    readonly ListCell[] cells = new ListCell[limitedItems.Length];
    readonly Sprite[] locks = new Sprite[limitedItems.Length];

    /// <summary>Tell whom a gift helps to win.</summary>
    readonly Node[] abouts = new Node[limitedItems.Length];
    Countdown endTime = null!;
    Label heroTitle = null!;
    Node chest = null!;
    Node freeBtn = null!;

    /// <summary>What every further cheer brings.</summary>
    Sprite icon_unlimit = null!;
    Label amount_unlimit = null!;
    Sprite lockUnlimited = null!;

    /// <summary>Stands beside the gift whose turn it is.</summary>
    Node videoBtn = null!;

    /// <summary>Leads to the few gifts that do not come back.</summary>
    Node more = null!;
    Label remainTimeLbl = null!;

    /// <summary>The template "Prefabs/popups/VideoShopPopup".</summary>
    public static Node Build()
    {
        var popup = new VideoShopPopup();
        var list = new Node("Gifts");
        for (var i = 0; i < limitedItems.Length; i++)
        {
            // A local of its own for each turn of the loop, because the click handler below keeps
            // it. Had the handler kept i, it would find the value after the loop, which is out of
            // range.
            var gift = limitedItems[i];
            popup.abouts[i] = Kit.Square(out var about, "About", "sky", "info", new(-280, 31, 0), 38).NotForEnter();
            // The runner is looked up at the click, not when building, so a collection completed
            // since then gives null and Open does nothing.
            about.Click = _ => RoleVideoUnlockPopup.Open(MissingRunner(gift));
            // Rows are 116 high and 126 apart, which leaves a gap of 10.
            list.Add(ListCell.Build(out popup.cells[i], At(360, 646 + i * 126), new(612, 116), 190)
                .With([Kit.Icon(out popup.locks[i], "lock", new(240, 3, 0), 58), popup.abouts[i]]));
        }
        var cheer = Kit.Button(out _, LanguageKey.UI_POPUP_WATCH_VIDEO_BUTTON_VIDEO, "Cheer", "sun", default, new(168, 82), 29, "cheer", 48)
            .With(new CheckRewardVideo("30", "video_shop") { Rewarded = popup.reward });
        // The wrapper lets Refresh move, scale and hide the button as a whole while the button
        // keeps its own place at the origin.
        popup.videoBtn = new Node("Turn") { cheer };
        return Kit.Popup(
            "VideoShopPopup",
            popup,
            Kit.Panel(Kit.In(24, 196, 672, 924), new(672, 924), 56),
            Kit.Ribbon(LanguageKey.UI_POPUP_WATCH_VIDEO_REWARD, At(360, 200), new(470, 90), 46),
            popup.Hero(At(360, 418)),
            list,
            popup.videoBtn,
            popup.more = Kit.Button(
                out _, LanguageKey.UI_POPUP_WATCH_VIDEO_TITLE, "More", "sky", At(360, 1190), new(400, 86), 32, "cheer", 52)
                .NotForEnter().With(Kit.Badge(out popup.remainTimeLbl, new(198, 46, 0), 46))
                .Leads(UIButtonChangeScreen.ScreenChangeType.PushPopup, "WatchVideoPopup"),
            Kit.Close(out _, At(676, 212)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup)).With(CoinBoxSizer.Build());
    }

    Node Hero(Vector3 at)
    {
        freeBtn = Kit.Button(out var open, LanguageKey.CELEBRATION_POPUP_OPEN, "Open", "leaf", new(128, -56, 0), new(300, 100), 42)
            .ForEnter();
        open.Click = _ => OnFreeClick();
        var time = Countdown.Build(out endTime, new(188, 104, 0), 196);
        // When the day runs out, Refresh calls StartDay, which sets the next end and so starts the
        // countdown anew.
        endTime.Over = Refresh;
        // The chest shares its side of the box with the endless prize, and the free button shares
        // its place with the lock. Refresh must therefore switch them so that they do not lie over
        // each other.
        return Kit.Box("hero/sky", at, new(612, 296))
            .With([
                Kit.Box("halo", new(-160, 8, 0), new(250)),
                chest = Kit.Chest(ChestType.Normal, new(-160, -92, 0), 15.5f),
                Kit.Icon(out icon_unlimit, "coin", new(-160, 18, 0), 150),
                Kit.Text(out amount_unlimit, new(-160, -86, 0), 44, TextStyle.Gold, 200),
                Kit.Text(out heroTitle, new(128, 38, 0), 38, room: 320),
                Kit.Icon(out lockUnlimited, "lock", new(128, -56, 0), 84),
                time,
                freeBtn,
            ]);
    }
}
