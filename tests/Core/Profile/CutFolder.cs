/*
 * Keeps files in memory and puts a full copy of them into Cuts after each write, so that
 * KnifeTests can start a game from each of these states.
 */
using Gallery;

namespace Tests;

/// <summary>A disk that remembers how it was after each write.</summary>
sealed class CutFolder : Folder
{
    readonly MemoryFolder files = new();

    public List<MemoryFolder> Cuts { get; } = [];

    public override void Write(string name, ReadOnlySpan<byte> bytes, DateTime? at = null)
    {
        files.Write(name, bytes, at);
        // Copied after the write, so the first cut already holds the first file written.
        Cuts.Add(files.Copy());
    }

    public override byte[]? Read(string name) => files.Read(name);

    public override void Delete(string name) => files.Delete(name);

    public override void Rename(string name, string newName) => files.Rename(name, newName);

    public override IReadOnlyList<string> List(string prefix = "") => files.List(prefix);

    public override DateTime WrittenAt(string name) => files.WrittenAt(name);

    public override void SetWrittenAt(string name, DateTime utc) => files.SetWrittenAt(name, utc);
}
