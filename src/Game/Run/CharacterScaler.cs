/*
 * Takes place, depth and tilt from the anchor type and the canvas height, and applies them once in
 * the first step. Afterwards only the tilt is worked out again, when lookAtCamera asks for it;
 * place and depth stay.
 */
namespace Laneway;

/// <summary>Places a figure on its screen and tilts it, to suit the height of the picture.</summary>
public sealed partial class CharacterScaler : Component
{
    /// <summary>Tilts the figure anew in the next frame.</summary>
    public bool lookAtCamera;

    /// <summary>The nearest one above, unless another is set.</summary>
    public Camera? _camera;
    public ScaleAnchorType _anchorType;

    /// <summary>
    /// These starting values hold only for an anchor type that SetScreenRelatedSettings does not
    /// name.
    /// </summary>
    float _posX = 90;
    float _posY = 225;
    float _scaleDelta = 450;
    float _scaleMultiplierForRotation = 56;
    Canvas? _root;

    /// <summary>
    /// Whole units, so halving it drops a remainder. Needs the canvas that FirstStep finds.
    /// </summary>
    int Height => (int)_root!.ActiveHeight;

    protected override void FirstStep()
    {
        _camera ??= Node.GetAbove<Camera>();
        _root = Canvas.Found;
        if (_root is null)
        {
            World.Log.Warn("Root not set in the UIScreenController prefab");
            return;
        }
        // Must come first, as the three calls after it read the numbers that it sets.
        SetScreenRelatedSettings();
        ScaleCharacter();
        PositionCharacter();
        RotateCharacter();
    }

    protected override void Step()
    {
        if (!lookAtCamera)
            return;
        RotateCharacter();
        lookAtCamera = false;
    }

    /// <summary>
    /// The two exact screen sizes must stand before the plain CharInfoAnchor, which would otherwise
    /// take them too. At a height of 1280 GameOverAnchor gets 640 - 230 = 410 as its Y.
    /// </summary>
    void SetScreenRelatedSettings() =>
        (_posX, _posY, _scaleMultiplierForRotation, _scaleDelta) = _anchorType switch
        {
            ScaleAnchorType.CharacterAnchor or ScaleAnchorType.TeamworkAnchor => (0, 30, 56, 900),
            ScaleAnchorType.GameOverAnchor => (-70, Height / 2 - 230, 32, 720),
            ScaleAnchorType.TutorialPupupAnchor => (0, -50, 0, 600),
            ScaleAnchorType.CelebrationPopupAnchor => (0, 0, 0, Height),
            ScaleAnchorType.BondSystemAnchor => (0, 0, 0, 412),
            ScaleAnchorType.LevelupAnchor => (0, -50, 0, 1600),
            ScaleAnchorType.CharInfoAnchor when Device.Screen == new Vector2(720, 1280) => (130, -321, 461, 600),
            ScaleAnchorType.CharInfoAnchor when Device.Screen == new Vector2(720, 1600) => (107, -256, 461, 600),
            ScaleAnchorType.CharInfoAnchor => (120, -290, 461, 600),
            _ => (_posX, _posY, _scaleMultiplierForRotation, _scaleDelta),
        };

    /// <summary>
    /// At a height of 1280 and a delta of 900 the depth is 380. CelebrationPopupAnchor has the
    /// height itself as its delta and so comes to 0.
    /// </summary>
    void ScaleCharacter() => Node.LocalPosition = Node.LocalPosition with { Z = _scaleDelta == 0 ? 0 : Height - _scaleDelta };

    void PositionCharacter() => Node.LocalPosition = new(_posX, _posY, Node.LocalPosition.Z);

    void RotateCharacter()
    {
        if (_root is null)
            return;
        if (_camera is null)
        {
            World.Log.Warn("Camera not set in the CharacterModel prefab");
            return;
        }
        // A multiplier of 0 means upright and avoids dividing by 0. At a height of 1280 and 56 it
        // is -(560 / 56 + 5) = -15 degrees; at 720 it is -5.
        var tilt = _scaleMultiplierForRotation == 0 ? 0 : -((Height - 720) / _scaleMultiplierForRotation + 5);
        Node.LocalRotation = Angles.ToQuaternion(new(tilt, 0, 0));
    }
}
