namespace Tests;

/// <summary>What the time server has told. Each date comes as after a new start: a running game takes none that is earlier.</summary>
static class ServerDate
{
    /// <param name="utc">None as if it did not answer.</param>
    public static void Set(DateTime? utc)
    {
        if (ServeTimeUpdate.Found is { } old)
            old.Node.Remove(old);
        // switched off it asks nobody
        var server = new ServeTimeUpdate { Enabled = false };
        World.Current.Add(new Node("ServeTimeUpdate") { server });
        if (utc is { } date)
            server.GetServerTimeListener(DateManager.TranslateDateTimeToTimeStamp(date).ToString());
    }
}
