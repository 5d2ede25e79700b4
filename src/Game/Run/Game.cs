#pragma warning disable CS0067 // raised by what follows
namespace Laneway;

/// <summary>Directs a run: starts it, holds the runner's way to move, ends it.</summary>
public sealed partial class Game : Component
{
    public const int expInsteadCoin = 5;

    /// <summary>The roots of the endless run and of the event runs; one is shown.</summary>
    public required Node endless;
    public required Node crazy;
    public required Node teamwork;
    public required Node marathon;

    /// <summary>World units per metre.</summary>
    public float distancePerMeter = 8;

    public readonly Variable<bool> IsInGame = new(false);
    public readonly Variable<bool> IsInTopMenu = new(false);

    public event Action? OnIntroRun;
    public event Action? OnGameStarted;
    public event Action? OnGameEnded;
    public event Action? OnStageMenuSequence;
    public event Action<bool>? OnPauseChange;
    public event Action? OnTurboHeadstartInput;

    public Character Character { get; private set; } = null!;
    public CharacterRendering CharacterRendering { get; private set; } = null!;
    public CharacterAttachmentCollection Attachment { get; private set; } = null!;
    public Running Running { get; private set; } = null!;
    public MineCar MineCar { get; private set; } = null!;
    public Flypack Jetpack { get; private set; } = null!;
    public SpringJump SpringJump { get; private set; } = null!;
    public Raft Raft { get; private set; } = null!;
    public Mover Charactercontroller => Character.characterController;

    /// <summary>Null outside a run.</summary>
    public CharacterState? CharacterState { get; private set; }
    public Character.CriticalHitType HitType { get; private set; } = Character.CriticalHitType.None;
    public bool GoingBackToCheckpoint { get; private set; }
    public bool IsIntroEnd { get; set; }
    public bool isDead { get; private set; }
    public bool isPaused { get; private set; }
    public bool Paused { get; private set; }

    public bool IsInRunningMode => CharacterState is Laneway.Running or Laneway.MineCar;
    public bool IsInFlypackMode => CharacterState is Flypack;
    public bool IsInSpringJumpMode => CharacterState is Laneway.SpringJump;
    public bool IsInBoundJumpMode => CharacterState is BoundJump;
    public bool IsInTraversingCityMode => CharacterState is TraversingCity;
    public bool HasSuperShoes => SuperShoes.Instance.IsActive;
    public float DefaultSpeedForAnimation => 1;

    /// <summary>Whether the head start and the score booster may slide in: not while the player learns.</summary>
    public bool isReadyForSlideinPowerups;
    public bool canshowScoreBooster = true;
    public bool canshowHead2000 = true;

    /// <summary>A button of the offer to go on was clicked.</summary>
    public bool wasButtonClicked;

    /// <summary>The runner moves on in another way, or in none.</summary>
    public void ChangeState(CharacterState? state) { }

    /// <summary>Starts an endless run from the menu.</summary>
    public void StartGame() { }

    public void StartNewRun(bool duel, bool tryRole) { }

    public void StartTopMenu() { }

    /// <summary>The runner's own intro has ended: play begins.</summary>
    public void GameStart() { }

    public void TriggerPause(bool pauseGame) { }

    public void Pause(bool active) { }

    public float GetStartGameDuration() => 0;

    public float GetDuration() => 0;

    public void ResetEnemy() { }

    /// <summary>Lets a movement state take swipes and taps in this frame.</summary>
    public void HandleControls() { }

    public void UpdateMeters() { }

    public void LayTrackChunks() { }

    /// <summary>Moves the speed curve on by so many seconds.</summary>
    public void ChangeCurrentSpeed(float offset) { }
}
