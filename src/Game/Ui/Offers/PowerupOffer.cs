/*
 * Fixed descriptions of three popups that sell a power-up: each ties a popup's name to the prop
 * that coins buy, the reward that a video brings, and the icon and texts. PowerupPopup.Build lays
 * its window out from one of them.
 */
namespace Laneway;

/// <summary>What a popup of this kind sells.</summary>
/// <param name="videoAmount">How many a video brings; coins buy one.</param>
public sealed record PowerupOffer(
    string popup,
    PropType type,
    RewardType reward,
    int videoAmount,
    string icon,
    LanguageKey title,
    LanguageKey description
)
{
    public static readonly PowerupOffer HeadStart = new(
        "HeadStartPopup",
        PropType.headstart2000,
        RewardType.headstart2000,
        1,
        "head-start",
        LanguageKey.UPGRADES_MEGAHEADSTART,
        LanguageKey.UPGRADES_MEGAHEADSTART_DESCRIPTION
    );

    public static readonly PowerupOffer ScoreBooster = new(
        "ScoreBoosterPopup",
        PropType.scorebooster,
        RewardType.scorebooster,
        1,
        "score-booster",
        LanguageKey.UPGRADES_SCOREBOOSTER,
        LanguageKey.UPGRADES_SCOREBOOSTER_DESCRIPTION
    );

    /// <summary>
    /// The video button reads "+3" for this one, and the same 3 goes to SetRewardType.
    /// </summary>
    public static readonly PowerupOffer Board = new(
        "HelmetPopup",
        PropType.helmet,
        RewardType.helmet,
        3,
        "hoverboard",
        LanguageKey.HOVERBOARD_POPUP,
        LanguageKey.HOVERBOARD_POPUP_DESCRIPTION_1
    );
}
