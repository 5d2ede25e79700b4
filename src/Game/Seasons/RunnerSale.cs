namespace Laneway;

/// <summary>Somebody who is sold for less in one season; the next season has another.</summary>
/// <param name="off">The part of the price that is left to pay.</param>
public sealed record RunnerSale(Characters.CharacterType role, float off)
{
    static readonly RecordTable<RunnerSale> table = new("Text/Sales");

    /// <summary>A season each.</summary>
    public static RunnerSale[] Rota => table.Rows;

    /// <summary>After the last one the first comes again.</summary>
    public static RunnerSale In(Season season)
    {
        var rota = Rota;
        var turn = (season.Number - Season.First) % rota.Length;
        return rota[turn < 0 ? turn + rota.Length : turn];
    }

    public static void Save(IEnumerable<RunnerSale> rota) => table.Save(rota);
}
