namespace Engine;

/// <summary>The hit boxes that are switched on, and which of them covers the others at a place.</summary>
sealed partial class HitList
{
    readonly List<HitBox> boxes = [];

    /// <summary>Some box has been switched off; it leaves the list before the next search.</summary>
    public bool Changed;

    public void Add(HitBox box)
    {
        if (!box.Listed)
            boxes.Add(box);
        box.Listed = true;
    }

    public HitBox? Top(Vector2 place)
    {
        Settle();
        Hit? top = null;
        foreach (var box in boxes)
            if (Hit.At(place, box) is { } hit && (top is not { } best || hit.CompareTo(best) < 0))
                top = hit;
        return top?.Box;
    }

    /// <summary>From top to bottom.</summary>
    public List<HitBox> All(Vector2 place)
    {
        Settle();
        var hits = new List<Hit>();
        foreach (var box in boxes)
            if (Hit.At(place, box) is { } hit)
                hits.Add(hit);
        hits.Sort();
        return hits.ConvertAll(static hit => hit.Box);
    }

    void Settle()
    {
        if (Changed)
            boxes.RemoveAll(static box =>
            {
                box.Listed = box.IsOn;
                return !box.Listed;
            });
        Changed = false;
    }

    readonly record struct Hit(HitBox Box, int Layer, int Panel) : IComparable<Hit>
    {
        public static Hit? At(Vector2 place, HitBox box)
        {
            var point = new Vector3(place, box.Node.Position.Z);
            var local = box.Node.ToLocal(point);
            if (!box.Area.Contains(new(local.X, local.Y)))
                return null;
            var own = box.Node.GetAbove<Panel>();
            var layer = 0;
            for (var panel = own; panel is not null; panel = panel.Above)
            {
                if (!panel.Shows(point))
                    return null;
                if (layer == 0)
                    layer = panel.Layer;
            }
            return new(box, layer, own?.Depth ?? 0);
        }

        /// <summary>What covers the other comes first.</summary>
        public int CompareTo(Hit other) =>
            Layer != other.Layer ? other.Layer.CompareTo(Layer)
            : Panel != other.Panel ? other.Panel.CompareTo(Panel)
            : Box.Depth != other.Box.Depth ? other.Box.Depth.CompareTo(Box.Depth)
            : Box == other.Box ? 0
            : Box.Node.IsAfter(other.Box.Node) ? -1
            : 1;
    }
}
