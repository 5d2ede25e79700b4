namespace Laneway;

/// <summary>Components that outlive their scene. The first scene brings them; where there is none, first use makes them.</summary>
static class Lasting
{
    public static T Of<T>()
        where T : Component, new()
    {
        if (World.Current.FindObject<T>() is { } known)
            return known;
        var made = new T();
        World.Current.Add(new Node(typeof(T).Name) { made });
        return made;
    }
}
