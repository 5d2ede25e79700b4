using SkiaSharp;

namespace Laneway;

/// <summary>Fetches one picture, which then lies in the <see cref="ImageManager"/>.</summary>
/// <param name="onDownloadComplete">Hears in a later frame whether it worked; never for an empty link.</param>
/// <param name="cookie">What the caller wants to find again.</param>
public sealed class ImageDownloader(string url, Action<bool, ImageDownloader>? onDownloadComplete = null, object? cookie = null)
{
    public string url { get; } = url;
    public object? cookie { get; } = cookie;
    public SKImage? image { get; private set; }

    public void Download()
    {
        if (url != "")
            Web.GetBytes(url, Take);
    }

    void Take(byte[]? file)
    {
        image = file is null ? null : SKImage.FromEncodedData(file);
        if (image is not null)
            ImageManager.Instance.Add(url, image);
        onDownloadComplete?.Invoke(image is not null, this);
    }
}
