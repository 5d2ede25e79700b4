namespace Laneway;

/// <summary>The guard who chases the runner: close after a stumble, else far behind and out of sight.</summary>
public sealed partial class Boss : Component
{
    public required DefaultAnimations defaultAnimations;
    public required ClipPlayer guardAnimation;
    public required CatchAnimationSet[] caughtSets;

    /// <summary>What is seen of him and his helpers.</summary>
    public required Node[] enemies;
    public bool isShowing;

    Character character = null!;
    CharacterRendering characterRendering = null!;
    Game game = null!;
    Vector3[] enemiesStartPos = [];
    bool caught;

    /// <summary>The runner's clip, seconds until the guard has him, seconds to look at it.</summary>
    public event Action<string, float, float>? OnCatchPlayer;

    /// <summary>Called once, by the director.</summary>
    public void Initialize()
    {
        game = Game.Instance;
        character = Character.Instance;
        characterRendering = CharacterRendering.Instance;
        enemiesStartPos = [.. enemies.Select(static enemy => enemy.LocalPosition)];
        game.OnPauseChange += HandleOnPauseChange;
        foreach (var set in caughtSets)
            if (Catalog.Clip("Clips/" + set.avatar) is { } clip)
                characterRendering.characterAnimation.Add(set.avatar, clip, layer: 4);
    }

    public void Restart(bool closeToCharacter)
    {
        StopRoutines();
        this.closeToCharacter = closeToCharacter;
        distanceToCharacter = closeToCharacter ? distanceToCharacterMin : distanceToCharacterMax;
    }

    public void ShowEnemies(bool vis)
    {
        isShowing = vis;
        caught = false;
        foreach (var enemy in enemies)
            enemy.Active = vis;
    }

    public void ResetModelRootPosition()
    {
        for (var i = 0; i < enemies.Length; i++)
        {
            enemies[i].LocalPosition = enemiesStartPos[i];
            enemies[i].LocalRotation = Quaternion.Identity;
        }
    }

    string ReturnRandomAnimations(string[] clips) => clips[World.Random.Next(clips.Length)];

    void PlayAny(string[] clips, float fade = .1f) => guardAnimation.Fade(ReturnRandomAnimations(clips), fade);

    void ThenRun(float fade) => guardAnimation.Queue(ReturnRandomAnimations(defaultAnimations.runGuard), fade);
}
