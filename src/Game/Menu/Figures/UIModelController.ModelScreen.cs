/*
 * Says for each kind of screen at which anchor a figure stands, how it is placed and what it does
 * on appearing. _ActivateModel looks the screen up in stands, finds the anchor's node, asks Place
 * for position, size and angles, and passes the entry to Enter. A caller's IsUnlock replaces the
 * entry with Leap. Screens that name the same anchor share one place, where a new figure clears
 * the former, except on the celebration anchor.
 */
using Anchor = Laneway.CharacterScaler.ScaleAnchorType;

namespace Laneway;

public sealed partial class UIModelController
{
    /// <summary>Where figures stand; some of them show none yet.</summary>
    public enum ModelScreen
    {
        Character = 0,
        GameOver = 1,
        TrialRolePopup = 2,
        /// <summary>
        /// Has no entry in stands, so _ActivateModel returns null for it and makes no figure.
        /// </summary>
        Popup = 3,
        Helms = 4,
        CelebrationCharacterUnlock = 5,
        CelebrationHelmUnlock = 6,
        CelebrationHighScore = 7,
        /// <summary>
        /// Without a stand as well: asking for it gives null.
        /// </summary>
        DuelResultPopup = 8,
        /// <summary>
        /// Also without a stand, although other celebrations have one.
        /// </summary>
        CelebrationTopRun = 9,
        DailyTipPopup = 10,
        /// <summary>
        /// The numbers are written out and 11 is left free, so a value's place in the list does not
        /// tell its number.
        /// </summary>
        CelebrationCharacterHelmetUnlock = 12,
        LevelUpPopup = 13,
        LimitRolePopup = 14,
        TeamWorkPos = 15,
        SeasonRolePopup = 16,
        CharSpecialsPopup = 17,
        CharInfoPopup = 18,
    }

    /// <summary>What somebody does when he appears.</summary>
    enum Entry
    {
        /// <summary>
        /// The usual entry: he just stands and moves a little, on screens as in most popups.
        /// </summary>
        Idle,
        /// <summary>
        /// No stand names it; it is reached only through IsUnlock, as ActivateLevelUpRoleModel
        /// passes it on.
        /// </summary>
        Leap,

        /// <summary>After his leap he turns round.</summary>
        Turn,
        /// <summary>
        /// For a record: starts the high score animations.
        /// </summary>
        Cheer,

        /// <summary>He rides the board that is celebrated.</summary>
        Ride,
    }

    /// <summary>
    /// Place is a function, not a value, so it is asked anew for each figure and
    /// UIPosScalesAndAtlas need not exist when the table is made.
    /// </summary>
    sealed record Stand(Anchor Anchor, Func<UIPosScalesAndAtlas, FigurePlace> Place, Entry Entry);

    /// <summary>
    /// A new ModelScreen needs a line here before it can show anybody. One with Entry.Ride must be
    /// opened through ShowCharacterAndHelmetInCelebration, which notes the board first. Character
    /// and Helms share an anchor, so opening one clears the other's figure.
    /// </summary>
    static readonly Dictionary<ModelScreen, Stand> stands = new()
    {
        [ModelScreen.Character] = new(Anchor.CharacterAnchor, static all => all.characterScreenCharacterModel, Entry.Idle),
        [ModelScreen.Helms] = new(Anchor.CharacterAnchor, static all => all.helmetScreenCharacterModel, Entry.Idle),
        [ModelScreen.TeamWorkPos] = new(Anchor.TeamworkAnchor, static all => all.teamworkCharacterModel, Entry.Idle),
        [ModelScreen.CharInfoPopup] = new(Anchor.CharInfoAnchor, static all => all.charInfoCharacterModel, Entry.Idle),
        [ModelScreen.GameOver] = new(Anchor.GameOverAnchor, static all => all.gameoverCharacterUnlockCharacterModel, Entry.Idle),
        [ModelScreen.CelebrationCharacterUnlock] =
            new(Anchor.CelebrationPopupAnchor, static all => all.celebrationCharacterUnlockCharacterModel, Entry.Turn),
        [ModelScreen.CelebrationHelmUnlock] =
            new(Anchor.CelebrationPopupAnchor, static all => all.celebrationHelmUnlockCharacterModel, Entry.Ride),
        [ModelScreen.CelebrationCharacterHelmetUnlock] =
            new(Anchor.CelebrationPopupAnchor, static all => all.celebrationHelmUnlockCharacterModel, Entry.Ride),
        [ModelScreen.CelebrationHighScore] =
            new(Anchor.CelebrationPopupAnchor, static all => all.celebrationHighScoreCharacterModel, Entry.Cheer),
        [ModelScreen.LevelUpPopup] = new(Anchor.LevelupAnchor, static all => all.levelupCharacterModel, Entry.Idle),
        [ModelScreen.TrialRolePopup] = new(Anchor.TutorialPupupAnchor, static all => all.dayCharacterModel, Entry.Idle),
        [ModelScreen.SeasonRolePopup] = new(Anchor.TutorialPupupAnchor, static all => all.dayCharacterModel, Entry.Idle),
        [ModelScreen.DailyTipPopup] = new(Anchor.TutorialPupupAnchor, static all => all.dailyCharacterModel, Entry.Idle),
        [ModelScreen.LimitRolePopup] = new(Anchor.TutorialPupupAnchor, static all => all.tryCharacterModel, Entry.Idle),
        [ModelScreen.CharSpecialsPopup] = new(Anchor.TutorialPupupAnchor, static all => all.characterSpecialsModel, Entry.Idle),
    };
}
