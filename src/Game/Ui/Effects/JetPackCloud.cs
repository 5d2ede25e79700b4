namespace Laneway;

/// <summary>A cloud that streams past the runner in a flight, again and again.</summary>
public sealed class JetPackCloud : Component
{
    /// <summary>Units from where it comes into sight to where it is behind the eye.</summary>
    const float Way = 620;
    const float Ahead = 520;

    /// <summary>The share of the way on which it grows out of the haze.</summary>
    const float Haze = .25f;

    /// <summary>How often a second it passes.</summary>
    public float scrollSpeed = .5f;

    /// <summary>The share of its way that lies behind it at first.</summary>
    public float startOffset;

    protected override void Wake() => Place(startOffset);

    protected override void Step() => Place((startOffset + Clock.Delta * scrollSpeed) % 1);

    void Place(float offset)
    {
        startOffset = offset;
        Node.LocalPosition = Node.LocalPosition with { Z = Ahead - Way * offset };
        Node.LocalScale = new(Math.Clamp(offset / Haze, .01f, 1));
    }
}
