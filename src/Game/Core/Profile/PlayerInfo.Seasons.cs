/*
 * Tells whether a character can be had now, and for how long, from the dates of the current battle
 * pass.
 */
using static Laneway.Characters;

namespace Laneway;

/// <summary>When characters of a season are to be had.</summary>
public sealed partial class PlayerInfo
{
    public bool isCharacterActive(CharacterType characterType)
    {
        var model = characterData[characterType];
        // Without online settings a character is active at any time. Otherwise the campaign must
        // have come from the server, the season must match and the local time lie strictly between
        // both dates.
        return !model.hasOnlineSettings
            || (
                BattlePassManager.Instance.campaignInfoFromServer
                && model.BattlePassSeason == BattlePassManager.CurSeasonName
                && CharacterStartAvailabilityDate(characterType) < Clock.LocalNow
                && Clock.LocalNow < CharacterExpirationDate(characterType)
            );
    }

    /// <summary>
    /// The same date for every character, as the pass sets it.
    /// </summary>
    public DateTime CharacterStartAvailabilityDate(CharacterType characterType) => BattlePassManager.Instance.startPackTime;

    public DateTime CharacterExpirationDate(CharacterType characterType) => BattlePassManager.Instance.endPackTime;

    public DateTime DefaultExpirationDateForCharacter(CharacterType characterType) => characterData[characterType].defaultExpirationDate;

    public TimeSpan CharacterExpirationTimespan(CharacterType characterType) =>
        CharacterExpirationDate(characterType) - Clock.LocalNow;
}
