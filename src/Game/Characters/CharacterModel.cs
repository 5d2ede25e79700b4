namespace Laneway;

/// <summary>A figure of the game, on the track or in a menu, with all that he may wear, hold and ride.</summary>
public sealed partial class CharacterModel : Component, ICharacterModel
{
    public required ClipPlayer characterAnimation;
    public required AssetCustomize customize;

    public required Node headJoint;
    public required Node rightHand;

    /// <summary>Stars that circle his head.</summary>
    public required Node FX_Vertigo;

    /// <summary>The trails that super shoes leave on the way up.</summary>
    public Node[] FX_Prop_Feixie_Trail = [];

    /// <summary>The outfit that he was last dressed in.</summary>
    public int themeIndex { get; private set; }
    public Node BoneHead => headJoint;
    public Node BoneHelmet => helmetRoot;
    public Node BoneRightHand => rightHand;

    /// <param name="action">Called once he is dressed, with his figure.</param>
    public void ChangeCharacterModel(string modelName, int themeIndex, bool superShoes, Action<Node>? action = null)
    {
        this.themeIndex = themeIndex;
        customize.ChangeSkin(modelName, themeIndex, () => action?.Invoke(characterAnimation.Node));
    }

    /// <summary>As the one whom the player has chosen to run with.</summary>
    public void ChangeCharacterOfPlayByPlayerInfo()
    {
        var player = PlayerInfo.Instance;
        var who = (Characters.CharacterType)player.currentCharacter;
        ChangeCharacterModel(Characters.characterData[who].modelName!, player.currentThemeIndex, superShoes: false);
    }

    public void ResetFactor() { }

    public void SetStumbleActive(bool active) => FX_Vertigo.Active = active;

    // The effects of the event characters.
    public void ShowCrazy1PS(bool show) { }

    public void ShowCrazy2PS(bool show) { }

    public void ShowCrazy3PS(bool show) { }
}
