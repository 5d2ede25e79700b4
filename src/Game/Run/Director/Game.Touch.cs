/*
 * Turns touches into swipes and double taps for the current CharacterState. HandleControls is
 * meant to run once per frame: it runs down the tap window, then passes the touch through
 * BeginTouch, FollowTouch and EndTouch. currentSwipe, the two counters and doubleTapDelay carry
 * the gesture from frame to frame.
 */
namespace Laneway;

public sealed partial class Game
{
    /// <summary>How far ahead of the camera the length of a swipe is measured.</summary>
    const float SwipeDepth = 2;

    public readonly SwipeInfo swipe = new();

    Swipe? currentSwipe;
    int touchCount;
    int EndClickCount;
    float doubleTapDelay;

    /// <summary>Lets a movement state take swipes and taps in this frame.</summary>
    public void HandleControls()
    {
        if (doubleTapDelay > 0)
            doubleTapDelay -= Clock.Delta;
        else
            ForgetTaps();
        if (Paused || isPaused || Pointer.Touch is not { } touch)
            return;
        if (touch.Phase == TouchPhase.Began)
            BeginTouch(touch);
        // Comes before EndTouch so that a swipe completed in the frame of the lift still counts;
        // its ForgetTaps then keeps that lift from being a tap.
        if (currentSwipe is { } gesture)
            FollowTouch(gesture with { end = Pointer.Latest });
        if (touch.Phase == TouchPhase.Ended)
            EndTouch(touch);
    }

    void BeginTouch(Touch touch)
    {
        currentSwipe = new(touch.Pixel, touch.Pixel);
        if (touchCount++ == 0)
            doubleTapDelay = swipe.doubleTapDuration;
    }

    // A swipe counts as soon as it is long enough, while the finger still moves.
    void FollowTouch(Swipe gesture)
    {
        if (AnalyzeSwipe(gesture) is not (var direction and not SwipeDir.None))
            return;
        // Without a current swipe the same touch gives no second one; a new touch has to begin.
        currentSwipe = null;
        ForgetTaps();
        CharacterState?.HandleSwipe(direction);
    }

    void EndTouch(Touch touch)
    {
        currentSwipe = null;
        switch (touchCount, EndClickCount)
        {
            case (1, 0) when !touch.OnInterface:
                EndClickCount = 1;
                break;
            // The window runs from the first touch, so the second must also lift within it: with
            // .3 seconds a lift at .25 works, while one at .4 finds both counts at 0.
            case (2, 1) when !touch.OnInterface:
                ForgetTaps();
                CharacterState?.HandleDoubleTap();
                break;
            default:
                ForgetTaps();
                break;
        }
    }

    void ForgetTaps()
    {
        touchCount = 0;
        EndClickCount = 0;
        doubleTapDelay = 0;
    }

    public SwipeDir AnalyzeSwipe(Swipe swipe)
    {
        var camera = characterCamera.Camera;
        var length = Vector3.Distance(camera.ToWorld(swipe.start, SwipeDepth), camera.ToWorld(swipe.end, SwipeDepth));
        return length < this.swipe.distanceMin ? SwipeDir.None : swipe.Direction;
    }
}
