/*
 * Keeps a list of the boards on offer, one tile for each, and the board now on the podium. Show
 * fills the list, picks the first board by the static flags and then loads the models over several
 * frames. Taps and regained focus go through CenterScrollOnCharacterType, which moves the
 * wardrobe, dresses the neighbours and refreshes the button and texts. Tiles, stands and list
 * share one index, so InitHelms must rebuild them together.
 */
using static Laneway.Helmets;

namespace Laneway;

/// <summary>Where the player looks at all boards, buys them and chooses the one he rides.</summary>
public sealed partial class HelmScreen : UIBaseScreen
{
    public required Wardrobe wardrobe;
    public required Turntable turntable;
    public required HelmetSelectButton selectBtn;

    /// <summary>The neighbours on the podium.</summary>
    public required BoardStand[] sides;
    public required SkillCell score;
    public required SkillCell skill1;
    readonly List<HelmType> helmList = [];

    /// <summary>Those in the tiles, in their order.</summary>
    readonly List<BoardStand> scrollHelms = [];
    /// <summary>
    /// Kept as a board and not as a place, because places shift when the list is filled anew.
    /// </summary>
    HelmType _currentHelmShown;

    static PlayerInfo Player => PlayerInfo.Instance;
    static HelmetManager Manager => HelmetManager.Instance;

    public override void Show()
    {
        base.Show();
        Player.showActivityOpen = false;
        AdManager.Instance.CloseBanner();
        // Removed before it is added, so that a second Show without a Hide still leaves one
        // subscription.
        Manager.OnDisplayedHelmetChange -= UpdateButtons;
        Manager.OnDisplayedHelmetChange += UpdateButtons;
        // The order counts: ChooseFirst looks its board up in the list made here, and LoadBoards
        // starts from the place that ChooseFirst has centred.
        InitHelms();
        UIModelController.Instance.ActivateHelmetModel();
        ChooseFirst();
        StartRoutine(LoadBoards());
    }

    public override void Hide()
    {
        Manager.OnDisplayedHelmetChange -= UpdateButtons;
        // The next opening starts at the ridden board, unless the board of the day is asked for,
        // which goes first in ChooseFirst.
        forceCenterOnCurrentlySelectedHelmet = true;
        UIModelController.Instance.ClearModels();
        base.Hide();
    }

    public override void OnGainFocus()
    {
        base.OnGainFocus();
        if (forceRefreshOnHelmetScreen)
        {
            InitHelms();
            StartRoutine(LoadBoards());
        }
        // it may have been bought in a popup
        CenterScrollOnCharacterType(_currentHelmShown);
    }

    protected override void Step()
    {
        // The flag is used up by the first frame that sees it, so one request replays the model's
        // animation once.
        if (!resetHelmAnimation)
            return;
        resetHelmAnimation = false;
        ShowHelmetInMenu(updateAnimation: true);
    }

    void InitHelms()
    {
        forceRefreshOnHelmetScreen = false;
        helmList.Clear();
        // Boards that the player owns stay listed after their season; the others are listed only
        // while isHelmActive holds.
        foreach (var board in helmOrder)
            if (Manager.isHelmetUnlocked(board) || Manager.isHelmActive(board))
                helmList.Add(board);
        wardrobe.Fill(helmList.Count);
        scrollHelms.Clear();
        foreach (var tile in wardrobe.Tiles)
        {
            var stand = tile.picture.Get<BoardStand>()!;
            // A stand that shows another board is emptied here, and one that already fits keeps
            // its model, so LoadBoards spends no frame on it.
            stand.MakeRoom(helmList[tile.index]);
            scrollHelms.Add(stand);
        }
        RefreshTiles();
    }

    /// <summary>One in each frame, from the one on the podium on.</summary>
    Steps LoadBoards()
    {
        // Read once, so scrolling during the load doesn't change the order. With place 3 of 6 it
        // goes 3, 2, 4, 1, 5, 0; the step of 2 * away jumps from one side to the other, and places
        // outside the list are passed over.
        var middle = wardrobe.Place;
        for (var away = 0; away < helmList.Count; away++)
            for (var place = middle - away; place <= middle + away; place += Math.Max(1, 2 * away))
                if (place >= 0 && place < helmList.Count && scrollHelms[place].Show(helmList[place]))
                    yield return Wait.Frame;
    }

