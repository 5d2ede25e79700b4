namespace Laneway;

/// <summary>A way to move. The director steps the routine of the current one once a frame.</summary>
public abstract class CharacterState : Component
{
    protected Game game = null!;
    protected Character character = null!;
    protected CharacterCamera characterCamera = null!;
    protected TrackController trackController = null!;

    /// <summary>While he moves like this, the board and the super shoes lose no time.</summary>
    public virtual bool PauseActiveModifiers => false;

    protected override void Wake()
    {
        game = Game.Instance;
        character = Character.Instance;
        characterCamera = CharacterCamera.Instance;
        trackController = TrackController.Instance;
    }

    /// <summary>A fresh routine, stepped by hand: it may only wait for the next frame.</summary>
    public virtual Steps Begin()
    {
        yield return Wait.Frame;
    }

    /// <summary>Called before he moves on in another way. Pickups and strips may cut any way short.</summary>
    public virtual void End() { }

    public virtual void HandleCriticalHit(bool isShake) { }

    public virtual void HandleDoubleTap() { }

    public virtual void HandleSwipe(SwipeDir swipeDir) { }

    /// <param name="way">Units that a change of lanes takes at any speed.</param>
    protected void ChangeTrack(SwipeDir swipeDir, float way)
    {
        if (swipeDir is SwipeDir.Left or SwipeDir.Right)
            character.ChangeTrack(swipeDir == SwipeDir.Left ? -1 : 1, way / game.currentSpeed);
    }

    /// <summary>Carries him to this height above his lane, whatever lies below.</summary>
    protected void Carry(float height)
    {
        var place = trackController.GetPosition(character.x, character.z) + new Vector3(0, height, 0);
        character.Node.Position = place;
        // from a spring he falls faster than it could follow
        var isSmooth = characterCamera.CurrentFollowMode != CameraFollowMode.SpringDown;
        characterCamera.UpdatePosition(place, Quaternion.Identity, Clock.Delta, isSmooth, false);
        game.UpdateMeters();
    }
}
