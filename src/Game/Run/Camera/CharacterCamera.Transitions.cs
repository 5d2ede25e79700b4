/*
 * Blends the camera's framing from StartCameraConfig to EndCameraConfig while the runner changes
 * his way to move. SetCameraTransition or SetCameraToTunnleTransition first picks both ends and
 * the follow mode; the stepping methods then write CurrentCameraConfig. GoOnInTime counts its own
 * share from the frame time, while tunnels, stairs and springs read shares that the moving code
 * sets. The two spring methods change the height in CurrentCameraState instead of the framing.
 * Each stepping method sets the next follow mode when its share reaches 1.
 */
namespace Laneway;

public sealed partial class CharacterCamera
{
    /// <summary>Stairs lead to their middle framing up to this share of the way.</summary>
    const float Middle = .6f;

    // from one framing to another, over shares of the way
    public Func<float, float> QuorvelEnterStairCameraBlending = Ease.InOut;
    public Func<float, float> QuorvelExitStairCameraBlending = Ease.InOut;
    /// <summary>
    /// Gets the way along the whole stair, not a share of the second half, so it has to turn Middle
    /// to 1 into a full blend itself.
    /// </summary>
    public Func<float, float> QuorvelPostStairCameraBlending = static share => Ease.InOut(pMath.Lerp(Middle, 1, share, 0, 1));

    public Func<float, float> QuorvelCameraSpringBlending = Ease.InOut;
    public Func<float, float> QuorvelSpringDownCameraBlending = Ease.InOut;
    public Func<float, float> QuorvelSpringUpCameraBlending = Ease.InOut;

    /// <summary>There and back: a tunnel ends with the framing that it began with.</summary>
    public Func<float, float> TunnelCameraBlending = pMath.Bell;

    /// <summary>The camera's height as a jump on a spring begins.</summary>
    public float StartPostionY;
    /// <summary>
    /// Divides the spring's share in RiseWithSpring, so it has to be above 0; at 1 the catching up
    /// lasts the whole way up.
    /// </summary>
    float springCatchUp = 1;
    public float TransitionTime;
    /// <summary>
    /// Back at 0 once GoOnInTime is through.
    /// </summary>
    public float CurrentTransitionProgress;

    CameraConfig StartCameraConfig;
    /// <summary>
    /// Outlives its transition: the next call of SetCameraTransition may start from it or keep it.
    /// </summary>
    CameraConfig EndCameraConfig;

    // Shares of the way, told by the way in which the runner moves.
    public float CurrentSpringProgress { get; set; }
    public float CurrentTunnelProgress { get; set; }
    /// <summary>
    /// GoDownstairs reads this and GoUpstairs the exit share; each clears its own at 1, or the next
    /// stairs would begin at their end.
    /// </summary>
    public float QuorvelEnterCameraProgress { get; set; }
    public float QuorvelExitCameraProgress { get; set; }
    public QuorvelCameraSettings QuorvelStairCameraSettings { get; init; } = new();

    /// <summary>From the framing of this moment to that of another way to move.</summary>
    public void SetCameraTransition(CameraFollowMode mode, float transitionTime)
    {
        MaxCameraHeight = -1;
        // a spring leaves it lower than the runner
        previousCharacterPosY = CurrentCameraState.Position.Y - CurrentCameraConfig.PositionOffset.Y;
        TransitionTime = transitionTime;
        CurrentTransitionProgress = 0;
        CurrentFollowMode = mode;
        var framings = CurrentCameraFollowPlayerConfig;
        // Read before EndCameraConfig is overwritten below, as both choices may need it.
        var last = EndCameraConfig;
        // Coming down from a wall starts at the framing that the last transition was heading for,
        // even if it never got there: after WallUp that is WallConfig.
        StartCameraConfig = mode switch
        {
            CameraFollowMode.SpringDown => framings.NormalConfig,
            CameraFollowMode.WallDown => last,
            _ => CurrentCameraConfig,
        };
        // Stairs end in the normal framing; the one in their middle comes from
        // QuorvelStairCameraSettings. A mode not named here keeps the last goal.
        EndCameraConfig = mode switch
        {
            CameraFollowMode.FlyUp => framings.FlyingConfig,
            CameraFollowMode.SpringUp => framings.SpringConfig,
            CameraFollowMode.SpringDown => CurrentCameraConfig,
            CameraFollowMode.SpeedUp => framings.OverdriveConfig,
            CameraFollowMode.WallUp => framings.WallConfig,
            CameraFollowMode.WallDown or CameraFollowMode.FlyDown or CameraFollowMode.SpeedDown => framings.NormalConfig,
            CameraFollowMode.StairDown or CameraFollowMode.StairUp => framings.NormalConfig,
            _ => last,
        };
    }

    /// <summary>
    /// Needs no time, since CurrentTunnelProgress alone drives it. The framing of this moment
    /// becomes the start, to which GoThroughTunnel returns.
    /// </summary>
    public void SetCameraToTunnleTransition()
    {
        MaxCameraHeight = -1;
        CurrentFollowMode = CameraFollowMode.TunnelTransition;
        StartCameraConfig = CurrentCameraConfig;
        EndCameraConfig = CurrentCameraFollowPlayerConfig.TunnelCenterConfig;
    }

