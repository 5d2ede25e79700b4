using System.Text;

namespace Tests;

public sealed class MapTests
{
    /// <summary>The strip is made from the cities that are there, and shows the one that comes next.</summary>
    [Theory]
    [InlineData(3, 4, 0f, false)]
    [InlineData(3, 7, 0f, true)]
    [InlineData(12, 7, .5f, true)]
    [InlineData(30, 7, 1f, true)]
    public void TheNextCityIsInSight(int level, int cities, float place, bool hasPoints)
    {
        using var run = new TestRun();
        PlayerInfo.Instance.amountOfLevel = level;
        for (var i = 0; i < cities; i++)
            TrackController.Instance.AddCity("More " + i, City.Parse(Encoding.UTF8.GetBytes(
                $$"""{"cityName":"SCENE_PARIS","sceneName":"","order":{{i + 20}},"lockedTaskSet":{{i * 5}},"subScenes":[],"distort":[0,0,0,0],"fogGradientTop":[0,0,0,0],"fogGradientBottom":[0,0,0,0],"fogSilhouetteColor":[0,0,0,0]}""")));
        run.World.Add(new Node("Interface") { new Canvas() }).Add(Map.Build(out var map, default));
        run.World.Run(.2f);
        Assert.Equal((cities, hasPoints), (map.mDrag.Node.Children.Count, map.selectPoint.Active));
        if (!hasPoints)
            return;
        Assert.Equal(place, map.mDrag.Place, .01f);
        map.mDrag.Place = 1 - place;
        var before = map.selectPoint.LocalPosition.X;
        run.World.Run(.1f);
        Assert.Equal(MathF.Sign(1 - 2 * place), MathF.Sign(map.selectPoint.LocalPosition.X - before));
    }
}
