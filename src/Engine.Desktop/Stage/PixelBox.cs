namespace Engine.Desktop;

/// <summary>A part of the window or of a texture, in pixels from the bottom left.</summary>
readonly record struct PixelBox(int Left, int Foot, int Width, int Height)
{
    /// <summary>A part by shares of width and height.</summary>
    public PixelBox Part(Area share)
    {
        var min = share.Min;
        var max = share.Max;
        var left = (int)MathF.Round(min.X * Width);
        var foot = (int)MathF.Round(min.Y * Height);
        return new(Left + left, Foot + foot, (int)MathF.Round(max.X * Width) - left, (int)MathF.Round(max.Y * Height) - foot);
    }

    /// <summary>What a window of the interface leaves of the picture; it is counted in half heights from the middle.</summary>
    public PixelBox Within(Area? window)
    {
        if (window is not { } area)
            return this;
        var min = ToPixel(area.Min);
        var max = ToPixel(area.Max);
        return Shared(new((int)min.X, (int)min.Y, (int)(max.X - min.X), (int)(max.Y - min.Y)));
    }

    /// <summary>What lies between two heights.</summary>
    public PixelBox Band(float foot, float top)
    {
        var low = (int)MathF.Round((foot + 1) / 2 * Height);
        var high = (int)MathF.Round((top + 1) / 2 * Height);
        return Shared(this with { Foot = Foot + low, Height = high - low });
    }

    public PixelBox Grown(int rim) => new(Left - rim, Foot - rim, Width + 2 * rim, Height + 2 * rim);

    Vector2 ToPixel(Vector2 place) => Vector2.Round(new Vector2(Left, Foot) + (place * Height + new Vector2(Width, Height)) / 2);

    public PixelBox Shared(PixelBox other)
    {
        var left = Math.Max(Left, other.Left);
        var foot = Math.Max(Foot, other.Foot);
        var right = Math.Min(Left + Width, other.Left + other.Width);
        var top = Math.Min(Foot + Height, other.Foot + other.Height);
        return new(left, foot, Math.Max(0, right - left), Math.Max(0, top - foot));
    }
}
