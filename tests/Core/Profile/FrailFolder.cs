/*
 * Keeps files in memory and fails on demand: Read throws for names in Unreadable, and Write throws
 * for files longer than Room.
 */
namespace Tests;

/// <summary>A disk with troubles.</summary>
sealed class FrailFolder : Folder
{
    readonly MemoryFolder files = new();

    /// <summary>
    /// Setting false also lifts a Room that was set by hand. At Room 0 an empty file still finds a
    /// place.
    /// </summary>
    public bool Full { set => Room = value ? 0 : int.MaxValue; }

    /// <summary>Larger files find no place.</summary>
    public int Room { get; set; } = int.MaxValue;
    public List<string> Unreadable { get; } = [];

    public override byte[]? Read(string name) => Unreadable.Contains(name) ? throw new IOException("Bad sector.") : files.Read(name);

    public override void Write(string name, ReadOnlySpan<byte> bytes, DateTime? at = null)
    {
        // Tested before the write, so a refused file leaves the old one as it was.
        if (bytes.Length > Room)
            throw new IOException("No space left on device.");
        files.Write(name, bytes, at);
    }

    public override void Delete(string name) => files.Delete(name);

    public override void Rename(string name, string newName) => files.Rename(name, newName);

    public override IReadOnlyList<string> List(string prefix = "") => files.List(prefix);

    public override DateTime WrittenAt(string name) => files.WrittenAt(name);

    public override void SetWrittenAt(string name, DateTime utc) => files.SetWrittenAt(name, utc);
}
