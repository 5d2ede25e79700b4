namespace Laneway;

/// <summary>Directs a run: starts it, holds the runner's way to move, ends it.</summary>
public sealed partial class Game : Component
{
    /// <summary>World units per metre.</summary>
    public float distancePerMeter = 8;

    public readonly Variable<bool> IsInGame = new(false);
    public readonly Variable<bool> IsInTopMenu = new(false);

    PlayerInfo player = null!;
    GameStats stats = null!;
    TrackController trackController = null!;
    CharacterCamera characterCamera = null!;
    Boss boss = null!;
    Steps? currentThread;

    /// <summary>The runner sets out: his intro begins.</summary>
    public event Action? OnIntroRun;

    /// <summary>The intro is over: the player steers.</summary>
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

    /// <summary>How the runner moves; null outside a run.</summary>
    public CharacterState? CharacterState { get; private set; }
    public bool GoingBackToCheckpoint { get; private set; }
    public bool IsIntroEnd { get; set; }
    public bool isDead { get; private set; }

    public bool IsInRunningMode => CharacterState is Laneway.Running or Laneway.MineCar;
    public bool IsInFlypackMode => CharacterState is Flypack;
    public bool IsInSpringJumpMode => CharacterState is Laneway.SpringJump;
    public bool IsInBoundJumpMode => CharacterState is BoundJump;
    public bool IsInTraversingCityMode => CharacterState is TraversingCity;
    public bool HasSuperShoes => SuperShoes.Instance.IsActive;

    /// <summary>
    /// The runner moves on in another way. A state that is left from inside its own step ends that step. Whoever is dead stays so until he
    /// is revived or the menu comes, whatever he falls onto.
    /// </summary>
    public void ChangeState(CharacterState? state)
    {
        if (isDead && state is not (null or Laneway.Die))
            return;
        CharacterState?.End();
        CharacterState = state;
        currentThread = state?.Begin();
    }

    public float GetDuration() => (float)(Clock.Now - startTime);

    /// <summary>The guard falls back and is out of sight.</summary>
    public void ResetEnemy()
    {
        boss.Enabled = true;
        boss.MuteProximityLoop();
        boss.ResetCatchUp();
        boss.ResetModelRootPosition();
        boss.ShowEnemies(false);
    }
}
