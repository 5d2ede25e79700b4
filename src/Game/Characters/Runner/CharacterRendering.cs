/*
 * Holds the runner's figure, clip sets and effects, and hands clips on by act. A handler names an
 * Act, animations draws one clip name from those in use, and Play, Fade and Queue pass it to the
 * figure's player and to helmetRendering if there is one. Initialize has to run first, as it fills
 * the fields and subscribes the handlers.
 */
namespace Laneway;

/// <summary>Turns what happens to the runner into clips of his figure.</summary>
public sealed partial class CharacterRendering : Component
{
    public ClipPlayer characterAnimation = null!;
    public CharacterModel characterModel = null!;

    readonly Animations animations = new();
    Game game = null!;
    Character character = null!;
    Helmet helmet = null!;
    Raft raft = null!;
    CharacterRenderingEffects effects = null!;

    /// <summary>Called once, by the runner.</summary>
    public void Initialize()
    {
        game = Game.Instance;
        character = Character.Instance;
        helmet = Helmet.Instance;
        raft = Raft.Instance;
        characterModel = Node.GetBelow<CharacterModel>(hidden: true)!;
        characterAnimation = characterModel.characterAnimation;
        characterModel.ChangeCharacterOfPlayByPlayerInfo();
        animations.Use(ClipSets.defaultAnimations);
        ListenToRunner();
        ListenToGame();
        // Must stand before ListenToFlights, which subscribes methods of effects directly and so
        // needs the object by then. ListenToRunner uses it only when an event comes.
        effects = Node.GetBelow<CharacterRenderingEffects>(hidden: true)!;
        effects.Initialize(characterModel);
        ListenToVehicles();
        ListenToFlights();
        ListenToTracks();
    }

    void Fade(Act act, float seconds) => Fade(animations.GetRandomAnimationName(act), seconds);

    /// <summary>
    /// The name is drawn now, not when the clip's turn comes, so a set swapped in meanwhile does
    /// not change it.
    /// </summary>
    void Queue(Act act, float seconds) => Queue(animations.GetRandomAnimationName(act), seconds);

    void Play(Act act)
    {
        // Drawn once for both: two draws could give the rider ride_flip and the board ride_spin.
        var clip = animations.GetRandomAnimationName(act);
        characterAnimation.Play(clip);
        helmetRendering?.Play(clip);
    }

    void Fade(string clip, float seconds)
    {
        characterAnimation.Fade(clip, seconds);
        helmetRendering?.Fade(clip, seconds);
    }

    void Queue(string clip, float seconds)
    {
        characterAnimation.Queue(clip, seconds);
        helmetRendering?.Queue(clip, seconds);
    }

    /// <summary>Where the splash of a fall into water will be.</summary>
    public void SetPYFallIntoWaterPs(float y) => effects.SetFallIntoWaterPSPositionY(y);

    /// <summary>A ring on the water at this height.</summary>
    public void ShowLianYiPs(float y) => effects.PlayLianYiFX(y);
}
