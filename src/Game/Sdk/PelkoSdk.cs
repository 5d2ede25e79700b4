namespace Laneway;

/// <summary>An older way to report events, which leads nowhere.</summary>
public sealed class PelkoSdk : IService
{
    public void TrackEventToFirebase(string category, string data) { }

    public void TrackEvent(string event3, string value) { }

    /// <summary>0 where nothing is set.</summary>
    public int GetRemoteConfigInt(string key) => 0;

    /// <summary>The numbers with these names of a rule for ads.</summary>
    public int[] getAdConfigJson(string key, string[] names, int[] defaults) => defaults;
}
