/*
 * Turns events of the runner, the game and the power-ups into sounds. FirstStep looks up what it
 * listens to and subscribes; from then on the handlers do the work and nothing is polled. Most
 * short sounds go through Play, which asks for a restart, while the flight and wind sounds are
 * stopped by the events that end them.
 */
namespace Laneway;

/// <summary>What the runner does can be heard.</summary>
public sealed class CharacterAudio : Component
{
    const string Flying = "pavno_Hr_flyPack_mainLOOP";
    const string Wind = "wind_loop";
    Character character = null!;
    Game game = null!;
    Helmet helmet = null!;

    static AudioPlayer Audio => AudioPlayer.Instance;

    protected override void FirstStep()
    {
        helmet = Helmet.Instance;
        character = Node.Get<Character>()!;
        game = Game.Instance;
        character.OnChangeTrack += _ => Audio.PlaySound("pavno_Hr_run_dodge", Node.Position);
        // The shoes are checked at each jump, so the sound follows what he wears at that moment.
        character.OnJump += () => Play(game.HasSuperShoes ? "pavno_Hr_superSneakers_jump" : "pavno_Hr_run_jump");
        character.OnRoll += () => Play("pavno_Hr_run_roll");
        character.OnLanding += HandleOnLanding;
        character.OnStumble += (type, _, _, _) => Play(StumbleClip(type));
        game.OnTurboHeadstartInput += () => Play("pavno_Hr_turboheadstart");
        // This binds the audio player of this moment, while the lambdas around it look the player
        // up at each call.
        game.OnPauseChange += Audio.PauseLoops;
        // The menu cuts the flight sound without the closing sound that FlypackOnStop adds.
        game.OnStageMenuSequence += static () => Audio.StopSound(Flying);
        Flypack.Instance.OnStart += FlypackOnStart;
        Flypack.Instance.OnStop += FlypackOnStop;
        SpringJump.Instance.OnStart += static () => Audio.PlayLoop(Wind, true);
        SpringJump.Instance.OnStop += static () => Audio.PlayLoop(Wind, false);
        BoundJump.Instance.OnStart += static () => Audio.PlayLoop(Wind, true);
        BoundJump.Instance.OnStop += static () => Audio.PlayLoop(Wind, false);
        SlideinPowerupHelper.OnScoreBoostActivated += () => Play("pavno_Hr_powerUp");
    }

    public void FlypackOnStart(bool isHeadStart)
    {
        // A head start is heard by its flight sound alone.
        if (!isHeadStart)
            Play("pavno_Hr_powerUp");
        Audio.PlaySound(Flying, .5f, .5f, 1);
    }

    public void FlypackOnStop()
    {
        Audio.StopSound(Flying);
        Play("pavno_Hr_powerDown");
    }

    void HandleOnLanding(Node runner)
    {
        // A landing that goes into a roll adds no sound, as OnRoll has its own.
        if (!character.IsRolling)
            Play(helmet.IsActive && character.IsAboveGround ? "pavno_Hr_H_land" : "pavno_Hr_landing");
    }

    static string StumbleClip(Character.StumbleType type) =>
        type switch
        {
            Character.StumbleType.Bush => "pavno_Hr_stumble_bush",
            Character.StumbleType.Side => "pavno_Hr_stumble_side",
            _ => "pavno_Hr_stumble",
        };

    static void Play(string name) => Audio.PlaySound(name, restart: true);
}
