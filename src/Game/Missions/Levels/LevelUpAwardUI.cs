/*
 * Fills one card of the level-up popup with a heading, a detail and a picture chosen by the kind
 * of award. LevelUpPopUp builds the cards once and calls InitInfo again at each showing.
 */
namespace Laneway;

/// <summary>One thing that a new level brings.</summary>
public sealed class LevelUpAwardUI : Component
{
    public required Label title;
    public required Label bottom;
    public required Sprite icon;

    /// <summary>
    /// The city is needed for newScreen only and must not be null there; the character counts for
    /// newChar only.
    /// </summary>
    public void InitInfo(LevelUpPopUp.LevelUpAwardType upAwardType, Characters.CharacterType characterType, City? city)
    {
        // The first part is still a key and is looked up below, while the second is finished text,
        // since a city's name comes from the city itself.
        var (name, detail, picture) = upAwardType switch
        {
            LevelUpPopUp.LevelUpAwardType.newChar =>
                (LanguageKey.UI_POPUP_LEVEL_UP_NEW, Strings.Get(LanguageKey.UI_POPUP_LEVEL_UP_ROLE), "face/" + characterType),
            LevelUpPopUp.LevelUpAwardType.newScreen =>
                (LanguageKey.UI_POPUP_LEVEL_UP_SCREEN, Strings.Get(city!.CityName), "icon/" + city.cityImage),
            LevelUpPopUp.LevelUpAwardType.newHelmet =>
                (LanguageKey.UI_POPUP_LEVEL_UP_NEW, Strings.Get(LanguageKey.UI_POPUP_LEVEL_UP_HELMET), "icon/hoverboard"),
            _ => (LanguageKey.UI_POPUP_LEVEL_UP_MULTIPLE, Strings.Get(LanguageKey.UI_POPUP_LEVEL_UP_SCORE), "icon/burst"),
        };
        title.Text = Strings.Get(name);
        bottom.Text = detail;
        icon.Name = picture;
    }

    public static Node Build(out LevelUpAwardUI award)
    {
        // LevelUpPopUp sets the cards 214 apart, which leaves 10 between cards of this width.
        var card = Kit.Box("cell", default, new(204, 92))
            .With([
                Kit.Icon(out var icon, "star", new(-68, 3, 0), 58),
                Kit.Text(out var title, new(-36, 18, 0), 22, TextStyle.Soft, 132, align: 0),
                Kit.Text(out var bottom, new(-36, -12, 0), 26, TextStyle.Dark, 132, align: 0),
            ]);
        return card.With(award = new() { title = title, bottom = bottom, icon = icon });
    }
}
