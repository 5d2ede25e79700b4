namespace Laneway;

/// <summary>A list whose rows are of several kinds, each with its own height and cells that take turns.</summary>
public sealed class ScrollViewRecyclel : ScrollView
{
    static readonly Vector3 away = new(0, 100_000, 0);

    /// <summary>How long a row of each kind is.</summary>
    public required float[] _itemSizes;

    /// <summary>Writes into a cell: its kind, and the how many-th row of this kind it shows.</summary>
    public Action<int, int, Node>? OnRefreshUI;

    /// <summary>The kind of each row.</summary>
    readonly List<int> _containers = [];
    readonly Dictionary<int, List<Node>> _items = [];
    Vector3 _originPos;
    int _lastIndex;

    public override Area Bounds
    {
        get
        {
            var length = Start(_containers.Count);
            return CanMoveY ? Area.Between(new(-270, -length), new(270, 0)) : Area.Between(new(0, -270), new(length, 270));
        }
    }

    public void InitOriginPos(Vector3 place) => _originPos = place;

    /// <summary>Adds a row, and the cell that shows it for now.</summary>
    public void AddItem(int kind, Node? cell = null)
    {
        _containers.Add(kind);
        if (cell is not null)
        {
            Pool(kind).Add(cell);
            PlaceItem(cell, _containers.Count - 1);
        }
        ContentChanged();
    }

    public void Reset()
    {
        _containers.Clear();
        _items.Clear();
        _lastIndex = 0;
    }

    public override void MoveRelative(Vector3 delta)
    {
        base.MoveRelative(delta);
        var way = Node.LocalPosition - _originPos;
        var first = RowBefore((int)(CanMoveY ? way.Y : -way.X));
        if (first == _lastIndex)
            return;
        _lastIndex = first;
        Span<int> numbers = stackalloc int[_itemSizes.Length];
        foreach (var kind in _containers[..first])
            numbers[kind]++;
        Span<int> taken = stackalloc int[_itemSizes.Length];
        for (var row = first; row < _containers.Count; row++)
        {
            var kind = _containers[row];
            if (taken[kind] == Pool(kind).Count)
                continue;
            var cell = Pool(kind)[taken[kind]++];
            PlaceItem(cell, row);
            OnRefreshUI.Raise((kind, number: numbers[kind]++, cell), static (fill, row) => fill(row.kind, row.number, row.cell));
        }
        // near the end there are more cells than rows
        for (var kind = 0; kind < taken.Length; kind++)
            for (var i = taken[kind]; i < Pool(kind).Count; i++)
                Pool(kind)[i].LocalPosition = away;
    }

    /// <summary>One row above the first in sight.</summary>
    int RowBefore(int offset)
    {
        var row = 0;
        while (row < _containers.Count && Start(row + 1) < offset)
            row++;
        return Math.Max(0, row - 1);
    }

    List<Node> Pool(int kind) => _items.TryGetValue(kind, out var pool) ? pool : _items[kind] = [];

    float Start(int row)
    {
        var start = 0f;
        for (var i = 0; i < row; i++)
            start += _itemSizes[_containers[i]];
        return start;
    }

    void PlaceItem(Node cell, int row)
    {
        var middle = Start(row) + _itemSizes[_containers[row]] / 2;
        cell.LocalPosition = CanMoveY ? new(0, -middle, 0) : new(middle, 0, 0);
    }
}
