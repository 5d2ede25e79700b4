namespace Laneway;

/// <summary>A copy that a placeholder has borrowed from a pool.</summary>
static class Loan
{
    /// <summary>Brings a copy to its place; none when there is no such template.</summary>
    public static Node? Take(Node place, string lable, string key)
    {
        var copy = PrefabPoolManager.Instance.Get(lable, key);
        if (copy is not null)
            Settle(copy, place);
        return copy;
    }

    public static void Settle(Node copy, Node place)
    {
        place.Add(copy);
        (copy.LocalPosition, copy.LocalRotation, copy.LocalScale) = (default, Quaternion.Identity, Vector3.One);
        copy.Active = true;
    }
}
