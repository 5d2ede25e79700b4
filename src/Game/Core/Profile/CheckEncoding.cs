using System.Security.Cryptography;

namespace Laneway;

/// <summary>Tells damaged bytes from sound ones.</summary>
public static class CheckEncoding
{
    public static byte[] ComputeSHA1(byte[] data) => SHA1.HashData(data);
}
