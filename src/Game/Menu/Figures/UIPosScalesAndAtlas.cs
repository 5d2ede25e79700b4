namespace Laneway;

/// <summary>What the menus need to know of their pictures: how large figures are on each screen, and where the finger points.</summary>
public sealed class UIPosScalesAndAtlas : IService
{
    static readonly Vector3 standing = new(-6, 162, 0);

    /// <summary>A board is looked at from above.</summary>
    public static readonly Vector3 riding = new(18, 150, 0);

    public FigurePlace characterScreenCharacterModel = new(default, 31, standing);
    public FigurePlace helmetScreenCharacterModel = new(new(0, 36, 0), 28, riding);
    public FigurePlace teamworkCharacterModel = new(default, 21, standing);
    public FigurePlace gameoverCharacterUnlockCharacterModel = new(default, 24, standing);
    public FigurePlace charInfoCharacterModel = new(new(0, 42, 0), 23, riding);
    public FigurePlace celebrationCharacterUnlockCharacterModel = new(default, 42, standing);
    public FigurePlace celebrationHelmUnlockCharacterModel = new(default, 42, riding);
    public FigurePlace celebrationHighScoreCharacterModel = new(default, 42, standing);
    public FigurePlace tryCharacterModel = new(default, 21.5f, standing);
    public FigurePlace dayCharacterModel = new(default, 21.5f, standing);
    public FigurePlace dailyCharacterModel = new(default, 21.5f, standing);
    public FigurePlace characterSpecialsModel = new(default, 22.5f, standing);
    public FigurePlace levelupCharacterModel = new(default, 38, standing);

    /// <summary>The finger comes from above and a little from the right.</summary>
    public FingerPlace mainScreenChar = new(new(0, 84, 0), 148);
    public FingerPlace mainScreenChest = new(new(0, 84, 0), 148);
    public FingerPlace mainScreenTask = new(new(0, 84, 0), 148);
    public FingerPlace mainScreenRank = new(new(0, 84, 0), 148);
    public FingerPlace mainScreenChallenge = new(new(0, 84, 0), 148);
    public FingerPlace characterScreenSelect = new(new(0, 84, 0), 148);
    public FingerPlace characterScreenShifter = new(new(0, 84, 0), 148);
    public FingerPlace characterBondSystem = new(new(0, -64, 0), 0);
    public FingerPlace shopScreenFree = new(new(0, 84, 0), 148);
    public FingerPlace gameOverUpgrade = new(new(0, 84, 0), 148);

    /// <summary>Beside buttons at the left edge.</summary>
    public FingerPlace ingameUIHeadStart = new(new(50, -46, 0), 0);
    public FingerPlace ingameUIScoreboost = new(new(50, -46, 0), 0);

    /// <summary>What a video brings in the shop.</summary>
    public int freeViewCoinReward = 400;
    public int freeViewGemReward = 2;
}
