/*
 * Sells the pack that its find function returns, asked again each time the popup is shown. Show
 * gets the pack, Fill writes it into the PackWindow, and Put sets the podium. The window passes
 * its presses back to OnBuyClick and OnClose, and the end of the countdown closes the popup as
 * well.
 */
using static Laneway.Characters;

namespace Laneway;

/// <summary>Sells a pack: who comes with it, all that is in it, how long it is there, one price.</summary>
public sealed class PackPopup : UIBaseScreen
{
    /// <summary>What is sold may change from one day to the next.</summary>
    public required Func<Pack?> find;
    Pack? pack;
    PackWindow window = null!;

    /// <summary>Who stands on the podium.</summary>
    CharacterType shown = CharacterType.none;

    public override void Show()
    {
        base.Show();
        // When nothing is found, the pack of the last time stays so that the window is not empty;
        // the button then depends on whether that one is still on sale.
        pack = find() ?? pack;
        window.Buy.Active = pack?.IsOnSale == true;
        if (pack is not null)
            Fill(pack);
    }

    void Fill(Pack pack)
    {
        PlayerInfo.Instance.collectPopupShow |= pack.Running is not null;
        var who = pack.Who;
        var guest = who == CharacterType.none ? pack.Host : who;
        // The figures are built again only when another guest is due, not at every showing.
        if (shown != guest)
        {
            shown = guest;
            Put(pack, guest);
        }
        // A pack from Sale has only a general title, so its FullPrice above 0 puts the name of the
        // runner there instead.
        window.Show(
            pack.Campaign == ValueRole.Campaign || pack.FullPrice > 0 ? Strings.Get(characterData[guest].name) : Strings.Get(pack.Title),
            pack.View, [.. Content(pack, who)]);
        window.Show(pack.Price, pack.FullPrice);
        window.Show(pack.FullPrice > 0 ? characterData[guest].qualityType : Quality.None);
        window.time.Node.Active = pack.End is not null;
        window.time.End = pack.End ?? default;
    }

    void Put(Pack pack, CharacterType who)
    {
        var name = characterData[who].modelName!;
        // A board stands beside the figure, a runner who is sold stands alone in the middle, and a
        // host, who is not for sale, greets next to a chest.
        if (pack.Board != Helmets.HelmType.notset)
            window.Put(Kit.Board(pack.Board.ToString(), new(96, -20, 0), 22, -14), Kit.Runner(name, new(-96, -150, 0), 21.5f, "proud"));
        else if (pack.Who == who)
            window.Put(Kit.Runner(name, new(0, -150, 0), 22.5f, "proud"));
        else
            window.Put(Kit.Runner(name, new(-100, -146, 0), 21.5f, "hello"), Kit.Chest(ChestType.Gold, new(84, -152, 0), 17));
    }

    /// <summary>
    /// The order is that of the tiles. SuperGisellePeacockPopup gives the runner, the board, 20
    /// keys and, if still missing, cricket: four of the five places.
    /// </summary>
    static IEnumerable<(string Icon, string Amount)> Content(Pack pack, CharacterType who)
    {
        if (who != CharacterType.none)
            yield return Face(who);
        // who comes alone has room for what he can do
        var isAlone = who != CharacterType.none && pack.Rewards.Length == 0 && pack.Board == Helmets.HelmType.notset;
        if (isAlone && characterData[who].ScoreMultiple(who) is > 0 and var bonus)
            yield return ("icon/burst", "+" + bonus.Grouped());
        if (isAlone && characterData[who].freeReviveCount is > 0 and var revives)
            yield return ("icon/retry", "×" + revives.Grouped());
        if (pack.Board != Helmets.HelmType.notset)
            yield return ("icon/hoverboard", Strings.Get(Helmets.helmData[pack.Board].name));
        foreach (var (type, amount) in pack.Rewards)
            yield return (OffersPropCell.PictureOf(type), amount.Grouped());
        if (pack.BringsCricket)
            yield return Face(CharacterType.cricket);
    }

    static (string Icon, string Amount) Face(CharacterType who) =>
        ("face/" + characterData[who].modelName, Strings.Get(characterData[who].name));

    /// <summary>
    /// Buy checks again that the pack is on sale, since it may have run out while the popup was
    /// open.
    /// </summary>
    public void OnBuyClick(Node button) => pack?.Buy();

    public void OnClose(Node button) => UIScreenController.Instance.ClosePopupplus(Node.Name);

    /// <summary>The template of the popup of a pack.</summary>
    public static Node Build(string name, Func<Pack?> find)
    {
        var popup = new PackPopup { find = find };
        var node = PackWindow.Build(out popup.window, name, popup, popup.OnBuyClick, popup.OnClose);
        // Set last, because closing needs the node that the window's Build has just returned.
        popup.window.time.Over = () => popup.OnClose(node);
        return node;
    }
}
