/*
 * Checks that pages keep their buttons, texts and lists in place in windows of different shapes.
 * Device.Resize sets the window, game.Screens opens the page, and some time runs before positions
 * are read, so that movements have ended. The first three tests collect every offender in a list
 * and assert after their loops, so that one failure names them all. The last test resizes in the
 * middle of a movement on purpose.
 */
using Gallery;

namespace Tests;

public sealed class PageTests
{
    /// <summary>Those of a list may still wait above or below its window.</summary>
    [Theory]
    [InlineData(1920, 1080)]
    [InlineData(1440, 900)]
    [InlineData(1500, 1000)]
    [InlineData(540, 960)]
    public void ButtonsStandInWindowsOfEveryShape(int width, int height)
    {
        using var game = new Interface();
        Device.Resize(width, height);
        TasksManager.Instance.PlayerDidThis(TaskTarget.Roll, 150);
        TaskAndAchievementPopup.IsTask = false;
        Prefs.Set("dailyFirstShowHowToPlay", 0);
        List<string> cut = [];
        string[] pages = ["Task_popup", "HornorRankPopup", "ScoringChallengeScreen", "DailyTaskPopup", "TeamWorkPreparePopup"];
        foreach (var page in pages)
        {
            game.Screens.PushPopup(page);
            game.World.Run(2);
            foreach (var button in game.Of(page).Node.AllBelow<ButtonFace>())
                if (!IsInSight(button.Node))
                    cut.Add($"{page}/{button.Node.Name}");
            game.Screens.CloseAllPopups();
            game.Settle();
        }
        Assert.Empty(cut);
    }

    /// <summary>Without those that need a run.</summary>
    [Fact]
    public void ButtonsKeepClearOfTheLowerEdgeOfTheirPlate()
    {
        const float Least = 10;
        using var game = new Interface();
        List<string> low = [];
        // The catalogue holds paths, and the part behind the last slash is the name that PushPopup
        // takes. Popups in ScreenStates.InRun are left out.
        foreach (var popup in Contents.Catalog.Labelled("popup").Select(static path => path.Split('/')[^1]).Except(ScreenStates.InRun))
        {
            game.Screens.PushPopup(popup);
            game.Settle();
            var shown = game.Of(popup).Node;
            var plates = shown.AllBelow<Sprite>().FindAll(static sprite => sprite.Name == "panel/plate");
            // A button is measured against the first plate that contains its centre, and one
            // without such a plate is passed over. The gap between the lower edges is multiplied
            // by half the canvas height, so a difference of .02 on a canvas 1000 high would be a
            // gap of 10. A button that hangs over the edge has a negative gap and is reported too.
            foreach (var button in shown.AllBelow<ButtonFace>().Select(static face => face.Node.Get<Sprite>()!))
                if (plates.Find(plate => plate.Place.Contains(button.Place.Center)) is { } plate
                    && (button.Place.Min.Y - plate.Place.Min.Y) * Canvas.Height / 2 is < Least and var gap)
                    low.Add($"{popup}/{button.Node.Name}: {gap:0}");
            game.CloseNews();
        }
        Assert.True(low.Count == 0, string.Join(", ", low));
    }

