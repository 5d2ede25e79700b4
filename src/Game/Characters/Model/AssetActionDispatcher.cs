/*
 * Runs queued actions in order through one routine, which ends once the queue is empty.
 */
namespace Laneway;

/// <summary>Many figures are dressed one after the other, one a frame.</summary>
public sealed class AssetActionDispatcher : IService
{
    readonly Queue<Action> _actionQueue = [];
    bool isRunning;

    public void AddToQueue(Action action)
    {
        _actionQueue.Enqueue(action);
        if (!isRunning)
            World.Current.StartRoutine(Work());
    }

    Steps Work()
    {
        isRunning = true;
        yield return Wait.Frame;
        // The wait falls between taking an action and raising it, since the loop raises in its
        // iterator.
        for (; _actionQueue.TryDequeue(out var action); action.Raise())
            yield return Wait.Frame;
        isRunning = false;
    }
}
