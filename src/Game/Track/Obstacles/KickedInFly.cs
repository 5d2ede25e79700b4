/*
 * Sends an object flying when touched and puts it back on activation. Wake records the local pose;
 * BeTouched switches the collider off and starts Fly; OnActivate undoes both, so the object can be
 * kicked again.
 */
namespace Laneway;

/// <summary>Light things that fly off in an arc when the runner kicks them.</summary>
public sealed class KickedInFly : BaseO, ITouchByCharacter
{
    const float Seconds = 1.6f;
    const float Way = 1000;

    public string kickedClip = "kick_can";

    Vector3 originLPos;
    Quaternion originLQuat;
    Collider col = null!;

    protected override void Wake()
    {
        originLPos = Node.LocalPosition;
        originLQuat = Node.LocalRotation;
        col = Node.Get<Collider>()!;
        base.Wake();
    }

    public override void OnActivate()
    {
        // Comes first, or a flight still under way would overwrite the restored pose.
        StopRoutines();
        Node.LocalPosition = originLPos;
        Node.LocalRotation = originLQuat;
        col.Enabled = true;
    }

    public bool BeTouched()
    {
        col.Enabled = false;
        AudioPlayer.Instance.PlaySound(kickedClip, restart: true);
        StartRoutine(Fly());
        return true;
    }

    public bool Leave() => true;

    Steps Fly()
    {
        Node.Get<MovingO>()?.Enabled = false;
        var start = Node.Position;
        var from = Node.Rotation;
        var to = from * Angles.ToQuaternion(new(-30, 0, 90));
        for (var time = 0f; time < Seconds; time += Clock.Delta)
        {
            Place(time / Seconds);
            yield return Wait.Frame;
        }
        // The loop ends before share reaches 1, so the exact end pose is set here.
        Place(1);

        // it spreads out and rises the more, the farther it is
        void Place(float share)
        {
            // At share .5 far is 750, so it is 150 up and 500 ahead; at 1 it is 400 up, 1000 ahead
            // and at X 100, whatever X it started from.
            var far = Way * (1 + share) * share;
            Node.Position = new(start.X * (1 - share) + .05f * far, start.Y + .2f * far, start.Z + Way * share);
            Node.Rotation = Quaternion.Slerp(from, to, share);
        }
    }
}
