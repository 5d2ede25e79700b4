/*
 * Works out what can be done with the shown character and outfit, and does it on a tap.
 * ReloadButton reads both from CharacterScreenManager, lets StateOf reduce ownership, unlock type,
 * offers and level to one state, and draws the face for it. OnClick then acts on that stored
 * state, so ReloadButton must run after each change of character, outfit or ownership. The screen
 * also reads the state, to let a second tap on the shown character choose him.
 */
using static Laneway.CharacterScreenSelectButton.ButtonStates;
using static Laneway.Characters;

namespace Laneway;

/// <summary>Chooses or sells whom the screen shows, or leads to where he is won.</summary>
public sealed class CharacterScreenSelectButton : Component
{
    public required UnlockButton face;

    /// <summary>What he will cost once the player's level is high enough.</summary>
    public required Node levelPrice;
    public required Sprite levelCoinSprite;
    public required Label levelPriceLbl;

    /// <summary>
    /// Written by ReloadButton alone; until that first runs it holds buy, the enum's zero value.
    /// </summary>
    public ButtonStates _activeState { get; private set; }

    static PlayerInfo Player => PlayerInfo.Instance;
    static CharacterScreenManager Manager => CharacterScreenManager.Instance;
    static UIScreenController Screens => UIScreenController.Instance;

    public void ReloadButton()
    {
        var who = Manager.currenCharacterShown;
        var outfit = Manager.currentCThemeShownIndex;
        // The shown character must have an entry in characterData, or this lookup throws.
        var model = characterData[who];
        var theme = CharacterThemes.GetThemeForCharacter(who, outfit);
        // An outfit brings its own unlock type and price; the usual outfit has no theme and takes
        // both from the character.
        var way = theme is null ? model.unlockType : theme.unlockType;
        var price = theme is null ? model.Price : theme.price;
        _activeState = StateOf(who, outfit, model, way);
        // Keys and charge have their own coin; every other unlock type falls back to the plain
        // one, even where no price is drawn.
        var currency = way switch { UnlockType.keys => "key", UnlockType.charge => "event-coin", _ => "coin" };
        switch (_activeState)
        {
            case select:
                face.ShowChosen(LanguageKey.UICHARACTER_SELECT_BUTTON_SELECTED);
                break;
            case unselect:
                face.Show("sun", Strings.Get(LanguageKey.UICHARACTER_SELECT_BUTTON_SELECT));
                break;
            case buy:
                face.Show("leaf", price.Grouped(), currency);
                break;
            case lockedTheme:
                face.Show("steel", Strings.Fill(LanguageKey.THEME_UNLOCK_DESCRIPTION, Strings.Get(model.name)), "lock", isOff: true);
                break;
            case lockedSymbol:
                // Shows progress as collected / needed, for example 12 / 50, where the price is
                // the number of symbols needed.
                face.Show("sky", $"{((int)Player.GetCollectedSymbols(who)).Grouped()} / {price.Grouped()}", "token-" + who);
                break;
            case level:
                face.Show("steel", Strings.Fill(LanguageKey.UI_SCREEN_CHARACTER_SELECT_BUTTON_LEVELLOCK, model.Level), "lock", isOff: true);
                break;
            case collect:
                face.Show(price, CollectUpgradeManager.GetRoleCollect(who));
                break;
            case sign:
                face.Show("sky", Strings.Get(LanguageKey.UI_SCREEN_CHARACTER_UNLOCK_DAILY), "calendar");
                break;
            case battlepass:
                // The battlepass state also covers sales and gifts, so they are told apart again
                // here. The order matches OnClick: a sale goes before a gift, and a gift before
                // the pass.
                var (words, icon) =
                    IsOnSale(who) ? (LanguageKey.CHARACTERS_BUY_SALE, "gift")
                    : IsGift(who) ? (LanguageKey.UI_ROLE_VIEW, "gift")
                    : (LanguageKey.BP_NAME, "crown");
                face.Show("sky", Strings.Get(words), icon);
                break;
            case superRunner:
                face.Show("sky", Strings.Get(LanguageKey.EVENT_CRAZY_RUNNER_TITLE), "ticket");
                break;
            case marathonOpen or marathonUnOpen:
                face.Show("sky", Strings.Get(LanguageKey.EVENT_MARATHON_TITLE), "trophy", isOff: _activeState == marathonUnOpen);
                break;
        }
        // In the level state the face is taken up by the lock and the level needed, so the price
        // appears on this separate node. Its coin and text are kept up to date even while it is
        // hidden.
        levelPrice.Active = _activeState == level;
        levelCoinSprite.Name = "icon/" + currency;
        levelPriceLbl.Text = price.Grouped();
    }