    /// <param name="catchUp">The share of the way up after which it is as high as its framing wants it.</param>
    public void SetStartPositionY(float startPositionY, float catchUp)
    {
        StartPostionY = startPositionY;
        springCatchUp = catchUp;
    }

    void GoOnInTime(float deltaTime, CameraFollowMode then)
    {
        // A time of 0 or less ends the transition in this very step, without a division by 0. With
        // a time of .4 and frames of .1 each step adds .25, so the fourth one ends it.
        var progress = TransitionTime > 0 ? Math.Min(CurrentTransitionProgress + deltaTime / TransitionTime, 1) : 1;
        CurrentCameraConfig = CameraConfig.Lerp(StartCameraConfig, EndCameraConfig, progress);
        CurrentTransitionProgress = progress < 1 ? progress : 0;
        if (progress >= 1)
            CurrentFollowMode = then;
    }

    void GoThroughTunnel()
    {
        CurrentCameraConfig = CameraConfig.Lerp(StartCameraConfig, EndCameraConfig, TunnelCameraBlending(CurrentTunnelProgress));
        if (CurrentTunnelProgress < 1)
            return;
        CurrentTunnelProgress = 0;
        // Sets the first framing exactly, so that no rounding of the curve stays behind in the
        // normal run.
        CurrentCameraConfig = StartCameraConfig;
        CurrentFollowMode = CameraFollowMode.Normal;
    }

    void GoDownstairs()
    {
        var way = QuorvelEnterCameraProgress;
        var settings = QuorvelStairCameraSettings;
        if (way <= Middle)
            GoToMiddle(
                settings.QuorvelDownCenterCameraConfig, way, QuorvelEnterStairCameraBlending,
                settings.DescendPositionYoffsetAC, settings.DescendLookAtYoffsetAC);
        else
            LeaveMiddle(settings.QuorvelDownCenterCameraConfig, way);
        // Cleared only here, as LeaveMiddle serves both directions and does not know whose share
        // it was given.
        if (way >= 1)
            QuorvelEnterCameraProgress = 0;
    }

    void GoUpstairs()
    {
        var way = QuorvelExitCameraProgress;
        var settings = QuorvelStairCameraSettings;
        if (way < Middle)
            GoToMiddle(
                settings.QuorvelUpCenterCameraConfig, way, QuorvelExitStairCameraBlending,
                settings.AscendPositionYoffsetAC, settings.AscendLookAtYoffsetAC);
        else
            LeaveMiddle(settings.QuorvelUpCenterCameraConfig, way);
        if (way >= 1)
            QuorvelExitCameraProgress = 0;
    }

    /// <summary>
    /// Stretches the first .6 of the way to a full share: .3 of the stairs is half of the way to
    /// the middle. The blending moves the whole framing, then both heights are replaced by ones
    /// with their own curves, so that the camera can rise or sink at another pace than it moves
    /// otherwise.
    /// </summary>
    void GoToMiddle(CameraConfig middle, float way, Func<float, float> blending, Func<float, float> place, Func<float, float> aim)
    {
        var share = Math.Min(way / Middle, 1);
        var start = StartCameraConfig;
        var between = CameraConfig.Lerp(start, middle, blending(share));
        CurrentCameraConfig = between with
        {
            PositionOffset = between.PositionOffset with { Y = float.Lerp(start.PositionOffset.Y, middle.PositionOffset.Y, place(share)) },
            LookAtOffset = between.LookAtOffset with { Y = float.Lerp(start.LookAtOffset.Y, middle.LookAtOffset.Y, aim(share)) },
        };
    }

    void LeaveMiddle(CameraConfig middle, float way)
    {
        CurrentCameraConfig = CameraConfig.Lerp(middle, EndCameraConfig, QuorvelPostStairCameraBlending(Math.Min(way, 1)));
        if (way >= 1)
        {
            // Lands exactly on the goal, whatever the curve gives at 1.
            CurrentCameraConfig = EndCameraConfig;
            CurrentFollowMode = CameraFollowMode.Normal;
        }
    }

    void RiseWithSpring()
    {
        var place = CurrentCameraState.Position;
        // Blends from the height at the jump's start to the one that CurrentCameraState already
        // holds. With a catch-up of .5, a spring share of .25 gives the curve .5, and from .5 on
        // it gets 1.
        place.Y = float.Lerp(StartPostionY, place.Y, QuorvelCameraSpringBlending(Math.Min(CurrentSpringProgress / springCatchUp, 1)));
        CurrentCameraState.Position = place;
        if (CurrentSpringProgress < 1)
            return;
        CurrentSpringProgress = 0;
        StartPostionY = place.Y;
        CurrentFollowMode = CameraFollowMode.SpringDown;
    }

    /// <summary>
    /// Caps the height only: with the runner at 10 and an offset of 24, a node at 34 or higher puts
    /// the state at 34. The framing stays as it is.
    /// </summary>
    void SinkWithSpring(float height)
    {
        // never higher above the runner than its framing
        var highest = height + CurrentCameraConfig.PositionOffset.Y;
        if (Node.Position.Y >= highest)
            CurrentCameraState.Position = CurrentCameraState.Position with { Y = highest };
        if (CurrentSpringProgress < 1)
            return;
        // The rise and the descent share this number, so each clears it for the next.
        CurrentSpringProgress = 0;
        CurrentFollowMode = CameraFollowMode.Normal;
    }
}
