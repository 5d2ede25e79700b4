/*
 * Shows a pack in a PackWindow: figures on the podium, content, price and the time left. Build
 * ties one popup to one pack; Show reads the pack's state anew at each opening, since runner, sale
 * and time can change in between. Buying is left to the pack, and the popup closes itself when its
 * countdown ends.
 */
using static Laneway.Characters;

namespace Laneway;

/// <summary>Sells a pack: who comes with it, all that is in it, how long it is there, one price.</summary>
public sealed class PackPopup : UIBaseScreen
{
    public required Pack pack;
    PackWindow window = null!;

    /// <summary>Who stands on the podium.</summary>
    CharacterType shown = CharacterType.none;

    public override void Show()
    {
        base.Show();
        // Once set, the flag stays: a pack that is not running cannot clear it.
        PlayerInfo.Instance.collectPopupShow |= pack.Running is not null;
        var who = pack.Who;
        // A pack without a runner is presented by its Host. who stays none, so that Content does
        // not list the host among the goods.
        var guest = who == CharacterType.none ? pack.Host : who;
        if (shown != guest)
            Put(shown = guest);
        window.Show(pack.Campaign == ValueRole.Campaign ? Strings.Get(characterData[guest].name) : Strings.Get(pack.Title), pack.View, [.. Content(who)]);
        window.Show(pack.Price);
        window.Buy.Active = pack.IsOnSale;
        window.time.Node.Active = pack.Running is not null;
        // In the campaign of ValueRole the clock follows the runner's own hours; with no runner
        // left it shows the end of the pack.
        if (pack.Running is { } running)
            window.time.End = who != CharacterType.none && pack.Campaign == ValueRole.Campaign ? ValueRole.End : running.endPackTime;
    }

    void Put(CharacterType who)
    {
        var name = characterData[who].modelName!;
        // A board comes first, whoever stands beside it. Otherwise the pack's own runner stands
        // alone in the middle, while a host shares the podium with a chest.
        if (pack.Board != Helmets.HelmType.notset)
            window.Put(Kit.Board(pack.Board.ToString(), new(96, -20, 0), 22, -14), Kit.Runner(name, new(-96, -150, 0), 21.5f, "proud"));
        else if (pack.Who == who)
            window.Put(Kit.Runner(name, new(0, -150, 0), 22.5f, "proud"));
        else
            window.Put(Kit.Runner(name, new(-100, -146, 0), 21.5f, "hello"), Kit.Chest(ChestType.Gold, new(84, -152, 0), 17));
    }

    IEnumerable<(string Icon, string Amount)> Content(CharacterType who)
    {
        if (who != CharacterType.none)
            yield return Face(who);
        if (pack.Board != Helmets.HelmType.notset)
            yield return ("icon/hoverboard", Strings.Get(Helmets.helmData[pack.Board].name));
        foreach (var (type, amount) in pack.Rewards)
            yield return (OffersPropCell.PictureOf(type), amount.Grouped());
        if (pack.BringsCricket)
            yield return Face(CharacterType.cricket);
    }

    static (string Icon, string Amount) Face(CharacterType who) =>
        ("face/" + characterData[who].modelName, Strings.Get(characterData[who].name));

    public void OnBuyClick(Node button) => pack.Buy();

    public void OnClose(Node button) => UIScreenController.Instance.ClosePopupplus(pack.Popup);

    /// <summary>The template of the popup of a pack.</summary>
    public static Node Build(Pack pack)
    {
        var popup = new PackPopup { pack = pack };
        var node = PackWindow.Build(out popup.window, pack.Popup, popup, popup.OnBuyClick, popup.OnClose);
        // OnClose ignores its argument; the node is there only to fit the signature of a click.
        popup.window.time.Over = () => popup.OnClose(node);
        return node;
    }
}
