using System.Buffers.Binary;
using System.Text;

namespace Laneway;

/// <summary>A slot holds the length of a digest, the digest of secret and payload, the length of the payload, the payload.</summary>
public static partial class FileUtil
{
    const int LengthSize = sizeof(int);

    // The two copies of a save must not bear the same time, nor two saves in a row.
    static readonly TimeSpan step = TimeSpan.FromMicroseconds(1);

    /// <summary>Writes the payload to the slots after the newest, <paramref name="redundancy"/> copies beside the first.</summary>
    public static void Save(string path, byte[] data, string secret, int offset, int length, int redundancy, int slots)
    {
        ArgumentNullException.ThrowIfNull(data);
        ArgumentNullException.ThrowIfNull(path);
        ArgumentOutOfRangeException.ThrowIfNegative(offset);
        if (length == -1)
            length = data.Length - offset;
        if (length < 0 || length > data.Length - offset)
            throw new ArgumentOutOfRangeException(nameof(length));

        var file = Wrap(data.AsSpan(offset, length), Encoding.UTF8.GetBytes(secret));
        var written = 0;
        Exception? fault = null;
        foreach (var target in Targets(path, redundancy, slots))
            if (Try(() => Files.Write(target, file, LaterThanAll(path))) is { } refusal)
                fault = refusal;
            else
                written++;
        if (written == 0)
            throw new IOException("All attempts to write failed", fault);
    }

    static IEnumerable<string> Targets(string path, int redundancy, int slots)
    {
        if (redundancy <= 0 && slots < 1)
        {
            yield return path;
            yield break;
        }
        var slot = GetMostRecentSlot(path, fixTimestamps: true);
        for (var copies = 0; copies <= redundancy; copies++)
        {
            slot = slot + 1 >= slots ? 0 : slot + 1;
            yield return $"{path}.{slot}";
        }
    }

    static DateTime LaterThanAll(string path)
    {
        var now = World.Current.Clock.UtcNow;
        return GetFilesForPath(path, slotsOnly: false) is [var newest, ..] && Files.WrittenAt(newest) + step is var next && next > now
            ? next
            : now;
    }

    /// <summary>The newest payload that is sound.</summary>
    public static byte[] Load(string path, string secret)
    {
        ArgumentNullException.ThrowIfNull(path);
        if (GetFilesForPath(path, slotsOnly: false) is [])
            throw new FileNotFoundException();
        return LoadAll(path, secret).FirstOrDefault() ?? throw new IOException("File is corrupt along with all redundant files");
    }

    /// <summary>All payloads that are sound, newest first, each read when it is asked for.</summary>
    public static IEnumerable<byte[]> LoadAll(string path, string secret)
    {
        var secretBytes = Encoding.UTF8.GetBytes(secret);
        foreach (var file in GetFilesForPath(path, slotsOnly: false))
            if (TryLoadFile(file, secretBytes) is { } payload)
                yield return payload;
            else
                World.Current.Log.Warn($"{file} is damaged and left out.");
    }

    /// <summary>None when a single bit is not as it was written.</summary>
    public static byte[]? TryLoadFile(string path, byte[] secretBytes) =>
        Files.Read(path) is { } file ? Unwrap(file, secretBytes) : null;

    static byte[] Wrap(ReadOnlySpan<byte> payload, byte[] secretBytes)
    {
        var digest = CheckEncoding.ComputeSHA1([.. secretBytes, .. payload]);
        return [.. BitConverter.GetBytes(digest.Length), .. digest, .. BitConverter.GetBytes(payload.Length), .. payload];
    }

    static byte[]? Unwrap(byte[] file, byte[] secretBytes)
    {
        var rest = file.AsSpan();
        return Take(ref rest) is { } digest
            && Take(ref rest) is { } payload
            && ArraysAreEqual(digest, CheckEncoding.ComputeSHA1([.. secretBytes, .. payload]))
            ? payload
            : null;
    }

    static byte[]? Take(ref Span<byte> rest)
    {
        if (rest.Length < LengthSize)
            return null;
        var length = BinaryPrimitives.ReadInt32LittleEndian(rest);
        rest = rest[LengthSize..];
        if (length < 0 || length > rest.Length)
            return null;
        var bytes = rest[..length].ToArray();
        rest = rest[length..];
        return bytes;
    }
}
