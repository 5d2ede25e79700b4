namespace Engine;

/// <summary>Leaves nothing behind. Hand it to a second world to go on after a restart.</summary>
public sealed class MemoryFolder : Folder
{
    readonly SortedDictionary<string, (byte[] Bytes, DateTime Written)> files = new(StringComparer.Ordinal);

    /// <summary>Tells when files are written: the clock of the world that plays with them.</summary>
    internal Clock Clock { get; set; } = new();

    /// <summary>What every write fails with, as on a full disk.</summary>
    public Exception? Trouble { get; set; }

    public override byte[]? Read(string name) => files.TryGetValue(name, out var file) ? [.. file.Bytes] : null;

    public override void Write(string name, ReadOnlySpan<byte> bytes, DateTime? at = null)
    {
        if (Trouble is not null)
            throw Trouble;
        files[name] = (bytes.ToArray(), at ?? Clock.UtcNow);
    }

    public override void Delete(string name) => files.Remove(name);

    public override void Rename(string name, string newName)
    {
        if (files.Remove(name, out var file))
            files[newName] = file;
    }

    public override IReadOnlyList<string> List(string prefix = "") =>
        [.. files.Keys.Where(name => name.StartsWith(prefix, StringComparison.Ordinal))];

    public override DateTime WrittenAt(string name) => files[name].Written;

    public override void SetWrittenAt(string name, DateTime utc) => files[name] = files[name] with { Written = utc };
}
