/*
 * Sends the game's requests from a test and waits for the answers, either to the service inside
 * the game or to a real address. The constructor installs the service, fetches a time stamp and
 * logs in, after which Post and Envelope sign requests with Token. Both go through Wait, which
 * steps the current World until the callback has come. A World must therefore exist before a
 * client is made.
 */
using System.Security.Cryptography;
using System.Text;
using System.Text.Json.Nodes;
using Service;

namespace Tests;

/// <summary>Speaks to the service as the game does.</summary>
sealed class ServiceClient
{
    public const string App = "100";
    /// <summary>
    /// Goes into the token only and is not sent as a field. Client and service must hold the same
    /// word, or no signature would fit.
    /// </summary>
    public const string Word = "abcdef";
    readonly World world = World.Current;
    readonly string server;

    /// <param name="server">Its address, if it is not the game itself.</param>
    /// <param name="isElsewhere">The player logs in at another server.</param>
    public ServiceClient(string device = "dev1", DateTime? born = null, string server = InGameService.Origin, bool isElsewhere = false)
    {
        Device = device;
        this.server = server;
        // Taken once, so the birth stays fixed when a test moves the clock later.
        var start = born ?? world.Clock.UtcNow;
        Web.Use(new InGameService(
            new(App, Word, HasServer: server != InGameService.Origin) { Born = () => start, Device = isElsewhere ? () => Device : null }));
        // The order matters: the stamp comes from the service just installed, and the login
        // follows while Id is still null, which makes Envelope leave out user id and token.
        Stamp = Get("/index/gettime")!;
        Id = isElsewhere ? "77" : (string)Envelope("/Gameuser/myid", [])["data"]!;
    }

    public string Device { get; }
    public string Id { get; set; }
    public string Stamp { get; set; }

    /// <summary>
    /// Computed at each reading, so a test that changes Id or Stamp still sends a token that fits
    /// them.
    /// </summary>
    public string Token => Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes(Id + Word + App + Device + Stamp)));

    public string? Get(string path) => Wait(done => Web.Get(server + path, done));

    /// <summary>An open form; who changes something signs it.</summary>
    public JsonObject Post(string path, params IEnumerable<(string, string)> fields) =>
        Parse(Ask(path, fields));

    /// <summary>The same, for who does not count on an answer.</summary>
    public string? Ask(string path, params IEnumerable<(string, string)> fields) =>
        Wait(done => Web.Post(server + path, [("appid", App), .. fields, ("stamp", Stamp), ("token", Token)], done));

    public JsonObject Envelope(string path, params IEnumerable<(string Name, string Value)> fields)
    {
        // The user id travels twice, in the open form and inside the packed text.
        IEnumerable<(string, string)> head = Id is null ? [] : [("user_id", Id)];
        IEnumerable<(string, string)> proof = Id is null ? [("uuid", Device)] : [("uuid", Device), ("stamp", Stamp), ("token", Token)];
        var inner = new JsonObject(new[] { head, proof, fields, [("version", "1"), ("v_api", "2")] }
            .SelectMany(static part => part).Select(static field => KeyValuePair.Create(field.Item1, (JsonNode?)field.Item2)));
        // The inner fields are packed as JSON in UTF-8 and then as Base64, so letters beyond ASCII
        // survive.
        var text = Convert.ToBase64String(Encoding.UTF8.GetBytes(inner.ToJsonString()));
        return Parse(Wait(done => Web.Post(
            server + path, [("app_id", App), ("debug", "1"), ("version", "1"), .. head, ("ciphertext", text)], done)));
    }

    /// <summary>Ends a run with a new best score.</summary>
    public void Run(int score) => Push("/api/Groupcompete/pushGroupCompeteData", score);

    public void Push(string path, int score) =>
        Assert.Equal(
            1,
            (int)Post(path, ("uid", Id), ("score", $"{score}"), ("uinfo", """{"playerName":"Mara","country":"DE"}"""))["status"]!);

    public JsonObject Letters() => Post("/api/Email/getEmailInfo", ("uid", Id), ("lid", "4"), ("version", "1.0"))["data"]!.AsObject();

    public JsonObject Delete(string letter) => Post("/api/Email/delEmailInfo", ("uid", Id), ("id", letter));

    /// <summary>
    /// A missing reply or one that is not a JSON object throws here; tests that expect a failure
    /// use Ask instead.
    /// </summary>
    static JsonObject Parse(string? reply) => JsonNode.Parse(reply ?? throw new InvalidOperationException("No reply."))!.AsObject();

    // An answer from a socket takes real time, in which the game's clock must not run far ahead.
    string? Wait(Action<Action<string?>> send)
    {
        string? reply = null;
        // Needed beside reply, because null is an answer too: it tells that the request failed.
        var answered = false;
        send(text =>
        {
            reply = text;
            answered = true;
        });
        Assert.True(SpinWait.SpinUntil(
            () =>
            {
                // Stepping here, on the test's own thread, is what moves the request on. A
                // ServiceOverHttp posts its work to the same world, so without steps both sides
                // would wait for each other until the 20 seconds are over.
                world.Step();
                if (server != InGameService.Origin && !answered)
                    Thread.Sleep(1);
                return answered;
            },
            millisecondsTimeout: 20_000));
        return reply;
    }
}
