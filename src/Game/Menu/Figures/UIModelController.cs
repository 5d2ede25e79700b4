using static Laneway.Characters;

namespace Laneway;

/// <summary>
/// Brings runners into screens and popups, and knows who plays. A screen has a <see cref="CharacterScaler"/> where they stand,
/// asks for one as it shows and clears its own as it hides.
/// </summary>
public sealed partial class UIModelController : Component
{
    /// <summary>Changes clothes and boards while the player chooses; those of popups only come and go.</summary>
    CharacterModel? _cachedActiveModel;

    /// <summary>Whom the player looks at.</summary>
    public CharacterType currentCharacterModelShown { get; private set; }
    public int currentCThemeShownIndex { get; private set; }

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>None where no figure can stand.</summary>
    /// <param name="action">Called once he is dressed, with his figure.</param>
    /// <param name="IsUnlock">He is new, and leaps in.</param>
    public Node? _ActivateModel(
        CharacterType characterName, int modelIndex, ModelScreen screen, Action<Node>? action = null, bool IsUnlock = false)
    {
        if (!stands.TryGetValue(screen, out var stand) || AnchorOf(stand.Anchor) is not { } anchor)
            return null;
        // a screen that was left while a popup covered it left its place switched off
        anchor.Active = true;
        // several may be celebrated side by side
        if (stand.Anchor != CharacterScaler.ScaleAnchorType.CelebrationPopupAnchor)
            anchor.Put();
        World.Globals["_CharColor"] = 1;
        var node = Catalog.Make("Prefabs/CharacterModel", anchor)!;
        var place = stand.Place(UIPosScalesAndAtlas.Instance);
        node.LocalPosition = place.LocalPos;
        node.LocalScale = place.LocalScl;
        node.LocalRotation = Angles.ToQuaternion(place.LocalRot);
        node.SetLayer(anchor.Layer);
        var model = node.Get<CharacterModel>()!;
        // he goes on while the game stands still
        model.avatar.RealTime = true;
        model.characterAnimation.RealTime = true;
        anchor.Get<CharacterScaler>()!.Size = place.Size;
        Dress(model, characterName, modelIndex, action);
        Enter(model, IsUnlock ? Entry.Leap : stand.Entry);
        if (screen is ModelScreen.Character or ModelScreen.Helms or ModelScreen.TeamWorkPos or ModelScreen.CharInfoPopup)
            _cachedActiveModel = model;
        return node;
    }

    /// <summary>On the runners' screen: whoever stands there already changes his clothes.</summary>
    public void ShowMenuCharacterModel(CharacterType charType, int themeIndex, Action<Node>? action = null)
    {
        if ((charType, themeIndex) == (currentCharacterModelShown, currentCThemeShownIndex) && _cachedActiveModel.Exists())
            return;
        Record(charType, themeIndex);
        _ChangeCharacterModel(charType, themeIndex, action);
    }

    public void _ChangeCharacterModel(CharacterType characterName, int themeIndex, Action<Node>? action = null)
    {
        if (UIScreenController.Instance.GetTopScreenName() == "CharacterScreen")
            Change(characterName, themeIndex, ModelScreen.Character, action);
    }

    /// <summary>On the page of a team.</summary>
    public void _ChangeTeamCharacterModel(CharacterType characterName, int themeIndex) =>
        Change(characterName, themeIndex, ModelScreen.TeamWorkPos);

    /// <summary>On the boards' screen: the runner waits until <see cref="ShowHelmetMenuModel"/> gives him a board.</summary>
    public void ActivateHelmetModel() => ActivatePlayer(ModelScreen.Helms);

    public void ActivatePlayerInfoModel() => ActivatePlayer(ModelScreen.CharInfoPopup);

    /// <param name="updateAnimation">He gets on.</param>
    public void ShowHelmetMenuModel(Helmets.HelmType currentHelmShown, bool updateAnimation)
    {
        if (_cachedActiveModel.Exists())
            HelmetModelPreviewFactory.Instance.ChangeHelmet(currentHelmShown, _cachedActiveModel, updateAnimation);
    }

