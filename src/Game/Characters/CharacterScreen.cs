/*
 * Drives the screen around one shown character and outfit, both kept in CharacterScreenManager so
 * that they survive the screen. Show and OnGainFocus fill the list and pick somebody; taps,
 * purchases and the pick itself then go through ChangeCurrentCharacterShow, which moves the
 * wardrobe, dresses the podium and ends in UpdateUIElements. Trying on an outfit takes the shorter
 * way through Wear. The manager must hold the new choice before UpdateUIElements runs, because the
 * name, skills, clock and button are read from there.
 */
using static Laneway.Characters;

namespace Laneway;

/// <summary>Where the player looks at all runners, tries on their outfits, buys them and chooses who plays.</summary>
public sealed partial class CharacterScreen : UIBaseScreen
{
    public required Wardrobe wardrobe;
    public required UICharacterThemeShifter characterThemeShifter;
    public required CharacterScreenSelectButton _characterSelectButton;
    public required unlockBondSystemButton bonds;

    /// <summary>The neighbours on the podium.</summary>
    public required Onlooker[] neighbours;
    public required CharacterScaler stand;
    public required SkillCell score;
    public required SkillCell revive;
    public required Countdown timeLbl;

    static PlayerInfo Player => PlayerInfo.Instance;
    static CharacterScreenManager Manager => CharacterScreenManager.Instance;
    /// <summary>
    /// The manager's own list, refilled by InitCharacters. Places and tile indexes count into it,
    /// so they hold until the next refill.
    /// </summary>
    static List<CharacterType> Everybody => Manager.GetCharacterList();

    public override void Show()
    {
        base.Show();
        Player.showActivityOpen = false;
        AdManager.Instance.CloseBanner();
        // Removing before adding keeps one subscription even if Show runs twice without Hide. The
        // CharacterUnlocked handler also has an effect by being there: the manager selects a
        // bought character for play when somebody listens.
        Manager.CharacterUnlocked -= OnCharacterUnlocked;
        Manager.CharacterUnlocked += OnCharacterUnlocked;
        Manager.OnShownCharacterSelected -= UpdateSelectedCharacter;
        Manager.OnShownCharacterSelected += UpdateSelectedCharacter;
        // Must come before ChooseFirst, which looks its character up in the list filled here.
        InitScrollWithCharacterModels();
        ChooseFirst();
        bonds.freshButton();
        Prefs.Set("FirstUnlockCharType", 0);
    }

    public override void AfterShow() => Teach(characterThemeShifter.FirstCustom, UIPosScalesAndAtlas.Instance.characterScreenShifter);

    public override void Hide()
    {
        Manager.CharacterUnlocked -= OnCharacterUnlocked;
        Manager.OnShownCharacterSelected -= UpdateSelectedCharacter;
        UIScreenController.Instance.HideTutorial();
        // The next Show starts from whoever plays, not from whoever was last looked at, unless a
        // request of higher rank is set.
        forceCenterOnCurrentlySelectedCharacter = true;
        UIModelController.Instance.ClearModels();
        base.Hide();
    }

    public override void OnGainFocus()
    {
        base.OnGainFocus();
        if (forceRefreshOnCharacterScreen)
            InitScrollWithCharacterModels();
        else
            // somebody may have come in a popup
            RefreshTiles();
        // Open sets this flag and pushes no screen when this one is already on top, so the request
        // is taken up here instead of in Show. Otherwise the same character is shown again, which
        // redraws whatever changed meanwhile.
        if (forceCenterOnCurrentlyBondSystemCharacter)
            ChooseFirst();
        else
            ChangeCurrentCharacterShow(Manager.currenCharacterShown, Manager.currentCThemeShownIndex);
    }

