namespace Tests;

// how he gets from page to page, and through a run
public sealed partial class EventRunTests
{
    /// <summary>The game is opened by somebody who has played for a while.</summary>
    void Open(DateTime now, Folder? left = null)
    {
        world = new(Contents.Catalog, left ?? folder);
        world.Clock.UtcNow = now;
        world.Scenes.Load("Scenes/Start").Release();
        Assert.True(world.RunUntil(static () => UIScreenController.Found?.GetTopScreenName() == "FrontUI", 60));
        Player.amountOfLevel = 5;
        Player.tutorialStep = TutorialStep.Taught;
        CloseNews();
    }

    void Close()
    {
        Assert.Empty(world.Log.Errors);
        world.Dispose();
    }

    /// <summary>Through the list of events to a popup.</summary>
    void Hub(string popup)
    {
        Screens.CloseAllPopups();
        EventScreen.Open();
        Until("EventScreen");
        // how it goes is told once
        CrazyRunner.firstShowHowToPlay = false;
        TeamWorkData.firstShowHowToPlay = false;
        MarathonChallengeDatas.firstShowHowToPlay = false;
        Screens.PushPopup(popup);
        Until(popup);
    }

    void Race()
    {
        Assert.True(world.RunUntil(static () => Shown == "IngameUI" && Game.Instance.IsIntroEnd, 60), Shown);
        Assert.True(CrazyRunner.Instance.InCrazyRunnerGame);
    }

    /// <summary>The run ends with so many points.</summary>
    /// <param name="isLeft">The player gives it up.</param>
    void Finish(int score, bool isLeft = false)
    {
        GameStats.Instance.score = score;
        GameStats.Instance.duration = 10_000;
        // whoever still learns is not told
        Player.tutorialCompleted = true;
        if (isLeft)
        {
            Screens.PopPauseInGame();
            Until("PauseUI");
            Tap("Leave");
            Tap("Ok");
        }
        else
            Game.Instance.WillDie();
        Assert.True(world.RunUntil(static () => Shown is "SaveMePopup" or "GameoverUI", 20), Shown);
        Player.tutorialCompleted = false;
        if (Shown == "SaveMePopup")
        {
            // the next step of the event, as long as there is one
            var line = ((SaveMePopup)Screens.GetScreenFromCache("SaveMePopup")!).RankPkLab;
            Assert.Equal(
                EventMode.OfRun!.Targets().Any(target => target > score),
                line.Node.ActiveInTree && line.Text.StartsWith(Strings.Get(EventMode.OfRun.Title), StringComparison.Ordinal));
            // a hasty tap would end the run: the button comes a second later
            world.Run(1.1f);
            Tap("End");
        }
        Assert.True(world.RunUntil(static () => Screens.GetTopScreenName() == "GameoverUI", 20), Shown);
        CloseNews();
    }

    /// <summary>Gifts, levels and tips are not what this is about.</summary>
    void CloseNews(string page = "")
    {
        for (var quiet = 0; quiet < 3; quiet++)
        {
            world.Run(1);
            if (Screens.GetCurrentPopupName() == page)
                continue;
            quiet = -1;
            Screens.GetScreenFromCache(Screens.GetCurrentPopupName())?.Node.AllBelow<HitBox>()
                .FirstOrDefault(static box => box.Node.Name is "Close" or "Get" or "Touch" or "Refuse" or "Collect")?.Click?.Invoke(null!);
            if (Screens.isShowingPopup)
                Screens.GoBack();
        }
    }

    /// <summary>Whatever can be claimed on a page without a cheer.</summary>
    void Claim(string page)
    {
        while (Screens.GetScreenFromCache(page)!.Node.AllBelow<HitBox>()
            .FirstOrDefault(static box => box.Node.Name == "Claim" && box.Click is not null) is { } claim)
        {
            claim.Click!(claim.Node);
            CloseNews(page);
        }
    }

    void Home()
    {
        if (Shown == "GameoverUI")
            Tap("Home");
        Assert.True(world.RunUntil(static () => Shown == "EventScreen", 30), Shown);
        Assert.False(CrazyRunner.Instance.InCrazyRunnerGame);
    }

    void Until(string name)
    {
        Assert.True(
            world.RunUntil(() => UIScreenController.Found is not null && Shown == name, 60),
            $"{name}: {UIScreenController.Found?.GetTopScreenName()} {UIScreenController.Found?.GetCurrentPopupName()}");
        world.Run(1);
    }

    void Tap(string button)
    {
        HitBox? Find() => Screens.GetScreenFromCache(Shown)?.Node.AllBelow<HitBox>().FirstOrDefault(box => box.Node.Name == button);
        Assert.True(world.RunUntil(() => Find() is not null, 5), $"{button} on {Shown}");
        Assert.True(world.Pointer.Tap(Find()!.Node), $"{button} of {Shown} cannot be reached");
        world.Run(.6f);
    }
}
