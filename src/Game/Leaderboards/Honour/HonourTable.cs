namespace Laneway;

/// <summary>
/// A group under its levels of honour, the best on top. The player's own row never leaves: where its place is out of sight, it waits
/// at the edge.
/// </summary>
public sealed class HonourTable : Component
{
    /// <summary>From one row to the next, whatever it shows.</summary>
    public const float Distance = 109;
    readonly List<(Node Node, HornorRewardCell Cell)> TitleCell = [];
    readonly List<(Node Node, HornorRewardCell Cell)> OtherRankCell = [];
    ScrollView SrollPanel = null!;
    Panel window = null!;
    Sprite MyRankPos = null!;

    /// <summary>Keeps some room below the last row.</summary>
    Node end = null!;
    Node own = null!;
    HornorRewardCell MeCell = null!;
    float width;
    InfoBubble? bubble;
    bool isScoring;
    int usedTitles;
    int usedRows;
    float height;

    /// <param name="top">The middle of its upper edge.</param>
    /// <param name="height">Of the window through which it shows.</param>
    public void Fit(Vector3 top, float height)
    {
        Node.LocalPosition = top;
        SrollPanel.Fit(default, height);
        MoveToMe();
    }

    /// <summary>Places everything anew and goes to the player.</summary>
    /// <param name="bands">The levels from the best down; none for a plain list.</param>
    public void Fill(List<HornorRankInfo> runners, IReadOnlyList<RankReward> bands)
    {
        usedTitles = 0;
        usedRows = 0;
        height = 0;
        own.Active = false;
        MyRankPos.Node.Active = false;
        // nobody has run yet: the player waits below all levels
        var isIdle = runners is [{ score: 0 }];
        var level = 0;
        for (var place = 0; place < runners.Count && !isIdle; place++)
        {
            // the first is the champion whatever he has; nobody else is
            while (level < bands.Count && (place == 0 ? level == 0 : level == 1 || runners[place].score <= bands[level].max))
                AddTitle(bands[level], level++);
            runners[place].hornorlevel = $"{level}";
            AddRow(runners[place], place + 1);
        }
        while (level < bands.Count)
            AddTitle(bands[level], level++);
        if (isIdle)
            AddRow(runners[0], 1);
        for (var i = usedTitles; i < TitleCell.Count; i++)
            TitleCell[i].Node.Active = false;
        for (var i = usedRows; i < OtherRankCell.Count; i++)
            OtherRankCell[i].Node.Active = false;
        end.LocalPosition = new(0, -height, 0);
        SrollPanel.ContentChanged();
        MoveToMe();
    }

    void AddTitle(RankReward band, int level)
    {
        if (usedTitles == TitleCell.Count)
            TitleCell.Add((Hang(HornorRewardCell.BuildTitle(out var made, width, bubble)), made));
        var (node, cell) = TitleCell[usedTitles++];
        cell.Refresh(band, level);
        Place(node);
    }

    void AddRow(HornorRankInfo runner, int place)
    {
        if (runner.IsME && !own.Active)
        {
            own.Active = true;
            MeCell.Refresh(runner, place);
            Place(MyRankPos.Node);
            return;
        }
        if (usedRows == OtherRankCell.Count)
            OtherRankCell.Add((Hang(BuildRow(out var made)), made));
        var (node, cell) = OtherRankCell[usedRows++];
        cell.Refresh(runner, place);
        Place(node);
    }

    Node BuildRow(out HornorRewardCell cell) =>
        isScoring ? HornorRewardCell.BuildScoringRow(out cell, width, bubble) : HornorRewardCell.BuildRow(out cell, width, bubble);

    Node Hang(Node cell)
    {
        SrollPanel.Node.Add(cell);
        return cell;
    }

    void Place(Node node)
    {
        node.LocalPosition = new(0, -height - Distance / 2, 0);
        node.Active = true;
        height += Distance;
    }

    /// <summary>The player stands in the middle, as far as the list allows.</summary>
    void MoveToMe()
    {
        SrollPanel.Place = 0;
        var room = window.Window.Size.Y;
        var below = own.Active ? -MyRankPos.Node.LocalPosition.Y - room / 2 : 0;
        var most = Math.Max(0, height - room);
        SrollPanel.SpringTo(new(0, Math.Clamp(below, 0, most), 0), 6);
    }

    protected override void LateStep()
    {
        const float Half = Distance / 2;
        var place = SrollPanel.Node.LocalPosition.Y + MyRankPos.Node.LocalPosition.Y;
        own.LocalPosition = new(0, Math.Clamp(place, Half - window.Window.Size.Y, -Half), 0);
    }

    /// <param name="explains">What is tapped.</param>
    /// <param name="isScoring">Each place has a prize of its own.</param>
    public static Node Build(out HonourTable table, float width, bool explains = false, bool isScoring = false)
    {
        table = new() { width = width, isScoring = isScoring };
        var node = new Node("Honours");
        if (explains)
            node.Add(InfoBubble.Build(out table.bubble));
        var marker = Kit.Box(out table.MyRankPos, "", default, new(width, Distance));
        var start = Kit.Box("", default, default);
        var row = table.BuildRow(out table.MeCell);
        table.end = Kit.Box("", default, default);
        table.own = new Node("Own") { new Panel { Depth = 2 } }.With(row);
        node.Add(Kit.Scroll(out table.SrollPanel, out table.window, default, new(width), start, table.end, marker));
        table.SrollPanel.RestEvery = Distance;
        return node.With(table.own).With(table);
    }
}
