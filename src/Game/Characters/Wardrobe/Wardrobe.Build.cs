/*
 * Puts the wardrobe's screen together: a stage with the podium, a list that scrolls, and a desk
 * with the button. Build fills the fields that the rest of the class works with, so it has to come
 * before Fill, Center and Name. Its local Fit, handed to Arranged, places the same nodes for a
 * wide or a narrow window: the list runs down beside the stage in the one and across below it in
 * the other.
 */
namespace Laneway;

public sealed partial class Wardrobe
{
    /// <param name="middle">Where the chosen one stands.</param>
    /// <param name="sides">His neighbours, in the order of <see cref="Away"/>, one unit of theirs large.</param>
    /// <param name="deck">What stands above the button, in units from the middle of the panel.</param>
    /// <param name="more">Other things on the stage, in units from the podium.</param>
    public static Node Build(
        Wardrobe wardrobe, string name, UIBaseScreen screen, LanguageKey title, Node tabs, Node middle, ReadOnlySpan<Node> sides, Node deck,
        Node button, params ReadOnlySpan<Node> more)
    {
        var rays = Kit.Box(out var light, "rays", new(0, 240, 0), new(1500));
        light.Color = Tint.Of(0xFFFFFF, .3f);
        wardrobe.middle = middle;
        // Arrange pairs each neighbour with the entry of Away at the same index, so more than four
        // would run past its end.
        wardrobe.sides.AddRange(sides);
        var drag = new UIDrag();
        drag.onHandleDir += wardrobe.Swipe;
        var stage = new Node("Stage")
        {
            rays,
            new Node("Swipe", new(0, 230, 0))
            {
                new HitBox { Size = new(Canvas.Width, 520), Click = _ => wardrobe.chosen(wardrobe.Place) }, drag,
            },
            Kit.Box("podium/sky", new(0, -10, 0), new(370, 104)),
        }.With(sides).With(middle).With(Title(wardrobe)).With(more);
        var window = new Panel { Depth = 1 };
        wardrobe.view = new();
        var view = wardrobe.view;
        wardrobe.list = new("Faces") { (wardrobe.row = new() { Cell = new(110, RowHeight) }) };
        var list = wardrobe.list;
        var ground = Kit.Box(out wardrobe.rows, "", new(0, Sight * RowHeight / 2, 0), default);
        // Hangs from its top edge, which lies at 6 * 112 / 2 = 336, the upper end of the wide
        // window; more rows make it grow downwards.
        wardrobe.rows.Pivot = new(.5f, 1);
        var strip = new Node("List") { window, view, ground, list };
        var desk = new Node("Desk") { Kit.Panel(default, new(680, 300), 26), deck, button };
        var header = Kit.Header(out var back, title);
        back.Click = static _ => UIFooterHandler.OnClickLeave();
        return Kit.Screen(name, screen, stage, strip, desk, header, Kit.Foot(tabs)).With(wardrobe).With(new Arranged(Fit));

        void Fit(bool isWide)
        {
            // back to where the list begins
            view.Halt();
            // Undoes the scrolling in x and y, since an offset from one direction means nothing in
            // the other.
            view.MoveRelative(-new Vector3(view.Node.LocalPosition.X, view.Node.LocalPosition.Y, 0));
            window.ClipOffset = default;
            stage.LocalPosition = isWide ? new(-370, -310, 0) : Canvas.At(360, 656);
            stage.LocalScale = new(isWide ? 1.5f : 1);
            desk.LocalPosition = new(isWide ? Kit.Column : 0, -344, 0);
            strip.LocalPosition = isWide ? new(Kit.Column, 162, 0) : Canvas.At(360, 768);
            var isSmall = wardrobe.IsSmall;
            var isGrown = wardrobe.IsSmall && isWide;
            // Half of the five steps between six tiles: 5 * 110 / 2 = 275 to the left and, when
            // wide, 5 * 112 / 2 = 280 up to the first row.
            list.LocalPosition = isSmall ? default : new(-275, isWide ? (Sight - 1) * RowHeight / 2 : 0, 0);
            list.LocalScale = new(isGrown ? 2 : 1);
            wardrobe.row.Centered = isSmall;
            window.Clip = new(default, isWide ? new(700, Sight * RowHeight) : new(760, 124));
            wardrobe.row.Columns = isGrown ? 3 : isWide ? Sight : 0;
            // Set before Stretch and Reveal, which both read these: Reveal moves along a free axis
            // alone.
            view.CanMoveX = !isWide;
            view.CanMoveY = isWide;
            view.RestEvery = isWide ? RowHeight : 0;
            wardrobe.Stretch();
            // Comes after Stretch, as it needs the new tile positions and bounds; before the first
            // Fill there is no tile, and it returns at once.
            wardrobe.Reveal(immediately: true);
        }
    }

    /// <summary>
    /// Also sets the badge and title fields, which Name writes to later.
    /// </summary>
    static Node Title(Wardrobe wardrobe)
    {
        var badge = QualityBadge.Build(out wardrobe.badge, default);
        var text = Kit.Text(out wardrobe.title, default, 54, room: 430);
        return new("Name", new(0, 508, 0)) { badge, text, new Row(wardrobe.badge.Face, wardrobe.title, 16) };
    }
}
