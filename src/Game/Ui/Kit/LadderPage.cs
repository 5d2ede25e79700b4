namespace Laneway;

/// <summary>
/// A page with what it is about above, a list below it, and at its foot what the player can do. In a wide window the list stands on
/// the right, in full height, and the foot below the other part.
/// </summary>
/// <param name="hero">Drawn around its middle.</param>
/// <param name="heroHeight">As it stands in a tall window.</param>
/// <param name="list">Puts the list below the middle of its upper edge, with this height.</param>
/// <param name="foot">Buttons in one place, of which one shows, or none.</param>
/// <param name="bar">The height of the tabs along the lower edge.</param>
/// <param name="column">The width that the list has in a wide window.</param>
public sealed class LadderPage(
    Node hero, float heroHeight, Action<Vector3, float> list, Node? foot = null, float bar = 0, float column = Kit.Column) : Component
{
    const float Header = 109;
    const float Gap = 12;
    const float HeroWidth = 672;
    const float Aside = 68;
    const float FootHeight = 112;
    const float AboveFoot = 36;
    const float BelowFoot = 34;
    Canvas canvas = null!;

    protected override void TurnedOn()
    {
        canvas = Node.GetAbove<Canvas>()!;
        canvas.Resized += Fit;
        Fit();
    }

    protected override void TurnedOff() => canvas.Resized -= Fit;

    /// <summary>To be called when the foot has come or gone.</summary>
    public void Fit()
    {
        // a window that has become narrow may just have taken the page away
        if (!Node.ActiveInTree)
            return;
        var top = canvas.ActiveHeight / 2 - Header;
        var bottom = bar - canvas.ActiveHeight / 2;
        var room = foot?.Children.Any(static button => button.Active) == true ? FootHeight : 0;
        var grown = canvas.IsWide ? (3 * Kit.Column - column - 2 * Aside) / HeroWidth : 1;
        hero.LocalScale = new(grown);
        if (canvas.IsWide)
        {
            room += room > 0 ? AboveFoot : 0;
            hero.LocalPosition = new(-column / 2, (top + bottom + room) / 2, 0);
            foot?.LocalPosition = hero.LocalPosition - new Vector3(0, heroHeight * grown / 2 + AboveFoot + FootHeight / 2, 0);
            list(new((3 * Kit.Column - column) / 2, top, 0), top - bottom);
            return;
        }
        hero.LocalPosition = new(0, top - Gap - heroHeight / 2, 0);
        foot?.LocalPosition = new(0, bottom + BelowFoot + FootHeight / 2, 0);
        top -= 2 * Gap + heroHeight;
        list(new(0, top, 0), top - bottom - (room > 0 ? room + BelowFoot + Gap : 0));
    }
}
