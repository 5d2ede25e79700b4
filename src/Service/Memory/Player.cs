using System.Buffers.Binary;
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

    /// <summary>The copy of the file is as new as the file. Older games know of no copy, and leave this out.</summary>
    public bool HasCopy { get; set; }

    /// <summary>The last day on which he was here, and the last one on which he came back after a while.</summary>
    public DateTime Seen { get; set; }
    public DateTime BackOn { get; set; }

    /// <summary>How many days he had been away then.</summary>
    public int Away { get; set; }

    /// <summary>Single texts under their keys.</summary>
    public Dictionary<string, string> Values { get; init; } = [];

    /// <summary>What others see.</summary>
    public Dictionary<string, string> Record { get; init; } = [];

    public Dictionary<Contest.Kind, History> Contests { get; init; } = [];

    /// <summary>The day on which each letter with gifts has come.</summary>
    public Dictionary<string, DateTime> Letters { get; init; } = [];

    /// <summary>Letters that were read.</summary>
    public List<string> Done { get; init; } = [];

    /// <summary>Codes with their seasons, and how often the player had received them before.</summary>
    public Dictionary<string, int> Codes { get; init; } = [];

    /// <summary>
    /// The player's id: a device has the same one for ever, also when the service has forgotten all. Nobody can tell the device from it.
    /// </summary>
    public static string IdOf(string device) => Convert.ToHexStringLower(Digest(device).AsSpan(..8));

    /// <summary>Chooses the player's rivals.</summary>
    public ulong Seed() => BinaryPrimitives.ReadUInt64LittleEndian(Digest(Device).AsSpan(8));

    static byte[] Digest(string device) => SHA256.HashData(Encoding.UTF8.GetBytes(device));
}
