namespace Art;

/// <summary>The pieces of each <see cref="Mark"/>.</summary>
static class MarkShapes
{
    static readonly Vector2[] arrow = Ring(-.9f, -.1f, 0, .25f, .9f, -.1f, .9f, .4f, 0, .8f, -.9f, .4f);
    public static readonly Vector2[] Heart = Mirrored(0, -.95f, .6f, -.3f, .95f, .25f, .85f, .65f, .5f, .85f, .18f, .75f, 0, .5f);
    static readonly Vector2[] drop = Mirrored(0, 1, .3f, .3f, .6f, -.15f, .6f, -.55f, .32f, -.88f, 0, -.96f);
    static readonly Vector2[] leaf = Mirrored(0, 1, .42f, .5f, .55f, 0, .38f, -.5f, 0, -.9f);
    static readonly Vector2[] flame =
        Ring(.1f, 1, .3f, .35f, .62f, .4f, .66f, -.35f, .3f, -.9f, -.3f, -.9f, -.66f, -.35f, -.5f, .1f, -.25f, .1f);

    public static MarkPiece[] Of(Mark mark) =>
        mark switch
        {
            Mark.Arrow => [new(Ring(-.95f, -.75f, 0, -.1f, .95f, -.75f, .95f, .05f, 0, .75f, -.95f, .05f))],
            Mark.Arrows => [new(At(arrow, 0, .1f)), new(At(arrow, 0, -.75f))],
            Mark.Star => [new(Outline.Star(1, .48f, 5))],
            Mark.Heart => [new(Heart)],
            Mark.Bolt => [new(Ring(-.05f, 1, .5f, 1, .2f, .25f, .6f, .25f, -.3f, -1, -.05f, -.1f, -.5f, -.1f))],
            Mark.Clover =>
            [
                new(Ring(-.1f, 0, .1f, 0, .25f, -1, .02f, -1)),
                .. Around(3, 0, .46f, Heart, .52f, turned: true).Select(petal => new MarkPiece(At(petal, 0, .05f))),
            ],
            Mark.Disc => [new(Circle(.9f))],
            Mark.Ball => [new(Circle(.95f, 14)), Top(Circle(.36f, 5)), .. Around(5, 36, .72f, Circle(.2f, 5)).Select(Top)],
            Mark.Ring => [new(Circle(.95f, 16)), Top(Circle(.58f))],
            Mark.Moon => [.. Enumerable.Range(0, 6).Select(i => new MarkPiece([Outer(i), Outer(i + 1), Inner(i + 1), Inner(i)]))],
            Mark.Bib =>
            [
                new(Outline.RoundedRectangle(1.9f, 1.5f, .2f, 1)),
                Top(Outline.Rectangle(-.52f, -.2f, -.5f, .5f)),
                Top(Outline.Rectangle(.14f, .46f, -.5f, .5f)),
            ],
            Mark.Flower => [.. Around(5, 0, .52f, Circle(.42f, 7)).Select(petal => new MarkPiece(petal)), Top(Circle(.32f, 8))],
            Mark.Leaf => [new(leaf), Top(Outline.Rectangle(-.06f, .06f, -1.1f, .7f))],
            Mark.Drop => [new(drop)],
            Mark.Flame => [new(flame), Top(At(drop, 0, -.32f, .5f))],
            Mark.Note =>
            [
                new(At(Circle(.34f, 9), -.42f, -.6f)),
                new(At(Circle(.34f, 9), .5f, -.42f)),
                new(Ring(-.22f, -.6f, -.06f, -.6f, -.06f, .9f, -.22f, .75f)),
                new(Outline.Rectangle(.68f, .84f, -.4f, .95f)),
                new(Ring(-.2f, .45f, .84f, .65f, .84f, 1, -.2f, .8f)),
            ],
            Mark.Diamond => [new(Mirrored(0, 1, .85f, .1f, 0, -1))],
            Mark.Snow => [.. Enumerable.Range(0, 3).Select(i => new MarkPiece(At(Bar(.13f), 0, 0, 1, i * 60))), new(Circle(.38f, 6))],
            Mark.Paw =>
            [
                new(At(Circle(.5f, 9), 0, -.35f)),
                .. Enumerable.Range(0, 4).Select(i => new MarkPiece(At(Circle(.23f, 7), -.72f + .48f * i, i is 0 or 3 ? .25f : .58f))),
            ],
            Mark.Skull =>
            [
                new(At(Circle(.8f), 0, .2f)),
                new(Ring(-.42f, 0, .42f, 0, .36f, -.95f, -.36f, -.95f)),
                .. Sides.Select(side => Top(At(Circle(.24f, 8), side * .34f, .12f))),
                Top(Ring(0, -.1f, .12f, -.36f, -.12f, -.36f)),
            ],
            Mark.Eye => [new(Circle(.95f, 14)), Top(At(Circle(.5f), .05f, 0)), new(At(Circle(.17f, 7), .2f, .2f), Higher: .06f)],
            Mark.Sun => [new(Outline.Star(1, .68f, 10)), Top(Circle(.5f, 10))],
            Mark.Code =>
            [
                new(Ring(-.9f, .7f, -.55f, .7f, 0, 0, -.35f, 0)),
                new(Ring(-.9f, -.7f, -.55f, -.7f, 0, 0, -.35f, 0)),
                new(Outline.Rectangle(.1f, .9f, -.75f, -.5f)),
            ],
            Mark.Smile =>
            [
                new(Circle(.95f, 14)),
                .. Sides.Select(side => Top(At(Circle(.16f, 7), side * .34f, .26f))),
                Top(Ring(-.5f, -.15f, .5f, -.15f, .28f, -.52f, -.28f, -.52f)),
            ],
            Mark.Anchor =>
            [
                new(At(Circle(.3f, 9), 0, .7f)),
                new(Outline.Rectangle(-.12f, .12f, -.9f, .6f)),
                new(Outline.Rectangle(-.5f, .5f, .1f, .3f)),
                .. Sides.Select(side => new MarkPiece(
                    Ring(0, -.95f, side * .75f, -.5f, side * .9f, -.05f, side * .55f, -.3f, 0, -.65f))),
            ],
            Mark.Seams =>
            [
                new(Bar(.08f)),
                new(Outline.Rectangle(-1, 1, -.08f, .08f)),
                .. Sides.SelectMany(_ => Sides, (side, half) => new MarkPiece(
                    Ring(side * .34f, 0, side * .48f, 0, side * .86f, half * .72f, side * .74f, half * .78f))),
            ],
            _ => [],
        };

