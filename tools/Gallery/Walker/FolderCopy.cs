namespace Gallery;

static class FolderCopy
{
    /// <summary>The disk as it is now: so it is found by whoever starts again when the plug was pulled here.</summary>
    public static MemoryFolder Copy(this Folder folder)
    {
        var copy = new MemoryFolder();
        foreach (var name in folder.List())
            copy.Write(name, folder.Read(name), folder.WrittenAt(name));
        return copy;
    }
}
