/*
 * Works out what the player can do about a runner or a board and paints the button to match.
 * Ownership is asked first; only for what is not owned does the unlock type from the data table
 * decide. Face returns the state it painted, and the popup keeps it as NowState for OnClickButton
 * to act on, so what the button says and what it does come from one answer.
 */
using static Laneway.Characters;
using static Laneway.SeasoRoleOrBoardPopup.State;

namespace Laneway;

public sealed partial class SeasoRoleOrBoardPopup
{
    /// <summary>
    /// No buying state comes from here: a board that is not owned and has neither of the two named
    /// unlock types ends as Look.
    /// </summary>
    static State StateOf(Helmets.HelmType board) =>
        Boards.isHelmetUnlocked(board) ? Boards.CurrentlyEquippedHelmet == board ? Selected : Select
        : Helmets.helmData[board].unlockType switch
        {
            Helmets.UnlockType.superRunner => SuperRunnerView,
            Helmets.UnlockType.battlepass => BattlePassView,
            _ => Look,
        };

    static State StateOf(CharacterType who) =>
        Player.IsUnlockCharacterType(who) ? Game.Own == who ? Selected : Select
        : characterData[who].unlockType switch
        {
            UnlockType.charge => DaibiBuy,
            UnlockType.coins => CoinBuy,
            UnlockType.keys => KeyBuy,
            UnlockType.battlepass => BattlePassView,
            UnlockType.superRunner => SuperRunnerView,
            _ => Look,
        };

    /// <summary>Says on a button what can be done about a runner or a board.</summary>
    public static State Face(UnlockButton button, RewardType kind, CharacterType who, Helmets.HelmType board)
    {
        // Any other kind is taken for a runner, and the board argument is then ignored.
        var isBoard = kind == RewardType.bp_helmet;
        var state = isBoard ? StateOf(board) : StateOf(who);
        // There is no default branch, so a state added to the enum without a case here leaves the
        // button with its former face.
        switch (state)
        {
            case Selected:
                button.ShowChosen(
                    isBoard ? LanguageKey.HOVERBOARD_SELCTECT_BUTTON_SELECTED : LanguageKey.UICHARACTER_SELECT_BUTTON_SELECTED);
                break;
            case Select:
                button.Show(
                    "sun",
                    Strings.Get(isBoard ? LanguageKey.HOVERBOARD_SELCTECT_BUTTON_SELECT : LanguageKey.UICHARACTER_SELECT_BUTTON_SELECT));
                break;
            // Only runners reach these states, which is why the price can be read from
            // characterData.
            case DaibiBuy or CoinBuy or KeyBuy:
                button.Show(
                    "leaf", characterData[who].Price.Grouped(), state switch { CoinBuy => "coin", KeyBuy => "key", _ => "event-coin" });
                break;
            case BattlePassView:
                button.Show("sky", Strings.Get(LanguageKey.BP_NAME), "crown");
                break;
            case SuperRunnerView:
                button.Show("sky", Strings.Get(LanguageKey.EVENT_CRAZY_RUNNER_TITLE), "ticket");
                break;
            case Look:
                button.Show("sky", Strings.Get(LanguageKey.UI_ROLE_VIEW), isBoard ? "hoverboard" : "character");
                break;
        }
        return state;
    }

    /// <summary>What the button does.</summary>
    public enum State
    {
        DaibiBuy,
        BattlePassView,
        SuperRunnerView,
        Select,
        Selected,
        CoinBuy,
        KeyBuy,

        /// <summary>It is to be had elsewhere: the player is led to its own screen.</summary>
        Look,
    }
}
