namespace Laneway;

/// <summary>The faster he runs, the more the camera sees: the houses fly past.</summary>
sealed class Haste : Component
{
    /// <summary>Added to the view at twice the speed at which a run begins; nothing up to a little more than that.</summary>
    const float Wider = 4;
    const float Calm = 1.15f;

    CharacterCamera camera = null!;
    CameraConfig calm;

    protected override void FirstStep()
    {
        camera = Node.Get<CharacterCamera>()!;
        calm = camera.CurrentCameraFollowPlayerConfig.NormalConfig;
    }

    protected override void Step()
    {
        var haste = Game.Instance is { CharacterState: Running, isDead: false } game ? (game.NormalizedGameSpeed - Calm) / (2 - Calm) : 0;
        camera.CurrentCameraFollowPlayerConfig.NormalConfig = calm with { cameraFOV = calm.cameraFOV + Wider * Math.Clamp(haste, 0, 1) };
    }
}
