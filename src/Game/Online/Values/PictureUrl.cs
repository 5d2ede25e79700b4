using SkiaSharp;

namespace Laneway;

/// <summary>Where the player's picture lies; empty when he has none.</summary>
public sealed class PictureUrl : StringKeyValue
{
    const int LongestLink = 1000;

    public PictureUrl(string userId)
        : base("pictureUrl", "Network_PictureUrl_" + userId, static () => "")
    {
        onValueChange += DownloadImage;
        if (!IsNew)
            return;
        Keep("");
        GetStringValue();
    }

    protected override string? Read(string told) => told.Length > LongestLink ? null : told;

    /// <summary>None until it has come.</summary>
    public SKImage? Image => ImageManager.Instance.GetTexture(Value);

    public void DownloadImage()
    {
        if (ImageManager.Instance.ContainsKey(Value))
            ServerManager.Instance.OnPictureURLChange();
        else
            new ImageDownloader(Value, static (isThere, _) =>
            {
                if (isThere)
                    ServerManager.Instance.OnPictureURLChange();
            }).Download();
    }

    public override void UploadWithLocalValue() => UploadKeyValue(Value, force: true);
}
