/*
 * Fills the track with made-up cities, builds the map on a canvas of its own and checks which city
 * stands in the middle. The player's level and the number of cities have to be set before the map
 * is built, as the strip is laid out from them. Then the strip is dragged, and last the popup for
 * a new level is asked whether it tells of a city.
 */
using System.Text;

namespace Tests;

public sealed class MapTests
{
    /// <summary>The strip is made from the cities that are there, and shows the one that comes next.</summary>
    [Theory]
    [InlineData(3, 4, 1, false)]
    [InlineData(3, 7, 1, true)]
    [InlineData(12, 7, 3, true)]
    [InlineData(30, 7, 6, true)]
    public void TheNextCityIsInSight(int level, int cities, int next, bool hasPoints)
    {
        using var run = new TestRun();
        PlayerInfo.Instance.amountOfLevel = level;
        // City i opens at level 5 * i. At level 12 the next is number 3, which opens at 15; at
        // level 30 all seven are open and the last one, number 6, is shown.
        for (var i = 0; i < cities; i++)
            TrackController.Instance.AddCity("More " + i, City.Parse(Encoding.UTF8.GetBytes(
                $$"""
                {"cityName":"SCENE_PARIS","sceneName":"","order":{{i + 20}},"lockedTaskSet":{{i * 5}},"subScenes":[],"distort":[0,0,0,0],
                "fogGradientTop":[0,0,0,0],"fogGradientBottom":[0,0,0,0],"fogSilhouetteColor":[0,0,0,0]}
                """)));
        run.World.Add(new Node("Interface") { new Canvas() }).Add(Map.Build(out var map, default));
        run.World.Run(.2f);
        Assert.Equal((cities, hasPoints), (map.mDrag.Node.Children.Count, map.selectPoint.Active));
        if (!hasPoints)
            return;
        Assert.Equal(map.mDrag.Panel.Window.Center.X, map.mDrag.Node.Children[next].LocalPosition.X, .01f);

        // dragged by two cities
        var before = map.selectPoint.LocalPosition.X;
        // Dragged towards the side where two more cities lie: back from number 6, onwards from 1
        // and 3.
        var back = next > 3 ? 1 : -1;
        map.mDrag.MoveRelative(new(300 * back, 0, 0));
        map.centerOnChild.Recenter();
        run.World.Run(1);
        // Two cities are 300 units of the strip but 48 of the row of points, 24 for each, and the
        // point moves against the drag.
        Assert.Equal(-48 * back, map.selectPoint.LocalPosition.X - before, .01f);

        // the level that opens one tells of it
        UIScreenController.Instance.PushPopup("LevelUpPopup");
        var news = Strings.Get(LanguageKey.UI_POPUP_LEVEL_UP_SCREEN);
        var popup = UIScreenController.Instance.GetScreenFromCache("LevelUpPopup")!;
        // Cities open at multiples of five, so of the levels that come this far, 3, 12 and 30,
        // only 30 has news.
        Assert.Equal(level % 5 == 0, popup.Node.AllBelow<Label>().Exists(label => label.Text == news));
    }
}
