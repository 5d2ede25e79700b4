namespace Tests;

/// <summary>A disk that keeps itself as it was after each write: so it is found by whoever starts again when the plug was pulled there.</summary>
sealed class CutFolder : Folder
{
    readonly MemoryFolder files = new();

    public List<MemoryFolder> Cuts { get; } = [];

    public MemoryFolder Now()
    {
        var copy = new MemoryFolder();
        foreach (var name in files.List())
            copy.Write(name, files.Read(name), files.WrittenAt(name));
        return copy;
    }

    public override void Write(string name, ReadOnlySpan<byte> bytes, DateTime? at = null)
    {
        files.Write(name, bytes, at);
        Cuts.Add(Now());
    }

    public override byte[]? Read(string name) => files.Read(name);

    public override void Delete(string name) => files.Delete(name);

    public override void Rename(string name, string newName) => files.Rename(name, newName);

    public override IReadOnlyList<string> List(string prefix = "") => files.List(prefix);

    public override DateTime WrittenAt(string name) => files.WrittenAt(name);

    public override void SetWrittenAt(string name, DateTime utc) => files.SetWrittenAt(name, utc);
}
