using System.Net;
using System.Net.Sockets;
using Service;

namespace Tests;

/// <summary>The game's own service behind a real address on this computer. It can fail in every way in which servers do.</summary>
sealed class ServiceOverHttp : IDisposable
{
    public enum Fault
    {
        None,

        /// <summary>The line breaks before anything is done.</summary>
        Dropped,
        Slow,
        NotFound,
        Empty,
        NotJson,
        Refused,

        /// <summary>All is done, but nobody hears of it.</summary>
        ReplyLost,

        /// <summary>It points to another address.</summary>
        Moved,
    }

    readonly World world = World.Current;
    readonly HttpListener listener = new();
    readonly HttpMessageInvoker service;

    /// <param name="terms">Those of the game that will ask.</param>
    public ServiceOverHttp(Terms terms)
    {
        // tests keep the pool's threads busy, and answers need some, too
        ThreadPool.SetMinThreads(64, 64);
        service = new(new InGameService(terms));
        using (var free = new TcpListener(IPAddress.Loopback, 0))
        {
            free.Start();
            Address = $"http://{free.LocalEndpoint}";
        }
        listener.Prefixes.Add(Address + "/");
        listener.Start();
        _ = Listen();
    }

    /// <summary>Set it as the address of a server; the game must be stepped while it waits.</summary>
    public string Address { get; }

    /// <summary>Where it says that it has moved.</summary>
    public string NewAddress { get; set; } = "";

    /// <summary>What happens to requests from now on.</summary>
    public Fault Next { get; set; }

    async Task Listen()
    {
        while (listener.IsListening)
            try
            {
                _ = Answer(await listener.GetContextAsync().ConfigureAwait(false));
            }
            catch (Exception e) when (e is HttpListenerException or ObjectDisposedException)
            {
                return;
            }
    }

    async Task Answer(HttpListenerContext call)
    {
        var fault = Next;
        if (fault == Fault.Slow)
            await Task.Delay(500).ConfigureAwait(false);
        var reply = fault switch
        {
            Fault.Dropped or Fault.NotFound or Fault.Empty or Fault.Moved => "",
            Fault.NotJson => "<html>status: 1</html>",
            Fault.Refused => """{"status":0,"msg":"no"}""",
            _ => await Serve(call.Request).ConfigureAwait(false),
        };
        // the game would send the next request down a line that is just closing
        call.Response.KeepAlive = false;
        if (fault is Fault.Dropped or Fault.ReplyLost)
        {
            // without a length it would be an empty answer, not a broken one
            call.Response.ContentLength64 = 1;
            call.Response.Abort();
            return;
        }
        if (fault == Fault.Moved)
            call.Response.Headers["Location"] = NewAddress + call.Request.RawUrl;
        call.Response.StatusCode = (int)(fault switch
        {
            Fault.NotFound => HttpStatusCode.NotFound,
            Fault.Moved => HttpStatusCode.TemporaryRedirect,
            _ => HttpStatusCode.OK,
        });
        call.Response.Close(System.Text.Encoding.UTF8.GetBytes(reply), willBlock: true);
    }

    /// <summary>The service belongs to the world and works in its frames.</summary>
    async Task<string> Serve(HttpListenerRequest call)
    {
        using var reader = new StreamReader(call.InputStream);
        var form = await reader.ReadToEndAsync().ConfigureAwait(false);
        var served = new TaskCompletionSource<Task<HttpResponseMessage>>(TaskCreationOptions.RunContinuationsAsynchronously);
        world.Post(() => served.SetResult(service.SendAsync(
            new(new(call.HttpMethod), InGameService.Origin + call.Url!.PathAndQuery) { Content = new StringContent(form) }, default)));
        var reply = await (await served.Task.ConfigureAwait(false)).ConfigureAwait(false);
        return await reply.Content.ReadAsStringAsync().ConfigureAwait(false);
    }

    public void Dispose()
    {
        listener.Close();
        service.Dispose();
    }
}
