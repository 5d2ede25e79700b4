using System.Net;

namespace Service;

/// <summary>
/// The server that comes with the game: it answers requests to its <see cref="Origin"/> in the same process. Others go to the network, and
/// only when a server is set.
/// </summary>
public sealed partial class InGameService(Terms terms) : HttpMessageHandler
{
    /// <summary>An address that no network knows.</summary>
    public const string Origin = "https://service.invalid";

    static readonly Uri origin = new(Origin);
    readonly Store store = new(World.Current);

    /// <summary>Forms say who the player is: they go to the server that was set, and nowhere else.</summary>
    readonly Lazy<HttpMessageInvoker> network = new(static () => new(new SocketsHttpHandler { AllowAutoRedirect = false }));
    readonly Lazy<HttpMessageInvoker> publicNetwork =
        new(static () => new(new SocketsHttpHandler { ConnectCallback = PublicPlaces.Connect, UseProxy = false }));

    static DateTime Now => World.Current.Clock.UtcNow;

    protected override Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
    {
        var address = request.RequestUri!;
        if (address.Host == origin.Host)
            return Answer(request);
        if (!terms.HasServer)
            throw new HttpRequestException("No server is set.");
        if (address.Scheme != Uri.UriSchemeHttps && !address.IsLoopback)
            throw new HttpRequestException("Only https leaves this computer.");
        return (request.Options.TryGetValue(Web.IsPublic, out _) ? publicNetwork : network).Value.SendAsync(request, cancel);
    }

    /// <summary>The reply comes when all that it tells of lies on disk.</summary>
    async Task<HttpResponseMessage> Answer(HttpRequestMessage request)
    {
        var form = await Form.Read(request).ConfigureAwait(false);
        string? reply;
        try
        {
            reply = Reply(form);
        }
        catch (Refusal refusal)
        {
            return Text(refusal.Reply);
        }
        if (reply is null)
            return new(HttpStatusCode.NotFound);
        return await store.Save().ConfigureAwait(false) ? Text(reply) : new(HttpStatusCode.InsufficientStorage);
    }

    static HttpResponseMessage Text(string text) => new() { Content = new StringContent(text) };

    protected override void Dispose(bool disposing)
    {
        foreach (var line in (Lazy<HttpMessageInvoker>[])[network, publicNetwork])
            if (disposing && line.IsValueCreated)
                line.Value.Dispose();
        base.Dispose(disposing);
    }
}
