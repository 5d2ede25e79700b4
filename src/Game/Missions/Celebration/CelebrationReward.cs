using System.Globalization;

namespace Laneway;

/// <summary>A reward that waits in the profile to be celebrated.</summary>
public sealed class CelebrationReward
{
    const int Pieces = 11;
    public CelebrationRewardOrigin CelebrationRewardOrigin;
    public CelebrationRewardType rewardType;
    public int amount;
    public Characters.CharacterType characterType;
    public int characterThemeIndex;
    public Helmets.HelmType helmType;
    public PropType powerupType;

    /// <summary>Tells it from all others that wait.</summary>
    public long Uid;
    public int rank = 1;
    public int score;

    /// <summary>Whom and what it names is there: else nobody could celebrate it, and the player would never get past it.</summary>
    public bool IsKnown =>
        CelebrationRewardOrigin != CelebrationRewardOrigin.Notset
        && Enum.IsDefined(CelebrationRewardOrigin)
        && Characters.characterData.ContainsKey(characterType)
        && rewardType switch
        {
            CelebrationRewardType._notset => false,
            CelebrationRewardType.specialHelm or CelebrationRewardType.trialHelm or CelebrationRewardType.characterHelm =>
                Helmets.helmData.ContainsKey(helmType),
            CelebrationRewardType.powerup => Upgrades.upgrades.ContainsKey(powerupType),
            _ => Enum.IsDefined(rewardType),
        };

    public bool Find(CelebrationReward other) => other.Uid == Uid;

    /// <summary>Each piece is followed by a comma.</summary>
    public override string ToString() =>
        string.Create(
            CultureInfo.InvariantCulture,
            $"{CelebrationRewardOrigin},{rewardType},{amount},{characterType},{characterThemeIndex},{helmType},helmPower,{powerupType},"
            + $"{Uid},{rank},{score},"
        );

    /// <summary>Takes its fields from such a text; false, and nothing of it holds, when a piece makes no sense.</summary>
    public bool PopulateFromString(string text) =>
        text.Split(',') is { Length: >= Pieces } pieces
        && Enum.TryParse(pieces[0], out CelebrationRewardOrigin)
        && Enum.TryParse(pieces[1], out rewardType)
        && Number(pieces[2], out amount)
        && Enum.TryParse(pieces[3], out characterType)
        && Number(pieces[4], out characterThemeIndex)
        && Enum.TryParse(pieces[5], out helmType)
        && Enum.TryParse(pieces[7], out powerupType)
        && Number(pieces[8], out Uid)
        && Number(pieces[9], out rank)
        && Number(pieces[10], out score);

    static bool Number<T>(string text, out T value)
        where T : struct, INumber<T> => T.TryParse(text, CultureInfo.InvariantCulture, out value);
}
