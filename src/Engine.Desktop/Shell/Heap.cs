using System.Runtime;

namespace Engine.Desktop;

/// <summary>Gives back the memory that the game no longer uses, which the runtime would keep for many minutes.</summary>
sealed class Heap
{
    const long Enough = 64 << 20;
    long allocated;

    /// <summary>Takes the time of several pictures when much has been used since the last time, else none.</summary>
    public void Tidy()
    {
        if (GC.GetTotalAllocatedBytes() < allocated + Enough)
            return;
        GCSettings.LargeObjectHeapCompactionMode = GCLargeObjectHeapCompactionMode.CompactOnce;
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        allocated = GC.GetTotalAllocatedBytes();
    }
}
