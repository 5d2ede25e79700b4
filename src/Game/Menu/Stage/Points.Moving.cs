namespace Laneway;

public static partial class Points
{
    /// <summary>He is there at once.</summary>
    public sealed class MoveTo : Point
    {
        public override Steps Act(PointsManager actor)
        {
            actor.Place(this);
            yield break;
        }

        public override void OnImility(PointsManager actor) => actor.Place(this);
    }

    /// <summary>To the point at one speed, or ever faster.</summary>
    /// <param name="animSpeed">Of the clip while he has his first speed; it grows with his own, or his feet would slide.</param>
    public class VariableMove(
        string clip, float initialSpeed, float acc = 0, float maxSpeed = float.MaxValue, float animSpeed = 1,
        AudioClipInfo? audioClip = null)
        : Point
    {
        public override Steps Act(PointsManager actor)
        {
            var speed = initialSpeed;
            actor.PlayClip(clip);
            actor.PlaySound(audioClip, loop: true);
            while (true)
            {
                var delta = World.Current.Clock.Delta;
                var left = at - actor.trans.Position;
                speed += acc * delta;
                // also when he slows down
                if (Math.Abs(speed - initialSpeed) > Math.Abs(maxSpeed - initialSpeed))
                    speed = maxSpeed;
                actor.targetAnim.SetSpeed(clip, speed * animSpeed / initialSpeed);
                if (left.Length() <= speed * delta)
                    break;
                var way = Vector3.Normalize(left);
                actor.trans.Position += way * speed * delta;
                Turn(actor.trans, Angles.Look(way with { Y = 0 }), delta);
                yield return Engine.Wait.Frame;
            }
            actor.trans.Position = at;
        }

        public override void OnEnd(PointsManager actor)
        {
            actor.StopSound();
            // the run and the chase have the same clips
            actor.targetAnim.SetSpeed(clip, 1);
        }

        public override void OnImility(PointsManager actor) => actor.Place(this);
    }

    /// <param name="onStop">He is in a hurry: twice as fast.</param>
    public sealed class Move(string animClip, float moveSpeed, AudioClipInfo? audioClip = null, bool onStop = false)
        : VariableMove(animClip, onStop ? 2 * moveSpeed : moveSpeed, animSpeed: onStop ? 2 : 1, audioClip: audioClip);

    /// <summary>One of some clips, at its end he looks where the point says.</summary>
    public sealed class MoveRandomAnimation(params string[] clipNames) : Point
    {
        public override Steps Act(PointsManager actor)
        {
            var clip = clipNames[lot.Next(clipNames.Length)];
            actor.PlayClip(clip);
            for (var time = actor.targetAnim.LengthOf(clip); time > 0; time -= World.Current.Clock.Delta)
            {
                Turn(actor.trans, Angles.ToQuaternion(new(0, turn, 0)), World.Current.Clock.Delta);
                yield return Engine.Wait.Frame;
            }
        }
    }

    /// <summary>He comes to the point, and turns as it says, in the time of one clip.</summary>
    /// <param name="frame">A moment of the clip, in seconds.</param>
    /// <param name="front">He moves from that moment on, not up to it.</param>
    /// <param name="animationDrive">The clip itself carries him; in the end he is at the point.</param>
    public sealed class MoveAnimation(
        string clip, float frame = 0, bool front = true, bool animationDrive = false, AudioClipInfo? audioClip = null) : Point
    {
        public override Steps Act(PointsManager actor)
        {
            actor.PlayClip(clip, .1f);
            actor.PlaySound(audioClip, loop: false);
            var start = actor.trans.Position;
            var heading = actor.trans.Rotation;
            var length = actor.targetAnim.LengthOf(clip);
            var from = front ? frame : 0;
            var to = front ? length : frame;
            for (var time = 0f; time < length; time += World.Current.Clock.Delta)
            {
                var share = animationDrive ? 0 : Ease.InOut(pMath.Lerp(from, to, time, 0, 1));
                actor.trans.Position = Vector3.Lerp(start, at, share);
                actor.trans.Rotation = Quaternion.Slerp(heading, Angles.ToQuaternion(new(0, turn, 0)), share);
                yield return Engine.Wait.Frame;
            }
            actor.Place(this);
        }

        public override void OnImility(PointsManager actor) => actor.Place(this);
    }

    static void Turn(Node node, Quaternion to, float delta) => node.Rotation = Quaternion.Slerp(node.Rotation, to, Math.Min(10 * delta, 1));
}
