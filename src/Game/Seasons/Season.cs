using System.Globalization;
using Service;

namespace Laneway;

/// <summary>Four weeks with prizes of their own: two of the season pass, two of the ladder of stages.</summary>
public sealed record Season(int Number)
{
    public const int First = SeasonDates.First;
    const string Word = "Season";
    static readonly PerWorld<Season?> current = new();

    /// <summary>The season of the game: the one that was on when it started.</summary>
    public static Season Current => current.Value ??= At(World.Current.Clock.UtcNow);

    public string Name { get; } = Word + Number.ToString(CultureInfo.InvariantCulture);

    /// <summary>In UTC.</summary>
    public DateTime Start => SeasonDates.Start(Number);

    /// <summary>In UTC.</summary>
    public DateTime End => SeasonDates.Start(Number + 1);

    /// <summary>After the last prizes the first come again.</summary>
    public SeasonPrizes Prizes
    {
        get
        {
            var rota = SeasonPrizes.Rota;
            var turn = (Number - First) % rota.Count;
            return rota[turn < 0 ? turn + rota.Count : turn];
        }
    }

    /// <summary>The season of a day.</summary>
    public static Season At(DateTime utc) => new(SeasonDates.At(utc));

    /// <summary>By its name; null for a name that no season has.</summary>
    public static Season? Named(string name) =>
        name.StartsWith(Word, StringComparison.Ordinal)
        && int.TryParse(name.AsSpan(Word.Length), CultureInfo.InvariantCulture, out var number)
            ? new(number)
            : null;

    /// <summary>Makes this the season of the game: its prizes are on offer, those of others are not.</summary>
    public void Begin()
    {
        // who has won them keeps them, with all that they can do
        current.Value?.Offer(null);
        current.Value = this;
        Offer(Name);
    }

    void Offer(string? season)
    {
        foreach (var runner in (ReadOnlySpan<Characters.CharacterType>)[Prizes.passRunner, Prizes.ladderRunner])
            Characters.characterData[runner] = Characters.characterData[runner] with { BattlePassSeason = season };
        foreach (var board in (ReadOnlySpan<Helmets.HelmType>)[Prizes.passBoard, Prizes.ladderBoard])
            Helmets.helmData[board] = Helmets.helmData[board] with { BattlePassSeason = season };
    }
}
