/*
 * Assembles the screen's node tree from the inside out, then hands the finished parts to one
 * CharacterScreen component that drives them. The select button and the wardrobe each need a
 * callback to an object that is made after them, so those callbacks capture a variable which is
 * filled in later. Neither callback may run before Build has filled it.
 */
namespace Laneway;

public sealed partial class CharacterScreen
{
    /// <summary>The template "Prefabs/screens/CharacterScreen".</summary>
    public static Node Build()
    {
        var neighbours = new Onlooker[Wardrobe.Away.Count];
        // The spread runs the lazy Select at once, so the slots of neighbours are filled before
        // the screen receives the array. Slot i belongs to the offset Wardrobe.Away[i].
        Node[] sides = [.. neighbours.Select((_, i) => Onlooker.Build(out neighbours[i]))];
        var stand = CharacterScaler.Build(CharacterScaler.ScaleAnchorType.CharacterAnchor, default);
        var middle = new Node("Chosen") { stand };
        var skills = new Node("Skills", new(-306, 0, 0)) { SkillCell.Build(out var score), SkillCell.Build(out var revive) };
        var deck = new Node("Deck", new(0, 56, 0)) { skills, UICharacterThemeShifter.Build(out var outfits) };
        // The component needs the face that UnlockButton.Build returns, while that button's
        // callback needs the component, hence the null first.
        CharacterScreenSelectButton? select = null;
        var button = UnlockButton.Build(out var face, new(0, -56, 0), new(612, 92), () => select!.OnClick());
        var price = Kit.Fact(out var coin, out var cost, "coin", new(0, -32, 0), 200);
        button.Add(select = new() { face = face, levelPrice = price, levelCoinSprite = coin, levelPriceLbl = cost });
        var clock = Countdown.Build(out var time, new(0, 440, 0), 220);
        var bonds = unlockBondSystemButton.Build(out var bond, new(296, 446, 0));

        // Wardrobe and screen refer to each other: the screen requires the wardrobe, whose tap
        // handler reads this variable when it runs.
        CharacterScreen? screen = null;
        var wardrobe = new Wardrobe
        {
            picture = static () => FacePicture.Build(84),
            seen = static tile =>
                tile.picture.Get<FacePicture>()!.Show("face/" + CharacterScreenManager.Instance.GetCharacterList()[tile.index]),
            chosen = place => screen!.ScrollClicked(place),
        };
        screen = new()
        {
            wardrobe = wardrobe,
            characterThemeShifter = outfits,
            _characterSelectButton = select,
            bonds = bond,
            neighbours = neighbours,
            stand = stand.Get<CharacterScaler>()!,
            score = score,
            revive = revive,
            timeLbl = time,
            FocusShowCloseObjs = sides,
        };
        outfits.OnThemeButtonPressed += screen.ThemeButtonClicked;
        return Wardrobe.Build(
            wardrobe, "CharacterScreen", screen, LanguageKey.UI_BOTTOM_CHARACTER_FOOTER_CHARACTERS,
            UICharacterHandler.Build(1), middle, sides,
            deck, button, price, clock, bonds, FreeRewardButton.Build(new(-296, 446, 0)));
    }
}
