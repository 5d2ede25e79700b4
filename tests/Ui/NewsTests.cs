/*
 * Checks in which order and at what time UISliderInController shows its news on the banner and its
 * words in the run. The tests post texts, skip missions or report achievements, then move the
 * world's time on and read the labels. Watch turns the banner's course into a list with one entry
 * for each round of about three seconds, which the tests compare with what they expect.
 */
namespace Tests;

public sealed class NewsTests
{
    [Fact]
    public void NewsComeOneAfterAnotherAlsoInAPauseAndNoneTwiceInARow()
    {
        using var game = new Interface();
        var news = UISliderInController.Instance;
        game.World.Clock.Claim(news, 0);
        foreach (var text in (string[])["a", "b", "b", "a"])
            news.OnErrorMessage(text);
        // Of a, b, b, a the second b is dropped because it follows its like; the second a stays,
        // since b stands between. The fourth round finds the banner away.
        Assert.Equal(["a", "b", "a", ""], Watch(game, 4));
        news.OnErrorMessage("c");
        Assert.Equal(["c"], Watch(game, 1));
    }

    [Fact]
    public void NewsThatAreHeldBackComeLater()
    {
        using var game = new Interface();
        var news = UISliderInController.Instance;
        game.Screens.SwitchScreen("GameoverUI");
        game.World.Run(3);
        foreach (var mission in (int[])[0, 1, 2])
            TasksManager.Instance.SkipTask(mission);
        // Nothing may show on GameoverUI, though three missions are done by now; all four texts
        // follow once FrontUI is there.
        Assert.Equal([""], Watch(game, 1));
        game.Screens.SwitchScreen("FrontUI");
        Assert.Equal(["Mission done!", "Mission done!", "Mission done!", "All missions done!"], Watch(game, 4));
    }

    [Fact]
    public void AnAchievementThatCannotBeReadIsTold()
    {
        using var game = new Interface();
        var news = UISliderInController.Instance;
        news.OnAchievementCompleted("Long_way_3_Jump");
        news.OnAchievementCompleted("odd");
        var line = news.banner.line2;
        game.World.Run(1);
        Assert.Equal("Long_way", line.Text);
        game.World.Run(3);
        Assert.Equal("odd", line.Text);
        // A name without the expected parts is shown whole and leaves exactly one error that
        // quotes it.
        Assert.Contains("odd", Assert.Single(game.World.Log.Errors));
        game.World.Log.Errors.Clear();
    }

    [Fact]
    public void WordsInTheRunFollowEachOther()
    {
        using var game = new Interface();
        var news = UISliderInController.Instance;
        news.QueueMessage("one");
        news.QueueMessage("two");
        var label = news.messageHelper.Node.Get<Label>()!;
        game.World.Run(1);
        Assert.Equal("one", label.Text);
        game.World.Run(3);
        Assert.Equal("two", label.Text);
        game.World.Run(3);
        Assert.False(label.Node.Active);
        news.QueueMessage("three");
        game.World.Run(1);
        Assert.Equal("three", label.Text);
    }

    /// <summary>What stands on the banner, once for each banner's time; nothing while it is away.</summary>
    static List<string> Watch(Interface game, int count)
    {
        List<string> seen = [];
        for (var i = 0; i < count; i++)
        {
            // A round takes 1.5 + 1.52 = 3.02 seconds and is read in its middle, well away from
            // the change between two texts.
            game.World.Run(1.5f);
            var banner = UISliderInController.Instance.banner;
            seen.Add(banner.Node.Active ? banner.line1.Text : "");
            game.World.Run(1.52f);
        }
        return seen;
    }
}
