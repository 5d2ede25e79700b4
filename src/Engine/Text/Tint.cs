namespace Engine;

/// <summary>Colours as they are written in style sheets.</summary>
public static class Tint
{
    public static Vector3 Rgb(uint hex) => new Vector3((hex >> 16) & 255, (hex >> 8) & 255, hex & 255) / 255;

    /// <summary>For a widget.</summary>
    public static Vector4 Of(uint hex, float alpha = 1) => new(Rgb(hex), alpha);
}
