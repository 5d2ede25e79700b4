using System.Security.Cryptography;
using System.Text;

namespace Service;

/// <summary>Seals texts with a word that game and server share, so that nobody between them can read along.</summary>
public static class AesHelper
{
    const int Salt = 16;

    /// <summary>In Base64: first the drawn bytes that make equal texts look different.</summary>
    public static string Encrypt(string text, string key)
    {
        using var aes = Of(key);
        return Convert.ToBase64String([.. aes.IV, .. aes.EncryptCbc(Encoding.UTF8.GetBytes(text), aes.IV)]);
    }

    /// <exception cref="CryptographicException">It was sealed with another word, or is damaged.</exception>
    /// <exception cref="FormatException">It is no Base64.</exception>
    public static string Decrypt(string text, string key)
    {
        using var aes = Of(key);
        var bytes = Convert.FromBase64String(text);
        return bytes.Length > Salt
            ? Encoding.UTF8.GetString(aes.DecryptCbc(bytes.AsSpan(Salt), bytes.AsSpan(0, Salt)))
            : throw new CryptographicException("It is too short.");
    }

    static Aes Of(string key)
    {
        var aes = Aes.Create();
        aes.Key = SHA256.HashData(Encoding.UTF8.GetBytes(key));
        return aes;
    }
}
