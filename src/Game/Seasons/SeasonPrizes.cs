namespace Laneway;

/// <summary>What a season lets players win: somebody and a board with the pass, others on the ladder.</summary>
public sealed record SeasonPrizes(
    Characters.CharacterType passRunner,
    Helmets.HelmType passBoard,
    Characters.CharacterType ladderRunner,
    Helmets.HelmType ladderBoard
)
{
    static readonly RecordTable<SeasonPrizes> table = new("Text/Seasons");

    /// <summary>One season after another.</summary>
    public static IReadOnlyList<SeasonPrizes> Rota => table.Rows;

    public static void Save(IEnumerable<SeasonPrizes> rota) => table.Save(rota);
}
