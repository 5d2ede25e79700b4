using static Laneway.UIButtonChangeScreen;

namespace Laneway;

/// <summary>Tabs along the lower edge that lead to the screens beside this one.</summary>
public sealed record FooterTab(string screen, string icon, LanguageKey text, ScreenChangeType way = ScreenChangeType.SwitchScreen)
{
    const float Height = 122;

    /// <param name="selected">The tab of the screen itself, from 1 on; it is higher and cannot be tapped.</param>
    /// <param name="dots">The red points over each tab, hidden.</param>
    public static Node Row(int selected, out Node[] dots, params ReadOnlySpan<FooterTab> tabs)
    {
        var width = Canvas.Width / tabs.Length;
        var bar = Kit.Box("footer", Canvas.At(360, 1280 - Height / 2, Side.Bottom), new(Canvas.Width, Height)).With(new HitBox());
        dots = new Node[tabs.Length];
        for (var i = 0; i < tabs.Length; i++)
        {
            dots[i] = Kit.Badge(out _, new(40, 40, 0), 32);
            dots[i].Active = false;
            bar.Add(tabs[i].Build(width, width * (i + .5f) - Canvas.Width / 2, i + 1 == selected).With(dots[i]));
        }
        return Kit.Edge(Side.Bottom, bar);
    }

    Node Build(float width, float x, bool isSelected)
    {
        const float more = 18;
        var face = new Node("Face", new(0, isSelected ? more / 2 : 0, 0))
        {
            Kit.Icon(icon, new(0, 20, 0), isSelected ? 92 : 72),
            Kit.Text(text, new(0, -36, 0), isSelected ? 28 : 24, room: width - 40),
        };
        if (isSelected)
            return new(screen, new(x, 0, 0))
            {
                Kit.Box("footer/chosen", new(0, more / 2 - 8, 0), new(width - 16, Height + more + 16)),
                face,
            };
        // Enter stays on the screen that the player has opened
        var box = new HitBox { Size = new(width, Height), Lead = -1 };
        return new Node(screen, new(x, 0, 0)) { box, new Lift(face, "ui_tab"), face }.Leads(way, screen);
    }
}
