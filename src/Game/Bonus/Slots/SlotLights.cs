/*
 * Builds a row of lamps with three looping clips that colour them, and works out where lamps stand
 * around a rectangle. Build names each lamp by its index and Blink addresses it by that name, so
 * the two must agree.
 */
namespace Laneway;

/// <summary>The lamps around a game of chance; they take turns, run along with the light, or all flash.</summary>
static class SlotLights
{
    const float Gap = 44;

    /// <summary>Every so many are on at the same time while they run.</summary>
    const int Train = 6;
    static readonly Vector4 off = Tint.Of(0x6A5A9C);

    public static Node Build(out ClipPlayer lights, params ReadOnlySpan<Vector3> places)
    {
        var lamps = new Node("Lamps");
        for (var i = 0; i < places.Length; i++)
            lamps.Add(new Node(i.ToString(), places[i]) { new Sprite("disc/sun") { Size = new(19), Color = off } });
        // For the running light, lamps 0 and 1 of a train are lit at beat 0 and lamps 1 and 2 at
        // beat 1, so the pair moves on every .06 seconds. Adding Train keeps the remainder from
        // going negative.
        lights = new(realTime: true)
        {
            { "Slots_light_alter", Blink(1, places.Length, static (lamp, beat) => lamp % 2 == beat % 2, 2) },
            { "Slots_light_go", Blink(.36f, places.Length, static (lamp, beat) => (lamp - beat + Train) % Train < 2, Train) },
            { "Slots_light_hit", Blink(.24f, places.Length, static (_, beat) => beat == 0, 2) },
        };
        return lamps.With(lights);
    }

    /// <summary>Clockwise from the upper left corner.</summary>
    public static IEnumerable<Vector3> AroundFrame(Vector2 size)
    {
        // The gap gives way to a whole number of lamps: a width of 602 gets 14, 43 apart. Each
        // side leaves out its end corner, where the next side begins.
        var across = (int)MathF.Round(size.X / Gap);
        var up = (int)MathF.Round(size.Y / Gap);
        var corner = new Vector3(-size.X / 2, size.Y / 2, 0);
        for (var i = 0; i < across; i++)
            yield return corner + new Vector3(size.X * i / across, 0, 0);
        for (var i = 0; i < up; i++)
            yield return corner + new Vector3(size.X, -size.Y * i / up, 0);
        for (var i = 0; i < across; i++)
            yield return -corner - new Vector3(size.X * i / across, 0, 0);
        for (var i = 0; i < up; i++)
            yield return -corner + new Vector3(-size.X, size.Y * i / up, 0);
    }

    static Clip Blink(float seconds, int lamps, Func<int, int, bool> isOn, int beats)
    {
        var clip = new Clip(seconds, Wrap.Loop);
        for (var lamp = 0; lamp < lamps; lamp++)
        {
            // One key more than beats: the last repeats the first, so that the loop closes without
            // a jump.
            var keys = new (float, Vector4)[beats + 1];
            for (var beat = 0; beat <= beats; beat++)
                keys[beat] = (seconds * beat / beats, isOn(lamp, beat % beats) ? Vector4.One : off);
            clip.Add(Motion.Color(lamp.ToString(), keys).With(Ease.InOut));
        }
        return clip;
    }
}
