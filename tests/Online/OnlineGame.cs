namespace Tests;

/// <summary>A game at its own service, with nothing on the screen.</summary>
sealed class OnlineGame : IDisposable
{
    readonly List<string> lines = [];

    /// <param name="folder">What earlier games have left behind.</param>
    /// <param name="settings">Of the game's makers.</param>
    public OnlineGame(Folder? folder = null, DateTime? now = null, string? settings = null)
    {
        World = new(Contents.Catalog, folder);
        KnownDevice.Settle();
        World.Clock.UtcNow = now ?? World.Clock.UtcNow;
        World.Log.Sink = lines.Add;
        Web.Use(Cable = new());
        Files.Write(DesktopPlatform.Settings, settings ?? $$"""{"token_word":"{{Cable.Word}}"}""");
        World.Add(new Node("GlobalInit") { new GlobalInit() });
        World.Add(new Node("Online") { new ServeTimeUpdate(), new SecondManager(), new CountryCodeUpdate() });
    }

    public World World { get; }
    public Cable Cable { get; }
    public string Log => string.Join('\n', lines);

    /// <summary>Long enough for the login and all that follows it.</summary>
    public void LogIn()
    {
        Assert.True(World.RunUntil(static () => SecondManager.Instance.hasInited, 20));
        World.Run(1);
    }

    public void Dispose()
    {
        Assert.Empty(World.Log.Errors);
        World.Dispose();
    }
}
