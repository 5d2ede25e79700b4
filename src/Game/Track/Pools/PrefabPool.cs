namespace Laneway;

/// <summary>Copies of one template: idle ones, the oldest first, and those that are out.</summary>
public sealed class PrefabPool(string name, int min, int max)
{
    readonly List<Node> actived = [];
    readonly List<Node> disActived = [];

    public string Name => name;

    /// <summary>Under which name the catalog makes it; none until its label is loaded.</summary>
    public string? Template { get; set; }
    public bool IsFull => disActived.Count >= min || Template is null;

    public Node? Get(Node home)
    {
        if (disActived.Count == 0)
            MakeNew(home);
        if (disActived is not [var copy, ..])
            return null;
        disActived.RemoveAt(0);
        actived.Add(copy);
        return copy;
    }

    public void Put(Node copy, Node home)
    {
        actived.Remove(copy);
        // it went together with its place
        if (!copy.Exists())
            return;
        disActived.Add(copy);
        copy.Active = false;
        home.Add(copy);
    }

    public void MakeNew(Node home)
    {
        if (Template is null || home.World!.Catalog.Make(Template, home) is not { } copy)
            return;
        copy.Active = false;
        disActived.Add(copy);
    }

    public void Trim()
    {
        while (disActived.Count > 0 && disActived.Count + actived.Count > max)
        {
            disActived[0].Destroy();
            disActived.RemoveAt(0);
        }
    }
}
