namespace Laneway;

/// <summary>The camera behind the runner. The way in which he moves steps it.</summary>
public sealed partial class CharacterCamera : Component
{
    /// <summary>About how long the camera takes to follow to the side.</summary>
    public float XFactor = .05f;

    /// <summary>About how long the camera takes to follow to another height.</summary>
    public float YFactor = .1f;
    public bool SmoothCameraHorizontalMovement = true;

    /// <summary>How fast the angle of view follows.</summary>
    public float FOVBlendSpeed = 4;

    /// <summary>As high as the runner may take it; below 0 there is no limit.</summary>
    public float MaxCameraHeight = -1;

    public CameraFollowMode CurrentFollowMode = CameraFollowMode.TopMenu;
    public CameraConfig CurrentCameraConfig;
    public CameraState CurrentCameraState;

    CameraState topMenuCameraState;
    CameraState topMenuCameraParentState;

    /// <summary>From the menu's view of the stage to that of the result.</summary>
    Vector3 wayBack;
    bool isBack;
    Character character = null!;
    Vector3 followed;
    float previousCharacterPosX;
    float previousCharacterPosY;
    float valueSpeedX;
    float valueSpeedY;

    public CameraFollowPlayerConfig CurrentCameraFollowPlayerConfig { get; init; } = new();
    public Camera Camera { get; private set; } = null!;

    /// <summary>The clips that move the camera past the menu's stage.</summary>
    public ClipPlayer Animation { get; private set; } = null!;
    public CameraShakeController CameraShakeController { get; private set; } = null!;
    public CameraWobbleController CameraWobbleController { get; private set; } = null!;

    protected override void Wake()
    {
        Camera = Node.Get<Camera>()!;
        Animation = Node.GetAbove<ClipPlayer>()!;
        CameraShakeController = Node.Get<CameraShakeController>()!;
        CameraWobbleController = Node.Get<CameraWobbleController>()!;
        topMenuCameraState = topMenuCameraState with { FieldOfView = Camera.FieldOfView };
        topMenuCameraParentState = new(Animation.Node);
        character = Character.Instance;
        Device.Resized += Fit;
    }

    protected override void Destroyed() => Device.Resized -= Fit;

    /// <summary>A window that changes its shape in a pause shows the same moment.</summary>
    void Fit()
    {
        if (CurrentFollowMode == CameraFollowMode.TopMenu)
            return;
        Frame(Quaternion.Identity, CurrentCameraState.FieldOfView);
        CurrentCameraState.ApplyToCamera(Camera);
    }

    /// <summary>Where the camera stands while the menu shows.</summary>
    /// <param name="back">How far it steps back for the result of a run.</param>
    public void SetTopMenuView(Vector3 position, Quaternion rotation, Vector3 back)
    {
        topMenuCameraState = topMenuCameraState with { Position = position, Rotation = rotation };
        wayBack = back;
        if (CurrentFollowMode != CameraFollowMode.TopMenu)
            return;
        StopRoutines();
        PlaceOnStage();
    }

    /// <summary>Something is written above the runner on the stage: the camera leaves it room.</summary>
    public void StepBack(bool back)
    {
        if (isBack == back)
            return;
        isBack = back;
        StopRoutines();
        var rig = Animation.Node;
        var from = rig.Position;
        var to = topMenuCameraParentState.Position + (back ? wayBack : default);
        StartRoutine(myTween.RealtimeTo(.4f, 0, 1, share => rig.Position = Vector3.Lerp(from, to, Ease.InOut(share))));
    }

    void PlaceOnStage()
    {
        topMenuCameraParentState.ApplyToObject(Animation.Node);
        topMenuCameraState.ApplyToCamera(Camera);
        if (isBack)
            Animation.Node.Position += wayBack;
    }

    public void SetCameraToNormal() => CurrentCameraConfig = CurrentCameraFollowPlayerConfig.NormalConfig;

    public void SetCameraToTopMenu()
    {
        Cut();
        Animation.Stop();
        MaxCameraHeight = -1;
        CurrentFollowMode = CameraFollowMode.TopMenu;
        PlaceOnStage();
        CurrentCameraState = topMenuCameraState;
    }

    /// <summary>No picture shows it on the way.</summary>
    void Cut() => World.Glide.Appear(Node);

    public void StartRun(Vector3 position, Quaternion rotation) => Reset(position, rotation, false);

    /// <summary>At once to the runner who goes on.</summary>
    public void Revive()
    {
        Cut();
        SetCameraToNormal();
        CurrentFollowMode = CameraFollowMode.Normal;
        UpdatePosition(character.Node.Position, Quaternion.Identity, Clock.Delta, true, true);
    }

    /// <summary>Forgets all that was going on and follows from here.</summary>
    /// <param name="resetPos">Puts the camera there first.</param>
    public void Reset(Vector3 position, Quaternion rotation, bool resetPos)
    {
        previousCharacterPosX = position.X;
        previousCharacterPosY = position.Y;
        valueSpeedX = 0;
        valueSpeedY = 0;
        TransitionTime = 0;
        CurrentTransitionProgress = 0;
        CurrentSpringProgress = 0;
        CurrentTunnelProgress = 0;
        QuorvelEnterCameraProgress = 0;
        QuorvelExitCameraProgress = 0;
        MaxCameraHeight = -1;
        SmoothCameraHorizontalMovement = true;
        SetCameraToNormal();
        CurrentCameraState = new(Camera);
        if (resetPos)
        {
            Cut();
            var place = CurrentCameraConfig.PositionOffset;
            var aim = CurrentCameraConfig.LookAtOffset;
            CurrentCameraState = new(position + place, Angles.Look(aim - place), CurrentCameraConfig.FieldOfView);
        }
        CurrentFollowMode = CameraFollowMode.Normal;
        UpdatePosition(position, rotation, 1, true, false);
    }
}
