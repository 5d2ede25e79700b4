/*
 * Lets the player choose which member of the team runs and in which outfit. The chosen character
 * and outfit are the shared state: taps on a tile, theme buttons and unlocks all end in
 * ChangeCurrentCharacterShow, which stores the two, moves model, wardrobe and neighbours, and then
 * calls Refresh. Refresh only redraws from that state, so it can also run alone when the popup
 * gains focus or when the character button calls back. Show has to fill the wardrobe before the
 * first choice is made, and Hide undoes the subscription that Show makes.
 */
using static Laneway.Characters;

namespace Laneway;

/// <summary>Who runs for the team: everybody who has run takes a rest, and whoever is not the player's yet can be bought here.</summary>
public sealed partial class TeamWorkPreparePopup : UIBaseScreen
{
    const string Name = "TeamWorkPreparePopup";
    Wardrobe wardrobe = null!;
    UICharacterThemeShifter characterThemeShifter = null!;
    TeamWorkCharacterButton teamWorkCharacterButton = null!;
    SkillCell score = null!;
    Onlooker[] neighbours = [];
    CharacterType selectCharacterType;
    int selectCharacterSkin;

    static TeamWorkData Team => TeamWorkData.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;
    static CharacterScreenManager Manager => CharacterScreenManager.Instance;

    /// <summary>
    /// Closes before it pushes; the other way round, ClosePopup would meet the new popup instead of
    /// the one that it replaces.
    /// </summary>
    public static void Open()
    {
        UIScreenController.Instance.ClosePopup();
        UIScreenController.Instance.PushPopup(Name);
    }

    public override void Show()
    {
        base.Show();
        Team.Renew();
        // Taking the handler off first keeps it single even if Show runs twice without a Hide
        // between; removing one that is not there does nothing.
        Manager.CharacterUnlocked -= OnCharacterUnlocked;
        Manager.CharacterUnlocked += OnCharacterUnlocked;
        // The tiles have to match the team before the choice below centers on one of them and
        // refreshes them all.
        wardrobe.Fill(Team.TeamCharacters.Length);
        AfterPointClick(Team.Next, immediately: true);
    }

    public override void Hide()
    {
        // The manager outlives this popup, so a handler left behind would go on changing the
        // selection while the popup is hidden.
        Manager.CharacterUnlocked -= OnCharacterUnlocked;
        UIModelController.Instance.ClearModelsTeamWork();
        base.Hide();
    }

    public override void OnGainFocus()
    {
        base.OnGainFocus();
        UIModelController.Instance.ActivateTeamWorkPopup(true);
        // Ownership, rest and level may have changed while something else had the focus, so they
        // are read again.
        Refresh();
    }

    public override void OnLooseFocus()
    {
        UIModelController.Instance.ActivateTeamWorkPopup(false);
        base.OnLooseFocus();
    }

    /// <summary>
    /// Brings back the outfit that this character wore last; callers that already know the outfit
    /// go straight to ChangeCurrentCharacterShow.
    /// </summary>
    void AfterPointClick(CharacterType who, bool immediately = false) =>
        ChangeCurrentCharacterShow(who, Player.GetIndexForLastSelectedTheme(who), immediately);

    void ChangeCurrentCharacterShow(CharacterType who, int outfit, bool immediately = false)
    {
        // Both fields are set before anything else because Refresh at the end takes no arguments
        // and reads them.
        selectCharacterType = who;
        selectCharacterSkin = outfit;
        // The character has to belong to the team: for a stranger this is -1, and wardrobe and
        // neighbours would be placed from there.
        var place = Array.IndexOf(Team.TeamCharacters, who);
        UIModelController.Instance._ChangeTeamCharacterModel(who, outfit);
        wardrobe.Center(place, immediately);
        // Each neighbour stands at a fixed offset from the chosen place. At either end of the team
        // some offsets lead outside: at place 0 an offset of -1 gives -1, and that neighbour is
        // not shown anew.
        for (var i = 0; i < neighbours.Length; i++)
            if (place + Wardrobe.Away[i] is var at && at >= 0 && at < Team.TeamCharacters.Length)
                neighbours[i].Show(Team.TeamCharacters[at], Player.GetIndexForLastSelectedTheme(Team.TeamCharacters[at]));
        var themes = CharacterThemes.TryGetCustomThemesForChar(who);
        characterThemeShifter.Node.Active = themes is not null;
        if (themes is not null)
            characterThemeShifter.MakeCustomThemesAvailable(who, themes);
        Refresh();
    }

