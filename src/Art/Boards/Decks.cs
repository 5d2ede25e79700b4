namespace Art;

/// <summary>The outlines of boards, nose up.</summary>
static class Decks
{
    public static Vector2[] OutlineOf(Deck deck) =>
        deck switch
        {
            Deck.Surf => [.. Outline.Round(28, _ => 1).Select(corner => corner * new Vector2(2.35f - .75f * corner.Y, 5.7f))],
            Deck.Dart => Mirrored((0, 6.2f), (1.5f, 4.6f), (2.1f, 1.5f), (2.2f, -2.2f), (3.4f, -5), (1.5f, -4.6f), (0, -5.4f)),
            Deck.Leaf => Mirrored((0, 6.2f), (1.3f, 4), (2.2f, 1.2f), (2.3f, -1), (1.6f, -3.6f), (0, -5.8f)),
            Deck.Oval => [.. Outline.Round(28, _ => 1).Select(corner => corner * new Vector2(3.1f, 5.5f))],
            Deck.Brick => Outline.RoundedRectangle(4.5f, 10.6f, .7f, 3),
            Deck.Fish => Mirrored((0, 6), (1.5f, 4.6f), (2.3f, 1.8f), (2, -1.4f), (.9f, -3.6f), (2.7f, -5.9f), (0, -4.9f)),
            Deck.Cloud => Scalloped(8, .9f),
            Deck.Star => [.. Outline.Star(1.08f, .62f, 5).Select(corner => corner * new Vector2(4, 5.5f))],
            Deck.Boat => Mirrored((0, 6.4f), (1.1f, 4.4f), (2.1f, 1.5f), (2.3f, -2), (1.7f, -5.2f), (0, -5.5f)),
            Deck.Guitar => Mirrored(
                (0, 6.4f), (.8f, 6.2f), (.7f, 1.9f), (2, 1.6f), (1.6f, -.9f), (2.7f, -2.6f), (2.2f, -4.8f), (0, -5.6f)),
            Deck.Flower => Scalloped(12, .55f),
            Deck.Blade => Mirrored((0, 6.8f), (1.3f, 3.2f), (1, 1.8f), (2.8f, -.6f), (1.4f, -1.4f), (1.8f, -5.2f), (0, -4.4f)),
            Deck.Bird => Mirrored((0, 5.8f), (1.2f, 4), (1.4f, 2.2f), (4.2f, .8f), (3.4f, -1.4f), (1.6f, -2), (2, -5.6f), (0, -4.8f)),
            Deck.Arrow => Mirrored((0, 6.2f), (3.3f, 1.6f), (1.7f, 1.6f), (1.7f, -5.3f), (0, -5.3f)),
            Deck.Taper => Mirrored((0, 5.6f), (1.5f, 5.3f), (2.4f, 4), (2.3f, 2), (1, -4), (0, -5.6f)),
            _ => Outline.RoundedRectangle(4, 11, 1.95f, 6),
        };

    /// <summary>What lies between two lines along the deck.</summary>
    public static Vector2[] Cut(Vector2[] ring, float left, float right) => Cut(Cut(ring, left, 1), right, -1);

    /// <param name="side">1 keeps what lies to the right of the line.</param>
    static Vector2[] Cut(Vector2[] ring, float line, int side)
    {
        var result = new List<Vector2>();
        for (var i = 0; i < ring.Length; i++)
        {
            var from = ring[i];
            var to = ring[(i + 1) % ring.Length];
            if ((from.X - line) * side >= 0)
                result.Add(from);
            if ((from.X - line) * (to.X - line) < 0)
                result.Add(Vector2.Lerp(from, to, (line - from.X) / (to.X - from.X)));
        }
        return [.. result];
    }

    /// <summary>From the right half, nose to tail.</summary>
    static Vector2[] Mirrored(params (float X, float Y)[] half) =>
        Softened([
            .. half.Select(corner => new Vector2(corner.X, corner.Y)),
            .. half[1..^1].Reverse().Select(corner => new Vector2(-corner.X, corner.Y)),
        ]);

    /// <summary>Cuts blunt corners twice; tips stay sharp.</summary>
    static Vector2[] Softened(Vector2[] ring)
    {
        var result = new List<Vector2>();
        for (var i = 0; i < ring.Length; i++)
        {
            var corner = ring[i];
            var before = ring[(i + ring.Length - 1) % ring.Length];
            var after = ring[(i + 1) % ring.Length];
            if (Vector2.Dot(Vector2.Normalize(corner - before), Vector2.Normalize(after - corner)) < .45f)
                result.Add(corner);
            else
                result.AddRange(
                    [Vector2.Lerp(corner, before, .3f), corner * .76f + (before + after) * .12f, Vector2.Lerp(corner, after, .3f)]);
        }
        return [.. result];
    }

    /// <summary>Round bumps of equal width along an oval.</summary>
    static Vector2[] Scalloped(int bumps, float depth)
    {
        const int Steps = 720;
        var oval = Outline.Round(Steps, _ => 1).Select(corner => corner * new Vector2(2.3f, 5)).ToArray();
        var lengths = new float[Steps + 1];
        for (var i = 0; i < Steps; i++)
            lengths[i + 1] = lengths[i] + Vector2.Distance(oval[i], oval[(i + 1) % Steps]);
        var count = bumps * 4;
        var outline = new Vector2[count];
        for (var i = 0; i < count; i++)
        {
            var along = (i - 2 + count) % count / (float)count * lengths[Steps];
            var at = oval[Math.Min(Steps - 1, Array.FindIndex(lengths, length => length >= along))];
            outline[i] = at + Vector2.Normalize(at / new Vector2(5.3f, 25)) * depth * MathF.Sin(i % 4 * MathF.PI / 4);
        }
        return outline;
    }
}
