/*
 * Announces a newly opened city with its name, its picture and a line of text. The whole state is
 * one signed number in the profile, forceNextCityOrder: IsDue tests it, and Show turns it negative
 * so that the same city is not announced again. Build only lays out the widgets, with a picture
 * that Show replaces.
 */
namespace Laneway;

/// <summary>Says once that a city has opened, and how to get there.</summary>
public sealed class UnlockNewScreenPopup : UIBaseScreen
{
    public const string Name = "UnlockNewScreenPopup";
    public required Label tipLbl;
    public required Label contentLbl;
    public required Sprite cityTexture;

    /// <summary>The next run leads there, and nobody has told the player.</summary>
    public static bool IsDue => PlayerInfo.Instance.forceNextCityOrder > 0 && NextCity is not null;

    /// <summary>
    /// The sign tells whether the player knows, the absolute value which city it is. With 2 the
    /// popup is due; Show stores -2, IsDue turns false, and city 2 is still found here. Without a
    /// track controller there is no city.
    /// </summary>
    static City? NextCity => TrackController.Found?.GetCacheCity(Math.Abs(PlayerInfo.Instance.forceNextCityOrder));

    public override void Show()
    {
        base.Show();
        // Without a city the popup keeps the texts it was built with, and the profile stays
        // untouched.
        if (NextCity is not { } city)
            return;
        // the way there stays open; only the news is old
        PlayerInfo.Instance.forceNextCityOrder = -city.order;
        var name = Strings.Get(city.CityName);
        tipLbl.Text = Strings.Fill(LanguageKey.UNLOCK_NEWSCENE_POPUP_SCENE_NAME, name);
        contentLbl.Text = Strings.Fill(LanguageKey.UNLOCK_NEWSCENE_POPUP_SCENE_DESCRIP, name);
        cityTexture.Name = "icon/" + city.cityImage;
        GameCenter.GameCenterManager.Instance.Unlock(GameCenter.GameCenterManager.ColorfulWorld);
    }

    /// <summary>The template "Prefabs/popups/UnlockNewScreenPopup".</summary>
    public static Node Build()
    {
        var rays = CelebrationBackground.Build(out _, Canvas.At(360, 540), 1000);
        var picture = Kit.Icon(out var city, "city_paris", Canvas.At(360, 548), 290);
        var tip = Kit.Text(out var tipLabel, Canvas.At(360, 752), 44, TextStyle.Dark, 500);
        var content = Kit.Text(out var contentLabel, Canvas.At(360, 834), 30, TextStyle.Dark, 500, 2);
        var close = Kit.Button(out _, LanguageKey.CELEBRATION_POPUP_CONTINUE, "Close", "sun", Canvas.At(360, 946), new(320, 104), 42)
            .Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup);
        return Kit.Popup(
            Name,
            new UnlockNewScreenPopup { tipLbl = tipLabel, contentLbl = contentLabel, cityTexture = city },
            rays,
            Kit.Panel(Canvas.At(360, 682), new(592, 704)),
            Kit.Ribbon(LanguageKey.UNLOCK_NEWSCENE_POPUP_TITLE, Canvas.At(360, 332), new(430, 92)),
            picture,
            tip,
            content,
            close);
    }
}