    /// <summary>A page that is open then looks as if it had been opened in the new window.</summary>
    [Fact]
    public void PagesFollowTheWindow()
    {
        using var game = new Interface();
        Prefs.Set("dailyFirstShowHowToPlay", 0);
        (int, int) tall = (540, 960);
        (int, int) wide = (1920, 1080);
        List<string> lost = [];
        foreach (var page in (string[])
            [
                "Task_popup", "DailyTaskPopup", "TeamWorkPreparePopup", "CharacterScreen", "HelmScreen", "CoinsUI_shop",
                "UpgradesUI_shop", "OffersUI_shop", "EventScreen",
            ])
        {
            // what shows only once
            Texts(page, tall, tall);
            // Both directions are tried, since a page may survive growing wider and still fail
            // when it grows narrower.
            foreach (var (before, after) in new[] { (tall, wide), (wide, tall) })
            {
                var places = Texts(page, before, after).ConvertAll(static label => label.Place);
                // The page opened in the new window is the measure: each of its labels needs some
                // label within .02 on the resized page. Texts are not compared, and surplus labels
                // on the resized page are not reported.
                lost.AddRange(Texts(page, after, after)
                    .Where(label => !places.Exists(place => Vector3.Distance(place, label.Place) < .02f))
                    .Select(label => $"{page} {after}: {label}"));
            }
        }
        Assert.Empty(lost);

        List<(string Text, Vector3 Place)> Texts(string page, (int Width, int Height) opened, (int Width, int Height) now)
        {
            Device.Resize(opened.Width, opened.Height);
            // The shortened ending fits both Task_popup and DailyTaskPopup. It decides how the
            // page is opened, and also how it is left.
            var isPopup = page.EndsWith("opup");
            if (isPopup)
                game.Screens.PushPopup(page);
            else
                game.Screens.PushScreen(page);
            game.World.Run(2);
            Device.Resize(now.Width, now.Height);
            game.World.Run(2);
            // Empty labels are skipped, and so are those whose centre lies above or below the
            // window, where Y goes beyond 1 or -1.
            List<(string, Vector3)> texts = [.. game.Of(page).Node.AllBelow<Label>()
                .Where(static label => label.Text != "" && Math.Abs(label.Node.Position.Y) < 1)
                .Select(static label => (label.Text, label.Node.Position))];
            // The page has to be left here, or the next call would not open it anew in its own
            // window.
            if (isPopup)
                game.Screens.CloseAllPopups();
            else
                game.Screens.PushScreen("FrontUI");
            game.Settle();
            return texts;
        }
    }

    /// <summary>The press that moves a list comes just before the window changes its shape.</summary>
    [Theory]
    [InlineData("CharacterScreen", "Faces", 5)]
    [InlineData("CoinsUI_shop", "Keys", 0)]
    public void AListOnItsWayIsNotLostInAnotherWindow(string page, string buttons, int number)
    {
        using var game = new Interface();
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        game.Screens.PushScreen(page);
        game.Settle();
        var screen = game.Of(page).Node;
        var list = screen.AllBelow<ScrollView>()[0].Node;
        var place = list.LocalPosition;
        var row = screen.AllBelow<HitBox>().FindAll(box => box.Node.Parent!.Name == buttons);
        Assert.True(game.World.Pointer.Tap(row[number].Node));
        game.World.Run(.1f);
        // Proves that the list is moving when the window changes; without this the test could pass
        // on a list at rest.
        Assert.NotEqual(place, list.LocalPosition);
        Device.Resize(1920, 1080);
        game.World.Run(1);
        // The list's own hit box does not count, because it could be reached even if all its rows
        // had slid away.
        Assert.Contains(list.AllBelow<HitBox>(), box => box.Node != list && game.World.Pointer.Reaches(box.Node));
    }

    /// <summary>
    /// Takes two opposite corners, half the sprite's size away from its centre, through the world
    /// to pixels: a size of 200 by 80 gives (-100, -40) and (100, 40). Both must lie within the
    /// width of the window. The height is waived for a button below a ScrollView, which can be
    /// scrolled into view.
    /// </summary>
    static bool IsInSight(Node button)
    {
        var size = button.Get<Sprite>()!.Size / 2;
        var low = At(-size);
        var high = At(size);
        return low.X >= 0 && high.X <= Device.Screen.X
            && (button.GetAbove<ScrollView>() is not null || low.Y >= 0 && high.Y <= Device.Screen.Y);

        Vector2 At(Vector2 corner) => Canvas.ToPixel(button.ToWorld(new(corner, 0)).AsVector2());
    }
}
