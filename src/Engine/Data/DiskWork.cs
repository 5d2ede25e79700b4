using System.Collections.Concurrent;

namespace Engine;

/// <summary>Does what is slow about files on another thread, in the order in which it was asked for.</summary>
sealed class DiskWork(World world)
{
    readonly ConcurrentQueue<(Action<Exception?> Done, Exception? Fault)> finished = new();
    Task last = Task.CompletedTask;

    public void Add(Action work, Action<Exception?> done)
    {
        if (world.Folder is DiskFolder)
            last = last.ContinueWith(_ => world.Lend(() => Do(work, done)), TaskScheduler.Default);
        else
            Do(work, done);
    }

    void Do(Action work, Action<Exception?> done)
    {
        Exception? fault = null;
        try
        {
            work();
        }
        catch (Exception e)
        {
            fault = e;
        }
        finished.Enqueue((done, fault));
    }

    /// <summary>Once a frame: tells how work has ended.</summary>
    public void Step()
    {
        while (finished.TryDequeue(out var piece))
            piece.Done.Raise(piece.Fault);
    }

    /// <summary>Comes back when all is on disk.</summary>
    public void Finish()
    {
        last.Wait();
        Step();
    }
}
