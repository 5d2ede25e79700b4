/*
 * Follows players' pictures from the download through the store in the folder to the face on the
 * screen. Painter stands in for the web and makes a picture of the size its link names, so sizes
 * can be checked without real files. The tests of the store open one World after another on the
 * same MemoryFolder, and each has to call ImageManager.Load before the pictures of the one before
 * are there.
 */
using SkiaSharp;

namespace Tests;

public sealed class PlayerPictureTests
{
    [Fact]
    public void OnlyPicturesFromPublicPlacesAreFetched()
    {
        using var world = new World();
        var server = new Painter();
        Web.Use(server);
        var answers = new Dictionary<string, bool>();
        // The first four go to a public host over https, but only the first brings a usable
        // picture: the others are too small, too large or no picture at all. The rest are refused
        // for their address: no https, the machine itself, a host written as a bare number, names
        // of a local network, a file, or no link.
        string[] links =
        [
            "https://faces.example/20x20", "https://faces.example/8x8", "https://faces.example/2000x1000", "https://faces.example/nothing",
            "http://faces.example/20x20", "https://localhost/20x20", "https://127.0.0.1/20x20", "https://[::1]/20x20",
            "https://3232235777/20x20",
            "https://printer/20x20", "https://printer.local./20x20", "file:///etc/passwd", "no address", "",
        ];
        foreach (var link in links)
            new ImageDownloader(link, (isThere, picture) => answers[picture.url] = isThere).Download();
        world.Run(1);
        Assert.Equal(["https://faces.example/20x20"], answers.Where(static answer => answer.Value).Select(static answer => answer.Key));
        Assert.Equal(links.Length - 1, answers.Count); // nobody hears of an empty link
        // Only the first four links reach the server, so the others are turned down before
        // anything is sent and not after an answer.
        Assert.Equal(4, server.Visits);
    }

    /// <summary>A damaged file, or two of one link, take no place from another picture.</summary>
    [Fact]
    public void PicturesAreThereAtTheNextStart()
    {
        var folder = new MemoryFolder();
        using (var world = new World(folder: folder))
            foreach (var link in (string[])["a", "b", "b"])
                ImageManager.Instance.Add(link, Painter.Paint(3, 4));
        // Number 7 repeats the picture of "b" and number 3 is damaged. Both stay in the folder,
        // and "d" must go past the highest number to 8, overwriting neither.
        folder.Write("Images/texture2D.7", folder.Read("Images/texture2D.2"));
        folder.Write("Images/texture2D.3", "\u0001c\uffff\uffff"u8);
        using (var world = new World(folder: folder))
        {
            ImageManager.Instance.Load();
            ImageManager.Instance.Add("d", Painter.Paint(5, 6));
        }
        Assert.Equal(["1", "2", "3", "7", "8"], folder.List("Images/").Select(static name => name[^1..]));
        using var later = new World(folder: folder);
        ImageManager.Instance.Load();
        // Width 3 is the picture of "b" and width 5 that of "d"; the damaged "c" is left out
        // without stopping the others from loading.
        Assert.Equal(
            (3, 5, false),
            (ImageManager.Instance.GetTexture("b")!.Width, ImageManager.Instance.GetTexture("d")!.Width,
                ImageManager.Instance.ContainsKey("c")));
    }

    /// <summary>Nobody sees a face larger than in a list. Older games kept them as they came.</summary>
    [Fact]
    public void FacesTakeLittleRoomAndOtherPicturesKeepTheirSize()
    {
        var folder = new MemoryFolder();
        using (var world = new World(folder: folder))
        {
            Web.Use(new Painter());
            new ImageDownloader("https://faces.example/400x200").Download();
            // IsLarge exempts a picture from being made smaller, so this one keeps its 400 by 300.
            new ImageDownloader("https://faces.example/400x300") { IsLarge = true }.Download();
            ImageManager.Instance.Add("old", Painter.Paint(300, 600));
            world.Run(1);
        }
        using var later = new World(folder: folder);
        ImageManager.Instance.Load();
        // The old picture is made smaller on the side and appears only when that is done.
        // Simulated time alone would not wait for it, so short runs are repeated for up to 20 real
        // seconds.
        Assert.True(
            SpinWait.SpinUntil(() => later.RunUntil(static () => ImageManager.Instance.ContainsKey("old"), .1f), TimeSpan.FromSeconds(20)));
        // The longer side is brought down to 192 and the other follows: 400 by 200 becomes 192 by
        // 96, and 300 by 600 becomes 96 by 192.
        Assert.Equal(
            [(192, 96), (400, 300), (96, 192)],
            ((string[])["https://faces.example/400x200", "https://faces.example/400x300", "old"])
            .Select(static link => ImageManager.Instance.GetTexture(link)!).Select(static picture => (picture.Width, picture.Height)));
    }

    [Fact]
    public void ThePlayersOwnPictureCoversHisDrawnFaceWhereverHeIsShown()
    {
        using var game = new Interface();
        ServerDate.Set(game.World.Clock.UtcNow);
        SecondManager.Instance.RequestGuestUserID();
        game.World.Run(1);
        game.Screens.PushPopup("PlayerInfo");
        game.Settle();
        var face = game.Of("PlayerInfo").Node.GetBelow<OwnFace>()!.Node.GetBelow<Picture>()!;
        Assert.Null(face.Image);
        // The picture is in the store before its link is announced, so it needs no download. The
        // popup is already open and must show it at once, as no frame runs before the check.
        ImageManager.Instance.Add("https://faces.example/me", Painter.Paint(20, 20));
        ServerManager.Instance.SynchronisePictrueUrl("https://faces.example/me");
        Assert.Equal(20, face.Image!.Width);
    }

    /// <summary>Answers with pictures as large as their link says.</summary>
    sealed class Painter : HttpMessageHandler
    {
        /// <summary>
        /// Counts each request that gets as far as the network, whether or not its picture is used.
        /// </summary>
        public int Visits { get; private set; }

        public static SKImage Paint(int width, int height)
        {
            using var surface = SKSurface.Create(new SKImageInfo(width, height));
            return surface.Snapshot();
        }

        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
        {
            Visits++;
            // "/20x20" gives the two parts 20 and 20 and so a PNG of that size. A path such as
            // "/nothing" does not split in two and is answered with three bytes that are no
            // picture.
            var file = request.RequestUri!.AbsolutePath[1..].Split('x') is [var width, var height]
                ? Paint(int.Parse(width), int.Parse(height)).Encode(SKEncodedImageFormat.Png, 100).ToArray()
                : [1, 2, 3];
            return Task.FromResult(new HttpResponseMessage { Content = new ByteArrayContent(file) });
        }
    }
}
