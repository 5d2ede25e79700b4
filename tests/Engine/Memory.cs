namespace Tests;

static class Memory
{
    /// <summary>
    /// How many bytes some frames allocate. The runtime's count jumps now and then while other tests run, so the least of a few
    /// rounds counts: what the frames themselves take is there in each.
    /// </summary>
    public static long TakenBy(Action frames)
    {
        var least = long.MaxValue;
        for (var round = 0; round < 5 && least > 0; round++)
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            frames();
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        return least;
    }
}
