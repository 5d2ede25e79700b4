namespace Laneway;

public sealed partial class LevelUpPopUp
{
    /// <summary>What a new level can bring.</summary>
    public enum LevelUpAwardType
    {
        newChar,
        newScreen,
        scoreMultiple,
        newHelmet,
    }
}
