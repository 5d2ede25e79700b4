namespace Art;

partial class BodyBuilder
{
    void HairDo()
    {
        if (look.HairTip is { } tip)
            mesh.Bake = (place, _, color) =>
                Mix(color, tip * Clamp01(color.Length() * 1.1f + .35f), SmoothStep(Nape + 2.9f, Nape - .6f, place.Y));
        switch (look.Hair)
        {
            case Hair.Short:
                Short();
                break;
            case Hair.Bob:
                Bob(longer: 0);
                break;
            case Hair.Long:
                Bob(longer: 3.1f);
                break;
            case Hair.Afro:
                Afro();
                break;
            case Hair.Curls:
                Curls();
                break;
            case Hair.Spikes:
                Spikes();
                break;
            case Hair.Quiff:
                Quiff();
                break;
            case Hair.Braids:
                Braids();
                break;
            case Hair.Plait:
                Plait();
                break;
            case Hair.Tail:
                PonyTail();
                break;
            case Hair.Buns:
                Buns();
                break;
            case Hair.TopBun:
                TopBun();
                break;
        }
        mesh.Bake = null;
    }

    /// <summary>A cap around the head; how many degrees down it reaches depends on the direction.</summary>
    void Shell(float size, float front, float side, float back, Vector3 color, float shine = 1.12f, int segments = 20) =>
        mesh.Surface(
            segments, 9, closed: true,
            (i, j) =>
            {
                var (sideways, facing) = MathF.SinCos(i * 2 * MathF.PI / segments);
                var limit = facing > 0 ? Lerp(side, front, SmoothStep(.25f, .75f, facing)) : Lerp(side, back, -facing);
                var (reach, height) = MathF.SinCos(Math.Min(j, 7) / 7f * limit * Degree);
                // the last ring closes the rim towards the head
                var radius = j == 8 ? .88f : size;
                return new(1.64f * radius * reach * sideways, HeadMiddle + 1.7f * radius * height, 1.6f * radius * reach * facing - .02f);
            },
            (_, j) => color * Lerp(shine, .82f, Math.Min(j, 7) / 7f));

    void Lock(Vector3 at, float size) => mesh.Ellipsoid(at, new(size, size * .95f, size), look.HairColor, 8, .8f, 1.16f);

    void Short()
    {
        Shell(1.09f, 52, 88, 122, look.HairColor);
        if (look.Eyewear == Eyewear.Goggles || look.Hat is not (Hat.None or Hat.Phones or Hat.Wreath))
            return;
        for (var i = 0; i < 5; i++)
            mesh.Limb(
                new(-.9f + i * .42f, 3.25f - .05f * Math.Abs(i - 2), .75f), new(-.65f + i * .45f, 2.95f, 1.45f), .42f, .16f,
                look.HairColor * 1.05f, 6);
    }

    /// <summary>A dome that falls straight to the chin, or further down behind, and leaves the face free.</summary>
    void Bob(float longer)
    {
        const int Segments = 24;
        const float Size = 1.13f;
        const float Crown = HeadMiddle + 1.7f * Size;
        mesh.Surface(Segments, 12, closed: true, Point, (_, j) => look.HairColor * (j > 9 ? .62f : Lerp(1.18f, .82f, j / 9f)));

        Vector3 Point(int i, int j)
        {
            var (sideways, facing) = MathF.SinCos(i * 2 * MathF.PI / Segments);
            var open = SmoothStep(.5f, .66f, facing);
            var fringe = 2.34f + .62f * SmoothStep(-.55f, .32f, sideways) - .9f * SmoothStep(.32f, .75f, sideways);
            var low = Lerp(.34f - longer * SmoothStep(.35f, -.35f, facing), fringe, open);
            var y = j > 9 ? low + (j == 10 ? .02f : .5f) : low + (Crown - low) * MathF.Cos(j / 9f * MathF.PI / 2);
            var radius =
                y > HeadMiddle
                    ? MathF.Sqrt(MathF.Max(0, 1 - MathF.Pow((y - HeadMiddle) / (Crown - HeadMiddle), 2)))
                    : 1 + .1f * SmoothStep(0, 1.3f, HeadMiddle - y);
            radius *= j switch
            {
                0 => 0,
                // the ends curl in, then the last rings close the hair from below
                9 => Size * .965f,
                10 => Size * .88f,
                11 => Size * .74f,
                _ => Size * (1 + .022f * MathF.Cos(6 * i * 2 * MathF.PI / Segments) * SmoothStep(-.4f, 1, HeadMiddle - y) * (1 - open)),
            };
            return new(1.62f * radius * sideways, y, 1.57f * radius * facing - .03f);
        }
    }
}
