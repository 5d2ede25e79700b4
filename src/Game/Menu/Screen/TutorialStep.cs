namespace Laneway;

/// <summary>What a new player has done last; the next thing to do follows from it. The profile saves the number.</summary>
public static class TutorialStep
{
    public const int Begin = 0;
    public const int EndTutorial = 1;
    public const int AfterUnlockCharacterSkin = 2;
    public const int AfterShopClick = 3;
    public const int FirstTaskComplete = 4;
    public const int AfterLookOverTheTaskScreen = 5;
    public const int AfterLookOverTheRankPop = 6;

    /// <summary>Nothing is left to show him.</summary>
    public const int Taught = AfterLookOverTheRankPop;

    /// <summary>While he takes his first steps in the menus a player has nothing else to think of.</summary>
    public static readonly int[] FirstSteps = [Begin, EndTutorial, AfterUnlockCharacterSkin];

    public static readonly int[] BeforeFirstTask = [.. FirstSteps, AfterShopClick];
}
