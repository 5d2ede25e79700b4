namespace Engine;

/// <summary>Asks servers. The answer comes in a later frame, none when the request has failed.</summary>
public static class Web
{
    static readonly TimeSpan Limit = TimeSpan.FromSeconds(30);

    /// <summary>So many bytes of an answer are taken at most; more than any list or picture needs.</summary>
    const int Most = 4 << 20;
    static readonly PerWorld<HttpClient?> client = new();

    /// <summary>Stands on requests that may reach no place in the player's own network.</summary>
    public static readonly HttpRequestOptionsKey<bool> IsPublic = new("public");

    /// <summary>Who answers: the network, a game's own server or a test. Without one every request fails.</summary>
    public static void Use(HttpMessageHandler handler) =>
        client.Value = new(handler) { Timeout = Limit, MaxResponseContentBufferSize = Most };

    /// <summary>Somebody answers.</summary>
    public static bool HasHandler => client.Value is not null;

    public static void Get(string url, Action<string?> done) => _ = Send(url, null, static content => content.ReadAsStringAsync(), done);

    /// <summary>A picture or another file. Its link may come from anybody.</summary>
    public static void GetBytes(string url, Action<byte[]?> done) => GetBytes(url, static file => file, done);

    /// <param name="read">Makes of the file what is needed, while the game goes on.</param>
    public static void GetBytes<T>(string url, Func<byte[], T?> read, Action<T?> done)
        where T : class =>
        _ = Send(url, null, async content => read(await content.ReadAsByteArrayAsync().ConfigureAwait(false))!, done, isPublic: true);

    /// <summary>Sends a form, its fields in the given order.</summary>
    public static void Post(string url, IEnumerable<(string Name, string Value)> fields, Action<string?> done) =>
        _ = Send(
            url,
            new FormUrlEncodedContent(fields.Select(static field => KeyValuePair.Create(field.Name, field.Value))),
            static content => content.ReadAsStringAsync(),
            done
        );

    static async Task Send<T>(string url, HttpContent? form, Func<HttpContent, Task<T>> read, Action<T?> done, bool isPublic = false)
        where T : class
    {
        var world = World.Current;
        T? answer = null;
        try
        {
            using var request = new HttpRequestMessage(form is null ? HttpMethod.Get : HttpMethod.Post, url) { Content = form };
            if (isPublic)
                request.Options.Set(IsPublic, true);
            if (client.Value is { } sender)
            {
                using var response = await sender.SendAsync(request).ConfigureAwait(false);
                if ((int)response.StatusCode is >= 300 and < 400)
                    throw new HttpRequestException($"It leads to {response.Headers.Location}, and only the address itself is asked.");
                if (response.IsSuccessStatusCode)
                    answer = await read(response.Content).ConfigureAwait(false);
            }
        }
        catch (Exception e)
        {
            world.Post(() => world.Log.Warn($"{url}: {e.Message}"));
        }
        world.Post(() => done(answer));
    }
}
