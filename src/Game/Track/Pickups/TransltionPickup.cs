namespace Laneway;

/// <summary>A portal to another city.</summary>
public sealed class TransltionPickup : IPickup
{
    public int nextTrackOrder;
}
