/*
 * Builds a staircase over the three lanes in three pieces, each starting at its own z 0: a flight
 * up, a deck and a flight down. Up and Down both go through Flight, which differs only in its
 * start and end height. Its local functions place ramps, arrows and rails through On, so they
 * share one slope. Flight and Floor must agree on Half, Lane and the rail height of 6, or the
 * pieces no longer meet.
 */
namespace Art;

/// <summary>Wide steps over all lanes with a smooth ramp in each, up to a deck that is 20 high, and down again.</summary>
public static class Stairs
{
    public const float Height = 20;
    public const float Length = 60;
    public const float Deck = 40;
    const int Steps = 10;
    const float Half = 32;
    const float Lane = 7.2f;
    static readonly Vector3 stone = Rgb(0xEADAE6);
    static readonly Vector3 paving = Rgb(0xA79AC4);
    static readonly Vector3 path = Rgb(0xD3C8E4);
    static readonly Vector3 teal = Rgb(0x2FA79A);

    public static void Up(Sketch sketch) => Flight(sketch, from: 0, to: Height);

    public static void Down(Sketch sketch) => Flight(sketch, from: Height, to: 0);

    static void Flight(Sketch sketch, float from, float to)
    {
        var mesh = sketch.Solid;
        var tread = Length / Steps;
        var rise = (to - from) / Steps;
        for (var i = 0; i < Steps; i++)
        {
            // no step reaches through the ramps
            var z = i * tread;
            // A tread takes the lower end of its part of the slope, less 0.1, so the ramp stays
            // above it. Going up, step 0 lies at -0.1 and step 9 at 17.9; going down, it is the
            // other way round.
            var y = from + (rise > 0 ? i : i + 1) * rise - 0.1f;
            mesh.Tile(-Half, Half, y, z, z + tread, paving, paving * 0.94f);
            // Fronts of steps are needed on the way up, where they face -z. On the way down they
            // would face +z, away from whoever arrives. The last one ends at 19.9, the height of
            // the deck's paving.
            if (rise > 0)
                mesh.Quad(
                    -Vector3.UnitZ, new(-Half, y, z + tread), new(Half, y, z + tread), new(Half, y + rise, z + tread),
                    new(-Half, y + rise, z + tread), paving * 0.7f, paving * 0.78f);
        }
        foreach (var lane in new[] { -20, 0, 20 })
        {
            Slope(lane - Lane, lane + Lane, 0.2f, path * 0.94f, path);
            foreach (var side in Sides)
                Slope(lane + side * Lane - 0.7f, lane + side * Lane + 0.7f, 0.3f, teal, teal * 1.08f);
            for (var i = 0; i < 3; i++)
                Arrow(lane, 0.16f + i * 0.28f);
        }
        foreach (var side in Sides)
            Rail(side);

        // A point on the slope: the share, 0 to 1, gives both the height and the way along z. The
        // lifts 0.2, 0.3 and 0.4 stack path, edges and arrows without flicker.
        Vector3 On(float x, float share, float lift) => new(x, Lerp(from, to, share) + lift, share * Length);

        void Slope(float left, float right, float lift, Vector3 foot, Vector3 top) =>
            mesh.Quad(Vector3.UnitY, On(left, 0, lift), On(right, 0, lift), On(right, 1, lift), On(left, 1, lift), foot, top);

        void Arrow(float x, float at)
        {
            foreach (var side in Sides)
                mesh.Polygon(
                    Vector3.UnitY, teal * 1.08f, On(x + side * 3.8f, at, 0.4f), On(x, at + 0.07f, 0.4f), On(x, at + 0.13f, 0.4f),
                    On(x + side * 3.8f, at + 0.06f, 0.4f));
        }

        void Rail(int side)
        {
            // The inner face, at x - side, falls on the edge of the steps at 32. It goes 2.2 below
            // the slope because a tread lies up to 2.1 below it.
            var x = side * (Half + 1);
            // down to the steps, which lie lower than the ramps
            mesh.Quad(
                new(-side, 0, 0), On(x - side, 0, -2.2f), On(x - side, 1, -2.2f), On(x - side, 1, 6), On(x - side, 0, 6), stone * 0.84f,
                stone);
            mesh.Quad(Vector3.UnitY, On(x - 1, 0, 6), On(x + 1, 0, 6), On(x + 1, 1, 6), On(x - 1, 1, 6), teal);
            mesh.Quad(new(side, 0, 0), On(x + side, 0, 6), On(x + side, 1, 6), new(x + side, 0, Length), new(x + side, 0, 0), stone * 0.7f);
            // The post stands at the low end of the flight: share 0 going up, 1 going down.
            mesh.Box(On(x, rise > 0 ? 0 : 1, 4), new(3.4f, 10, 3.4f), stone, 0.5f);
            mesh.Bud(On(x, rise > 0 ? 0 : 1, 10.6f), new(1.9f), teal, Mix(teal, White, 0.4f));
        }
    }

    /// <summary>Paving with a pale path in each lane, between two railings.</summary>
    public static void Floor(Sketch sketch)
    {
        var mesh = sketch.Solid;
        for (var z = 0f; z < Deck; z += 10)
            mesh.Tile(-Half, Half, Height - 0.1f, z, z + 10, paving * (z % 20 < 10 ? 1 : 0.94f));
        foreach (var lane in new[] { -20, 0, 20 })
        {
            mesh.Tile(lane - Lane, lane + Lane, Height + 0.1f, 0, Deck, path);
            for (var z = 0f; z < Deck; z += 10)
                mesh.Tile(lane - Lane, lane + Lane, Height + 0.15f, z, z + 0.8f, path * 0.86f);
            // The 0.7 is not multiplied by the side, so the left edge stays below the right one on
            // both sides.
            foreach (var side in Sides)
                mesh.Tile(lane + side * Lane - 0.7f, lane + side * Lane + 0.7f, Height + 0.2f, 0, Deck, teal);
        }
        foreach (var side in Sides)
        {
            var x = side * (Half + 1);
            // Reaches from the ground to Height + 6 = 26, where the rails of the flights end.
            mesh.Box(new(x, Height / 2 + 3, Deck / 2), new(2, Height + 6, Deck), stone, 0, 0.74f, 1);
            mesh.Box(new(x, Height + 6.4f, Deck / 2), new(2.6f, 1, Deck), teal);
        }
    }
}
