using System.Security.Cryptography;
using System.Text;
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>All preferences, as they lie on disk: a digest, a line break, then JSON.</summary>
sealed partial record PrefValues(Dictionary<string, int> Ints, Dictionary<string, float> Floats, Dictionary<string, string> Texts)
{
    const int DigestLength = 64;

    /// <summary>Counts the saves.</summary>
    public int Save { get; set; }

    public byte[] ToBytes()
    {
        var json = JsonSerializer.SerializeToUtf8Bytes(this, Format.Default.PrefValues);
        return [.. Digest(json), .. json];
    }

    /// <summary>None when a single bit is not as it was written.</summary>
    public static PrefValues? From(byte[] bytes)
    {
        var json = bytes.AsSpan(Math.Min(bytes.Length, DigestLength + 1));
        return bytes.AsSpan().StartsWith(Digest(json)) ? JsonSerializer.Deserialize(json, Format.Default.PrefValues) : null;
    }

    static byte[] Digest(ReadOnlySpan<byte> json) => Encoding.ASCII.GetBytes(Convert.ToHexString(SHA256.HashData(json)) + "\n");

    [JsonSourceGenerationOptions(WriteIndented = true, NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals)]
    [JsonSerializable(typeof(PrefValues))]
    sealed partial class Format : JsonSerializerContext;
}
