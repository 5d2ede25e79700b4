/*
 * Loads scenes that only record when they wake, and checks that LoadScene wakes them in one frame,
 * logs the missing city and then removes its own screen. Merge is not in the list of cities, yet
 * it comes first.
 */
namespace Tests;

public sealed class LoadSceneTests
{
    sealed class Waker(string name, List<(string, long)> log) : Component
    {
        protected override void Wake() => log.Add((name, World.Clock.Frame));
    }

    /// <summary>A city that has been renamed must not leave the player before the bar for ever.</summary>
    [Fact]
    public void ScenesWakeTogetherAndAMissingOneIsLeftOut()
    {
        List<(string Name, long Frame)> log = [];
        var catalog = new Catalog();
        // Atlantis gets no scene here, although the list of cities below asks for it.
        foreach (var name in new[] { "Merge", "Paris", "Bangkok" })
            catalog.Add("Scenes/" + name, () => new Node(name) { new Waker(name, log) });
        // The real tables are added because GlobalInit runs beside the made-up scenes.
        catalog.AddFiles(Path.Combine(AppContext.BaseDirectory, "data"));
        using var world = new World(catalog);
        world.Add(new("GlobalInit") { new GlobalInit { citiesScenename = ["Paris", "Atlantis", "Bangkok"] } });
        var bar = new Bar();
        var particle = new Node("Sparkle");
        var screen = world.Add(new("Loading") { bar, new LoadScene { slider = bar, tipLabel = new(), particle = particle }, particle });
        world.Step();
        Assert.Equal((.1f, false), (bar.Value, particle.Active));

        Assert.True(world.RunUntil(() => LoadScene.finished));
        world.Run(.1f);
        Assert.Equal((1, false), (bar.Value, screen.Exists()));
        Assert.Equal(["Merge", "Paris", "Bangkok"], log.Select(woken => woken.Name));
        // One entry is left only if all scenes woke in the same frame.
        Assert.Single(log.DistinctBy(woken => woken.Frame));
        Assert.Equal(["There is no scene Atlantis."], world.Log.Errors);
    }
}
