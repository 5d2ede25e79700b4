namespace Engine;

/// <summary>Where a game keeps what shall outlive it: whole files under names such as "Images/head.3".</summary>
public abstract class Folder : IDisposable
{
    /// <summary>Where the player finds it.</summary>
    public virtual string Place => "";

    /// <summary>None when there is no such file.</summary>
    public abstract byte[]? Read(string name);

    /// <summary>After this the whole file is there, or after a crash the whole one before it.</summary>
    /// <param name="at">What <see cref="WrittenAt"/> shall say; else it is now.</param>
    public abstract void Write(string name, ReadOnlySpan<byte> bytes, DateTime? at = null);

    public abstract void Delete(string name);

    /// <summary>Takes no room, so that it works on a full disk too.</summary>
    public abstract void Rename(string name, string newName);

    /// <summary>The names that begin with this, in order.</summary>
    public abstract IReadOnlyList<string> List(string prefix = "");

    /// <summary>When the file was last written, in UTC.</summary>
    public abstract DateTime WrittenAt(string name);

    public abstract void SetWrittenAt(string name, DateTime utc);

    public virtual void Dispose() { }
}
