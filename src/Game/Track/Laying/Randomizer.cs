namespace Laneway;

/// <summary>Chooses which of several things exist this time.</summary>
public abstract class Randomizer : Component
{
    /// <summary>Adds what was chosen to the list and switches off the rest.</summary>
    public abstract void PerformRandomizer(List<Node> chosen);

    /// <summary>Nothing is there before the first choice.</summary>
    public void InitializeRandomizer()
    {
        foreach (var child in Node.Children)
            child.Active = false;
    }

    private protected static void Choose(IReadOnlyList<Node> things, int index, List<Node> chosen)
    {
        for (var i = 0; i < things.Count; i++)
            if (i == index)
                chosen.Add(things[i]);
            else
                things[i].Active = false;
    }
}
