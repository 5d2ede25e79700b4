/*
 * Shows runners and boards on the celebration anchor, where several may stand side by side. The
 * public methods all end in _ActivateModel, which finds the stand for the screen and lets Enter
 * start the right movement. For a screen whose entry is Ride, Enter also starts
 * AnimateUnlockBackground, which goes on until its node is gone or
 * DeactivateCelebrationPopupModels stops it.
 */
using static Laneway.Characters;

namespace Laneway;

public sealed partial class UIModelController
{
    /// <summary>
    /// Real seconds that each pose is held.
    /// </summary>
    const float PoseTime = 2.5f;

    /// <summary>A board is seen from all sides.</summary>
    static readonly (Vector3 Rotation, Vector3 Offset)[] poses =
        [(new(27, 205, 16), new(30, 40, 0)), (new(-8, 250, 8), new(0, 20, 0)), (new(10, 210, 0), default)];

    /// <summary>
    /// Carries the board to Enter, which reads it for Entry.Ride only.
    /// </summary>
    Helmets.HelmType _currentCelebrateHelmType;

    /// <summary>Somebody new leaps in, or the runner cheers at his record.</summary>
    public Node? ShowCharacterInCelebration(CharacterType charType, int themeIndex, ModelScreen screen) =>
        _ActivateModel(charType, themeIndex, screen);

    /// <summary>Somebody rides his own board.</summary>
    public Node? ShowCharacterAndHelmetInCelebration(CharacterType charType, int themeIndex, Helmets.HelmType helmType, ModelScreen screen)
    {
        // Must be set before the call below, since Enter reads it within that call; otherwise he
        // would ride the board celebrated before.
        _currentCelebrateHelmType = helmType;
        return ShowCharacterInCelebration(charType, themeIndex, screen);
    }

    /// <summary>The player's runner shows a board.</summary>
    public void ActivateCelebrationHelmWithStripes(Helmets.HelmType helmType, ModelScreen screen) =>
        ShowCharacterAndHelmetInCelebration((CharacterType)Player.currentCharacter, Player.currentThemeIndex, helmType, screen);

    /// <summary>All who were celebrated go.</summary>
    public void DeactivateCelebrationPopupModels()
    {
        // Stops the turning of all celebrated figures by the routine's name, then clears their
        // anchor.
        StopRoutines(nameof(AnimateUnlockBackground));
        Clear(CharacterScaler.ScaleAnchorType.CelebrationPopupAnchor);
    }

    Steps AnimateUnlockBackground(Node go)
    {
        // Kept once, so that offsets never add up: from a height of 100 the poses stand at 140,
        // 120 and 100, then at 140 again.
        var start = go.LocalPosition;
        for (var i = 0; go.Exists(); i = (i + 1) % poses.Length)
        {
            UpdateCelebrationRotation(go, poses[i].Rotation, start, poses[i].Offset);
            // Real time, so the poses change even while the game's own time stands still.
            yield return Wait.RealSeconds(PoseTime);
        }
    }

    static void UpdateCelebrationRotation(Node go, Vector3 rotation, Vector3 start, Vector3 offset)
    {
        go.LocalRotation = Angles.ToQuaternion(rotation);
        go.LocalPosition = start + offset;
    }
}
