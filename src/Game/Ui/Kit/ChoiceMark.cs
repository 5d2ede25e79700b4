namespace Laneway;

/// <summary>A golden ring around the button on which the keyboard stands.</summary>
public sealed class ChoiceMark : Component
{
    /// <summary>How fast it comes to the next button.</summary>
    const float Strength = 30;
    const float Gap = 6;

    /// <summary>What has no face of its own fills its place up to its neighbours.</summary>
    const float Inside = -6;

    public required Sprite ring;
    HitBox? box;
    Area place;

    protected override void LateStep()
    {
        // a touch anywhere on the screen needs no ring
        var marked = World.Choice.Marked is { Place.Size.Y: < 1.5f } button ? button : null;
        ring.Enabled = marked is not null;
        if (marked is null)
        {
            box = null;
            return;
        }
        var units = Canvas.Instance.ActiveHeight / 2;
        var face = marked.Node.Get<Widget>();
        var aim = face is null ? marked.Place : Whole(face);
        place = box is null ? aim : Nearer(place, aim);
        box = marked;
        ring.Name = marked.Node.Get<ButtonFace>() is { IsRound: true } ? "mark/round" : "mark";
        Node.Position = new(place.Center, 0);
        // it breathes
        ring.Size =
            place.Size * units + new Vector2(2 * (face is null ? Inside : Gap) + 3 * MathF.Sin((float)(Clock.RealNow * 5 % MathF.Tau)));
    }

    /// <summary>What stands on its upper or lower edge belongs to a button.</summary>
    static Area Whole(Widget face)
    {
        var min = face.Place.Min;
        var max = face.Place.Max;
        foreach (var child in face.Node.Children)
            if (child.Active && child.Get<Sprite>() is { Name: "pill" or "bar", Enabled: true, Place: var caption })
            {
                min.Y = Math.Min(min.Y, caption.Min.Y);
                max.Y = Math.Max(max.Y, caption.Max.Y);
            }
        return Area.Between(min, max);
    }

    Area Nearer(Area from, Area to)
    {
        var share = 1 - MathF.Exp(-Strength * Clock.RealDelta);
        return new(Vector2.Lerp(from.Center, to.Center, share), Vector2.Lerp(from.Size, to.Size, share));
    }

    public static Node Build()
    {
        var ring = new Sprite("mark") { Enabled = false };
        return new("Mark") { ring, new ChoiceMark { ring = ring } };
    }
}
