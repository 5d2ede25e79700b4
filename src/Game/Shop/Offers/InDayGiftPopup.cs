/*
 * Sells a fixed runner together with one of four choices, during the days that InDayGiftManager
 * gives. Show picks a first choice and a tap on a tile changes it; both store it in _chooseId and
 * call Refresh, which redraws the tiles, the price and the figures. The pack to buy is put
 * together from that choice each time it is asked for.
 */
using static Laneway.Characters;
using static Laneway.Helmets;

namespace Laneway;

/// <summary>Sells a great runner with one of four others, whom the player chooses.</summary>
public sealed class InDayGiftPopup : UIBaseScreen
{
    const string Name = "InDayGiftPopup";

    /// <summary>Three runners and a board.</summary>
    public static readonly GiftChoice[] Choices =
    [
        new(CharacterType.rainbowSulbi, HelmType.notset),
        new(CharacterType.airlineIndia, HelmType.notset),
        new(CharacterType.indiaGlobe, HelmType.notset),
        new(CharacterType.none, HelmType.Elephant),
    ];

    readonly RewardTile[] tiles = new RewardTile[Choices.Length];
    PackWindow window = null!;
    /// <summary>
    /// An index into Choices, or -1 when the player owns them all. Gift must not be read at -1.
    /// </summary>
    int _chooseId = -1;

    /// <summary>What it brings whatever the player chooses.</summary>
    public static Pack Offer =>
        new(Name, LanguageKey.INDAY_PACK_DES, "candy", new(InAppData.DataType.Key, 80))
        {
            Until = InDayGiftManager.Instance.IsOpen ? InDayGiftManager.Instance._endTime : default,
            Runner = CharacterType.Swaraj,
            WithCricket = true,
            Bought = static () => InDayGiftManager.Instance.IsBuy = true,
        };

    /// <summary>With what he has chosen.</summary>
    Pack Gift => Offer with { Friend = Choices[_chooseId].Runner, Board = Choices[_chooseId].Board };

    public override void Show()
    {
        base.Show();
        window.Ribbon = Strings.Get(LanguageKey.INDAY_PACK_TITLE);
        window.time.End = InDayGiftManager.Instance._endTime;
        // the board first, like the best of a shelf
        _chooseId = Choices[^1].IsOwned ? Array.FindIndex(Choices, static choice => !choice.IsOwned) : Choices.Length - 1;
        Refresh();
    }

    void OnClickChoose(int choice)
    {
        if (Choices[choice].IsOwned)
            return;
        AudioPlayer.Found?.PlaySound("ui_tab", restart: true);
        _chooseId = choice;
        Refresh();
    }

    void Refresh()
    {
        window.Show(Strings.Fill(LanguageKey.INDAY_PACK_DES, 1), "candy");
        // The check of the index comes first because Gift would fail at -1; the button is hidden
        // then, and the price and figures below are skipped.
        window.Buy.Active = _chooseId >= 0 && Gift.IsOnSale;
        for (var i = 0; i < tiles.Length; i++)
        {
            // Owned is tested before chosen, so a choice that has just become the player's shows
            // as taken.
            var state = Choices[i].IsOwned ? RewardState.Taken : i == _chooseId ? RewardState.Ready : RewardState.Coming;
            tiles[i].Show(Choices[i].Icon, Choices[i].Name, state);
        }
        if (_chooseId < 0)
            return;
        window.Show(Gift.Price);
        var swaraj = Kit.Runner(characterData[CharacterType.Swaraj].modelName!, new(-96, -150, 0), 21.5f, "proud", room: 290);
        // The great runner is always named; cricket is named only if this gift really brings him.
        var others = new[] { CharacterType.Swaraj, CharacterType.cricket }.Where(who => who != CharacterType.cricket || Gift.BringsCricket);
        var also = Kit.Pill(out var names, new(-146, 162, 0), 260, 26);
        names.Text = "+ " + Phrases.List([.. others.Select(static who => Strings.Get(characterData[who].name))]);
        window.Put(swaraj, Choices[_chooseId].Stand(new(96, -150, 0)), also);
    }

    /// <summary>The template "Prefabs/popups/InDayGiftPopup".</summary>
    public static Node Build()
    {
        var popup = new InDayGiftPopup();
        var choices = new Node("Choices", Canvas.At(360, 816));
        for (var i = 0; i < Choices.Length; i++)
        {
            // A copy for each turn: the lambda would otherwise share i and see its last value, 4,
            // at every tile.
            var choice = i;
            var size = new Vector2(141, 142);
            var box = new HitBox { Size = size, Click = _ => popup.OnClickChoose(choice) };
            var tile = RewardTile.Build(out popup.tiles[i], default, size);
            choices.Add(new Node($"Choice{i + 1}", new((i - 1.5f) * 157, 0, 0)) { tile, box });
        }
        // Gift is read at the tap, so what is bought is the choice of that moment.
        var node = PackWindow.Build(out popup.window, Name, popup, _ => popup.Gift.Buy(), static _ => Close(), choices);
        popup.window.time.Over = Close;
        return node;
    }

    static void Close() => UIScreenController.Instance.ClosePopupplus(Name);
}
