/*
 * Fades from clip to clip as the character turns, jumps, rolls and lands. Initialize has to run
 * first and only once: it finds the character and his model, adds the clips and subscribes the
 * handlers, which a second call would subscribe again. Turns, landings and rolls queue the run
 * behind their own clip. Roll also reports back, ending the character's roll once its clip is
 * over.
 */
namespace Laneway;

/// <summary>Plays the runner's clips.</summary>
public sealed class CharacterRendering : Component
{
    static readonly string[] clips =
        ["run", "jump", "hangtime", "landing", "roll", "dodgeLeft", "dodgeRight", "stumble", "crash", "death_bounce"];

    public ClipPlayer characterAnimation = null!;
    public CharacterModel characterModel = null!;

    Character character = null!;

    public void Initialize()
    {
        (character, characterModel) = (Node.Get<Character>()!, Node.GetBelow<CharacterModel>(hidden: true)!);
        characterAnimation = characterModel.characterAnimation;
        // A clip that the catalogue lacks is skipped here without a word.
        foreach (var name in clips)
            if (Catalog.Clip("Clips/" + name) is { } clip)
                characterAnimation.Add(name, clip);
        character.OnChangeTrack += OnChangeTrack;
        character.OnJump += () => characterAnimation.Fade("jump", .15f);
        character.OnRoll += () => StartRoutine(Roll());
        character.OnLanding += _ => OnLanding();
        character.OnHangtime += OnHangtime;
        Game.Instance.OnGameStarted += () => characterAnimation.Fade("run", .1f);
    }

    /// <summary>Where the splash of a fall into water will be.</summary>
    public void SetPYFallIntoWaterPs(float y) { }

    /// <summary>A ring on the water at this height.</summary>
    public void ShowLianYiPs(float y) { }

    void OnChangeTrack(Character.OnChangeTrackDirection direction)
    {
        // In the air the dodge is left out, and during a jump the run is not queued either, so the
        // jump clip plays on.
        if (character.characterController.Grounded)
            characterAnimation.Fade(direction == Character.OnChangeTrackDirection.Left ? "dodgeLeft" : "dodgeRight", .02f);
        if (!character.IsJumping)
            characterAnimation.Queue("run", .02f);
    }

    void OnHangtime()
    {
        if (!character.IsRolling)
            characterAnimation.Fade("hangtime", .3f);
    }

    void OnLanding()
    {
        // Roll has already queued the run behind its own clip, so a landing in the middle of a
        // roll changes nothing.
        if (character.IsRolling)
            return;
        characterAnimation.Fade("landing", .05f);
        characterAnimation.Queue("run", .1f);
    }

    Steps Roll()
    {
        var roll = characterAnimation["roll"];
        characterAnimation.Fade("roll", .1f);
        characterAnimation.Queue("run", .1f);
        // Ends when the clip's length has passed or the clip is no longer enabled, whichever comes
        // first: a clip of .8 seconds begun at 10 ends by 10.8. The fade stands before the loop
        // because a clip not yet enabled would end it at once.
        for (var end = Clock.Now + roll.Length; Clock.Now < end && roll.Enabled;)
            yield return Wait.Frame;
        character.EndRoll();
    }
}