    void RefreshTiles()
    {
        foreach (var tile in wardrobe.Tiles)
        {
            var board = helmData[helmList[tile.index]];
            tile.Refresh(
                Manager.isHelmetUnlocked(helmList[tile.index]), Player.amountOfLevel < board.level, clock: board.hasOnlineSettings,
                board.useMutiplier);
        }
    }

    void ChooseFirst()
    {
        // The board of the day wins over the ridden one, and without either flag the last shown
        // board stays. Both flags are cleared below, so each request serves one opening.
        var board = forceCenterOnForceSelectedHelmet ? Manager.Tried
            : forceCenterOnCurrentlySelectedHelmet ? Player.currentHelmet
            : _currentHelmShown;
        forceCenterOnCurrentlySelectedHelmet = false;
        forceCenterOnForceSelectedHelmet = false;
        CenterScrollOnCharacterType(board, immediately: true);
    }

    /// <summary>A tap on a board shows it; on the one that is shown already, it chooses it.</summary>
    public void ScrollClicked(int place)
    {
        // In the pay state a second tap does nothing, so buying takes the button itself.
        if (helmList[place] != _currentHelmShown)
        {
            AudioPlayer.Found?.PlaySound("ui_tab", restart: true);
            CenterScrollOnCharacterType(helmList[place]);
        }
        else if (selectBtn is { activeState: HelmetSelectButton.State.select, IsChosen: false })
            selectBtn.OnClick();
    }

    /// <summary>One that is not for sale any more gives way to the first.</summary>
    public void CenterScrollOnCharacterType(HelmType board, bool immediately = false)
    {
        // IndexOf gives -1 for a board that is not listed, which becomes place 0; the list must
        // therefore hold at least one board.
        var place = Math.Max(0, helmList.IndexOf(board));
        // Compared before the field is overwritten, so the turntable starts afresh only for a
        // different board.
        if (_currentHelmShown != helmList[place])
            turntable.Begin();
        _currentHelmShown = helmList[place];
        wardrobe.Center(place, immediately);
        // Near either end of the list a neighbour's place may fall outside it; that stand is then
        // left as it is.
        for (var i = 0; i < sides.Length; i++)
            if (place + Wardrobe.Away[i] is var at && at >= 0 && at < helmList.Count)
                sides[i].Show(helmList[at], isShaded: !Manager.isHelmetUnlocked(helmList[at]));
        ShowHelmetInMenu(updateAnimation: true);
    }

    public void ShowHelmetInMenu(bool updateAnimation)
    {
        UIModelController.Instance.ShowHelmetMenuModel(_currentHelmShown, updateAnimation);
        UpdateButtons();
    }

    void UpdateNames()
    {
        var board = helmData[_currentHelmShown];
        wardrobe.Name(Strings.Get(board.name), (int)board.qualityType);
        var (icon, skill) = board.Skill;
        var bonus = board.useMutiplier;
        // Cricket is announced only while the board is still to be paid for and his collection is
        // incomplete.
        var bringsCricket = selectBtn.activeState == HelmetSelectButton.State.pay
            && !Player.IsCollectionComplete(Characters.CharacterType.cricket);
        // Two cells get 298 each, the second starting at 612 - 298 = 314, which leaves a gap of
        // 16; a single cell takes all 612 and starts at 0.
        var width = bonus > 0 && (icon != "" || bringsCricket) ? 298 : 612;
        // Both are hidden first, or a cell from the previous board would remain when this one has
        // no bonus or skill.
        score.Node.Active = false;
        skill1.Node.Active = false;
        if (bonus > 0)
            score.Show("burst", "+" + bonus, 0, width, LanguageKey.UI_POPUP_VALUE_ROLE_SKILL_INFO2);
        if (icon != "" || bringsCricket)
            skill1.Show(
                icon, bringsCricket ? "+ " + Strings.Get(LanguageKey.CHARACTERS_CRICKET) : Strings.Get(skill), 612 - width, width,
                LanguageKey.UI_POPUP_TRY_HOVERBOARD_SKILL_TITLE_H);
        // Must follow Show, which was given the board's own icon, possibly an empty name.
        if (bringsCricket)
            skill1.icon.Name = "face/cricket";
    }

    /// <summary>
    /// Also runs when the player chooses a board. UpdateSelectState comes before UpdateNames, which
    /// reads the button's state to decide on the cricket cell.
    /// </summary>
    void UpdateButtons()
    {
        RefreshTiles();
        selectBtn.UpdateSelectState(_currentHelmShown);
        UpdateNames();
    }
}
