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

    /// <summary>Nothing when there are not so many. A thing may have several turns.</summary>
    private protected static void Choose(IReadOnlyList<Node> things, int index, List<Node> chosen)
    {
        var thing = index < things.Count ? things[index] : null;
        foreach (var other in things)
            if (other != thing)
                other.Active = false;
        if (thing is not null)
            chosen.Add(thing);
    }
}
