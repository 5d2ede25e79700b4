namespace Laneway;

/// <summary>
/// A page with what an event is about above, and its ladder below. In a wide window the ladder stands on the right, in full height.
/// </summary>
/// <param name="hero">Drawn around its middle.</param>
/// <param name="heroHeight">As it stands in a tall window.</param>
/// <param name="foot">The room that the page keeps at its lower edge.</param>
/// <param name="note">Lies over the end of what is seen of the ladder.</param>
public sealed class LadderPage(Node hero, float heroHeight, ScrollView ladder, Panel window, float foot = 122, Node? note = null) : Component
{
    const float Header = 109;
    const float Gap = 12;
    const float Columns = 2.6f;
    const float Grown = 2;
    Canvas canvas = null!;

    protected override void TurnedOn()
    {
        canvas = Node.GetAbove<Canvas>()!;
        canvas.Resized += Fit;
        Fit();
    }

    protected override void TurnedOff() => canvas.Resized -= Fit;

    void Fit()
    {
        var isWide = canvas.ActiveWidth > Columns * Canvas.Width;
        var (top, bottom) = (canvas.ActiveHeight / 2 - Header, foot - canvas.ActiveHeight / 2);
        hero.LocalScale = new(isWide ? Grown : 1);
        hero.LocalPosition = isWide ? new(-Kit.Column / 2, (top + bottom) / 2, 0) : new(0, top - Gap - heroHeight / 2, 0);
        var place = ladder.Place;
        var upper = isWide ? top : top - 2 * Gap - heroHeight;
        window.ClipOffset = default;
        window.Clip = new(new(0, (bottom - upper) / 2), new(Canvas.Width, upper - bottom));
        ladder.Node.LocalPosition = new(isWide ? Kit.Column : 0, upper, 0);
        note?.LocalPosition = new(ladder.Node.LocalPosition.X, bottom + 40, 0);
        ladder.ContentChanged();
        ladder.Place = place;
    }
}
