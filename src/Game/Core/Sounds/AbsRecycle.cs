namespace Laneway;

/// <summary>A stock of things that are used for a moment: none is made as long as another lies idle.</summary>
public abstract class AbsRecycle<T> : Component
    where T : AbsRecycleItem
{
    /// <summary>The most that are there at a time.</summary>
    public int max = 20;

    protected readonly List<T> recycleItems = [];

    protected abstract T NewRecycleItem();

    /// <summary>One in use; null while all are busy.</summary>
    public T? Retain()
    {
        var item = recycleItems.Find(static item => !item.IsUsing);
        if (item is null && recycleItems.Count < max)
            recycleItems.Add(item = NewRecycleItem());
        item?.Retain();
        return item;
    }

    /// <summary>Makes all at once, so that none is made during a run.</summary>
    public void WarmUp()
    {
        while (recycleItems.Count < max)
            recycleItems.Add(NewRecycleItem());
    }
}
