/*
 * Checks a pool that lends copies of a template to places on the track and takes them back. Each
 * test has a world of its own with one pool of benches, and its holders find that pool by the key
 * "bench". Two tests let a holder borrow, then take its place away, by deactivating it or by
 * destroying it. The other borrows from the pool directly.
 */
namespace Tests;

/// <summary>Things that many pieces of track share.</summary>
public sealed class PoolTests : IDisposable
{
    readonly World world = new(Templates());
    /// <summary>
    /// Three copies lie ready from the start. More than five can be lent, but what is idle beyond
    /// five goes once the ten seconds of clearDuration are over.
    /// </summary>
    readonly PrefabPoolPool pool = new() { pools = [new("bench", min: 3, max: 5)], clearDuration = 10 };

    public PoolTests() => world.Add(new Node("Pool") { pool });

    static Catalog Templates()
    {
        var catalog = new Catalog();
        catalog.Add("Street/bench", static () => new Node("bench") { new TrackObject() }, "common");
        return catalog;
    }

    /// <summary>
    /// Copies at rest hang below the pool's node, so its children are what it has left to lend.
    /// </summary>
    Node[] Idle => [.. pool.Node.Children];

    [Fact]
    public void WhatAllGiveBackIsKeptUpToTheMost()
    {
        Assert.Equal(3, Idle.Length);
        var lent = Enumerable.Range(0, 7).Select(_ => pool.Get("bench")!).ToArray();
        Assert.Equal(7, lent.Distinct().Count());
        foreach (var copy in lent)
            pool.Put("bench", copy);
        // All seven are back by now; eleven seconds take the world past the clearing, which leaves
        // five.
        world.Run(11);
        Assert.Equal(5, Idle.Length);
        Assert.All(Idle, static copy => Assert.False(copy.Active));
    }

    /// <summary>Each kind of place borrows when it comes on and gives back when it goes.</summary>
    [Theory]
    [InlineData("piece")]
    [InlineData("object")]
    [InlineData("own")]
    public void APlaceShowsItsCopyAndGivesItBack(string kind)
    {
        Component holder = kind switch
        {
            "piece" => new PrefabPlaceholder { key = "bench" },
            "object" => new PrefabScriptholder { key = "bench" },
            _ => new CommonPlaceholder { key = "bench" },
        };
        var place = world.Add(new Node("Place", at: new(0, 0, 50)) { new TrackObject(), holder });
        place.Get<TrackObject>()!.Activate();
        var copy = Assert.Single(place.Children);
        Assert.Equal((place.Position, true), (copy.Position, copy.ActiveInTree));

        place.Get<TrackObject>()!.Deactivate();
        place.Active = false;
        world.Step();
        // Three again: the borrowed copy itself is back, as the next line shows by its parent.
        Assert.Equal(3, Idle.Length);
        Assert.True(copy.Exists() && !copy.Active && copy.Parent == pool.Node);
        Assert.Empty(world.Log.Errors);
    }

    [Fact]
    public void ACopyThatGoesWithItsPlaceIsLentNoMore()
    {
        // This holder borrows as soon as it is in the world, without Activate on a TrackObject.
        var place = world.Add(new Node("Place") { new PrefabAwakeholder { key = "bench" } });
        var copy = Assert.Single(place.Children);
        place.Destroy();
        world.Step();
        Assert.False(copy.Exists());
        // Five are more than the three it began with, so a destroyed copy still on its list would
        // turn up here.
        Assert.All(Enumerable.Range(0, 5), _ => Assert.True(pool.Get("bench").Exists()));
        Assert.Empty(world.Log.Errors);
    }

    public void Dispose() => world.Dispose();
}
