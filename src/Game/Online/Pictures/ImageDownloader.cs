using SkiaSharp;

namespace Laneway;

/// <summary>Fetches one picture, which then lies in the <see cref="ImageManager"/>.</summary>
/// <param name="onDownloadComplete">Hears in a later frame whether it worked; never for an empty link.</param>
/// <param name="cookie">What the caller wants to find again.</param>
public sealed class ImageDownloader(string url, Action<bool, ImageDownloader>? onDownloadComplete = null, object? cookie = null)
{
    const int MostPixels = 1024 * 1024;

    /// <summary>Where names end that only a house or an office knows.</summary>
    static readonly string[] localEndings = [".localhost", ".local", ".lan", ".internal", ".home.arpa"];

    public string url { get; } = url;
    public object? cookie { get; } = cookie;
    public SKImage? image { get; private set; }

    public void Download()
    {
        if (IsPublic(url))
            Web.GetBytes(url, Take);
        else if (url != "")
            World.Current.Post(() => Take(null));
    }

    void Take(byte[]? file)
    {
        image = file is null ? null : Decode(file);
        if (image is not null)
            ImageManager.Instance.Add(url, image);
        onDownloadComplete?.Invoke(image is not null, this);
    }

    /// <summary>Links come from other players: none may lead into the player's own network.</summary>
    static bool IsPublic(string url) =>
        Uri.TryCreate(url, UriKind.Absolute, out var place)
        && place is { Scheme: "https", HostNameType: UriHostNameType.Dns }
        && place.IdnHost.TrimEnd('.') is var host
        && host.Contains('.')
        && !localEndings.Any(ending => host.EndsWith(ending, StringComparison.OrdinalIgnoreCase));

    /// <summary>None for what is no picture, or far too large. One of 8 by 8 stands for a picture that some server does not have.</summary>
    internal static SKImage? Decode(byte[] file) =>
        SKImage.FromEncodedData(file) is { } image and not { Width: 8, Height: 8 } && (long)image.Width * image.Height <= MostPixels
            ? image
            : null;
}
