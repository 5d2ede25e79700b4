using System.Globalization;
using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>The gift that is on offer for some days; a server says when.</summary>
public sealed class InDayGiftManager : IService
{
    const string Config = "Special_gift_config";
    const string Bought = "__IsBuyInDayGiftPack__";

    /// <summary>When the server was asked last.</summary>
    DateTime day;

    public InDayGiftManager() => Ask();

    public DateTime _startTime { get; private set; }
    public DateTime _endTime { get; private set; }

    public bool IsBuy { get => Prefs.Get(Bought, 0) == 1; set => Prefs.Set(Bought, value ? 1 : 0); }

    /// <summary>The player can have something of it that he does not have.</summary>
    public bool IsOpen
    {
        get
        {
            var now = World.Current.Clock.UtcNow;
            // the game may have been open since yesterday
            if (day != now.Date)
                Ask();
            return !IsBuy
                && _startTime <= now
                && now <= _endTime
                && !PlayerInfo.Instance.IsCollectionComplete(Characters.CharacterType.Swaraj)
                && Array.Exists(InDayGiftPopup.Choices, static choice => !choice.IsOwned);
        }
    }

    void Ask()
    {
        day = World.Current.Clock.UtcNow.Date;
        Read(VantuSdk.Instance.GetVantuRemoteConfigString(Config));
    }

    /// <summary>Dates that make no sense are told in the log, and leave the offer as it was.</summary>
    public void Read(string text)
    {
        if (text.Length == 0)
            return;
        try
        {
            if (ForeignJson.Parse(text) is JsonObject dates)
                (_startTime, _endTime) = (Date(dates, "start_date"), Date(dates, "end_date"));
        }
        catch (Exception fault) when (fault is JsonException or FormatException or InvalidOperationException)
        {
            World.Current.Log.Error($"GetRemoteConfig 'InDayGift' -- {fault.Message}");
        }
    }

    static DateTime Date(JsonObject dates, string field) =>
        DateTime.TryParse(
            dates[field]?.ToString(), CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal,
            out var date)
            ? date
            : throw new FormatException($"Parse '{field}:{dates[field]}' Error, Please Check this config!");
}
