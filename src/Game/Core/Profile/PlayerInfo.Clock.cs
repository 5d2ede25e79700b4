namespace Laneway;

/// <summary>The computer's clock may have been ahead once: what was written then must close nothing for longer than it should.</summary>
public sealed partial class PlayerInfo
{
    /// <summary>No pause ends later than after its own length.</summary>
    void CutPause(ref DateTime end, TimeSpan length)
    {
        if (end - Clock.UtcNow > length)
            Keep(ref end, Clock.UtcNow + length);
    }

    /// <summary>Notes the day. What was done after today counts as today's.</summary>
    bool IsNewDay(ref DateTime day)
    {
        var now = Clock.UtcNow;
        var last = day;
        if (now.Date != last.Date)
            Keep(ref day, now);
        return now.Date > last.Date;
    }
}