    static MarkPiece Top(Vector2[] outline) => new(outline, IsSecond: true, Higher: .03f);

    static Vector2[] Ring(params float[] numbers) => [.. numbers.Chunk(2).Select(pair => new Vector2(pair[0], pair[1]))];

    /// <summary>From the right half of a shape, which begins and ends in the middle.</summary>
    static Vector2[] Mirrored(params float[] half)
    {
        var right = Ring(half);
        return [.. right, .. right[1..^1].Reverse().Select(corner => corner with { X = -corner.X })];
    }

    static Vector2[] Circle(float radius, int corners = 16) => Outline.Round(corners, _ => radius);

    static Vector2[] Bar(float half) => Outline.Rectangle(-half, half, -1, 1);

    static Vector2[] At(Vector2[] outline, float x, float y, float scale = 1, float turn = 0)
    {
        var place = Matrix3x2.CreateScale(scale) * Matrix3x2.CreateRotation(turn * Degree) * Matrix3x2.CreateTranslation(x, y);
        return [.. outline.Select(corner => Vector2.Transform(corner, place))];
    }

    static IEnumerable<Vector2[]> Around(int count, float first, float distance, Vector2[] outline, float scale = 1, bool turned = false) =>
        Enumerable.Range(0, count).Select(i =>
        {
            var degrees = first + i * 360f / count;
            var (x, y) = MathF.SinCos(degrees * Degree);
            return At(outline, distance * x, distance * y, scale, turned ? -degrees : 0);
        });

    static Vector2 Outer(int step) => Polar(.95f, 50 + step * 43.3f);

    static Vector2 Inner(int step) => Polar(.75f, 75 + step * 35) + new Vector2(.42f, 0);

    static Vector2 Polar(float radius, float degrees) => new(radius * MathF.Cos(degrees * Degree), radius * MathF.Sin(degrees * Degree));
}