    /// <summary>
    /// Finds the state in order of rank: what the player owns comes first, then outfits of somebody
    /// he lacks, then the way to obtain the rest.
    /// </summary>
    static ButtonStates StateOf(CharacterType who, int outfit, Characters.Model model, UnlockType way)
    {
        var isOwned = Player.IsCollectionComplete(who);
        // Owning the character is not enough for an outfit: it must be free or unlocked itself.
        // The button reads as selected when both character and outfit match those in play; another
        // outfit of the same character gives unselect.
        if (isOwned && (way == UnlockType.free || Player.IsThemeUnlockedForCharacter(who, outfit)))
            return Player.currentCharacter == (int)who && Player.currentThemeIndex == outfit ? select : unselect;
        // whoever is not there cannot be dressed
        if (!isOwned && outfit > 0)
            return lockedTheme;
        // The order of the arms matters. Pass, super runner and marathon are settled before sales
        // and gifts, which in turn override collecting, signing in, symbols and buying. What is
        // left depends on the character's level, for outfits too: with Level 5, a player at 4 gets
        // level and one at 5 gets buy.
        return way switch
        {
            UnlockType.battlepass => battlepass,
            UnlockType.superRunner => superRunner,
            UnlockType.marathon =>
                MarathonChallengeDatas.IsOpen && who == MarathonChallengeDatas.CurrentBigRewardCharacterType
                    ? marathonOpen
                    : marathonUnOpen,
            _ when IsOnSale(who) || IsGift(who) => battlepass,
            UnlockType.collect => collect,
            UnlockType.sign => sign,
            UnlockType.symbols => lockedSymbol,
            _ => Player.amountOfLevel < model.Level ? level : buy,
        };
    }

    /// <summary>
    /// False when there is no sale at all, when it is not running, or when it offers another
    /// runner.
    /// </summary>
    static bool IsOnSale(CharacterType who) => Pack.Sale is { IsOnSale: true } sale && sale.Runner == who;

    static bool IsGift(CharacterType who) => who == CharacterType.Swaraj && InDayGiftManager.Instance.IsOpen;

    public void OnClick()
    {
        // The face gets ReloadButton as a callback and may refuse the tap; a refusal ends it
        // before the state is used.
        if (!face.IsRight(ReloadButton))
            return;
        var who = Manager.currenCharacterShown;
        var outfit = Manager.currentCThemeShownIndex;
        var model = characterData[who];
        // The states select and marathonUnOpen have no case here, so a tap on them does nothing.
        switch (_activeState)
        {
            case buy or collect:
                // The tutorial call comes before the purchase, which selects the character and
                // redraws the screen through the manager's events.
                TutorialController.GoToTutorialStep(
                    TutorialStep.EndTutorial, TutorialStep.AfterUnlockCharacterSkin, static () => Screens.HideTutorial());
                Manager.PurchaseCharacter(who, outfit);
                break;
            case unselect:
                // This raises OnShownCharacterSelected, through which the open screen redraws this
                // button as selected.
                Manager.SelectCharacter(who, outfit, isInRunning: false);
                break;
            case lockedTheme:
                UISliderInController.Found?.OnErrorMessage(Strings.Fill(LanguageKey.THEME_UNLOCK_DESCRIPTION, Strings.Get(model.name)));
                break;
            case lockedSymbol:
                UISliderInController.Found?.OnNeedEnoughSymbol(Strings.Get(model.symbolName));
                break;
            case level:
                UISliderInController.Found?.OnNeedEnoughLevel(model.Level);
                break;
            case sign:
                Screens.PushPopup("DailyRewardsPopup");
                break;
            // Has to stand before the plain battlepass case, which would otherwise take sales and
            // gifts as well. Both offers are checked at the moment of the tap, so one that has
            // ended since the last reload leads to the battle pass instead.
            case battlepass when IsOnSale(who) || IsGift(who):
                Screens.PushPopup(IsOnSale(who) ? "CharSpecialsPopup" : "InDayGiftPopup");
                break;
            case battlepass:
                BattlePassPopup.Open(RewardType.bp_role);
                break;
            case superRunner:
                Screens.PushPopup("CrazyRunnerPopup");
                break;
            case marathonOpen:
                Screens.PushPopup("MarethonPopup");
                break;
        }
    }

    /// <summary>What the button says and does.</summary>
    public enum ButtonStates
    {
        buy = 0,

        /// <summary>He plays already.</summary>
        select = 1,
        /// <summary>
        /// An extra outfit is shown, but its character is not owned yet.
        /// </summary>
        lockedTheme = 2,
        lockedSymbol = 3,

        /// <summary>The player has him, and may choose him.</summary>
        unselect = 4,
        /// <summary>
        /// The price could be paid in coins or the like, but the player's level is still below the
        /// character's.
        /// </summary>
        level = 6,
        collect = 8,
        sign = 10,
        /// <summary>
        /// Also stands for a character on sale or given as a gift, whatever his own unlock type,
        /// unless that is superRunner or marathon.
        /// </summary>
        battlepass = 11,
        superRunner = 12,
        marathonOpen = 13,
        /// <summary>
        /// The marathon is closed, or its big reward is somebody else; the face is drawn switched
        /// off.
        /// </summary>
        marathonUnOpen = 14,
    }
}
