/*
 * Sends up to three star icons from a field of the ring to a target and reports each landing.
 * Build makes the icons hidden; FlyStar then moves the node to the field and starts one Fly
 * routine per star. The same three icons serve each call, so one flight should have landed before
 * the next begins.
 */
namespace Laneway;

/// <summary>The stars of a field, which fly one after another to the bar that they fill.</summary>
public sealed class SlotFlyStar : Component
{
    const float Seconds = .8f;
    const float Between = .1f;

    /// <summary>By their number.</summary>
    static readonly Vector3[][] places =
        [[], [default], [new(26, 2, 0), new(-30, -8, 0)], [new(26, 28, 0), new(-30, 18, 0), new(0, -26, 0)]];

    readonly Node[] stars = [.. Enumerable.Range(0, 3).Select(static _ => Kit.Icon("star", default, 60))];

    /// <param name="landed">Called for each.</param>
    public void FlyStar(int count, Vector3 from, Vector3 to, Action landed)
    {
        Node.Position = from;
        for (var i = 0; i < count; i++)
            StartRoutine(Fly(stars[i], places[count][i], i * Between, to, landed));
    }

    Steps Fly(Node star, Vector3 place, float wait, Vector3 to, Action landed)
    {
        star.Active = true;
        star.LocalPosition = place;
        // Read only after the icon has its place in the group, so that it holds both the field and
        // the offset.
        var from = star.Position;
        yield return Wait.RealSeconds(wait);
        yield return Wait.For(myTween.RealtimeTo(Seconds, 0, 1, share =>
        {
            // it takes a run first
            star.Position = Vector3.Lerp(from, to, share * share * (2.7f * share - 1.7f));
            star.LocalScale = new(1 + .6f * MathF.Sin(MathF.PI * share));
            star.LocalRotation = Angles.ToQuaternion(new(0, 0, -360 * share * share));
        }));
        star.Active = false;
        landed();
    }

    /// <summary>
    /// A star hides itself only at the end of its flight, so one cut short is hidden here.
    /// </summary>
    protected override void TurnedOff()
    {
        foreach (var star in stars)
            star.Active = false;
    }

    public static Node Build(out SlotFlyStar flight)
    {
        flight = new();
        foreach (var star in flight.stars)
            star.Active = false;
        return new Node("Stars") { flight }.With(flight.stars);
    }
}
