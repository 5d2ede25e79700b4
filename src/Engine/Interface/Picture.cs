using SkiaSharp;

namespace Engine;

/// <summary>Shows a loaded image; without one it draws nothing.</summary>
public sealed class Picture : Widget
{
    Canvas? canvas;

    public SKImage? Image { get; set; }

    /// <summary>The part of the image that is shown, in shares of it, y up.</summary>
    public Area Uv { get; set; } = new(new(.5f, .5f), Vector2.One);

    /// <summary>Grows or shrinks, without changing its shape, until it just fills the whole canvas.</summary>
    public bool Cover
    {
        get;
        set
        {
            field = value;
            Fit();
        }
    }

    /// <summary>Takes a PNG, JPEG or WebP file; false, and nothing to see, when it is none.</summary>
    public bool Load(byte[] file)
    {
        Image = SKImage.FromEncodedData(file);
        return Image is not null;
    }

    protected internal override void TurnedOn()
    {
        canvas = Node.GetAbove<Canvas>();
        canvas?.Resized += Fit;
        Fit();
    }

    protected internal override void TurnedOff() => canvas?.Resized -= Fit;

    void Fit()
    {
        if (Cover && canvas is not null)
            Size *= Math.Max(canvas.ActiveWidth / Size.X, canvas.ActiveHeight / Size.Y);
    }
}
