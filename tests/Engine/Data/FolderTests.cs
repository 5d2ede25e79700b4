/*
 * Puts DiskFolder and MemoryFolder through the same calls, so that tests on the one hold for the
 * other, and checks what only the disk has: a lock and limits on names. Each case works in a
 * temporary directory that Dispose deletes.
 */
namespace Tests;

public sealed class FolderTests : IDisposable
{
    readonly string path = Directory.CreateTempSubdirectory("folder").FullName;
    readonly World world = new();

    public void Dispose()
    {
        world.Dispose();
        Directory.Delete(path, recursive: true);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void FilesAreReadAndWrittenWhole(bool disk)
    {
        using Folder folder = disk ? new DiskFolder(Path.Combine(path, "new/game/")) : new MemoryFolder();
        // A missing file reads as null; the first write also makes the folders on its way.
        Assert.Null(folder.Read("Rank/all"));
        folder.Write("Rank/all", [1, 2, 3]);
        // The shorter content must leave no tail of the longer: [4], not [4, 2, 3].
        folder.Write("Rank/all", [4]);
        foreach (var slot in new[] { 2, 0, 1 })
            folder.Write($"playerdata.{slot}", [(byte)slot]);
        Assert.Equal([4], folder.Read("Rank/all"));
        Assert.Equal(["playerdata.0", "playerdata.1", "playerdata.2"], folder.List("playerdata"));
        Assert.Equal(["Rank/all"], folder.List("Rank/"));

        var yesterday = new DateTime(2026, 1, 4, 10, 20, 30, DateTimeKind.Utc);
        folder.SetWrittenAt("playerdata.1", yesterday);
        Assert.Equal(yesterday, folder.WrittenAt("playerdata.1"));
        folder.Delete("playerdata.1");
        // Deleting what is already gone is no error.
        folder.Delete("playerdata.1");
        Assert.Equal(3, folder.List().Count);
    }

    [Fact]
    public void AFolderOnDiskBelongsToOneGameAndKeepsNamesInside()
    {
        using (var folder = new DiskFolder(path))
        {
            Assert.ThrowsAny<IOException>(() => new DiskFolder(path));
            Assert.Throws<ArgumentException>(() => folder.Write("../outside", [1]));
            Assert.Throws<ArgumentException>(() => folder.Read("/etc/passwd"));
        }
        // Opens only because the block above has given the folder up.
        new DiskFolder(path).Dispose();
    }
}
