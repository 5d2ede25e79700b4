/*
 * Checks the older services: records of settings, the counting and spacing of adverts, the
 * messages that PelkoSdkListener turns into events, and a cache that keeps a limited number of
 * downloaded files. The tests have a world of their own, and a platform that answers from a table
 * and notes the calls made to it. The file test puts its own server in place of the network, so
 * that it can tell a download from a cached file.
 */
using System.Net;
using static Laneway.PelkoSdk;

namespace Tests;

public sealed class PelkoSdkTests : IDisposable
{
    readonly World world = new(Contents.Catalog);
    readonly ScriptedPlatform platform = new();

    static PelkoSdk Sdk => PelkoSdk.Instance;

    public void Dispose() => world.Dispose();

    /// <summary>
    /// A number may be quoted, and a missing name gets its own default. One bad value spoils the
    /// whole record, though: with "often" as interval, show falls back to 0 as well, and a name
    /// given twice does the same.
    /// </summary>
    [Theory]
    [InlineData("""{"show":1,"interval":"5"}""", 1, 5)]
    [InlineData("""{"interval":4}""", 0, 4)]
    [InlineData("""{"show":1,"interval":"often"}""", 0, 2)]
    [InlineData("""{"show":1,"show":1}""", 0, 2)]
    [InlineData("[1, 2]", 0, 2)]
    [InlineData("{", 0, 2)]
    [InlineData("", 0, 2)]
    public void ARecordGivesItsNumbersOrTheDefaults(string text, int show, int interval)
    {
        platform.Answers["Saveme"] = text;
        Assert.Equal([0, 2], Read(["show", "interval"])); // nobody has opened this road
        Sdk.Init(platform);
        Assert.Equal([show, interval], Read(["show", "interval"]));
        // One name against two defaults does not match, so the defaults come back whole, even
        // where the record says show is 1.
        Assert.Equal([0, 2], Read(["show"]));

        static int[] Read(string[] names) => Sdk.getAdConfigJson("Saveme", names, [0, 2]);
    }

    [Fact]
    public void AdsAreCountedAndKeepTheirDistance()
    {
        var shown = 0;
        for (var i = 0; i < 3; i++)
            Sdk.showAdBytimes(() => shown++);
        // While useInterAdTimes is not set, adverts are neither limited nor counted.
        Assert.Equal((3, 0), (shown, Sdk.Show_interAD_Times_thisday));
        Sdk.useInterAdTimes = 1;
        Sdk.showInterAdTimes = 2;
        for (var i = 0; i < 3; i++)
            Sdk.showAdBytimes(() => shown++);
        // The limit of 2 lets two of the three calls through: 3 + 2 = 5 shown, 2 counted.
        Assert.Equal((5, 2), (shown, Sdk.Show_interAD_Times_thisday));

        Sdk.enableBackHomeAd(true);
        Sdk.ShowAd("back", FullAdType.back);
        // The times add up: a pause 1.5 s after the advert comes too early, one at 1.6 s may show
        // the next.
        foreach (var (seconds, may) in ((float, bool)[])[(1.5f, false), (.1f, true)])
        {
            world.Run(seconds);
            Sdk.OnPause();
            Assert.Equal(may, Sdk.canShowBackHomeAd);
        }
    }

