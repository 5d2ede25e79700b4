using SkiaSharp;

namespace Laneway;

/// <summary>Fetches one picture, which then lies in the <see cref="ImageManager"/>.</summary>
/// <param name="onDownloadComplete">Hears in a later frame whether it worked; never for an empty link.</param>
/// <param name="cookie">What the caller wants to find again.</param>
public sealed class ImageDownloader(string url, Action<bool, ImageDownloader>? onDownloadComplete = null, object? cookie = null)
{
    const int MostPixels = 1024 * 1024;

    /// <summary>Players are never shown larger, on either side.</summary>
    const int FaceSize = 192;

    /// <summary>Where names end that only a house or an office knows.</summary>
    static readonly string[] localEndings = [".localhost", ".local", ".lan", ".internal", ".home.arpa"];

    public string url { get; } = url;
    public object? cookie { get; } = cookie;
    public SKImage? image { get; private set; }

    /// <summary>It is more than somebody's face, and keeps its size.</summary>
    public bool IsLarge { get; init; }

    public void Download()
    {
        if (IsPublic(url))
            Web.GetBytes(url, file => IsLarge ? Decode(file) : Shrink(Decode(file)), Take);
        else if (url != "")
            World.Current.Post(() => Take(null));
    }

    void Take(SKImage? picture)
    {
        image = picture;
        if (image is not null)
            ImageManager.Instance.Add(url, image, IsLarge);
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

    internal static bool IsFace(SKImage image) => Math.Max(image.Width, image.Height) <= FaceSize;

    internal static SKImage? Shrink(SKImage? image)
    {
        if (image is null || IsFace(image))
            return image;
        var scale = (float)FaceSize / Math.Max(image.Width, image.Height);
        var size = new SKSizeI(Math.Max(1, (int)(image.Width * scale)), Math.Max(1, (int)(image.Height * scale)));
        using var surface = SKSurface.Create(new SKImageInfo(size.Width, size.Height));
        surface.Canvas.DrawImage(image, SKRect.Create(size), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        image.Dispose();
        return surface.Snapshot();
    }
}
