namespace Laneway;

/// <summary>Which end of a list comes first.</summary>
public enum RankOrder
{
    Desc = 1,
    Asc,
}
