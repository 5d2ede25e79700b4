namespace Laneway;

/// <summary>The coins along a spring jump.</summary>
public sealed class JumpCoinsManager : IService
{
    public void ReleaseCoins() { }
}
