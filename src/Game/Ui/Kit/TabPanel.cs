namespace Laneway;

/// <summary>A panel whose tabs say which of its lists shows.</summary>
public sealed class TabPanel : Component
{
    /// <summary>Of the plate on which the lists lie.</summary>
    public const float Width = 652;
    const float Rim = 14;
    const float Top = 100;
    const float Bottom = 30;
    Sprite ground = null!;
    Sprite plate = null!;

    public TabRow Tabs { get; private set; } = null!;

    /// <param name="top">The middle of its upper edge.</param>
    /// <param name="list">Hears where the lists begin, and how high they may be.</param>
    public void Fit(Vector3 top, float height, Action<Vector3, float> list)
    {
        top.Y -= Rim;
        height -= 2 * Rim;
        ground.Size = new(Width + 36, height);
        plate.Size = new(Width, height - 46);
        ground.Node.LocalPosition = top - new Vector3(0, height / 2, 0);
        Tabs.Node.LocalPosition = top - new Vector3(0, 62, 0);
        list(top - new Vector3(0, Top, 0), height - Top - Bottom);
    }

    /// <param name="tap">Hears the number of a tab.</param>
    public static Node Build(out TabPanel panel, Action<int> tap, params ReadOnlySpan<LanguageKey> names)
    {
        panel = new();
        var tabs = TabRow.Build(out var row, default, 640, tap, names);
        panel.Tabs = row;
        var ground = Kit.Box(out panel.ground, "panel", default, default).With(Kit.Box(out panel.plate, "panel/plate", default, default));
        return new("Panel") { ground, tabs, panel };
    }
}
