/*
 * Shows one of the first three packs of Pack.All as a strip and moves on when its time is up or it
 * can no longer be had. RefreshPayHelps makes the choice; it runs when the component is turned on,
 * when a popup closes and when the countdown ends. The turn is kept in Prefs and the time in
 * ShopManager, so neither depends on this component staying alive.
 */
using static Laneway.Characters;

namespace Laneway;

/// <summary>The pack whose turn it is in the shop. They change every three days, and when one was bought.</summary>
/// <param name="changed">The strip has come or gone.</param>
public sealed class PromotionManager(Action changed) : Component
{
    public static readonly Vector2 Size = new(672, 238);
    const string Index = "OneCheckPayIndex";
    /// <summary>
    /// Counts the packs that take turns and also the reward tiles of the strip, so a change affects
    /// both.
    /// </summary>
    const int Offers = 3;

    readonly RewardTile[] tiles = new RewardTile[Offers];
    Node strip = null!;
    Node figures = null!;
    Label titleLbl = null!;
    Label price = null!;
    Countdown timeLbl = null!;
    Pack? shown;

    protected override void TurnedOn()
    {
        // A pack is bought in its popup, so a closing popup is the time to look again.
        UIScreenController.Instance.OnPopupClosed += Refresh;
        RefreshPayHelps();
    }

    /// <summary>
    /// Undoes the subscription of TurnedOn, or each turning on would add another refresh.
    /// </summary>
    protected override void TurnedOff() => UIScreenController.Found?.OnPopupClosed -= Refresh;

    void Refresh(string popup) => RefreshPayHelps();

    /// <summary>Shows the next pack that the player can still have; false when he has them all.</summary>
    public bool RefreshPayHelps()
    {
        var shop = ShopManager.Instance;
        // Used as an index below, so a stored number outside 0 to 2 is pulled back in.
        var last = Math.Clamp(Prefs.Get(Index, 0), 0, Offers - 1);
        var isOver = shop.IsCoolingDownOver_Pay();
        // With last at 2 and the time over, the search starts at 0 and goes on to 1 if pack 0 is
        // bought. When none is on sale, three steps lead back to the start and the strip is
        // hidden.
        var index = isOver ? (last + 1) % Offers : last;
        for (var tries = 0; tries < Offers && !Pack.All[index].IsOnSale; tries++)
            index = (index + 1) % Offers;
        // whichever pack comes has three days of its own
        if (isOver || index != last)
            shop.SetNewTime_Pay();
        var pack = Pack.All[index];
        Prefs.Set(Index, index);
        if (pack.IsOnSale)
            Show(pack);
        // Tells the owner only when the strip comes or goes, not at every refresh.
        if (strip.Active != pack.IsOnSale)
        {
            strip.Active = pack.IsOnSale;
            changed();
        }
        return pack.IsOnSale;
    }

    void Show(Pack pack)
    {
        // RefreshPayHelps sets a new time before it calls this, so the end is already that of the
        // new turn.
        timeLbl.End = ShopManager.Instance.PayEnd;
        titleLbl.Text = Strings.Get(pack.Title);
        price.Text = pack.Price.Amount.Grouped();
        for (var i = 0; i < Offers; i++)
        {
            // SuperGisellePeacockPopup has a single reward, so the other two tiles are turned off.
            tiles[i].Node.Active = i < pack.Rewards.Length;
            if (i < pack.Rewards.Length)
                tiles[i].Show(OffersPropCell.PictureOf(pack.Rewards[i].type), pack.Rewards[i].amount.Grouped());
        }
        // The same pack can get a new turn when the others are bought, so the time is written
        // above in any case and only the figure is spared.
        if (shown == pack)
            return;
        shown = pack;
        var who = characterData[pack.Runner == CharacterType.none ? pack.Host : pack.Runner].modelName!;
        figures.Put(Kit.Runner(who, new(-230, -84, 0), 12.5f, "proud"));
    }

    public void OnButtonClick(Node button)
    {
        // The pack may have stopped being on sale since the last refresh.
        if (shown is { IsOnSale: true })
            UIScreenController.Instance.PushPopup(shown.Popup);
    }

    /// <summary>Placed by the middle of its upper edge.</summary>
    public static Node Build(Action changed)
    {
        var offers = new PromotionManager(changed) { figures = new("Figures") };
        var content = new Node("Content");
        for (var i = 0; i < Offers; i++)
            content.Add(RewardTile.Build(out offers.tiles[i], new(-106 + i * 97, -18, 0), new(92, 108)));
        var buy = Kit.Button(out var box, out offers.price, "Pack", "leaf", new(234, -18, 0), new(172, 84), 34, "key");
        box.Click = offers.OnButtonClick;
        offers.strip = Kit.Box("hero/grape", new(0, -Size.Y / 2, 0), Size)
            .With([
                Kit.Box("podium/sky", new(-230, -86, 0), new(176, 50)),
                offers.figures,
                Kit.Text(LanguageKey.UI_SCREEN_SHOP_SPECIAL_OFFERS, new(-136, 96, 0), 22, room: 260, align: 0),
                Kit.Text(out offers.titleLbl, new(-136, 66, 0), 34, room: 260, align: 0),
                content,
                buy,
                Countdown.Build(out offers.timeLbl, new(224, 82, 0), 180),
            ]);
        offers.timeLbl.Over = () => offers.RefreshPayHelps();
        // The component stands beside the strip, not in it, so that it goes on listening while the
        // strip is hidden and can bring it back.
        return new Node("Promotion") { offers, offers.strip };
    }
}
