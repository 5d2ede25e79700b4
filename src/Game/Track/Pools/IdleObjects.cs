namespace Laneway;

/// <summary>What all pools do with things that nobody uses.</summary>
static class IdleObjects
{
    /// <summary>Destroys some now and then; the last one of a pass goes, too: one more than the number says.</summary>
    public static Steps CleanUp<T>(this List<T> idle, Component pool, int numDeletedPerCleanup, float cleanupIntervalInSeconds)
        where T : TrackObject
    {
        while (pool.Enabled)
        {
            var left = Math.Max(0, idle.Count - numDeletedPerCleanup - 1);
            for (var i = left; i < idle.Count; i++)
                idle[i].Node.Destroy();
            idle.RemoveRange(left, idle.Count - left);
            yield return Wait.Seconds(cleanupIntervalInSeconds);
        }
    }
}
