namespace Laneway;

/// <summary>Four weeks with prizes of their own: two of the season pass, two of the ladder of stages.</summary>
public sealed record Season(int Number, SeasonPrizes Prizes)
{
    public const int First = 51;
    static readonly TimeSpan length = TimeSpan.FromDays(28);
    static readonly DateTime firstStart = new(2026, 1, 5, 0, 0, 0, DateTimeKind.Utc);

    public string Name => $"Season{Number}";

    /// <summary>Both in UTC.</summary>
    public DateTime Start => firstStart + (Number - First) * length;
    public DateTime End => Start + length;

    /// <summary>The season of a day. After the last prizes the first come again.</summary>
    public static Season At(DateTime utc)
    {
        var past = (int)Math.Floor((utc - firstStart) / length);
        var rota = SeasonPrizes.Rota;
        return new(First + past, rota[(past % rota.Count + rota.Count) % rota.Count]);
    }

    /// <summary>Makes this the season of the game: its prizes are on offer, those of others are not.</summary>
    public void Begin()
    {
        BattlePassManager.CurSeasonName = Name;
        Offer(Prizes.passRunner);
        Offer(Prizes.ladderRunner);
        Offer(Prizes.passBoard);
        Offer(Prizes.ladderBoard);
    }

    void Offer(Characters.CharacterType runner) =>
        Characters.characterData[runner] = Characters.characterData[runner] with { BattlePassSeason = Name };

    void Offer(Helmets.HelmType board) => Helmets.helmData[board] = Helmets.helmData[board] with { BattlePassSeason = Name };
}
