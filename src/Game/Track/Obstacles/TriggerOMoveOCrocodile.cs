/*
 * Slides a child node from its resting distance towards this node in step with the runner's
 * approach. Entering the trigger starts the clips and enables Step, which waits out the transition
 * clip, fixes a rate once and then places the child by the remaining gap. OnDeactivate disables
 * it, and OnActivate puts the child back.
 */
namespace Laneway;

/// <summary>A crocodile that lies in wait, and rushes at the runner when he comes.</summary>
public sealed class TriggerOMoveOCrocodile : TriggerO
{
    /// <summary>Played once before it sets out; none sets out at once.</summary>
    public string? transitionClip;
    public string triggerClip = "run";

    Character character = null!;
    Node child = null!;
    float originLPosZForChild;
    float delayTime;
    float time;

    /// <summary>Its way for each unit of the runner's.</summary>
    float rate;
    bool moveFirstUpdate;

    float Gap => Node.Position.Z - character.Node.Position.Z;

    protected override void Wake()
    {
        child = Node.Children[0];
        originLPosZForChild = child.LocalPosition.Z;
        anim ??= Node.GetBelow<ClipPlayer>();
        base.Wake();
    }

    public override void OnActivate()
    {
        character = Character.Instance;
        base.OnActivate();
        child.LocalPosition = new(0, 0, originLPosZForChild);
    }

    public override void OnDeactivate()
    {
        base.OnDeactivate();
        Enabled = false;
    }

    protected override void TriggerOnEnter(Collider other)
    {
        if (!IsRunner(other))
            return;
        delayTime = 0;
        if (transitionClip is null)
            anim?.Fade(triggerClip, .1f);
        else if (anim is not null)
        {
            anim.Fade(transitionClip, .1f);
            anim.Queue(triggerClip, .1f);
            delayTime = anim[transitionClip].Length;
        }
        time = 0;
        Enabled = true;
        moveFirstUpdate = true;
    }

    protected override void Step()
    {
        if (time < delayTime)
        {
            time += Clock.Delta;
            return;
        }
        // The gap is the divisor below, so a runner already level with or past this node ends the
        // rush before it starts.
        if (moveFirstUpdate && Gap <= 0)
        {
            World.Log.Error("Character has already exceeded this Object.");
            Enabled = false;
            return;
        }
        // Fixed once, so that the child starts from its resting place and reaches 0 together with
        // the runner: resting at 60 with a gap of 30 gives 2, and at a gap of 10 the child is at
        // 20.
        if (moveFirstUpdate)
            rate = originLPosZForChild / Gap;
        moveFirstUpdate = false;
        child.LocalPosition = new(0, 0, Gap * rate);
    }
}
