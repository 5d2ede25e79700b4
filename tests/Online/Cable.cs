using System.Net;
using Service;

namespace Tests;

/// <summary>Leads to the service inside the game. It hears all that is sent, and can be pulled.</summary>
sealed class Cable() : DelegatingHandler(new InGameService(new("laneway", Word, HasServer: false)))
{
    public const string Word = "abcdef";

    /// <summary>What happens to requests whose path ends with the key.</summary>
    public Dictionary<string, Fault> Faults { get; } = [];

    /// <summary>What comes in place of the service's answers, by the end of the path.</summary>
    public Dictionary<string, string> Answers { get; } = [];

    public List<Form> Sent { get; } = [];

    /// <summary>The service's last word; null when it had none.</summary>
    public string? LastAnswer { get; private set; }

    public IEnumerable<Form> To(string path) => Sent.Where(form => form.Path.EndsWith(path, StringComparison.Ordinal));

    protected override async Task<HttpResponseMessage> SendAsync(HttpRequestMessage request, CancellationToken cancel)
    {
        // or the answer comes on another thread, whenever that has time
        var form = await Form.Read(request).ConfigureAwait(false);
        form.Open("");
        Sent.Add(form);
        var fault = Find(Faults, form);
        if (fault == Fault.Pulled)
            throw new HttpRequestException("No route.");
        if (Find(Answers, form) is { } text && fault == Fault.None)
            return new() { Content = new StringContent(text) };
        var answer = await base.SendAsync(request, cancel).ConfigureAwait(false);
        LastAnswer = answer.IsSuccessStatusCode ? await answer.Content.ReadAsStringAsync(cancel).ConfigureAwait(false) : null;
        return fault switch
        {
            Fault.Lost => throw new HttpRequestException("The answer is lost."),
            Fault.Missing => new(HttpStatusCode.NotFound),
            Fault.Page => new() { Content = new StringContent("<html>Please log in to this hotel</html>") },
            Fault.Refused => new() { Content = new StringContent("""{"status":0,"msg":"no"}""") },
            _ => answer,
        };
    }

    static T? Find<T>(Dictionary<string, T> table, Form form) =>
        table.FirstOrDefault(row => form.Path.EndsWith(row.Key, StringComparison.Ordinal)).Value;

    public enum Fault
    {
        None,
        Pulled,

        /// <summary>The service has done its work all the same.</summary>
        Lost,
        Missing,
        Page,
        Refused,
    }
}
