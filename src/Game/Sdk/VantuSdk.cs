using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Laneway;

/// <summary>
/// The road to the services of the platform. Without them every question has a plain answer and nothing else happens. Most of its calls
/// are for stores, adverts and accounts, which a desktop does not have: they are kept for a platform that has, and that then needs
/// nothing but an <see cref="IPlatform"/> of its own.
/// </summary>
public sealed partial class VantuSdk : IService
{
    IPlatform? platform;

    /// <summary>Once, at the start of the game.</summary>
    /// <param name="services">Who answers; the desktop, unless a test plays another.</param>
    public void Init(IPlatform? services = null)
    {
        if (platform is not null)
            return;
        platform = services ?? new DesktopPlatform();
        platform.Do("onCreate");
        PelkoSdk.Instance.Init(platform);
    }

    public static string CalculateMD5Hash(string input) =>
        StringUtility.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(input)), lowerCase: true);

    /// <summary>Sends what belongs to an event or a player as one JSON object.</summary>
    void Send(string method, string? name, Dictionary<string, object?>? data, string title)
    {
        try
        {
            var text = JsonSerializer.SerializeToNode(data ?? [])!.ToText();
            if (name is null)
                platform.Do(method, text);
            else
                platform.Do(method, name, text);
        }
        catch (Exception e)
        {
            World.Current.Log.Error($"{title}{name} failed!!!, param convert failed: {e.Message}");
        }
    }
}