    /// <summary>
    /// Fields are parted by a bar, and their order depends on the message: adLoaded names the tag
    /// first. An empty tag becomes Default, and a missing type -1. The codes differ as well: 0 is
    /// success for an invitation, but failure for Google.
    /// </summary>
    [Theory]
    [InlineData("onReceiveReward", "0|15|shop", "RewardAdShowFinished 2 shop")]
    [InlineData("onReceiveReward", "1|15|", "RewardAdShowFailed 2 Default")]
    [InlineData("onAdShow", "shop", "FullAdShown 1 shop")]
    [InlineData("onAdShow", "4|shop", "AdShown 4 shop")]
    [InlineData("onAdShow", "9|shop", "FullAdClicked 9 shop")]
    [InlineData("onAdClicked", "5|shop", "NativeAdClicked 5 shop")]
    [InlineData("onCrossAdClicked", "", "CrossAdClicked -1 Default")]
    [InlineData("adLoaded", "shop|2", "AdLoadCompleted 2 shop")]
    [InlineData("onReceiveInviteResult", "0", "InviteSuccess")]
    [InlineData("onReceiveInviteResult", "no", "InviteFailure")]
    [InlineData("onLoginGoogle", "1", "LoginSuccess")]
    [InlineData("onLogoutGoogle", "0", "LogoutFailure")]
    [InlineData("onSubmitFailure", "7", "onSubmitFailure 7")]
    [InlineData("onDeliciousIconClicked", """{"filePath":"a.png","storeUrl":"https://x"}""", "a.png https://x")]
    [InlineData("onDeliciousIconClicked", "{", "")]
    [InlineData("unknown", "", "")]
    public void TheListenerReadsWhatTheOlderServicesReport(string message, string text, string heard)
    {
        Sdk.Init(platform);
        // Gathers what the five events report, so one event too many spoils the comparison.
        var told = "";
        var listener = PelkoSdkListener.Instance;
        listener.OnAdEvent += (what, type, tag) => told += FormattableString.Invariant($"{what} {type} {tag}");
        listener.OnSNSEvent += what => told += what;
        listener.OnGoogleEvent += what => told += what;
        listener.OnLeaderBoardEvent += (what, score) => told += $"{what} {score}";
        listener.OnDeliciousIconClickEvent += (file, page) => told += $"{file} {page}";
        listener.Hear(message, text);
        Assert.Equal(heard, told);
        Assert.Equal(["onCreate()", "onStart()"], platform.Calls);
    }

    [Fact]
    public void FilesOfTheNetworkAreKeptUntilThereAreTooMany()
    {
        var server = new Server();
        Web.Use(server);
        Files.Write("playerdata", "mine");
        // Entries are parted by @^@, key and path by ^_^. Two of these lead to playerdata, one of
        // them by way of "..", and the third has no path; the cache takes none of them, and
        // playerdata must survive.
        Files.Write("filecache/filedirmeta", "old^_^playerdata@^@other^_^filecache/../playerdata@^@broken");
        var files = new FileLRUCache(2);
        Assert.Equal(0, files.size);
        // The second request for a is served from the cache, hence three downloads for four
        // requests. It also makes a the more recently used, so ccc pushes out bb.
        foreach (var (page, size) in ((string, int)[])[("a", 1), ("bb", 2), ("a", 1), ("ccc", 3)])
        {
            byte[]? got = null;
            files.DownloadFile("http://x/" + page, file => got = file);
            Assert.True(world.RunUntil(() => got is not null));
            Assert.Equal(size, got!.Length);
        }
        Assert.Equal(3, server.Asked);
        Assert.Equal(
            (true, false, true),
            (files.FileDownloaded("http://x/a"), files.FileDownloaded("http://x/bb"), files.FileDownloaded("http://x/ccc")));
        // Gives the cache time to write its index, from which a new cache then finds both files.
        world.Run(1.2f);
        Assert.Equal((2, files.get("http://x/a")), (new FileLRUCache(2).size, new FileLRUCache(2).get("http://x/a")));
        Assert.Equal("mine", Files.ReadText("playerdata"));
    }

    /// <summary>Each file is as long as its name.</summary>
    sealed class Server : HttpMessageHandler
    {
        public int Asked { get; private set; }

        /// <summary>
        /// The length leaves out the leading slash: "/bb" gives 3 - 1 = 2 bytes.
        /// </summary>
        protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
        {
            Asked++;
            return Task.FromResult(new HttpResponseMessage(HttpStatusCode.OK)
            {
                Content = new ByteArrayContent(new byte[request.RequestUri!.AbsolutePath.Length - 1]),
            });
        }
    }
}
