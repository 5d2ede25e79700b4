using SkiaSharp;
using static Art.Cloth;

namespace Art;

/// <summary>Flags of countries under their codes, in the colours of the other icons.</summary>
static class CountryFlags
{
    const uint Red = 0xE8384F;
    const uint Blue = 0x2468BE;
    const uint Navy = 0x24408E;
    const uint Sky = 0x6CBDF5;
    const uint Green = 0x2FA052;
    const uint Yellow = 0xFFC62B;
    const uint Orange = 0xFF8A1F;
    const uint Black = 0x2B3052;
    const uint White = 0xFFFFFF;

    static readonly Dictionary<string, Action<SKCanvas>[]> all = new()
    {
        // nobody knows where he lives
        ["NotSet"] =
            [Rows(0x8FC4F2), Ring(48, 32, 19, 5, White), Shape(White, "M45.5 13h5v38h-5ZM29 29.5h38v5H29Z"), Oval(48, 32, 9, 19, 4, White)],

        ["AR"] = [Rows(Sky, White, Sky), Disc(48, 32, 8, Yellow)],
        ["AT"] = [Rows(Red, White, Red)],
        ["AU"] =
            [
                Rows(Navy), Union(0, 0, 48, 32), Star(24, 48, 9, White), Star(74, 14, 5, White), Star(62, 29, 5, White),
                Star(84, 27, 5, White), Star(74, 50, 5, White),
            ],
        ["BD"] = [Rows(Green), Disc(44, 32, 17, Red)],
        ["BE"] = [Columns(Black, Yellow, Red)],
        ["BG"] = [Rows(White, Green, Red)],
        ["BO"] = [Rows(Red, Yellow, Green)],
        ["BR"] =
            [
                Rows(Green), Shape(Yellow, "M48 7 88 32 48 57 8 32Z"), Disc(48, 32, 14, Blue),
                Shape(White, "M35 29q14-4 26 7v4q-12-11-26-7Z"),
            ],
        ["CA"] =
            [
                Columns(Red, White, White, Red),
                Shape(Red, "M48 10l4 8 5-3-2 12 7-6 2 5 6-1-3 7 3 3-10 8 1 4-11-2v9h-4v-9l-11 2 1-4-10-8 3-3-3-7 6 1 2-5 7 6-2-12 5 3Z"),
            ],
        ["CH"] = [Rows(Red), Shape(White, "M42 14h12v12h12v12H54v12H42V38H30V26h12Z")],
        ["CI"] = [Columns(Orange, White, Green)],
        ["CL"] = [Rows(White, Red), Shape(Navy, "M0 0h34v32H0Z"), Star(17, 16, 10, White)],
        ["CN"] =
            [
                Rows(Red), Star(21, 22, 14, Yellow), Star(42, 10, 5, Yellow), Star(49, 20, 5, Yellow), Star(49, 32, 5, Yellow),
                Star(42, 42, 5, Yellow),
            ],
        ["CO"] = [Rows(Yellow, Yellow, Blue, Red)],
        ["CZ"] = [Rows(White, Red), Shape(Blue, "M0 0 44 32 0 64Z")],
        ["DE"] = [Rows(Black, Red, Yellow)],
        ["DK"] = [Rows(Red), Cross(White, 11)],
        ["EE"] = [Rows(Blue, Black, White)],
        ["EG"] = [Rows(Red, White, Black), Disc(48, 32, 7, Yellow)],
        ["ES"] = [Rows(Red, Yellow, Yellow, Red), Disc(30, 32, 8, Red)],
        ["FI"] = [Rows(White), Cross(Blue, 14)],
        ["FR"] = [Columns(Blue, White, Red)],
        ["GB"] = [Union(0, 0, 96, 64)],
        ["GH"] = [Rows(Red, Yellow, Green), Star(48, 32, 11, Black)],
        ["GR"] =
            [
                Rows(Blue, White, Blue, White, Blue, White, Blue), Shape(Blue, "M0 0h37v36.5H0Z"),
                Shape(White, "M14 0h9v14h14v9H23v13.5h-9V23H0v-9h14Z"),
            ],
        ["HU"] = [Rows(Red, White, Green)],
        ["ID"] = [Rows(Red, White)],
        ["IE"] = [Columns(Green, White, Orange)],
        ["IN"] = [Rows(Orange, White, Green), Ring(48, 32, 7.5f, 3, Blue), Disc(48, 32, 2.5f, Blue)],
        ["IS"] = [Rows(Blue), Cross(White, 16), Cross(Red, 8)],
        ["IT"] = [Columns(Green, White, Red)],
        ["JP"] = [Rows(White), Disc(48, 32, 18, Red)],
        ["KR"] =
            [
                Rows(White), Disc(48, 32, 16, Red), Shape(Blue, "M32 32a8 8 0 0 0 16 0 8 8 0 0 1 16 0 16 16 0 0 1-32 0Z"),
                Shape(Black, "M12 16 22 8l4 5-10 8ZM74 8l10 8-4 5-10-8ZM12 48l4-5 10 8-4 5ZM70 51l10-8 4 5-10 8Z"),
            ],
        ["LT"] = [Rows(Yellow, Green, Red)],
        ["LV"] = [Rows(Red, Red, White, Red, Red)],
        ["MA"] = [Rows(Red), Star(48, 32, 15, Green)],
        ["MX"] = [Columns(Green, White, Red), Disc(48, 32, 8, 0xB9744A)],
        ["NG"] = [Columns(Green, White, Green)],
        ["NL"] = [Rows(Red, White, Blue)],
        ["NO"] = [Rows(Red), Cross(White, 16), Cross(Navy, 8)],
        ["NZ"] = [Rows(Navy), Union(0, 0, 48, 32), Star(74, 13, 6, Red), Star(63, 28, 6, Red), Star(84, 26, 6, Red), Star(74, 49, 6, Red)],
        ["PE"] = [Columns(Red, White, Red)],
        ["PH"] = [Rows(Blue, Red), Shape(White, "M0 0 48 32 0 64Z"), Star(16, 32, 9, Yellow)],
        ["PK"] = [Rows(Green), Shape(White, "M0 0h22v64H0Z"), Disc(58, 32, 17, White), Disc(63, 28, 15, Green), Star(68, 23, 6, White)],
        ["PL"] = [Rows(White, Red)],
        ["PT"] = [Columns(Green, Green, Red, Red, Red), Disc(38.4f, 32, 11, Yellow), Disc(38.4f, 32, 6, Red)],
        ["RO"] = [Columns(Blue, Yellow, Red)],
        ["RU"] = [Rows(White, Blue, Red)],
        ["SE"] = [Rows(Blue), Cross(Yellow, 12)],
        ["SG"] = [Rows(Red, White), Disc(22, 16, 11, White), Disc(27, 16, 10, Red), Star(34, 16, 7, White)],
        ["TH"] = [Rows(Red, White, Navy, Navy, White, Red)],
        ["TR"] = [Rows(Red), Disc(36, 32, 17, White), Disc(41, 32, 14, Red), Star(59, 32, 9, White)],
        ["UA"] = [Rows(Blue, Yellow)],
        ["US"] =
            [
                Rows(Red, White, Red, White, Red, White, Red), Shape(Navy, "M0 0h44v36.5H0Z"), Star(12, 11, 6, White),
                Star(32, 11, 6, White), Star(22, 19, 6, White), Star(12, 27, 6, White), Star(32, 27, 6, White),
            ],
        ["VN"] = [Rows(Red), Star(48, 32, 18, Yellow)],
    };

    public static void AddTo(Catalog catalog)
    {
        foreach (var (country, marks) in all)
            catalog.Add(country + "@2x", () => Draw(marks), "flag");
    }
}
