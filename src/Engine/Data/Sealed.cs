using System.Security.Cryptography;
using System.Text;

namespace Engine;

/// <summary>A text behind its digest and a line break: whoever reads it knows whether it is as it was written.</summary>
public static class Sealed
{
    const int DigestLength = 64;

    public static byte[] Close(ReadOnlySpan<byte> text) => [.. Digest(text), .. text];

    /// <summary>None when a single bit has changed.</summary>
    public static ReadOnlyMemory<byte>? Open(byte[] file)
    {
        var text = file.AsMemory(Math.Min(file.Length, DigestLength + 1));
        // a plain null would become an empty text
        return file.AsSpan().StartsWith(Digest(text.Span)) ? text : default(ReadOnlyMemory<byte>?);
    }

    static byte[] Digest(ReadOnlySpan<byte> text) => Encoding.ASCII.GetBytes(Convert.ToHexString(SHA256.HashData(text)) + "\n");
}
