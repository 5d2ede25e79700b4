/*
 * Covers the life of a scene: Load builds it, Release lets it wake, Unload ends it. Progress goes
 * from 0 to .9 when a scene is built, and it stays there until the release. In a plain World a
 * frame builds one scene; a World from Open leaves the building to other threads. The Spy in each
 * scene logs under the scene's name, which shows the order of waking.
 */
namespace Tests;

public sealed class SceneTests
{
    readonly List<string> log = [];
    readonly Catalog catalog = new();

    public SceneTests()
    {
        foreach (var name in new[] { "Merge", "OldTown", "Harbour" })
            catalog.Add(name, () => new Node(name) { new Spy(name, log) });
        // The return type is written out because a body that only throws gives none to infer.
        catalog.Add("Broken", Node () => throw new InvalidOperationException("no bricks"));
    }

    [Fact]
    public void ScenesLoadSideBySideAndWakeInTheOrderOfTheirLoadsTogether()
    {
        using var world = new World(catalog);
        SceneLoad[] loads = [world.Scenes.Load("Merge"), world.Scenes.Load("oldtown"), world.Scenes.Load("Harbour")];
        Assert.Equal([0, 0, 0], loads.Select(load => load.Progress));
        world.Step();
        Assert.Equal([.9f, 0, 0], loads.Select(load => load.Progress)); // one scene a frame
        world.Run(1);
        Assert.All(loads, load => Assert.Equal(.9f, load.Progress));
        // Built is not awake: without a release nobody in the scenes has been called.
        Assert.Empty(log);

        // Released from last to first, they must still wake in the order of the Load calls.
        foreach (var load in loads.Reverse())
            load.Release();
        world.Step();
        Assert.True(loads.All(load => load.Done));
        Assert.StartsWith(
            "Merge wake,Merge on,OldTown wake,OldTown on,Harbour wake,Harbour on,Merge first,OldTown first",
            string.Join(",", log)
        );
        // The list keeps the spelling given to Load, hence the small letters of oldtown.
        Assert.Equal(["Merge", "oldtown", "Harbour"], world.Scenes.Loaded);
    }

    [Fact]
    public void AHeldSceneHoldsNobodyUpAndABrokenOneIsEmpty()
    {
        using var world = new World(catalog);
        var held = world.Scenes.Load("Merge");
        // The failing factory is logged and gives an empty scene, so the load behind it can still
        // finish.
        world.Scenes.Load("Broken").Release();
        var free = world.Scenes.Load("Harbour");
        free.Release();
        Assert.True(world.RunUntil(() => free.Done, seconds: 1));
        Assert.Equal(.9f, held.Progress);
        Assert.Contains("no bricks", Assert.Single(world.Log.Errors));
        // An unknown name fails in the call itself, unlike a scene that breaks while it is built.
        Assert.Throws<ArgumentException>(() => world.Scenes.Load("Atlantis"));
    }

    [Fact]
    public void AnUnloadedSceneIsGoneButForWhatWasKept()
    {
        using var world = new World(catalog);
        world.Scenes.Load("Harbour").Release();
        world.Step();
        var scene = Spy.Instance.Node;
        var boat = new Node("Boat");
        scene.Add(boat);
        // Keep has to come before the unloading, as it takes the boat out of the scene that is
        // about to go.
        world.Scenes.Keep(boat);
        world.Scenes.Unload("harbour");
        world.Step();
        Assert.Equal((false, true), (scene.Exists(), boat.Exists()));
        Assert.Null(Spy.Found);
        Assert.Empty(world.Scenes.Loaded);
    }

    [Fact]
    public void ForAPlayerOtherThreadsBuildASceneWithItsModelsBeforeItWakes()
    {
        var here = Environment.CurrentManagedThreadId;
        var folder = Directory.CreateTempSubdirectory("scenes").FullName;
        catalog.Add(
            "house",
            () =>
            {
                Tell("model");
                return new Model();
            }
        );
        catalog.Add(
            "Street",
            () =>
            {
                Tell("scene");
                return new Node { new Renderer("house"), new Doer { woke = _ => Tell("wake") } };
            }
        );
        using (var world = World.Open(catalog, folder))
        {
            var load = world.Scenes.Load("Street");
            load.Release();
            // Other threads need real time and not game time, so short runs of the game are
            // repeated until the load is done, for a minute at most.
            Assert.True(SpinWait.SpinUntil(() => world.RunUntil(() => load.Done, seconds: .02f), TimeSpan.FromMinutes(1)));
        }
        Directory.Delete(folder, recursive: true);
        // The model is made after the scene that names it, and both before anything wakes; waking
        // stays on the thread of the game.
        Assert.Equal(["scene elsewhere", "model elsewhere", "wake here"], log);

        void Tell(string what) => log.Add(what + (Environment.CurrentManagedThreadId == here ? " here" : " elsewhere"));
    }
}
