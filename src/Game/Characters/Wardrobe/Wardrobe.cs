namespace Laneway;

/// <summary>
/// Where runners and boards are chosen: one on a podium between its neighbours, all in a list, what it can do, and one button.
/// </summary>
public sealed partial class Wardrobe : Component
{
    /// <summary>Between the podium and the name.</summary>
    public const float Room = 465;

    /// <summary>The same below a clock.</summary>
    public const float RoomBelowClock = Room - 50;
    const float SlideSeconds = .3f;
    const int RowHeight = 112;

    /// <summary>So many rows and tiles in a row are in sight beside a wide stage.</summary>
    const int Sight = 6;
    readonly List<OverlayIndex> tiles = [];
    readonly List<Node> sides = [];
    Node middle = null!;
    Node list = null!;
    Grid row = null!;
    ScrollView view = null!;

    /// <summary>Rows are as high as their distance, so that no part of another one is seen above or below.</summary>
    Sprite rows = null!;
    QualityBadge badge = null!;
    Label title = null!;

    /// <summary>Where the list stood when its tiles got their pictures.</summary>
    Vector3? looked;

    /// <summary>All have room at once: they stand in the middle, and twice as large in a wide window.</summary>
    public bool IsSmall { private get; init; }

    /// <summary>Makes what a tile shows.</summary>
    public required Func<Node> picture;

    /// <summary>A tile comes into sight, and needs its picture.</summary>
    public Action<OverlayIndex>? seen;

    /// <summary>The player wants to see the one at this place, or taps it once more.</summary>
    public required Action<int> chosen;

    /// <summary>How far from the podium the neighbours stand.</summary>
    public static IReadOnlyList<int> Away { get; } = [-2, -1, 1, 2];

    /// <summary>The tiles in use.</summary>
    public IEnumerable<OverlayIndex> Tiles => tiles.Take(Count);
    public int Count { get; private set; }

    /// <summary>Who stands on the podium.</summary>
    public int Place { get; private set; }

    /// <summary>Has so many tiles.</summary>
    public void Fill(int count)
    {
        Count = count;
        while (tiles.Count < count)
        {
            var place = tiles.Count;
            list.Add(OverlayIndex.Build(out var tile, picture(), _ => chosen(place)));
            tile.index = place;
            tile.isOneOfMany = true;
            tiles.Add(tile);
        }
        foreach (var tile in tiles)
        {
            tile.Node.Active = tile.index < count;
            tile.isSeen = false;
        }
        Stretch();
    }

    void Stretch()
    {
        row.Arrange();
        rows.Size = view.CanMoveY ? new(1, RowHeight * ((Count + Sight - 1) / Sight)) : default;
        view.ContentChanged();
        looked = null;
    }

    protected override void LateStep()
    {
        const float Soon = 130;
        if (looked == view.Node.LocalPosition)
            return;
        looked = view.Node.LocalPosition;
        var window = view.Panel.Window;
        for (var i = 0; i < Count; i++)
        {
            var tile = tiles[i];
            var way = Vector2.Abs((list.LocalPosition + tile.Node.LocalPosition).AsVector2() - window.Center) - window.Size / 2;
            if (tile.isSeen || way.X > Soon || way.Y > Soon)
                continue;
            tile.isSeen = true;
            seen?.Invoke(tile);
        }
    }

    /// <summary>Goes to somebody; the others move up.</summary>
    public void Center(int place, bool immediately = false)
    {
        var way = Math.Clamp(place - Place, -1, 1);
        Place = place;
        foreach (var tile in tiles)
            tile.IsChosen = tile.index == place;
        Reveal(immediately);
        StopRoutines();
        if (immediately || way == 0)
            Arrange(0);
        else
            StartRoutine(myTween.RealtimeTo(SlideSeconds, 0, 1, share => Arrange(way * (1 - Ease.Out(share)))));
    }

    /// <param name="quality">1 is the best, 4 an ordinary one.</param>
    public void Name(string name, int quality)
    {
        title.Text = name;
        badge.Show(quality);
    }

    void Swipe(SwipeDir way)
    {
        var place = Place + way switch { SwipeDir.Left => 1, SwipeDir.Right => -1, _ => 0 };
        if (place != Place && place >= 0 && place < Count)
            chosen(place);
    }

    /// <summary>Brings the tile to the middle of the list.</summary>
    void Reveal(bool immediately)
    {
        if (Place >= tiles.Count)
            return;
        var place = view.Node.ToLocal(tiles[Place].Node.Position);
        var way = view.Panel.Window.Center - new Vector2(place.X, place.Y);
        var bounds = view.Bounds;
        var window = view.Panel.Window;
        // not beyond the ends
        way = new(
            view.CanMoveX ? Math.Clamp(way.X, Math.Min(0, window.Max.X - bounds.Max.X), Math.Max(0, window.Min.X - bounds.Min.X)) : 0,
            view.CanMoveY ? Math.Clamp(way.Y, Math.Min(0, window.Max.Y - bounds.Max.Y), Math.Max(0, window.Min.Y - bounds.Min.Y)) : 0);
        if (immediately)
            view.MoveRelative(view.OnRow(view.Node.LocalPosition + new Vector3(way, 0)) - view.Node.LocalPosition);
        else
            view.SpringTo(view.Node.LocalPosition + new Vector3(way, 0), 10);
    }

    /// <param name="slide">How many places all still have to go.</param>
    void Arrange(float slide)
    {
        Put(middle, slide, 1 / 34f);
        for (var i = 0; i < sides.Count; i++)
        {
            var place = Place + Away[i];
            sides[i].Active = place >= 0 && place < Count;
            Put(sides[i], Away[i] + slide, 1);
        }
    }

    static void Put(Node figure, float place, float scale)
    {
        var away = Math.Abs(place);
        var x = away < 1 ? 246 * away : 56 + 190 * away;
        var size = away < 1 ? 34 - 12 * away : 25 - 3 * away;
        figure.LocalPosition = new(Math.Sign(place) * x, 26 * Math.Min(1, away), 0);
        figure.LocalScale = new(size * scale);
    }
}
