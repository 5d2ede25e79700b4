namespace Art;

/// <summary>What carries the bars across the lanes, in each city something else.</summary>
public enum PostKind
{
    Iron,
    Bamboo,
    Steel,
    Sugar,
    Timber,
}
