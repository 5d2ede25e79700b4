/*
 * Follows promoted games from a JSON record to the screen: Analysis turns the record into Packs,
 * PomotionInfoHelper presents them in turn on a banner, and PromotionInfoPopup lets the player
 * leaf through their cards. Pictures stands in for the network and draws each image as wide as the
 * number in its link, so Image.Width tells which picture has arrived. It is put in place once a
 * world exists and before pictures are asked for.
 */
using System.Net;
using SkiaSharp;

namespace Tests;

public sealed class PromotionTests
{
    [Fact]
    public void OtherGamesAreShownByPriorityAndABadEntryHidesNoOther()
    {
        using var world = new World();
        List<string> log = [];
        // Catches the log, so that the end of the test can look for a complaint about each bad
        // entry.
        world.Log.Sink = log.Add;
        var games = PromotionGameInfoManager.Instance;
        // A record that does not say it is open is refused, and so is one that breaks off; neither
        // leaves a game behind.
        Assert.False(games.Analysis("""{"Late":{"priority":1}}"""));
        Assert.False(games.Analysis("""{"open":"""));
        Assert.Empty(games.Packs);
        // Four entries are bad: a priority in quotes, a plain text, a null, and a game without any
        // picture. Early comes before Late by its priority, not by its place. Where one picture is
        // missing or empty the other serves for both, so Late gets its cover as icon.
        Assert.True(games.Analysis(
            """
            {"open":true,"Quoted":{"priority":"1","icon":"https://x.example/1"},"Comment":"our games","Nothing":null,"Blind":{"priority":1},
            "Late":{"priority":2,"cover":"https://x.example/2","icon":""},
            "Early":{"priority":1,"icon":"https://x.example/3","app":"https://shop.example/app?id=early.game"}}
            """));
        Assert.Equal(
            [("Early", "https://x.example/3", "https://x.example/3"), ("Late", "https://x.example/2", "https://x.example/2")],
            games.Packs.Select(static game => (game.key, game.icon, game.pic)));
        // The package is taken from the id in the link.
        Assert.Equal("early.game", games.Packs[0].package);
        Assert.All((string[])["Quoted", "Comment", "Nothing", "Blind"], name => Assert.Single(log, line => line.Contains($"\"{name}\"")));
    }

    /// <summary>All that the makers have to do is to name them in the file of settings.</summary>
    [Fact]
    public void AGameInTheSettingsIsPresentedInTheMenu()
    {
        var folder = new MemoryFolder();
        // Written before Interface starts, so that the settings are there when the games are asked
        // for.
        folder.Write(
            DesktopPlatform.Settings,
            """
            {"run_promotion":{"open":true,
            "Trains":{"cover":"https://x.example/3","icon":"https://x.example/4"},
            "Boats":{"cover":"https://x.example/1","icon":"https://x.example/2","app":"https://shop.example/boats"}}}
            """u8);
        using var game = new Interface(folder: folder);
        Web.Use(new Pictures());
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        PromotionGameInfoManager.Instance.RequestPromotionGameInfo();
        game.Screens.SwitchScreen("FrontUI");
        game.World.Run(3);
        game.Screens.CloseAllPopups();
        game.Settle();
        var banner = PomotionInfoHelper.Instance;
        // Width 2 is the icon of Boats, so this waits until the banner has come round to that
        // game. The tap must then open the popup on the same one.
        Assert.True(game.World.RunUntil(() => banner.icon.Image?.Width == 2, 30));
        Assert.True(game.World.Pointer.Tap(banner.child));
        game.Settle();
        game.World.Run(25); // only the player turns the cards
        Assert.Equal(
            ("PromotionInfoPopup", "Boats"),
            (game.Screens.GetCurrentPopupName(), ((PromotionInfoPopup)game.Of("PromotionInfoPopup")).CurrentInfo.Key));
        game.Screens.ClosePopup();
        game.World.Run(1.2f);
        // Width 4 is the icon of Trains: with the popup closed, the banner has moved on.
        Assert.Equal(4, banner.icon.Image!.Width);
    }

    [Fact]
    public void TheMenuPresentsThemInTurnOnceTheirPicturesAreThere()
    {
        var folder = new MemoryFolder();
        using (var world = new World(folder: folder))
        {
            // While the server is down the banner stays hidden. Once it answers, the pictures
            // arrive without a new call from the test, so failed downloads must be tried again.
            var server = new Pictures { Down = true };
            Web.Use(server);
            var banner = world.Add(PomotionInfoHelper.Build(default)).Get<PomotionInfoHelper>()!;
            Assert.True(PromotionGameInfoManager.Instance.Analysis(
                """
                {"open":true,"A":{"cover":"https://x.example/1","icon":"https://x.example/2"},
                "B":{"cover":"https://x.example/3","icon":"https://x.example/4"}}
                """));
            world.Run(3);
            Assert.False(banner.child.Active);
            server.Down = false;
            world.Run(3);
            Assert.True(banner.child.Active);
            // Kept to compare the object itself: with two games the banner shows the other after
            // one turn and this very image again after two.
            var first = banner.icon.Image;
            world.Run(21);
            Assert.NotSame(first, banner.icon.Image);
            world.Run(20);
            Assert.Same(first, banner.icon.Image);
        }
        // Four bytes that are no picture, among the stored ones. Loading has to pass over them and
        // still find the picture that the first world left in the folder.
        folder.Write("Images/texture2D.9", "\u0003abc"u8);
        using var later = new World(folder: folder);
        ImageManager.Instance.Load();
        Assert.Equal(2, ImageManager.Instance.GetTexture("https://x.example/2")!.Width);
        Assert.False(ImageManager.Instance.ContainsKey("abc"));
    }

