/*
 * Holds tuning values as plain data, without logic of its own. A Stand sets a model's local
 * position, one scale for all three axes, and a local rotation in degrees; a Finger sets an offset
 * from its target and a turn about Z. The fields are mutable and belong to the instance, so a
 * change affects that component alone.
 */
namespace Laneway;

/// <summary>Where models stand on the menus, and where the finger points that guides new players.</summary>
public sealed class UIPosScalesAndAtlas : Component
{
    /// <summary>
    /// The arguments run position, scale, rotation; a Y of 180 turns the model half way round.
    /// </summary>
    public Stand characterScreenCharacterModel = new(new(0, -40, 0), 22, new(0, 180, 0));
    public Stand teamworkCharacterModel = new(new(0, -40, 0), 15, new(0, 180, 0));
    /// <summary>
    /// A default position is the parent's origin. The Z angle of 358 equals -2 degrees, a slight
    /// tilt.
    /// </summary>
    public Stand helmetScreenCharacterModel = new(default, 22, new(20, 154.5f, 358));
    public Stand celebrationCharacterUnlockCharacterModel = new(default, 22, new(0, 180, 0));
    public Stand gameoverCharacterUnlockCharacterModel = new(new(-110, 100, 0), 20, new(0, 180, 0));
    public Stand charInfoCharacterModel = new(default, 20, new(0, 180, 0));
    public Stand celebrationHelmUnlockCharacterModel = new(new(0, -90, 0), 22, new(0, 60, 0));
    public Stand celebrationHighScoreCharacterModel = new(new(0, -90, 0), 22, new(0, 60, 0));
    public Stand tryCharacterModel = new(new(0, -100, 0), 18, new(0, 180, 0));
    public Stand dayCharacterModel = new(new(0, -100, 0), 18, new(0, 180, 0));
    public Stand characterSpecialsModel = new(new(0, -70, 0), 18, new(0, 180, 0));
    public Stand dailyCharacterModel = new(new(0, -100, 0), 18, new(0, 180, 0));
    public Stand levelupCharacterModel = new(new(0, -100, 0), 18, new(0, 180, 0));
    public Vector3 characterScreenSelectedButtonPos = new(0, -145, 0);

    /// <summary>
    /// The offset is added to the target's place: 110 units along Y from the button, with the
    /// finger turned by 148 degrees.
    /// </summary>
    public Finger mainScreenPlay = new(new(0, 110, 0), 148);
    public Finger mainScreenChar = new(new(0, 84, 0), 148);
    public Finger mainScreenChest = new(new(0, 84, 0), 148);
    public Finger characterBondSystem = new(new(22, 185, 0), 80);
    public Finger mainScreenRank = new(new(0, 84, 0), 148);
    public Finger mainScreenTask = new(new(0, 84, 0), 148);
    public Finger mainScreenOnline = new(new(22, 5, 0), 80);
    public Finger characterScreenShifter = new(new(-105, 69, 0), 175);
    /// <summary>
    /// Fingers with a turn of 0 stand at positive X and slightly negative Y of their target; if one
    /// moves to another side, its angle must change with it.
    /// </summary>
    public Finger characterScreenSelect = new(new(145, -40, 0), 0);
    public Finger shopScreenFree = new(new(101, -49, 0), 0);
    public Finger ingameUIHeadStart = new(new(0, 212, 0), 100);
    public Finger ingameUIScoreboost = new(new(-66, 194, 0), 120);
    public Finger gameOverUpgrade = new(new(100, -40, 0), 0);

    /// <summary>What a video for coins and one for keys pay.</summary>
    public int freeViewCoinReward = 400;
    public int freeViewGemReward = 2;

    /// <summary>A model's place on its screen.</summary>
    public readonly record struct Stand(Vector3 LocalPos, float LocalScl, Vector3 LocalRot);

    /// <param name="FingerOffset">From the thing that it points at, in units.</param>
    public readonly record struct Finger(Vector3 FingerOffset, float FingerRotZ);
}