    public void ActivateTrialRoleModel(CharacterType characterType, int themeIndex) =>
        Present(characterType, themeIndex, ModelScreen.TrialRolePopup);

    public void ActivateDailyRoleModel(CharacterType characterType, int themeIndex) =>
        Present(characterType, themeIndex, ModelScreen.DailyTipPopup);

    public void ActivateLimitRoleModel(CharacterType characterType, int themeIndex) =>
        Present(characterType, themeIndex, ModelScreen.LimitRolePopup);

    public void SeasonRoleModel(CharacterType characterType, int themeIndex) =>
        Present(characterType, themeIndex, ModelScreen.SeasonRolePopup);

    public void ActivateCharacterSpecialsModel(CharacterType characterType, int themeIndex) =>
        Present(characterType, themeIndex, ModelScreen.CharSpecialsPopup);

    public void ActivateLevelUpRoleModel(CharacterType characterType, int themeIndex, bool IsUnlock) =>
        Present(characterType, themeIndex, ModelScreen.LevelUpPopup, IsUnlock);

    /// <summary>Whom the player wants to play. While an event has put another in his place, he comes back in this one's.</summary>
    public void SelectCharacterForPlay(CharacterType characterType, int themeIndex, bool isInRunning)
    {
        if (Game.Found is not { } game || !game.Keep(characterType, themeIndex))
            Play(characterType, themeIndex, isInRunning);
    }

    /// <summary>Makes the character and its outfit the ones that play; the runner changes at once.</summary>
    public void Play(CharacterType characterType, int themeIndex, bool isInRunning)
    {
        Player.currentCharacter = (int)characterType;
        Player.currentThemeIndex = themeIndex;
        if (Game.Found?.Character?.characterModel is not { } runner)
            return;
        runner.ChangeCharacterOfPlayByPlayerInfo();
        if (isInRunning)
            return;
        runner.StartIdleAnimations();
        TopMenuAnimations.Found?.MakeRoom(characterType.ToString());
    }

    public void SelectThemeForCurrentCharacterModel(int themeIndex)
    {
        currentCThemeShownIndex = themeIndex;
        SelectCharacterForPlay(currentCharacterModelShown, themeIndex, isInRunning: false);
    }

    void ActivatePlayer(ModelScreen screen) =>
        Present((CharacterType)Player.currentCharacter, Player.currentThemeIndex, screen);

    void Present(CharacterType who, int theme, ModelScreen screen, bool isNew = false)
    {
        Record(who, theme);
        _ActivateModel(who, theme, screen, IsUnlock: isNew);
    }

    void Record(CharacterType who, int theme)
    {
        currentCharacterModelShown = who;
        currentCThemeShownIndex = theme;
    }

    void Change(CharacterType who, int theme, ModelScreen screen, Action<Node>? action = null)
    {
        if (!_cachedActiveModel.Exists())
        {
            _ActivateModel(who, theme, screen, action);
            return;
        }
        Dress(_cachedActiveModel, who, theme, action);
        _cachedActiveModel.StartIdleAnimations();
    }

    static void Dress(CharacterModel model, CharacterType who, int theme, Action<Node>? action)
    {
        model.ChangeCharacterModel(characterData[who].modelName!, theme, superShoes: false, figure =>
        {
            model.Node.Parent!.Get<CharacterScaler>()!.Fit(model.Node, figure.Get<Renderer>()!.Model!);
            action?.Invoke(figure);
        });
        model.HideAllPowerups();
    }

    void Enter(CharacterModel model, Entry entry)
    {
        switch (entry)
        {
            case Entry.Idle:
                model.StartIdleAnimations();
                break;
            case Entry.Leap:
                model.StartUnscaleIdle(IsUnlock: true);
                break;
            case Entry.Turn:
                model.StartUnlockAnimations();
                break;
            case Entry.Cheer:
                model.StartHighScoreAnimations();
                break;
            case Entry.Ride:
                HelmetModelPreviewFactory.Instance.ChangeHelmet(_currentCelebrateHelmType, model, updateAnimation: true);
                StartRoutine(AnimateUnlockBackground(model.Node));
                break;
        }
    }
}
