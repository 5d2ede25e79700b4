namespace Laneway;

/// <summary>A copy that a placeholder has borrowed from a pool.</summary>
static class Loan
{
    /// <summary>Brings a copy to its place; none when there is no such template.</summary>
    public static Node? Take(Node place, string lable, string key) => Settle(PrefabPoolManager.Instance.Get(lable, key), place);

    public static Node? Settle(Node? copy, Node place)
    {
        if (copy is null)
            return null;
        place.Add(copy);
        copy.LocalPosition = default;
        copy.LocalRotation = Quaternion.Identity;
        copy.LocalScale = Vector3.One;
        copy.Active = true;
        return copy;
    }
}
