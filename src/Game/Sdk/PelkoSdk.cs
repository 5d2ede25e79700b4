namespace Laneway;

/// <summary>An older way to report events, which leads nowhere.</summary>
public sealed class PelkoSdk : IService
{
    public void TrackEventToFirebase(string category, string data) { }

    public void TrackEvent(string event3, string value) { }
}
