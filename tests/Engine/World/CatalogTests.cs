/*
 * Covers the Catalog, which finds files and factories by name. One test checks the lookup by name
 * and label, one the delay of a callback load, and one that worlds on several threads share what
 * was made. A template is made through a world's root, while texts and bytes come from the catalog
 * alone.
 */
namespace Tests;

public sealed class CatalogTests
{
    [Fact]
    public void NamesIgnoreLetterCaseAndFilesTheirEnding()
    {
        var folder = Directory.CreateTempSubdirectory("catalog");
        Directory.CreateDirectory(Path.Combine(folder.FullName, "Text"));
        File.WriteAllText(Path.Combine(folder.FullName, "Text/English.txt"), "HELLO = Héllo");
        var catalog = new Catalog();
        catalog.AddFiles(folder.FullName);
        catalog.Add("Prefabs/Popups/Exit", () => new Node("Exit"), "popup", "small");
        catalog.Add("wave", () => new Clip(1), "popup");
        using var world = new World(catalog);

        Assert.Equal("HELLO = Héllo", catalog.Text("text/english"));
        // The é takes two bytes in UTF-8, so the 13 characters of the file make 14 bytes.
        Assert.Equal(14, catalog.Bytes("text/ENGLISH.TXT")!.Length);
        Assert.Equal("Exit", catalog.Make("prefabs/popups/exit", world.Root)!.Name);
        Assert.Null(catalog.Make("prefabs/popups/enter", world.Root));
        // A label covers nodes and clips alike, and the names come back as they were spelled when
        // added.
        Assert.Equal(["Prefabs/Popups/Exit", "wave"], catalog.Labelled("Popup"));
        Assert.Empty(catalog.Labelled("large"));
        Assert.All(["WAVE", "text/english", "prefabs/popups/exit"], name => Assert.True(catalog.Has(name)));
        Assert.False(catalog.Has("text/french"));
        folder.Delete(recursive: true);
    }

    [Fact]
    public void ALoadedTemplateComesInALaterFrame()
    {
        var catalog = new Catalog();
        catalog.Add("board", () => new Node("Board"));
        using var world = new World(catalog);
        List<string?> came = [];
        catalog.Load("board", node => came.Add(node!.Name));
        // An unknown name does not throw here: its callback comes in its turn, with null.
        catalog.Load("boat", node => came.Add(node?.Name));
        Assert.Empty(came);
        world.Step();
        Assert.Equal(["Board", null], came);
    }

    [Fact]
    public void WhatNeverChangesIsMadeOnceForAllWorlds()
    {
        var made = 0;
        var catalog = new Catalog();
        catalog.Add(
            "song",
            () =>
            {
                Interlocked.Increment(ref made);
                // Holds the first making open long enough for the other threads to ask meanwhile,
                // so that making it twice would show in the count.
                Thread.Sleep(20);
                return new Sound(() => []);
            }
        );
        Parallel.For(0, 8, _ =>
        {
            using var world = new World(catalog);
            Assert.NotNull(world.Catalog.Sound("song"));
        });
        Assert.Equal(1, made);
    }
}