    /// <summary>
    /// Picks whom to centre on. Later checks overwrite earlier ones, so the bond request beats the
    /// character of the day, which beats the one who plays; with no flag set, the last one looked
    /// at stays.
    /// </summary>
    void ChooseFirst()
    {
        var who = Manager.currenCharacterShown;
        var outfit = Manager.currentCThemeShownIndex;
        if (forceCenterOnCurrentlySelectedCharacter)
        {
            who = (CharacterType)Player.currentCharacter;
            outfit = Player.currentThemeIndex;
        }
        if (forceCenterOnCurrentlyActivityCharacter)
        {
            // The remainder wraps a growing index around the array: with 5 types, index 7 gives
            // place 2.
            who = Game.characterTypes[Player.characterOrHelmetIndex % Game.characterTypes.Length];
            outfit = 0;
        }
        if (forceCenterOnCurrentlyBondSystemCharacter)
        {
            who = bondtype;
            outfit = 0;
        }
        // All three are cleared, including those that lost, so that an outdated request can't move
        // a later visit.
        forceCenterOnCurrentlySelectedCharacter = false;
        forceCenterOnCurrentlyActivityCharacter = false;
        forceCenterOnCurrentlyBondSystemCharacter = false;
        ChangeCurrentCharacterShow(who, outfit, immediately: true);
    }

    void InitScrollWithCharacterModels()
    {
        forceRefreshOnCharacterScreen = false;
        Manager.InitCharacters();
        // The tile count must match the list before RefreshTiles uses each tile.index to look into
        // it.
        wardrobe.Fill(Everybody.Count);
        RefreshTiles();
    }

    void RefreshTiles()
    {
        foreach (var tile in wardrobe.Tiles)
        {
            // Ownership, level and bonus are read afresh, so this can run alone after a purchase
            // without rebuilding the list.
            var who = Everybody[tile.index];
            var isOwned = Player.IsCollectionComplete(who);
            tile.picture.Get<Sprite>()!.Alpha = isOwned ? 1 : .8f;
            var model = characterData[who];
            tile.Refresh(isOwned, Player.amountOfLevel < model.Level, clock: model.hasOnlineSettings, model.ScoreMultiple(who));
        }
    }

    /// <summary>A tap on somebody shows him; on the one who stands there already, it chooses him.</summary>
    public void ScrollClicked(int place)
    {
        var who = Everybody[place];
        if (who != Manager.currenCharacterShown)
        {
            // the lesson is about the outfits of his own runner
            UIScreenController.Instance.HideTutorial();
            ChangeCurrentCharacterShow(who, Player.GetIndexForLastSelectedTheme(who));
        }
        else if (_characterSelectButton._activeState == CharacterScreenSelectButton.ButtonStates.unselect)
            _characterSelectButton.OnClick();
    }

    /// <summary>
    /// Makes somebody the shown one and brings the whole screen in line. A character missing from
    /// the list gives -1, which Math.Max turns into place 0, so the first in the list is shown; the
    /// list must not be empty.
    /// </summary>
    void ChangeCurrentCharacterShow(CharacterType who, int outfit, bool immediately = false)
    {
        var place = Math.Max(0, Everybody.IndexOf(who));
        who = Everybody[place];
        Manager.currenCharacterShown = who;
        // Wear reads the shown character from the manager, so that is set just before.
        Wear(outfit);
        wardrobe.Center(place, immediately);
        Dress(place);
        var themes = CharacterThemes.TryGetCustomThemesForChar(who);
        characterThemeShifter.Node.Active = themes is not null;
        if (themes is not null)
            characterThemeShifter.MakeCustomThemesAvailable(who, themes);
        // Comes last because it reads the shown character and outfit, and because ShowSkills
        // measures the theme shifter.
        UpdateUIElements();
    }

    void Wear(int outfit)
    {
        var who = Manager.currenCharacterShown;
        Manager.currentCThemeShownIndex = outfit;
        // The stand gets the room below the clock in the same case in which UpdateUIElements
        // starts the clock; IsSeasonal decides both.
        stand.Room = IsSeasonal(who, outfit) ? Wardrobe.RoomBelowClock : Wardrobe.Room;
        UIModelController.Instance.ShowMenuCharacterModel(who, outfit);
    }

    /// <summary>He can be won for some days only, which a clock counts.</summary>
    static bool IsSeasonal(CharacterType who, int outfit) =>
        outfit == 0 && characterData[who].hasOnlineSettings && !Player.IsCollectionComplete(who);

