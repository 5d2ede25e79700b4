/*
 * Builds the boards' screen and hands its podium, neighbours, skill cells and button to
 * Wardrobe.Build. Some of these parts need each other, so two locals start as null and are
 * captured by click handlers. The handlers read them at the click, when both have been assigned.
 */
namespace Laneway;

public sealed partial class HelmScreen
{
    /// <summary>Long boards lie across their tiles.</summary>
    static readonly Quaternion lean = Angles.ToQuaternion(new(0, 0, -24));

    /// <summary>The template "Prefabs/screens/HelmScreen".</summary>
    public static Node Build()
    {
        // Stand i belongs to the offset Wardrobe.Away[i]; CenterScrollOnCharacterType pairs them
        // by index, so the order must stay the same.
        BoardStand[] sides = [.. Wardrobe.Away.Select(static _ => new BoardStand())];
        Node[] places =
        [
            .. sides.Select(static side => new Node("Beside") { new Node("Board", new(0, 5.6f, 0)) { LocalScale = new(.86f) }.With(side) }),
        ];
        var stand = CharacterScaler.Build(CharacterScaler.ScaleAnchorType.CharacterAnchor, default, room: Wardrobe.RoomBelowClock);
        var turntable = new Turntable { axis = Vector3.Transform(Vector3.UnitY, Angles.ToQuaternion(UIPosScalesAndAtlas.riding)) };
        var middle = new Node("Chosen") { stand.With(turntable) };
        var deck = new Node("Deck", new(0, 56, 0))
        {
            new Node("Skills", new(-306, 0, 0)) { SkillCell.Build(out var score), SkillCell.Build(out var skill) },
        };
        // HelmetSelectButton.Build needs the face that UnlockButton.Build hands out, so the button
        // comes first and its click can only reach select through this captured local.
        HelmetSelectButton? select = null;
        var button = UnlockButton.Build(out var face, new(0, -56, 0), new(612, 92), () => select!.OnClick());
        var above = HelmetSelectButton.Build(out select, face, new(0, -32, 0));
        button.Add(select);

        // The screen's initializer takes the wardrobe, while the wardrobe's chosen handler calls
        // the screen; assigning this local afterwards closes the circle.
        HelmScreen? screen = null;
        var wardrobe = new Wardrobe
        {
            picture = static () => new Node("Board", new(0, 4, 0)) { LocalScale = new(7), LocalRotation = lean }.With(new BoardStand()),
            chosen = place => screen!.ScrollClicked(place),
        };
        screen = new()
        {
            wardrobe = wardrobe,
            turntable = turntable,
            selectBtn = select,
            sides = sides,
            score = score,
            skill1 = skill,
            FocusShowCloseObjs = places,
        };
        return Wardrobe.Build(
            wardrobe, "HelmScreen", screen, LanguageKey.UI_BOTTOM_CHARACTER_FOOTER_HOVERBOARDS,
            UICharacterHandler.Build(2), middle, places, deck,
            button, above, UIHelmetUpdateLabel.Build(new(266, 442, 0)), FreeRewardButton.Build(new(-296, 446, 0)));
    }
}
