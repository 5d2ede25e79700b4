namespace Laneway;

/// <summary>Animals that move: they look towards -z, where runners come from.</summary>
public static class AnimalNodes
{
    /// <summary>Dog, Goat, Lamb and Cat play "run" and "idle", the Crocodile also "snap", which moves its "Neck".</summary>
    public static Node Build(string name) => new(name) { new Renderer("Models/Animals/" + name), new ClipPlayer() };
}
