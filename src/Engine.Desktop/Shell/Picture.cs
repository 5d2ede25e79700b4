namespace Engine.Desktop;

/// <summary>Where the game's picture lies in the window: as high as it, never wider than 9:16, in the middle.</summary>
readonly record struct Picture(int Left, int Width, int Height)
{
    public static Picture In(int width, int height)
    {
        var own = Math.Min(width, (int)MathF.Round(height * 9 / 16f));
        return new((width - own) / 2, own, height);
    }

    /// <summary>From the window, counted from its top left, to the picture, counted from its bottom left.</summary>
    public Vector2 FromWindow(Vector2 place) => new(place.X - Left, Height - place.Y);
}
