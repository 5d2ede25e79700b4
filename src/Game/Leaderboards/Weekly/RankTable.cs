namespace Laneway;

/// <summary>A ranking of any length: the three best on their steps, the others in rows under what their places win.</summary>
public sealed class RankTable : Component
{
    /// <summary>They stand above the list.</summary>
    const int Winners = 3;
    const int Header = 0;
    const int Row = 1;

    /// <summary>So many rows do for any list: those in sight of the tallest window, and some more.</summary>
    const int topRunCellCachedCount = 13;

    readonly List<(Node Node, RankRewardCell Cell)> headers = [];
    readonly List<(Node Node, TopRunCell Cell)> rows = [];
    List<TopRun> runs = [];
    GlobalScrollView.RankReward[] rewards = [];

    public required ScrollViewRecyclel scrollView;
    public required WinnersStand winners;
    public required float width;

    /// <summary>Lets the rows come one after another.</summary>
    public UIAnimatorController? turns;

    protected override void Wake() => scrollView.OnRefreshUI = OnRefreshUI;

    protected override void TurnedOn() => ServerManager.Instance.RegisterOnPlayerNameChange(RefreshMe);

    protected override void TurnedOff() => ServerManager.Instance.UnregisterOnPlayerNameChange(RefreshMe);

    /// <param name="runs">The best first.</param>
    /// <param name="rewards">Without gaps; none when there is nothing to win.</param>
    public void Fill(List<TopRun> runs, GlobalScrollView.RankReward[] rewards)
    {
        // rows that come into sight on the way up still show the list before
        scrollView.Place = 0;
        this.runs = runs;
        this.rewards = [.. rewards.Where(static reward => reward.max is 0 or > Winners)];
        winners.Show(runs, rewards);
        scrollView.Reset();
        var next = 0;
        var above = 0f;
        var length = 0f;
        for (var place = Winners; place < runs.Count; place++)
        {
            if (next < this.rewards.Length && place + 1 >= this.rewards[next].min)
            {
                AddHeader(next++);
                length += RankCell.Height;
            }
            if (runs[place].IsMe)
                above = length;
            scrollView.AddItem(Row, RowFor(place));
            length += RankCell.Height;
        }
        for (var i = next; i < headers.Count; i++)
            headers[i].Node.Active = false;
        for (var i = Math.Max(0, runs.Count - Winners); i < rows.Count; i++)
            rows[i].Node.Active = false;
        GoTo(above, length);
        turns?.Follow(scrollView.Node);
    }

    /// <summary>A picture has come.</summary>
    public void RefreshImages() => rows.ForEach(static row => row.Cell.RefreshImage());

    /// <summary>The player has another name.</summary>
    void RefreshMe()
    {
        winners.RefreshNames(runs);
        foreach (var (_, cell) in rows)
            if (cell.data is { IsMe: true } me)
                cell.RefreshUI(me);
    }

    void AddHeader(int i)
    {
        if (i == headers.Count)
            headers.Add(InstantCell<RankRewardCell>(RankRewardCell.Build(width)));
        headers[i].Cell.RefreshUI(rewards[i]);
        scrollView.AddItem(Header, Shown(headers[i].Node));
    }

    /// <summary>None for places that wait until another row has left the window.</summary>
    Node? RowFor(int place)
    {
        var i = place - Winners;
        if (i >= topRunCellCachedCount)
            return null;
        if (i == rows.Count)
            rows.Add(InstantCell<TopRunCell>(TopRunCell.Build(width)));
        rows[i].Cell.RefreshUI(runs[place]);
        return Shown(rows[i].Node);
    }

    /// <summary>The player has his neighbours above and below him.</summary>
    void GoTo(float above, float length)
    {
        var window = scrollView.Panel.Window.Size.Y;
        scrollView.MoveRelative(new(0, Math.Clamp(above + (RankCell.Height - window) / 2, 0, Math.Max(0, length - window)), 0));
        scrollView.Rest();
    }

    void OnRefreshUI(int kind, int number, Node cell)
    {
        if (kind == Header)
            cell.GetBelow<RankRewardCell>()!.RefreshUI(rewards[number]);
        else
            cell.GetBelow<TopRunCell>()!.RefreshUI(runs[Winners + number]);
    }

    (Node, T) InstantCell<T>(Node node)
        where T : RankCell
    {
        var row = node.Rises(scrollView.Panel.Depth);
        scrollView.Node.Add(row);
        return (row, node.Get<T>()!);
    }

    static Node Shown(Node node)
    {
        node.Active = true;
        return node;
    }
}
