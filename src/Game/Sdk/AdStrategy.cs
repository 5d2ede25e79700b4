namespace Laneway;

/// <summary>When ads were shown.</summary>
public sealed class AdStrategy : IService
{
    public double BeginNewGameTime;
}
