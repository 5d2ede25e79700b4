namespace Laneway;

/// <summary>What can be tapped stands out a little while the mouse is over it, and answers a tap with a sound.</summary>
public sealed class Lift(Node content, string sound = "ui_button") : Component, IHovered
{
    const float Seconds = .08f;
    const float Most = .1f;
    bool isOver;
    float share;

    public void Hovered(bool over) => isOver = over;

    protected override void Clicked() => AudioPlayer.Found?.PlaySound(sound, restart: true);

    protected override void TurnedOff()
    {
        isOver = false;
        share = 0;
        content.LocalScale = Vector3.One;
    }

    protected override void Step()
    {
        var end = isOver ? 1 : 0;
        if (share == end)
            return;
        share = Math.Clamp(share + (isOver ? 1 : -1) * Clock.RealDelta / Seconds, 0, 1);
        content.LocalScale = new(1 + Most * share);
    }
}
