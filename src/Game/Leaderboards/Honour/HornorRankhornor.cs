namespace Laneway;

/// <summary>What a season makes of its runners, the best first. Levels count from 1: a level is one more than its place here.</summary>
public enum HornorRankhornor
{
    Champion,
    Diamond,
    Gold,
    Silver,
    Bronze,
    None,
}
