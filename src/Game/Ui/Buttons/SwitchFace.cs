/*
 * Follows the toggle frame by frame, moving the knob until it is at its side, and swaps the
 * track's picture halfway.
 */
namespace Laneway;

/// <summary>Shows a toggle as a track with a knob that slides over.</summary>
public sealed class SwitchFace(Toggle toggle, Sprite track, Node knob) : Component
{
    const float Way = 25;
    const float Seconds = .12f;
    float place;

    protected override void TurnedOn() => Place(toggle.On ? 1 : 0);

    protected override void Clicked() => AudioPlayer.Found?.PlaySound(toggle.On ? "ui_on" : "ui_off", restart: true);

    protected override void Step()
    {
        var end = toggle.On ? 1 : 0;
        // A frame of .03 s covers a quarter of the way, and the clamp keeps the last one from
        // passing the end.
        if (place != end)
            Place(place + Math.Clamp(end - place, -Clock.RealDelta / Seconds, Clock.RealDelta / Seconds));
    }

    void Place(float place)
    {
        this.place = place;
        track.Name = place > .5f ? "toggle/on" : "toggle";
        knob.LocalPosition = new(Way * (2 * place - 1), 0, 0);
    }
}
