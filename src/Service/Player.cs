using System.Security.Cryptography;
using System.Text;

namespace Service;

/// <summary>What the service remembers of somebody.</summary>
sealed class Player
{
    /// <summary>Known to this player and the service alone.</summary>
    public required string Device { get; init; }

    /// <summary>The first start, in UTC.</summary>
    public required DateTime Born { get; init; }

    /// <summary>Single texts under their keys.</summary>
    public Dictionary<string, string> Values { get; init; } = [];

    /// <summary>What others see.</summary>
    public Dictionary<string, string> Record { get; set; } = [];

    /// <summary>The same for a device for ever, also when the service has forgotten all. Nobody can tell the device from it.</summary>
    public static string IdOf(string device) => Convert.ToHexStringLower(SHA256.HashData(Encoding.UTF8.GetBytes(device)).AsSpan(..8));
}
