using System.Globalization;

namespace Laneway;

/// <summary>Small shared routines.</summary>
public static class Utils
{
    static readonly PerWorld<int> randomNumber = new(static () => -1);

    /// <summary>Hides a number in memory, and shows it again when applied twice.</summary>
    public static int EncryptDecryptXORValue(int value) => value ^ GetXorRandomValueForThisSession();

    /// <summary>Drawn once for each run of the game.</summary>
    public static int GetXorRandomValueForThisSession()
    {
        if (randomNumber.Value == -1)
            randomNumber.Value = World.Current.Random.Next(1, int.MaxValue);
        return randomNumber.Value;
    }

    /// <summary>A stored date: written invariant, by old versions as the device writes dates.</summary>
    public static DateTime StringToDateTime(string? text, DateTime fallback) =>
        string.IsNullOrEmpty(text) ? fallback
        : DateTime.TryParse(text, CultureInfo.InvariantCulture, out var date) ? date
        : DateTime.TryParse(text, CultureInfo.CurrentCulture, out date) ? date
        : fallback;

    /// <summary>All 32 bits, the highest first.</summary>
    public static string GetIntBinaryString(int number) => number.ToString("b32", CultureInfo.InvariantCulture);

    public static string toTitleCase(string text) => CultureInfo.InvariantCulture.TextInfo.ToTitleCase(text);

    /// <summary>Where these stand, for a line in the log.</summary>
    public static string GetLongNameList(IEnumerable<Component> components) =>
        string.Join(", ", components.Select(static part => GetLongName(part.Node)));

    /// <summary>/Foo/Bar; nothing for no object.</summary>
    public static string GetLongName(Node? node) => node?.ToString() ?? "";
}
