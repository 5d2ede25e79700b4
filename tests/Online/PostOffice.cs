using System.Net;

namespace Tests;

/// <summary>A server that knows the player and keeps letters for him. Things go wrong there.</summary>
sealed class PostOffice : HttpMessageHandler
{
    /// <summary>With their ids.</summary>
    public Dictionary<string, string> Letters { get; } = [];

    /// <summary>What becomes of a claim.</summary>
    public Fault Trouble { get; set; }

    /// <summary>No letter is handed out before this is done.</summary>
    public Task Opening { get; set; } = Task.CompletedTask;

    /// <summary>The form of each request, by its path.</summary>
    public List<(string Path, string Form)> Requests { get; } = [];

    public static string Letter(string goods, string text = "") =>
        $$$"""
        {"emails":{"eTitle":"Hello!","eContent":"{{{text}}}"},"goods":[{{{goods}}}],
        "start_time":"1767225600","end_time":4000000000,"efrom":"Frank"}
        """;

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
    {
        var path = request.RequestUri!.AbsolutePath;
        var form = request.Content is null ? "" : await request.Content.ReadAsStringAsync(cancel).ConfigureAwait(false);
        Requests.Add((path, form));
        if (path.StartsWith("/api/", StringComparison.Ordinal))
            await Opening.ConfigureAwait(false);
        return path switch
        {
            "/Gameuser/myid" => Answer("""{"status":1,"data":"abc"}"""),
            "/api/Email/getEmailInfo" => Answer($$"""{"status":1,"data":{{AllLetters()}}}"""),
            "/api/Email/delEmailInfo" => Delete(form),
            _ => new(HttpStatusCode.NotFound),
        };
    }

    string AllLetters() => "{" + string.Join(',', Letters.Select(static letter => $"\"{letter.Key}\":{letter.Value}")) + "}";

    HttpResponseMessage Delete(string form)
    {
        if (Trouble == Fault.Refused)
            return Answer("""{"status":0,"msg":"no"}""");
        if (Trouble == Fault.Dropped)
            throw new HttpRequestException("down");
        // gone is gone, however often it is asked for
        Letters.Remove(form.Split('&').First(static field => field.StartsWith("id=", StringComparison.Ordinal))[3..]);
        return Trouble == Fault.AnswerLost ? new(HttpStatusCode.BadGateway) : Answer("""{"status":1}""");
    }

    static HttpResponseMessage Answer(string text) => new() { Content = new StringContent(text) };

    internal enum Fault
    {
        None,
        Refused,
        Dropped,

        /// <summary>After the work was done.</summary>
        AnswerLost,
    }
}
