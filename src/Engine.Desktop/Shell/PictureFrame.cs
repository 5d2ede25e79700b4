namespace Engine.Desktop;

/// <summary>Where the game's picture lies in the window, in pixels: as high as it, never wider than 12:5, in the middle.</summary>
readonly record struct PictureFrame(int Left, int Width, int Height)
{
    public static PictureFrame In(int width, int height)
    {
        var own = Math.Min(width, (int)MathF.Round(height * 12 / 5f));
        return new((width - own) / 2, own, height);
    }

    /// <summary>From pixels of the window, counted from its top left, to those of the picture, counted from its bottom left.</summary>
    public Vector2 FromWindow(Vector2 pixel) => new(pixel.X - Left, Height - pixel.Y);
}
