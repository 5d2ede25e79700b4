namespace Laneway;

/// <summary>How far the player has been taught.</summary>
public sealed partial class PlayerInfo
{
    bool _tutorialCompleted;
    int _tutorialStep;
    int _upgradeTutorialStep;
    bool _hasHeadStartTutorial;
    bool _hasScoreboosterTutorial;

    public bool tutorialCompleted { get => _tutorialCompleted; set => Change(ref _tutorialCompleted, value); }
    public int tutorialStep { get => _tutorialStep; set => Change(ref _tutorialStep, value); }
    public int closeTutorialStep { get => _upgradeTutorialStep; set => Change(ref _upgradeTutorialStep, value); }
    public bool hasHeadStartTutorial { get => _hasHeadStartTutorial; set => Change(ref _hasHeadStartTutorial, value); }
    public bool hasScoreboosterTutorial { get => _hasScoreboosterTutorial; set => Change(ref _hasScoreboosterTutorial, value); }

    /// <summary>What <see cref="tutorialCompleted"/> was when the game started.</summary>
    public bool TutorialCompleted { get; private set; }

    /// <summary>The hand that points at things may be shown.</summary>
    public bool canshowfinger { get; set; } = true;
}
