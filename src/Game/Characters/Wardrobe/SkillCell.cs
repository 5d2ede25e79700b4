/*
 * Lays an icon and words side by side in a cell of a given width. Build makes the sprites and
 * labels once, with sizes that are only a start; Show then places them from the left edge and
 * width it is given, so it can be called again for other contents.
 */
namespace Laneway;

/// <summary>What somebody or something can do: an icon and a few words.</summary>
public sealed class SkillCell : Component
{
    public required Sprite ground;
    public required Sprite icon;
    public required Label text;
    public required Label title;

    /// <param name="left">Where it begins.</param>
    /// <param name="title">Above the words, where there is room for both.</param>
    public void Show(string icon, string text, float left, float width, LanguageKey title = LanguageKey.NULL)
    {
        var hasTitle = title != LanguageKey.NULL;
        // At a width of 298 the icon keeps its 74; below about 176 it shrinks, and 150 gives 63.
        var picture = Math.Min(74, width * .42f);
        Node.Active = true;
        Node.LocalPosition = Node.LocalPosition with { X = left + width / 2 };
        ground.Size = ground.Size with { X = width };
        this.icon.Name = "icon/" + icon;
        this.icon.Size = new(picture);
        this.icon.Node.LocalPosition = new(12 + picture / 2 - width / 2, 3, 0);
        this.text.Node.LocalPosition = new(22 + picture - width / 2, hasTitle ? -12 : 3, 0);
        this.text.Text = text;
        this.text.Lines = hasTitle ? 1 : 2;
        this.text.MayBreak = true;
        // 22 before the words and 14 after them: a cell of 298 leaves 188.
        this.text.Size = new(width - picture - 36, 0);
        this.title.Node.LocalPosition = new(22 + picture - width / 2, 22, 0);
        this.title.Text = hasTitle ? Strings.Get(title) : "";
        this.title.Size = this.text.Size;
        // Measured once the sizes are set: words that break below a title, or a title too wide,
        // lay all out again without it. That pass has no title, so it cannot repeat.
        if (hasTitle && (this.text.Layout.Lines.Count > 1 || !this.title.Layout.Fits))
            Show(icon, text, left, width);
    }

    public static Node Build(out SkillCell skill)
    {
        var cell = Kit.Box(out var ground, "cell", default, new(298, 100));
        var picture = Kit.Icon(out var icon, "burst", default, 74);
        var words = Kit.Text(out var text, default, 27, TextStyle.Dark, 186, 2, 0);
        var heading = Kit.Text(out var title, default, 23, TextStyle.Soft, 186, align: 0);
        return cell.With([picture, words, heading]).With(skill = new() { ground = ground, icon = icon, text = text, title = title });
    }
}
