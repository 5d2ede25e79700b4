namespace Engine;

/// <summary>What keys find among the boxes.</summary>
partial class HitList
{
    /// <summary>A way to the side counts so much more than one ahead.</summary>
    const float Aside = 2;

    /// <summary>In half heights of the picture: buttons whose middles differ by less stand in one line.</summary>
    const float Line = .06f;

    public Panel? Lifted;

    bool HasLifted => Lifted is { IsOn: true };

    /// <summary>
    /// The button is in the picture, and nothing covers it. One that only the window of its list hides counts as free: the list can follow.
    /// </summary>
    public bool IsFree(HitBox box)
    {
        if (!box.IsOn || !box.Hears || !IsReached(box.Node))
            return false;
        var place = box.Place.Center;
        return (Math.Abs(place.Y) < 1 && Top(place) == box) || (ListOf(box) is { } list && !list.IsInSight(place) && IsOpen(list));
    }

    public bool IsInSight(HitBox box) => Top(box.Place.Center) == box;

    public bool HasButton()
    {
        Settle();
        foreach (var box in boxes)
            if (IsButton(box) && IsFree(box))
                return true;
        return false;
    }

    /// <summary>The one that Enter presses when the player has chosen none; never a price.</summary>
    public HitBox? Leading()
    {
        Settle();
        HitBox? best = null;
        foreach (var box in boxes)
            if (box.Lead > (HasLifted ? HitBox.OutOfUse : 0) && (best is null || IsBefore(box, best)) && !box.Costs && IsFree(box))
                best = box;
        return best;

        // of rows that are alike the first one stays the first, wherever their list has moved
        static bool IsBefore(HitBox box, HitBox best) => box.Lead != best.Lead ? box.Lead > best.Lead : SizeOf(box) > 1.01f * SizeOf(best);
    }

    /// <summary>
    /// Where Enter begins when nothing leads: the largest button without a price, and neither one of many nor a line to write in. The
    /// cross, being the smallest, comes last. What is lifted out of all others may have a price.
    /// </summary>
    public HitBox? First() =>
        HasLifted
            ? Largest()
            : Buttons()
                .Where(static box => box is { Lead: >= 0, InRow: false, Costs: false } && box.Node.Get<TextField>() is null)
                .MaxBy(SizeOf);

    public HitBox? Largest() => Buttons().MaxBy(SizeOf);

    /// <summary>Line by line, and from the last on to the first.</summary>
    public HitBox? Following(HitBox from, int steps)
    {
        var buttons = Buttons()
            .Where(box => !box.InRow || box == from)
            .OrderBy(static box => MathF.Round(-box.Place.Center.Y / Line))
            .ThenBy(static box => box.Place.Center.X)
            .ToList();
        return buttons.Count == 0 ? null : buttons[(buttons.IndexOf(from) + steps + buttons.Count) % buttons.Count];
    }

    /// <summary>Looks for the nearest button on a way. Where a list has more to show first, it is the list that must move.</summary>
    public ScrollView? ListBefore(HitBox from, Vector2 way, out HitBox? next)
    {
        var start = from.Place;
        next = Buttons().Where(box => box != from && Distance(start, box.Place, way) < float.MaxValue)
            .MinBy(box => Distance(start, box.Place, way));
        var goal = next is null ? null : ListOf(next);
        foreach (var box in boxes)
            if (box.Node.Get<ScrollView>() is { } list && list != goal && list.CanGo(way) && IsOpen(list))
                if (list == ListOf(from) || Distance(start, box.Place, way) < float.MaxValue)
                    return list;
        return null;
    }

    IEnumerable<HitBox> Buttons()
    {
        Settle();
        return boxes.Where(box => IsButton(box) && IsFree(box));
    }

    /// <summary>What answers the mouse answers the keys.</summary>
    static bool IsButton(HitBox box) =>
        box.Lead > 0 || box.Node.Get<IHovered>() is not null || box.Node.Get<Toggle>() is not null || box.Node.Get<TextField>() is not null;

    static ScrollView? ListOf(HitBox box) => box.Node.GetAbove<ScrollView>();

    bool IsReached(Node node)
    {
        var thing = node;
        while (HasLifted && thing is not null && thing != Lifted!.Node)
            thing = thing.Parent;
        return thing is not null;
    }

    /// <summary>No popup lies over the list.</summary>
    bool IsOpen(ScrollView list) => IsReached(list.Node) && Top(list.Panel.Window.On(list.Node).Center) is { } top && ListOf(top) == list;

    static float SizeOf(HitBox box) => box.Place.Size.X * box.Place.Size.Y;

    /// <summary>The greatest number when the goal does not lie on the way.</summary>
    static float Distance(Area from, Area to, Vector2 way)
    {
        var side = new Vector2(way.Y, way.X);
        var gap = to.Center - from.Center;
        var room = (from.Size + to.Size) / 2;
        var ahead = Vector2.Dot(gap, way);
        var across = Math.Abs(Vector2.Dot(gap, side));
        var free = ahead - Math.Abs(Vector2.Dot(room, way));
        var aside = Math.Max(0, across - Math.Abs(Vector2.Dot(room, side)));
        return ahead <= 0 || (free < 0 && ahead <= across) ? float.MaxValue : Math.Max(0, free) + Aside * aside + across / 10;
    }
}
