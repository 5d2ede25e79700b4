namespace Laneway;

/// <summary>What the slot machine remembers.</summary>
public sealed class SlotDataManager : IService
{
    const string Tickets = "__SlotTicketCount__";

    public void AddTicketCount(int n) => Prefs.Set(Tickets, Prefs.Get(Tickets, 0) + n);
}
