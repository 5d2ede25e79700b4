using static Laneway.UIButtonChangeScreen.ScreenChangeType;

namespace Laneway;

/// <summary>The upper left corner of the menu: who plays, and the side menu below him.</summary>
public sealed partial class MainScreen
{
    /// <summary>The player's face, name and level.</summary>
    static Node Avatar(out AvatarInfoHelper info)
    {
        var avatar = new Node("Avatar", at: Canvas.At(158, 62, Side.TopLeft))
        {
            Kit.Box("tray/deep", new(9, 0, 0), new(254, 72)),
            OwnFace.Build(new(-92, 0, 0), 88),
            Kit.Text(out var name, new(-34, 15, 0), 25, room: 160, align: 0),
            Kit.Bar(out var bar, "leaf", new(46, -16, 0), new(152, 16)),
            Kit.Icon("star", new(-54, -36, 0), 50),
            Kit.Text(out var level, new(-54, -38, 0), 22),
            new HitBox { Size = new(272, 96) },
            To(PushPopup, "PlayerLevelPopup"),
        };
        // his face leads to his card, the rest explains the level
        avatar.Add(new Node("Card", new(-92, 0, 0)) { new HitBox { Size = new(92, 92) }, To(PushPopup, "PlayerInfo") });
        name.Markup = false;
        avatar.Add(info = new() { titleLbl = name, expSlider = bar, levelAmountLabel = level });
        return avatar;
    }

    static Node SideMenu(out Sprite dot)
    {
        (string Icon, string Popup)[] items =
        [
            ("calendar", "DailyRewardsPopup"),
            ("medal", "HornorRankPopup"),
            ("settings", "SettingsPopup"),
            ("mail", "EmailPopup"),
        ];
        var tray = Kit.Box(out var background, "tray", new(0, 26, 0), new(92, 430));
        background.Pivot = new(.5f, 1);
        var menu = new Node("Side", at: Canvas.At(68, 168, Side.TopLeft)) { tray };
        var tweens = items.Select((item, i) => Item(item.Icon, item.Popup, i)).ToArray();
        menu.With(tweens);
        tweens[0].Add(Kit.Box(out dot, "badge", new(32, 32, 0), new(26)));
        var news = Kit.Box("badge", new(32, 32, 0), new(26));
        var mail = new EmailButton { tip = news, InShow = false };
        tweens[^1].With(news).Add(mail);
        var arrow = Kit.Icon("arrow-up", default, 40);
        var slider = new MenuSlider
        {
            menuBg = background,
            menuArrow = arrow,
            tweens = tweens,
            last = mail,
            menuTip = new("badge") { Size = new(26) },
            _menuMask = new() { Size = new(92, 430), Enabled = false },
        };
        return menu.With([
            new Node("Arrow") { arrow }.Answers(new(92, 72), _ => slider.Show()),
            new("Tip", at: new(40, 20, 0)) { slider.menuTip },
            new("Mask", at: new(0, -189, 0)) { slider._menuMask },
        ]).With(slider);

        static Node Item(string icon, string popup, int place)
        {
            var picture = Kit.Icon(icon, default, 66);
            return new(icon, at: new(0, -74 - place * 94, 0))
            {
                picture,
                new HitBox { Size = new(92, 90) },
                new Lift(picture),
                To(PushPopup, popup),
            };
        }
    }
}
