namespace Tests;

/// <summary>Each new game draws its device's number, and its rivals follow from that: here they are always the same.</summary>
static class KnownDevice
{
    const string Key = "DeviceUid";

    public static void Settle()
    {
        if (!Prefs.Has(Key))
            Prefs.Set(Key, new string('7', 32));
    }
}
