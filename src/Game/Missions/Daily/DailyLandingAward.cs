namespace Laneway;

/// <summary>What a day's first visit pays.</summary>
public sealed record DailyLandingAward
{
    public enum DailyLandingRewardType
    {
        Coins,
        Chest,
        Keys,
        Character,
        Helmet,
        ScoreBooster,
        HeadSprint,
    }

    public DailyLandingRewardType type { get; init; }
    public int Amount { get; init; } = 1;
    public ChestType chestType { get; init; }
    public Characters.CharacterType characterType { get; init; } = Characters.CharacterType.none;

    /// <summary>0 is the character itself, else an outfit.</summary>
    public int characterThemeIndex { get; init; }
    public Helmets.HelmType helmetType { get; init; } = Helmets.HelmType.notset;

    /// <summary>Says who or what is given.</summary>
    public bool IsWhole =>
        type switch
        {
            DailyLandingRewardType.Character => characterType is not Characters.CharacterType.none,
            DailyLandingRewardType.Helmet => helmetType is not (Helmets.HelmType.notset or Helmets.HelmType.none),
            _ => Amount > 0,
        };

    /// <summary>What is left out or unknown keeps its default.</summary>
    public static DailyLandingAward Parse(string text)
    {
        var award = RecordText.Read<DailyLandingAward>(text, (_, _) => Refuse());
        if (!award.IsWhole)
            Refuse();
        return award;

        object? Refuse()
        {
            World.Current.Log.Error(text + "Parse Error.");
            return null;
        }
    }

    public string ToJson() => RecordText.Write(this);
}
