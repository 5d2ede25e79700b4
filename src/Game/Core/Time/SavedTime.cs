using System.Globalization;

namespace Laneway;

/// <summary>A moment in the preferences: seconds since 1970 as text; older games wrote a date under the bare name.</summary>
readonly struct SavedTime(string prefsKey)
{
    readonly string prefsKey_new = prefsKey + "_New";

    public bool IsNew => !Prefs.Has(prefsKey) && !Prefs.Has(prefsKey_new);

    /// <summary>Written by an older game and not touched since.</summary>
    public bool IsOld => Prefs.Has(prefsKey) && !Prefs.Has(prefsKey_new);

    /// <summary>None when what stands there is no date.</summary>
    public DateTime? Read() =>
        IsOld
            ? DateTime.TryParse(Prefs.Get(prefsKey, ""), CultureInfo.InvariantCulture, out var date) ? date : null
            : long.TryParse(Prefs.Get(prefsKey_new, ""), NumberStyles.Integer, CultureInfo.InvariantCulture, out var stamp)
            && Math.Abs(stamp) < 60_000_000_000
                ? DateManager.TranslateServeTimeStampToDateTime(stamp)
                : null;

    /// <summary>Gives the moment as it is read again: in whole seconds.</summary>
    public DateTime Write(DateTime date)
    {
        var stamp = DateManager.TranslateDateTimeToTimeStamp(date);
        Prefs.Set(prefsKey_new, stamp.ToString(CultureInfo.InvariantCulture));
        Prefs.Delete(prefsKey);
        return DateManager.TranslateServeTimeStampToDateTime(stamp);
    }
}
