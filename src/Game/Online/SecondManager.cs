namespace Laneway;

/// <summary>Who the player is for others: without a server, a number that this computer has drawn.</summary>
public static class SecondManager
{
    const string Stored = "localuserid";

    public static string localuuid
    {
        get
        {
            if (Prefs.Get(Stored, "") is { Length: > 0 } known)
                return known;
            var drawn = World.Current.Random.NextInt64(1_000_000_000, 10_000_000_000).ToString(System.Globalization.CultureInfo.InvariantCulture);
            Prefs.Set(Stored, drawn);
            return drawn;
        }
    }
}
