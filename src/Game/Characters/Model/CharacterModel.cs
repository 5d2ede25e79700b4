namespace Laneway;

/// <summary>A figure of the game, on the track or in a menu, with all that he may wear, hold and ride.</summary>
public sealed partial class CharacterModel : Component, ICharacterModel
{
    public required ClipPlayer characterAnimation;
    public required AssetCustomize customize;
    public required AvatarAnimations avatar;
    public required Node headJoint;
    public required Node rightHand;

    /// <summary>The outfit that he was last dressed in.</summary>
    public int themeIndex { get; private set; }
    public Node BoneHead => headJoint;
    public Node BoneHelmet => helmetRoot;
    public Node BoneRightHand => rightHand;

    /// <param name="action">Called once he is dressed, with his figure.</param>
    public void ChangeCharacterModel(string modelName, int themeIndex, bool superShoes, Action<Node>? action = null)
    {
        this.themeIndex = themeIndex;
        avatar.SetCharacter(Enum.Parse<Characters.CharacterType>(modelName), themeIndex);
        customize.ChangeSkin(modelName, themeIndex, () =>
        {
            ShowCompanions(modelName);
            action?.Invoke(characterAnimation.Node);
        });
        showSuperShoes(superShoes || SuperShoes.Instance.IsActive);
    }

    /// <summary>As the one whom the player has chosen to run with.</summary>
    public void ChangeCharacterOfPlayByPlayerInfo()
    {
        var player = PlayerInfo.Instance;
        var who = (Characters.CharacterType)player.currentCharacter;
        ChangeCharacterModel(Characters.characterData[who].modelName!, player.currentThemeIndex, superShoes: false);
        ShowEventEffects(who);
    }
}
