using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>An older road to services that are gone: whoever still asks here is given the default, but for records of numbers.</summary>
public sealed class PelkoSdk : IService
{
    public void TrackEventToFirebase(string category, string data) { }

    public void TrackEvent(string event3, string value) { }

    /// <summary>The numbers under these names of a remote record.</summary>
    public int[] getAdConfigJson(string key, string[] names, int[] defaults)
    {
        if (names.Length != defaults.Length)
        {
            World.Current.Log.Error("keys长度不匹配");
            return defaults;
        }
        var text = VantuSdk.Instance.GetVantuRemoteConfigString(key);
        try
        {
            var record = text == "" ? null : ForeignJson.Parse(text);
            return [.. names.Select((name, i) => (int?)record?[name] ?? defaults[i])];
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or FormatException)
        {
            World.Current.Log.Warn($"Remote value {key}: {e.Message}");
            return defaults;
        }
    }

    public int GetRemoteConfigInt(string key) => 0;

    public string GetRemoteConfigString(string key) => "";

    /// <summary>Another game of the makers is on this device.</summary>
    public bool HasApp(string package) => false;
}
