using System.Globalization;

namespace Laneway;

/// <summary>
/// A short stretch of street as text. Rows read "z cells", the cells are the left, middle and right lane:
/// <code>
/// .  free        j  jump over      r  roll under       e  jump or roll     c  car: jump over or onto
/// h  the same, higher              f  flower bed: jump onto it             B  bus                         C D  coming car, coming bus
/// b p l  soft, power boxes, signal: cost a stumble                         a  animal that comes running: jump over
/// and, filling the lane up to the next row:
/// T  standing train                /  ramp to its roof M  coming train     #  wall, too high for any jump
/// S  train that comes and stops        J R  standing train with a bar on its roof, to jump over or to roll under
/// </code>
/// Coins read "M60-120" (a line), "M=60-120" (a line on a roof), "M^90" (the arc of a jump over z 90).
/// </summary>
/// <param name="Difficulty">How many of a hundred beginners stumble or crash.</param>
/// <param name="Twins">"m": comes mirrored half the time; "s": also with all lanes moved to the right, and each of both mirrored.</param>
/// <param name="From">It comes no sooner than there, however easy it is.</param>
public sealed record Pattern(string Name, int Length, string Rows, string Coins, int Difficulty, string Twins = "", int From = 0)
{
    const string Lanes = "LMR";
    const string Filling = "T/MS#";

    /// <summary>The right lane comes in on the left.</summary>
    public Pattern Shifted() =>
        this with
        {
            Rows = string.Join(", ", Split(Rows).Select(static row => row[..^3] + row[^1] + row[^3..^1])),
            Coins = string.Concat(Coins.Select(static sign => Lanes.IndexOf(sign) is >= 0 and var lane ? Lanes[(lane + 1) % 3] : sign)),
        };

    /// <summary>What stands there when the way is stretched. Bars and cars keep their size.</summary>
    public IEnumerable<Thing> Things(float stretch)
    {
        var rows = Split(Rows).Select(static row => row.Split(' ')).Select(row => (z: Number(row[0]) * stretch, cells: row[1])).ToList();
        for (var i = 0; i < rows.Count; i++)
            for (var lane = 0; lane < 3; lane++)
            {
                var sign = rows[i].cells[lane];
                var kind = KindOf(sign);
                if (kind != sign)
                    yield return new(char.ToLowerInvariant(sign), lane, rows[i].z, rows[i].z, IsOnRoof: true);
                var fills = Filling.Contains(kind);
                if (kind == '.' || fills && i > 0 && KindOf(rows[i - 1].cells[lane]) == kind)
                    continue;
                var next = rows.FindIndex(i, row => KindOf(row.cells[lane]) != kind);
                yield return new(kind, lane, rows[i].z, fills && next >= 0 ? rows[next].z : rows[i].z);
            }
    }

    /// <summary>Of what stands on the ground.</summary>
    static char KindOf(char sign) => sign is 'J' or 'R' ? 'T' : sign;

    public IEnumerable<CoinShape> CoinShapes(float stretch)
    {
        foreach (var text in Coins.Split(' ', StringSplitOptions.RemoveEmptyEntries))
        {
            var lane = Lanes.IndexOf(text[0]);
            var sign = text[1];
            var ends = text[1..].TrimStart('=', '^').Split('-');
            var start = Number(ends[0]) * stretch;
            yield return new(lane, start, sign == '^' ? 0 : Number(ends[1]) * stretch - start, IsArc: sign == '^', IsOnRoof: sign == '=');
        }
    }

    static string[] Split(string rows) => rows.Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
