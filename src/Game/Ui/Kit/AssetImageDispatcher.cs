namespace Laneway;

/// <summary>Fetches a picture for the widget beside it; until it is there, something else says that it is on its way.</summary>
public sealed class AssetImageDispatcher : Component
{
    /// <summary>Something is on its way.</summary>
    public static readonly Clip Turn = new(1.2f, Wrap.Loop) { Motion.Turn("", (0, default), (1.2f, new(0, 0, -360))).With(Ease.Linear) };
    public required Node waiting;
    string wanted = "";

    public Picture uiTexture => Node.Get<Picture>()!;

    /// <param name="key">A link; the picture of the last one counts.</param>
    /// <param name="makePixelPerfect">The widget becomes as large as the picture.</param>
    public void LoadImageByAddress(string key, bool makePixelPerfect = false)
    {
        ReleaseGo();
        wanted = key;
        if (ImageManager.Instance.ContainsKey(key))
            Show();
        else
            new ImageDownloader(key, (_, _) => Show()) { IsLarge = true }.Download();

        void Show()
        {
            if (wanted != key || !Node.Exists())
                return;
            uiTexture.Image = ImageManager.Instance.GetTexture(key);
            // a link that leads nowhere leaves the sign of waiting
            waiting.Active = uiTexture.Image is null;
            // it opens from its middle
            uiTexture.Uv = new(new(.5f), new(.8f));
            TweenRect.Begin(Node, .5f, new(new(.5f), Vector2.One)).Curve = Ease.Out;
            if (makePixelPerfect && uiTexture.Image is { } image)
                uiTexture.Size = new(image.Width, image.Height);
        }
    }

    /// <summary>A picture with a ring that turns until it is there.</summary>
    public static Node Build(out AssetImageDispatcher pictures, Vector3 at, Vector2 size)
    {
        var ring = Kit.Icon("retry", default, MathF.Min(size.X, size.Y) * .4f)
            .With(new ClipPlayer(realTime: true) { { "turn", Turn } }).With(new Starter());
        pictures = new() { waiting = ring };
        return new("Picture", at) { new Picture { Size = size }, pictures, ring };
    }

    public void ReleaseGo()
    {
        uiTexture.Image = null;
        waiting.Active = true;
        wanted = "";
    }
}
