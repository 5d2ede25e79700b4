namespace Laneway;

/// <summary>Through a portal into another city, behind a flash. Out of the mine the way is open: he just runs on.</summary>
public sealed class TraversingCity : CharacterState
{
    const float BeforeCart = .1f;
    CameraCulling cameraCulling = null!;

    protected override void Wake()
    {
        base.Wake();
        cameraCulling = CameraCulling.Instance;
    }

    public override Steps Begin()
    {
        TasksManager.Instance.PlayerDidThis(TaskTarget.EnterPortalAmount, 1);
        if (game.preCityType == game.MineCar.MineCityOrder)
        {
            trackController.ChangeToNextCity();
            Arrive();
            GoOn();
            yield break;
        }

        AudioPlayer.Instance.PlaySound("portal");
        var flash = cameraCulling.SetToAndThenBack();
        var height = character.Node.Position.Y;
        for (var time = 0f; time < flash.fadeInDuration; time += Clock.Delta)
        {
            // on into the light
            character.z += game.currentSpeed * Clock.Delta;
            Carry(height);
            yield return Wait.Frame;
        }
        trackController.SetCharacterPosition(trackController.ChangeToNextCity());
        // a jump into the portal ends there
        character.verticalSpeed = 0;
        Arrive();
        for (var time = 0f; time < flash.onDuration - BeforeCart; time += Clock.Delta)
            yield return Wait.Frame;
        GoOn();
    }

    void Arrive()
    {
        characterCamera.Reset(character.Node.Position, Quaternion.Identity, true);
        game.LayTrackChunks();
        var city = trackController.GetCurrentCity()!;
        game.CharacterRendering.ActivateSnow(city.allowSnow, city.flower);
        character.allowWater = city.allowWaterPs;
    }

    void GoOn()
    {
        var isMine = trackController.GetCurrentCity()!.order == game.MineCar.MineCityOrder;
        game.ChangeState(game.MineCar.isActive && !isMine ? game.MineCar : game.Running);
        if (isMine)
            DelayInvoke.delayDo(GetIn, BeforeCart);
    }

    void GetIn()
    {
        // by now he may have crashed, fly or have left
        if (game.CharacterState == game.Running)
            game.ChangeState(game.MineCar);
    }
}
