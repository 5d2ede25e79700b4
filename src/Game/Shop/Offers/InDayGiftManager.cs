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

    /// <summary>
    /// Each date counts by itself: one that is left out stays as it was, and so does one that makes no sense, which is logged.
    /// </summary>
    public void Read(string text)
    {
        if (text.Length == 0)
            return;
        try
        {
            if (ForeignJson.Parse(text) is not JsonObject dates)
                return;
            _startTime = FromServer.Date(dates, "start_date", _startTime);
            _endTime = FromServer.Date(dates, "end_date", _endTime);
        }
        catch (Exception fault) when (fault is JsonException or FormatException or InvalidOperationException)
        {
            World.Current.Log.Error($"GetRemoteConfig 'InDayGift' -- {fault.Message}");
        }
    }
}
