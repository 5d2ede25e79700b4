namespace Laneway;

public static partial class Globals
{
    static readonly PerWorld<HashSet<AddedAnimationEventInfo>> addedAnimEvents = new(() => []);

    /// <summary>Adds an event to a clip of this player once, however often it is asked for.</summary>
    public static bool TryAddAnimationEvent(ClipPlayer animation, string clipName, float time, Action<Node> call)
    {
        if (!addedAnimEvents.Value.Add(new(animation, clipName, time, call.Method.Name)))
            return false;
        animation[clipName].At(time, call);
        return true;
    }

    sealed record AddedAnimationEventInfo(ClipPlayer animation, string clipName, float time, string functionName);
}
