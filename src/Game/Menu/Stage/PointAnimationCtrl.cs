namespace Laneway;

/// <summary>Plays the clips of an actor, and the same ones on whoever does all that he does.</summary>
public sealed class PointAnimationCtrl
{
    public ClipPlayer? anim;
    public ClipPlayer? follow;

    public float LengthOf(string name) => anim?.Has(name) == true ? anim[name].Length : 0;

    public void CrossFade(string name, Clip clip, float time, float speed)
    {
        Play(anim);
        Play(follow);

        void Play(ClipPlayer? player)
        {
            if (player is null)
                return;
            player.Add(name, clip);
            player[name].Speed = speed;
            player.Fade(name, time);
        }
    }

    /// <summary>From now on, also while it plays.</summary>
    public void SetSpeed(string name, float speed)
    {
        anim?[name].Speed = speed;
        follow?[name].Speed = speed;
    }

    /// <summary>He stands still at a moment of a clip; his follower goes on.</summary>
    public void Freeze(string name, Clip clip, float moment)
    {
        if (anim is null)
            return;
        anim.Add(name, clip);
        anim.Fade(name);
        anim[name].Speed = 0;
        anim[name].Phase = moment;
    }
}
