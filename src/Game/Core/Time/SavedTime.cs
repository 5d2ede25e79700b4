using System.Globalization;

namespace Laneway;

/// <summary>A moment in the preferences: seconds since 1970 as text; older games wrote a date under the bare name.</summary>
readonly struct SavedTime(string prefsKey)
{
    readonly string prefsKey_new = prefsKey + "_New";

    public bool IsNew => !Prefs.Has(prefsKey) && !Prefs.Has(prefsKey_new);

    /// <summary>As it stands there.</summary>
    public string Text
    {
        get => Prefs.Get(prefsKey_new, Prefs.Get(prefsKey, ""));
        set
        {
            Prefs.Set(prefsKey_new, value);
            Prefs.Delete(prefsKey);
        }
    }

    /// <summary>Written by an older game and not touched since.</summary>
    public bool IsOld => Prefs.Has(prefsKey) && !Prefs.Has(prefsKey_new);

    /// <summary>None when what stands there is no date.</summary>
    public DateTime? Read() =>
        IsOld
            ? DateTime.TryParse(Text, CultureInfo.InvariantCulture, out var date) ? date : null
            : long.TryParse(Text, NumberStyles.Integer, CultureInfo.InvariantCulture, out var stamp)
            && Math.Abs(stamp) < 60_000_000_000
                ? DateManager.TranslateServeTimeStampToDateTime(stamp)
                : null;

    /// <summary>What is long past is as good as the first moment that older games could write.</summary>
    public static long Stamp(DateTime date) => Math.Max(int.MinValue, (long)(date - DateTime.UnixEpoch).TotalSeconds);

    /// <summary>Gives the moment as it is read again: in whole seconds.</summary>
    public DateTime Write(DateTime date)
    {
        var stamp = Stamp(date);
        Text = stamp.ToString(CultureInfo.InvariantCulture);
        return DateManager.TranslateServeTimeStampToDateTime(stamp);
    }
}