    void Refresh()
    {
        var who = selectCharacterType;
        var outfit = selectCharacterSkin;
        var model = characterData[who];
        // The outfit's title names the character; without a theme or a title the model's own name
        // stands in.
        wardrobe.Name(Strings.Get(CharacterThemes.GetThemeForCharacter(who, outfit)?.title ?? model.name), (int)model.qualityType);
        score.Node.Active = model.ScoreMultiple(who) > 0;
        if (score.Node.Active)
            score.Show(
                "burst", "+" + model.ScoreMultiple(who), 0, 612 - characterThemeShifter.Width,
                LanguageKey.UI_POPUP_PLAYER_LEVEL_SCORE_MULTIPLE);
        characterThemeShifter.Place(isAlone: !score.Node.Active);
        characterThemeShifter.UpdateUIForCharacter(outfit);
        foreach (var tile in wardrobe.Tiles)
        {
            var member = Team.TeamCharacters[tile.index];
            var isOwned = Player.IsCollectionComplete(member);
            // Three cases: an owned member gets the clock, and the first flag only if ready; one
            // not owned whose level is 10 while the player has 7 gets the second flag; one not
            // owned at level 5 gets none.
            tile.Refresh(isOwned && Team.IsReady(member), !isOwned && Player.amountOfLevel < characterData[member].Level, clock: isOwned);
        }
        teamWorkCharacterButton.freshButton(who, outfit);
    }

    void OnCharacterUnlocked(CharacterType who, int outfit)
    {
        // Unlocks outside the team are passed over, which also keeps the place looked up for the
        // character from being -1.
        if (Team.TeamCharacters.Contains(who))
            ChangeCurrentCharacterShow(who, outfit);
    }

    /// <summary>The template "Prefabs/popups/TeamWorkPreparePopup".</summary>
    public static Node Build()
    {
        var popup = new TeamWorkPreparePopup { neighbours = new Onlooker[Wardrobe.Away.Count] };
        // The spread runs the Select at once, so every slot of neighbours is filled here. Writing
        // into the array while it is enumerated is allowed, unlike with a List.
        Node[] sides = [.. popup.neighbours.Select((_, i) => Onlooker.Build(out popup.neighbours[i]))];
        var middle =
            new Node("Chosen") { CharacterScaler.Build(CharacterScaler.ScaleAnchorType.TeamworkAnchor, default, 34 / 21f, Wardrobe.Room) };
        var deck = new Node("Deck", new(0, 56, 0))
        {
            new Node("Skills", new(-306, 0, 0)) { SkillCell.Build(out popup.score) },
            UICharacterThemeShifter.Build(out popup.characterThemeShifter),
        };
        // A theme button changes the outfit alone; the character is read at the moment of the
        // press.
        popup.characterThemeShifter.OnThemeButtonPressed += outfit => popup.ChangeCurrentCharacterShow(popup.selectCharacterType, outfit);
        // A tile's index is its place in TeamCharacters, so pictures, choices and the loop in
        // Refresh all rely on the same order.
        popup.wardrobe = new()
        {
            IsSmall = true,
            picture = static () => FacePicture.Build(84),
            seen = static tile => tile.picture.Get<FacePicture>()!.Show("face/" + Team.TeamCharacters[tile.index]),
            chosen = place => popup.AfterPointClick(Team.TeamCharacters[place]),
        };
        popup.FocusShowCloseObjs = sides;
        var button = TeamWorkCharacterButton.Build(out popup.teamWorkCharacterButton, new(0, -56, 0), popup.Refresh);
        var rule = Kit.Edge(
            Side.Bottom, Kit.Text(LanguageKey.DAILY_TASK_HELP_DES10, Canvas.At(360, 1219, Side.Bottom), 27, room: 660, lines: 2));
        var page = Wardrobe.Build(popup.wardrobe, Name, popup, LanguageKey.TEMAWORK_TITLE, rule, middle, sides, deck, button);
        // The path must match the names of the nodes that Wardrobe.Build makes; if one is renamed,
        // this throws while the page is being built.
        page.Find("Header/TopLeft/Back")!.Get<HitBox>()!.Click = static _ => UIScreenController.Instance.ClosePopup();
        // a popup has a ground of its own
        var ground = Kit.Box(out var backdrop, "backdrop", default, new(Canvas.Widest, 2 * Canvas.Height));
        backdrop.Depth = -1;
        return page.With(ground.With(new HitBox { Depth = -1 }));
    }
}