    [Fact]
    public void ACardShowsThePictureOfItsGameAlsoWhenAnotherOneComesLate()
    {
        var platform = new ScriptedPlatform();
        using var game = new Interface(platform);
        Web.Use(new Pictures());
        game.Screens.Node.GetBelow<Canvas>()!.Node.Add(UIInfo.Build(out var card));
        List<string> tones = [];
        // Refreshes one card six times without a frame in between, so several pictures are on
        // their way at once. The last request must win, whatever arrives after it.
        for (var number = 1; number <= 6; number++)
        {
            card.Refresh(number - 1, $"Game {number}", $"https://x.example/{number}", $"http://shop/{number}");
            tones.Add(card.sprite.Tone);
        }
        Assert.True(game.World.RunUntil(() => card.pictures.uiTexture.Image is not null));
        game.Settle();
        Assert.Equal((6, "Game 6"), (card.pictures.uiTexture.Image!.Width, card.Key));
        // Four tones repeat: the fifth card has the tone of the first, the sixth that of the
        // second.
        Assert.Equal((4, tones[0], tones[1]), (tones.Distinct().Count(), tones[4], tones[5]));
        Assert.True(game.World.Pointer.Tap(card.Node.Find("Go")!));
        Assert.Equal("openUrl(http://shop/6)", platform.Calls[^1]);
    }

    [Fact]
    public void EveryShowingBeginsWithAnotherGameUnlessThePlayerHasChosenOne()
    {
        using var game = new Interface(new ScriptedPlatform());
        Web.Use(new Pictures());
        game.Screens.PushPopup("PromotionInfoPopup");
        game.Settle();
        Assert.Equal("", game.Screens.GetCurrentPopupName()); // there is nothing to show

        Assert.True(PromotionGameInfoManager.Instance.Analysis(
            """
            {"open":true,"A":{"priority":1,"cover":"https://x.example/1"},"B":{"priority":2,"cover":"https://x.example/2"},
            "C":{"priority":3,"cover":"https://x.example/3"}}
            """));
        Assert.Equal("A", Shown());
        Assert.Equal("B", Shown());
        // This showing begins with C, the next after B. Two steps to the right lead round the end
        // to A and then to B.
        Assert.Equal("B", Shown("Right", "Right"));
        // B was chosen by hand, so the popup opens on it again, and one step to the left gives A.
        // That is a choice too, and the last showing stays with A.
        Assert.Equal("A", Shown("Left"));
        Assert.Equal("A", Shown());

        // One call is one whole showing: it opens the popup, taps, reads the current card and
        // closes again. The order of the calls therefore matters.
        string Shown(params string[] taps)
        {
            game.Screens.PushPopup("PromotionInfoPopup");
            game.Settle();
            var popup = (PromotionInfoPopup)game.Of("PromotionInfoPopup");
            foreach (var tap in taps)
            {
                Assert.True(game.Tap("PromotionInfoPopup", tap));
                // Its result is not checked, but its effect would show: if it counted, "Left" from
                // B would end on C instead of A.
                game.Tap("PromotionInfoPopup", tap); // too soon: the cards are on their way
                game.World.Run(1.5f);
            }
            // The current card has to rest in the middle before its name is read.
            Assert.Equal(0, popup.CurrentInfo.Node.LocalPosition.X);
            var name = popup.CurrentInfo.Key;
            game.Screens.ClosePopup();
            game.Settle();
            return name;
        }
    }

    /// <summary>Each picture is as wide as the number in its link.</summary>
    sealed class Pictures : HttpMessageHandler
    {
        public bool Down { get; set; }

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
        {
            if (Down)
                return Task.FromResult(new HttpResponseMessage(HttpStatusCode.BadGateway));
            // Drops the slash and reads the rest as the width, so a link in these tests must end
            // in a whole number above zero: "/3" gives an image of 3 by 4.
            using var surface = SKSurface.Create(new SKImageInfo(int.Parse(request.RequestUri!.AbsolutePath[1..]), 4));
            var file = surface.Snapshot().Encode(SKEncodedImageFormat.Png, 100).ToArray();
            return Task.FromResult(new HttpResponseMessage { Content = new ByteArrayContent(file) });
        }
    }
}
