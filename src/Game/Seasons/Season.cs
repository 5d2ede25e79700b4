using Service;

namespace Laneway;

/// <summary>Four weeks with prizes of their own: two of the season pass, two of the ladder of stages.</summary>
public sealed record Season(int Number, SeasonPrizes Prizes)
{
    public const int First = SeasonDates.First;

    static readonly PerWorld<Season?> current = new();

    /// <summary>The season of the game, from its start to its end.</summary>
    public static Season Current => current.Value ??= At(World.Current.Clock.UtcNow);

    public string Name => $"Season{Number}";

    /// <summary>Both in UTC.</summary>
    public DateTime Start => SeasonDates.Start(Number);
    public DateTime End => SeasonDates.Start(Number + 1);

    /// <summary>The season of a day. After the last prizes the first come again.</summary>
    public static Season At(DateTime utc)
    {
        var number = SeasonDates.At(utc);
        var rota = SeasonPrizes.Rota;
        return new(number, rota[((number - First) % rota.Count + rota.Count) % rota.Count]);
    }

    /// <summary>Makes this the season of the game: its prizes are on offer, those of others are not.</summary>
    public void Begin()
    {
        current.Value = this;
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
