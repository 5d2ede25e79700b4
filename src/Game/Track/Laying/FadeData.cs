namespace Laneway;

/// <summary>A colour that covers the picture, and the seconds in which it comes, stays and goes.</summary>
public sealed record FadeData(Vector4 color, float fadeInDuration, float onDuration, float fadeOutDuration);
