using System.Globalization;
using System.Net;
using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Service;

/// <summary>What a request asks for: a path and the fields of its form, those of an envelope included.</summary>
sealed class Form(string path)
{
    const string Envelope = "ciphertext";

    public string Path { get; } = path;

    /// <summary>In the order in which they were sent.</summary>
    public OrderedDictionary<string, string> Fields { get; } = [];

    /// <summary>Empty for a field that was not sent.</summary>
    public string this[string field] => Fields.GetValueOrDefault(field, "");

    public int Number(string field) =>
        int.TryParse(this[field], CultureInfo.InvariantCulture, out var number) ? number : throw new Refusal($"{field} is no number");

    public static async Task<Form> Read(HttpRequestMessage request)
    {
        var form = new Form(request.RequestUri!.AbsolutePath);
        if (request.Content is { } content)
            foreach (var field in (await content.ReadAsStringAsync().ConfigureAwait(false))
                .Split('&', StringSplitOptions.RemoveEmptyEntries))
            {
                var parts = field.Split('=', 2);
                form.Fields[WebUtility.UrlDecode(parts[0])] = WebUtility.UrlDecode(parts[^1]);
            }
        return form;
    }

    /// <summary>Adds what lies in the envelope, if there is one.</summary>
    /// <param name="key">The word that seals it; empty when it is only encoded.</param>
    public void Open(string key)
    {
        if (!Fields.TryGetValue(Envelope, out var text))
            return;
        try
        {
            using var document = JsonDocument.Parse(
                key == "" ? Encoding.UTF8.GetString(Convert.FromBase64String(text)) : AesHelper.Decrypt(text, key));
            foreach (var field in document.RootElement.EnumerateObject())
                Fields[field.Name] = field.Value.GetString() ?? "";
        }
        catch (Exception e) when (e is FormatException or JsonException or InvalidOperationException or CryptographicException)
        {
            throw new Refusal("the envelope cannot be read");
        }
    }
}
