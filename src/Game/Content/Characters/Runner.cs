using Art;

namespace Laneway;

/// <summary>Somebody to play: the usual look, and others by the titles of their outfits. Build, face and hair stay known.</summary>
sealed class Runner(string member, Look look)
{
    readonly List<Look> looks = [look];

    public string Member => member;

    /// <summary>By number of the outfit, the usual one first.</summary>
    public IReadOnlyList<Look> Looks => looks;

    public Func<Look, Look> this[string title]
    {
        set => looks.Add(value(look) with { Name = title });
    }
}
