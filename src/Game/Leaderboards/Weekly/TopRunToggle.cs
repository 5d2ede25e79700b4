/*
 * Draws a tab whose click only runs the given action; its look changes through Toggle alone.
 * RankToggles calls Toggle on both tabs together, so that one is chosen and the other pale.
 */
namespace Laneway;

/// <summary>One of the tabs above a ranking.</summary>
public sealed class TopRunToggle : Component
{
    static readonly TextStyle pale = TextStyle.Dark with { Color = TextStyle.Soft.Color };

    public required Sprite on_bg;
    public required Label titleLbl;

    public void Toggle(bool isChosen) => (on_bg.Name, titleLbl.Style) = isChosen ? ("tab/chosen", TextStyle.Loud) : ("tab", pale);

    /// <summary>
    /// The tab starts out pale, so somebody must call Toggle for the one that is chosen at first.
    /// </summary>
    public static Node Build(out TopRunToggle toggle, string name, LanguageKey text, Vector3 at, float width, Action choose)
    {
        var tab = Kit.Box(out var ground, "tab", at, new(width, 60));
        tab.Name = name;
        tab.Add(Kit.Text(text, default, 27, pale, width - 30));
        toggle = new() { on_bg = ground, titleLbl = tab.GetBelow<Label>(hidden: true)! };
        return tab.With(new HitBox { Click = _ => choose(), Lead = -1 }).With(toggle);
    }
}
