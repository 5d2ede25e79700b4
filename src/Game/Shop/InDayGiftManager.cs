namespace Laneway;

/// <summary>The gift that is on offer for some days; a server says when.</summary>
public sealed class InDayGiftManager : IService
{
    public bool IsOpen => false;
}
