namespace Laneway;

/// <summary>A list of any length that makes do with a fixed number of cells; the first rows may be higher than the others.</summary>
public class ScrollViewRecycle<TCell, TItem> : ScrollView
    where TCell : Component
{
    /// <summary>Rows of the first height.</summary>
    public int topCount;
    public int topCellHeight;

    /// <summary>Further cells that take turns below them.</summary>
    public int elseCount;
    public int cellHeight;

    int _currentCellCount;
    int _lastIndex;

    /// <summary>The cells; the item at place i is always shown by cell i modulo their number.</summary>
    public TCell?[] _monos { get; private set; } = [];

    /// <summary>What the list shows, in order.</summary>
    public TItem[] _orders { get; private set; } = [];

    int Ring => topCount + elseCount;

    public override Area Bounds =>
        _currentCellCount == 0 ? default : Area.Between(new(-50, Top(_currentCellCount)), new(50, 0));

    /// <summary>Begins a list of this length; returns how many cells it needs.</summary>
    public int Init(int itemCount)
    {
        _currentCellCount = itemCount;
        _orders = new TItem[itemCount];
        _monos = new TCell?[Math.Min(itemCount, Ring)];
        ContentChanged();
        return _monos.Length;
    }

    public void InitCell(TCell cell, int slot)
    {
        if (slot >= _currentCellCount)
            return;
        _monos[slot] = cell;
        Put(cell, slot);
    }

    /// <summary>Fills the cells anew, wherever the list stands.</summary>
    public void ResetCell()
    {
        _lastIndex = First;
        for (var index = _lastIndex; index < _lastIndex + Ring; index++)
            if (_monos.ElementAtOrDefault(index % Ring) is { } cell)
            {
                cell.Node.Active = index < _currentCellCount;
                if (!cell.Node.Active)
                    continue;
                Put(cell, index);
                RefreshUI(index % Ring, _orders[index]);
            }
    }

    /// <summary>Writes an item into a cell.</summary>
    protected virtual void RefreshUI(int slot, TItem item) { }

    public override void MoveRelative(Vector3 delta)
    {
        base.MoveRelative(delta);
        if (First != _lastIndex)
            ResetCell();
    }

    /// <summary>The first row that has a cell; a list that has become shorter fills its cells from the end.</summary>
    int First => Math.Min(IndexAt((int)-Panel.Window.Max.Y), Math.Max(0, _currentCellCount - Ring));

    /// <summary>The row that stands at the window's upper edge.</summary>
    int IndexAt(int offset) =>
        offset < 0 ? 0
        : offset > topCount * topCellHeight ? topCount + (offset - topCount * topCellHeight) / Math.Max(cellHeight, 1)
        : offset / Math.Max(topCellHeight, 1);

    /// <summary>Where a row begins.</summary>
    float Top(int index) => -Math.Min(index, topCount) * topCellHeight - Math.Max(0, index - topCount) * cellHeight;

    void Put(TCell cell, int index) => cell.Node.LocalPosition = new(0, (Top(index) + Top(index + 1)) / 2, 0);
}
