using System.Globalization;

namespace Laneway;

/// <summary>Lists and maps of the profile as short texts, and back.</summary>
public static partial class Globals
{
    /// <summary>The folder of what is saved, as the player finds it on his disk.</summary>
    public static string GetUserDataPath() => Files.Place;

    public static string[] convertAllBoolToString(bool[] values) => Array.ConvertAll(values, static value => value.ToString());

    public static string[] convertAllIntToString(int[] values) => Array.ConvertAll(values, Write);

    /// <summary>Fails on the first text that is no boolean.</summary>
    public static bool[] convertAllStringToBool(string[] values) => Array.ConvertAll(values, bool.Parse);

    /// <summary>Fails on the first text that is no whole number.</summary>
    public static int[] convertAllStringToInt(string[] values) =>
        Array.ConvertAll(values, static value => int.Parse(value, CultureInfo.InvariantCulture));

    static string Write(int value) => value.ToString(CultureInfo.InvariantCulture);

    static bool TryRead(string text, out int value) => int.TryParse(text, NumberStyles.Integer, CultureInfo.InvariantCulture, out value);
}
