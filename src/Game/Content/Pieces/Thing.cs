namespace Laneway;

/// <summary>An obstacle of a <see cref="Pattern"/>. Things that fill their lane have an end.</summary>
public readonly record struct Thing(char Kind, int Lane, float Start, float End, bool IsOnRoof = false)
{
    public float Length => End - Start;
}
