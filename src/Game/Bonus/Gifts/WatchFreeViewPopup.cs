/*
 * Offers up to three tiles of prizes for one cheer, as long as watchFreeVideoTime is above zero.
 * Show gathers the entries for the player's level, drops those without use and lays out the tiles.
 * When the cheer has come, reward lowers the count, draws an amount for each of the same entries
 * and hands them to FreeRewardManager.
 */
using static Engine.Canvas;
using Kind = Laneway.LevelExpManager.PrizeEntryType;

namespace Laneway;

/// <summary>A few times ever a cheer brings experience or tokens, coins, and finds while a collection is on.</summary>
public sealed class WatchFreeViewPopup : UIBaseScreen
{
    const int Finds = 10;
    readonly RewardTile[] tiles = new RewardTile[3];
    /// <summary>
    /// Filled by Show and kept for reward, so that what is drawn matches what the tiles promised.
    /// </summary>
    LevelExpManager.PrizeEntry[] prizeEntries = [];
    Label remainTimeLbl = null!;
    Node normalGo = null!;

    static PlayerInfo Player => PlayerInfo.Instance;

    public override void Show()
    {
        base.Show();
        prizeEntries = LevelExpManager.Instance.GetLevelFreeViewBox(Player.amountOfLevel, withCollect: false);
        // Finds are added only while a pack is active. The upper bound is exclusive, so 10 to 11
        // means exactly 10.
        if (CollectUpgradeManager.Instance.GetActiveRolePack() is not null)
            prizeEntries = [.. prizeEntries, new(Kind.Collect, 1, Finds, Finds + 1)];
        // Useless entries go before the layout, so that they leave no gap between the tiles.
        prizeEntries = [.. prizeEntries.Where(static entry => KindOf(entry.itemType) != RewardType.notset)];
        for (var i = 0; i < tiles.Length; i++)
        {
            tiles[i].Node.Active = i < prizeEntries.Length;
            if (i >= prizeEntries.Length)
                continue;
            var kind = KindOf(prizeEntries[i].itemType);
            var entry = prizeEntries[i];
            // Centres the row for any number of tiles: three stand at -162, 0 and 162, two at -81
            // and 81. Dividing by 2f keeps the half step.
            tiles[i].Node.LocalPosition = new(162 * (i - (prizeEntries.Length - 1) / 2f), 0, 0);
            // Because max is exclusive, an entry from 5 to 9 reads 5–8, and one from 5 to 6 reads
            // just 5.
            tiles[i].Show(IconOf(kind), entry.max - entry.min > 1 ? $"{entry.min}–{entry.max - 1}" : Math.Max(1, entry.min).Grouped());
        }
        normalGo.Active = Player.watchFreeVideoTime > 0;
        remainTimeLbl.Text = Math.Max(0, Player.watchFreeVideoTime).Grouped();
    }

    /// <summary>The cheer that was asked for here has come.</summary>
    void reward()
    {
        // The count is checked again when the cheer arrives, as it may have been used up since the
        // button was shown.
        if (Player.watchFreeVideoTime <= 0)
            return;
        Player.watchFreeVideoTime--;
        // Next leaves out its upper bound, so 5 to 9 draws 5 to 8, just as the tile says. The
        // bound is raised to at least min + 1, so an entry whose bounds are equal still yields its
        // min.
        FreeRewardManager.SetAwards(
            static () => UIScreenController.Instance.ClosePopupplus("WatchVideoPopup"),
            [
                .. prizeEntries.Select(static entry =>
                    (KindOf(entry.itemType), World.Current.Random.Next(entry.min, Math.Max(entry.min + 1, entry.max)))),
            ]);
        Player.SaveIfDirty();
    }

    /// <summary>
    /// Finds look different in each collection, so their icon comes from the active pack; without
    /// one the common icon is used.
    /// </summary>
    static string IconOf(RewardType kind) =>
        kind == RewardType.collect && CollectUpgradeManager.Instance.GetActiveRolePack() is { } pack
            ? CollectUpgradeManager.GetCollect(pack.title)!.Sprite
            : RewardIcons.GetIconByRewardType(kind);

    /// <summary>
    /// The type passes through Useful, so the result can differ from the plain match. An unknown
    /// type becomes notset, by which Show recognises what to drop.
    /// </summary>
    static RewardType KindOf(Kind type) =>
        FreeRewardManager.Useful(type switch
        {
            Kind.SEB => RewardType.seb,
            Kind.MEB => RewardType.meb,
            Kind.LEB => RewardType.leb,
            Kind.Coin => RewardType.coins,
            Kind.Gem => RewardType.keys,
            Kind.Collect => RewardType.collect,
            Kind.Lee => RewardType.leeSymbol,
            Kind.Turtlefok => RewardType.turtlefokSymbol,
            Kind.Vampire => RewardType.vampireSymbol,
            Kind.Work => RewardType.workerSymbol,
            _ => RewardType.notset,
        });

    /// <summary>The template "Prefabs/popups/WatchVideoPopup".</summary>
    public static Node Build()
    {
        var popup = new WatchFreeViewPopup();
        var tiles = new Node("Content", At(360, 640));
        for (var i = 0; i < popup.tiles.Length; i++)
            tiles.Add(RewardTile.Build(out popup.tiles[i], default, new(150, 152)));
        popup.normalGo = Kit.Button(
            out _, LanguageKey.UI_POPUP_WATCH_VIDEO_BUTTON_VIDEO, "Cheer", "sun", At(360, 800), new(400, 108), 48, "cheer")
            .With(Kit.Badge(out popup.remainTimeLbl, new(188, 46, 0), 48))
            .With(new CheckRewardVideo("18", "show_video_menu_box") { Rewarded = popup.reward });
        // The same name is used by reward to close the popup and by the more button of
        // VideoShopPopup to open it, so all must change together.
        return Kit.Popup(
            "WatchVideoPopup",
            popup,
            Kit.Panel(Kit.In(56, 456, 608, 440), new(608, 440), 56),
            Kit.Ribbon(LanguageKey.UI_POPUP_WATCH_VIDEO_TITLE, At(360, 460), new(500, 90), 42),
            tiles,
            popup.normalGo,
            Kit.Close(out _, At(650, 472)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup)).With(CoinBoxSizer.Build());
    }
}
