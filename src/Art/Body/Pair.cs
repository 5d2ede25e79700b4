namespace Art;

/// <summary>A number for the left and one for the right side of a body.</summary>
public readonly record struct Pair(float Left, float Right)
{
    public Pair Swapped() => new(Right, Left);

    public static implicit operator Pair((float Left, float Right) pair) => new(pair.Left, pair.Right);

    public static implicit operator Pair(float both) => new(both, both);
}
