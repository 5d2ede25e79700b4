/*
 * Fills the banner that carries most news and works out how far below the upper edge it may stand.
 * Build makes the node inactive; Show sets icons, texts and stars and starts the slide of
 * UISlideIn, which activates the node, hides it at the end and asks the controller for the next
 * news. Step hands Place to posOn meanwhile, so a banner that is out moves when a popup opens or
 * closes.
 */
namespace Laneway;

/// <summary>The banner of most news: an icon, a title and a line.</summary>
public sealed class NewsBanner : UISlideIn
{
    const float Width = 560;
    const float Height = 92;
    const float Room = Width - 150;
    const float RoomForCounters = 2 * 470;
    internal static readonly TextStyle Second = new() { Color = Tint.Of(0xFFE98A), Light = true };

    public required Sprite disc;
    public required Sprite pic;
    public required Label line1;
    public required Label line2;
    public required Sprite[] stars;

    /// <param name="line">Empty: the title stands alone.</param>
    /// <param name="tier">So many stars are lit; below 0 there are none.</param>
    public void Show(string tone, string icon, string title, string line = "", int tier = -1)
    {
        disc.Name = "disc/" + tone;
        pic.Name = "icon/" + icon;
        line1.Text = title;
        line2.Text = line;
        // A title alone may take two lines and stands in the middle at 0; with a line below, it
        // keeps to one and moves up to 17.
        line1.Lines = line == "" ? 2 : 1;
        line1.Node.LocalPosition = line1.Node.LocalPosition with { Y = line == "" ? 0 : 17 };
        // Stars take 130 of the 410 units: the title then ends at -168 + 280 = 112, clear of the
        // first star, which begins at 170 - 19 = 151.
        line1.Size = new(Room - (tier < 0 ? 0 : 130), 0);
        for (var i = 0; i < stars.Length; i++)
        {
            stars[i].Enabled = tier >= 0;
            stars[i].Color = Tint.Of(i < tier ? 0xFFFFFFu : 0x00FFFF);
        }
        // posOn has to be up to date before the slide starts, for the spring is sent there.
        Step();
        SlideIn();
    }

    /// <summary>In the middle of the upper edge; in a narrow window it leaves free what stands there.</summary>
    internal static Vector3 Place
    {
        get
        {
            if (Canvas.Instance.FrameWidth >= Width + RoomForCounters)
                return new(0, -56, 0);
            var screens = UIScreenController.Instance;
            return new(0, screens.GetCurrentPopupName() switch
            {
                "LevelUp_TaskPopup" => -62, // its title
                "" when screens.GetTopScreenName() == "IngameUI" => -330, // the next rival
                _ => BelowCoins(screens.GetScreenFromCache(screens.GetCurrentPopupName())?.Ribbon),
            }, 0);
        }
    }

    /// <summary>Coins are being counted there; and a title that stands in the way stays free, too.</summary>
    static float BelowCoins(Sprite? title)
    {
        const float usual = -154;
        const float gap = 12;
        if (title is not { Node.ActiveInTree: true, Place: var ribbon })
            return usual;
        var unit = Canvas.Instance.ActiveHeight / 2;
        var top = (ribbon.Max.Y - 1) * unit;
        var bottom = (ribbon.Min.Y - 1) * unit;
        // At the usual place the banner covers -200 to -108. With a height of 1280, a ribbon from
        // .8 down to .7 lies at -128 to -192 and is in the way, so the banner goes to -192 - 12 -
        // 46 = -250.
        return top < usual - Height / 2 || bottom > usual + Height / 2 ? usual : bottom - gap - Height / 2;
    }

    protected override void Step() => posOn = Place;

    public static Node Build(out NewsBanner banner)
    {
        const float left = -Width / 2;
        var face = Kit.Box("banner", default, new(Width, Height));
        var disc = Kit.Box(out var round, "disc/sun", new(left + 46, 0, 0), new(92));
        var icon = Kit.Icon(out var pic, "missions", new(left + 46, 0, 0), 74);
        var first = Kit.Text(out var line1, new(left + 112, 17, 0), 28, align: 0);
        var below = Kit.Text(out var line2, new(left + 112, -21, 0), 22, Second, Room, align: 0);
        var stars = new Sprite[3];
        var row = new Node("Stars", new(-left - 110, 17, 0));
        for (var i = 0; i < stars.Length; i++)
            row.Add(Kit.Icon(out stars[i], "star", new(i * 36, 0, 0), 38));
        banner = new()
        {
            disc = round,
            pic = pic,
            line1 = line1,
            line2 = line2,
            stars = stars,
        };
        return new("Banner", active: false) { banner, face, disc, icon, first, below, row };
    }
}