    /// <summary>Whoever stands beside him wears what he wore last.</summary>
    void Dress(int place)
    {
        for (var i = 0; i < neighbours.Length; i++)
        {
            var at = place + Wardrobe.Away[i];
            // Offsets that lead past either end of the list are skipped: at place 0, an offset of
            // -1 gives -1 and nobody is asked for.
            if (at >= 0 && at < Everybody.Count)
                neighbours[i].Show(Everybody[at], Player.GetIndexForLastSelectedTheme(Everybody[at]));
        }
    }

    void UpdateUIElements()
    {
        var who = Manager.currenCharacterShown;
        var outfit = Manager.currentCThemeShownIndex;
        var model = characterData[who];
        var theme = CharacterThemes.GetThemeForCharacter(who, outfit);
        // Outfit 0 has no theme, so the character's own name is used.
        wardrobe.Name(Strings.Get(theme?.title ?? model.name), (int)model.qualityType);
        ShowSkills(model.ScoreMultiple(who), model.freeReviveCount);
        // The remaining time is added to the present to give a fixed end; anybody not seasonal
        // gets the default.
        timeLbl.End = IsSeasonal(who, outfit) ? Clock.UtcNow + Player.CharacterExpirationTimespan(who) : default;
        characterThemeShifter.UpdateUIForCharacter(outfit);
        _characterSelectButton.ReloadButton();
    }

    void ShowSkills(int bonus, int revives)
    {
        // The theme shifter and the skills share a width of 612. If the shifter takes 212, room is
        // 400; two skills get 400 / 2 - 4 = 196 each, and the second starts at 400 - 196 = 204,
        // leaving a gap of 8. As 196 is below 200, both use the short form. A single skill gets
        // all 400 and starts at 0.
        var room = 612 - characterThemeShifter.Width;
        characterThemeShifter.Place(isAlone: bonus <= 0 && revives <= 0);
        var width = bonus > 0 && revives > 0 ? room / 2 - 4 : room;
        var isShort = width < 200;
        // Both are hidden first, so a skill left over from the previous character doesn't remain
        // when the new one has none.
        score.Node.Active = false;
        revive.Node.Active = false;
        if (bonus > 0)
            score.Show("burst", $"+{bonus}", 0, width, isShort ? LanguageKey.NULL : LanguageKey.UI_POPUP_PLAYER_LEVEL_SCORE_MULTIPLE);
        if (revives > 0)
            revive.Show(
                "retry", isShort ? $"×{revives}" : Strings.Fill(LanguageKey.UI_POPUP_TRY_HOVERBOARD_SKILL1_R, revives), room - width, width,
                isShort ? LanguageKey.NULL : LanguageKey.UI_POPUP_TRY_HOVERBOARD_SKILL_TITLE_R);
    }

    /// <summary>He tries an outfit on.</summary>
    void ThemeButtonClicked(int outfit)
    {
        Wear(outfit);
        UpdateUIElements();
        // The finger moves on to the select button once an extra outfit is tried on by a character
        // the player owns; for others the button couldn't sell it.
        if (outfit > 0 && Player.IsCollectionComplete(Manager.currenCharacterShown))
            Teach(_characterSelectButton.Node, UIPosScalesAndAtlas.Instance.characterScreenSelect);
    }

    /// <summary>The first outfit is bought with a finger beside it.</summary>
    void Teach(Node thing, FingerPlace place)
    {
        // The lesson needs both its tutorial step and a visible row of outfits to point at.
        if (Player.tutorialStep != TutorialStep.EndTutorial || !characterThemeShifter.Node.Active)
            return;
        UIScreenController.Instance.ReadyTutorial();
        // Turns the offset into a share of half the canvas height: 100 on a canvas 1000 high gives
        // 0.2. The screen must hang below a Canvas.
        UIScreenController.Instance.ShowTutorial(thing, place.FingerOffset * 2 / Node.GetAbove<Canvas>()!.ActiveHeight, place.FingerRotZ);
    }

    void UpdateSelectedCharacter()
    {
        AudioPlayer.Found?.PlaySound("ui_buy", restart: true);
        UpdateUIElements();
    }

    /// <summary>
    /// Runs after SelectCharacter, so the tiles and the button already see the new owner and
    /// choice.
    /// </summary>
    void OnCharacterUnlocked(CharacterType who, int outfit)
    {
        RefreshTiles();
        ChangeCurrentCharacterShow(who, outfit);
    }
}
