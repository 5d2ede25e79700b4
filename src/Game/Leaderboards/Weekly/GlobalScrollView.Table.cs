/*
 * Lays out topRunList: the first three go to the winners' stand, the others become rows under a
 * header for each range of rewards. FillTable registers the items in order, RowFor gives cells to
 * the first of them, and OnRefreshUI refills a cell when the scroll view uses it for another item.
 * Cells are kept in headers and rows from one fill to the next, so a shorter list switches off
 * what it does not need.
 */
namespace Laneway;

public sealed partial class GlobalScrollView
{
    /// <summary>They stand above the list.</summary>
    const int Winners = 3;
    const int Header = 0;
    const int Row = 1;

    /// <summary>What the places of a week win, without gaps.</summary>
    /// <param name="max">0 for all below.</param>
    public sealed record RankReward(int min, int max, int coinReward, int keyReward);

    /// <summary>
    /// Ranges count places from 1 and follow each other without overlap. Listed drops the first
    /// two, which end within the winners, so the first header is for 4 to 10.
    /// </summary>
    public static readonly RankReward[] rankRewards =
        [new(1, 1, 10000, 20), new(2, 3, 5000, 10), new(4, 10, 3000, 5), new(11, 50, 1500, 0), new(51, 100, 500, 0)];

    readonly List<(Node Node, RankRewardCell Cell)> headers = [];
    readonly List<(Node Node, TopRunCell Cell)> rows = [];

    public required ScrollViewRecyclel scrollView;
    public required WinnersStand winners;

    /// <summary>So many rows do for a list of any length: those in sight and some more.</summary>
    public required int topRunCellCachedCount;
    public required float width;

    static IEnumerable<RankReward> Listed => rankRewards.Where(static reward => reward.max > Winners);

    protected override void Wake() => scrollView.OnRefreshUI = OnRefreshUI;

    void FillTable()
    {
        if (topRunList.Count == 0)
            return;
        winners.Show(topRunList);
        // GoTo moves relative to where the list stands, so each fill starts from the top.
        scrollView.Place = 0;
        scrollView.Reset();
        // place is an index from 0, while min and max count from 1. With 12 runners the header for
        // 4 to 10 gets indexes 3 to 9, the one for 11 to 50 gets 10 and 11, and the last header is
        // left out.
        var (usedHeaders, place, above) = (0, Winners, 0f);
        foreach (var reward in Listed.Where(reward => reward.min <= topRunList.Count))
        {
            if (usedHeaders == headers.Count)
                headers.Add(Cell<RankRewardCell>(RankRewardCell.Build(width)));
            headers[usedHeaders].Cell.RefreshUI(reward);
            scrollView.AddItem(Header, Shown(headers[usedHeaders++].Node));
            for (; place < Math.Min(reward.max, topRunList.Count); place++)
            {
                // usedHeaders already includes the header of this range: the eleventh runner has
                // seven rows and two headers above him. For a winner above stays 0, which leaves
                // the list at its top.
                if (topRunList[place].IsMe)
                    above = (place - Winners) * TopRunCell.Height + usedHeaders * RankRewardCell.Height;
                scrollView.AddItem(Row, RowFor(place));
            }
        }
        for (var i = usedHeaders; i < headers.Count; i++)
            headers[i].Node.Active = false;
        // place has stopped at the end of the list, so these rows are left over from a longer one.
        for (var i = place - Winners; i < rows.Count; i++)
            rows[i].Node.Active = false;
        GoTo(above);
    }

    /// <summary>None for places that have to wait for a cell that scrolls out of sight.</summary>
    Node? RowFor(int place)
    {
        var i = place - Winners;
        if (i >= topRunCellCachedCount)
            return null;
        // FillTable asks for places in ascending order, so i is at most one past the last row and
        // one new cell is enough.
        if (i == rows.Count)
            rows.Add(Cell<TopRunCell>(TopRunCell.Build(width)));
        rows[i].Cell.RefreshUI(topRunList[place]);
        return Shown(rows[i].Node);
    }

    /// <summary>The player has his neighbours above and below him.</summary>
    void GoTo(float above)
    {
        var window = scrollView.Panel.Window.Size.Y;
        var most = Math.Max(0, scrollView.Bounds.Size.Y - window);
        // Puts the middle of the row in the middle of the window. With a row of 106, a window of
        // 582 and 954 above, the list moves by 954 - 238 = 716, unless its end comes sooner.
        scrollView.MoveRelative(new(0, Math.Clamp(above + (TopRunCell.Height - window) / 2, 0, most), 0));
    }

    /// <summary>
    /// number counts within its kind, so row 0 is index 3 of topRunList. A row beyond the end of
    /// the list is left as it is.
    /// </summary>
    void OnRefreshUI(int kind, int number, Node cell)
    {
        if (kind == Header)
            cell.Get<RankRewardCell>()!.RefreshUI(Listed.ElementAt(number));
        else if (Winners + number < topRunList.Count)
            cell.Get<TopRunCell>()!.RefreshUI(topRunList[Winners + number]);
    }

    (Node, T) Cell<T>(Node node)
        where T : RankCell
    {
        scrollView.Node.Add(node);
        return (node, node.Get<T>()!);
    }

    /// <summary>
    /// A cell that is used again may have been switched off by a shorter list.
    /// </summary>
    static Node Shown(Node node)
    {
        node.Active = true;
        return node;
    }
}
