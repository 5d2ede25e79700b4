using System.Globalization;
using System.Text.Json.Nodes;

namespace Laneway;

public sealed partial class CollectUpgradeManager
{
    const string LocalTimeKey = "Collect_LocalDateTime";
    const string LastCollectKey = "015";
    const string BlackFiveEnd = "BlackFive_End";

    /// <summary>So many finds of the collection have become coins.</summary>
    const string Rest = "CollectionRest";

    readonly Aside aside = new("CollectionAside", Rest);

    /// <summary>When the computer's clock was last read, in UTC.</summary>
    static readonly PerWorld<DateTime> lastLocalTime = new();

    /// <summary>Takes a reply whole, or changes nothing.</summary>
    /// <param name="server">It has just come; else it is the stored one.</param>
    /// <returns>It was accepted.</returns>
    public bool Analysis(string data, bool server)
    {
        if (Read(data) is not { } told)
            return false;
        packs.Clear();
        packs.AddRange(told);
        if (server)
        {
            Prefs.Set(CampaignKey, data);
            campaignInfoFromServer = true;
        }
        ReadClock();
        BeginCollection();
        BeginRunnersOfTheHour();
        return true;
    }

    /// <summary>A clock that was ahead by hours was wrong, and closes nothing for as long.</summary>
    static void ReadClock()
    {
        var now = World.Current.Clock.UtcNow;
        var isRight = TryRead(Prefs.Get(LocalTimeKey, ""), out var last) && last - now <= TimeSpan.FromHours(1);
        lastLocalTime.Value = isRight ? last : default;
        if (lastLocalTime.Value < now)
            Prefs.Set(LocalTimeKey, Text(now));
    }

    /// <summary>
    /// A new collection begins at nothing, and what is left of the last one becomes coins. One that is still to come takes nothing from the
    /// one that may be running.
    /// </summary>
    void BeginCollection()
    {
        if (GetActiveRolePack() is not { } pack)
            return;
        var lastCollectTitle = Prefs.Get(LastCollectKey + "_Title", "");
        var lastCollectEnd = Prefs.Get(LastCollectKey + "_End", "");
        var end = Text(pack.endPackTime);
        if (pack.title == lastCollectTitle && end == lastCollectEnd)
            return;
        if (GetCollect(lastCollectTitle) is { } last && this[lastCollectTitle] is > 0 and var finds)
        {
            Unclaimed.PayRest(last.key, finds * CollectionPopup.CoinsOfFind);
            Prefs.Set(Rest, finds);
        }
        aside.Put(lastCollectTitle + lastCollectEnd);
        Prefs.Set(Rest, 0);
        aside.TakeBack(pack.title + end);
        this[lastCollectTitle] = 0;
        this[pack.title] = Unclaimed.TakeRestBack(Rest, CollectionPopup.CoinsOfFind);
        Prefs.Set(LastCollectKey + "_Title", pack.title);
        Prefs.Set(LastCollectKey + "_End", end);
        Prefs.Set("AutoShowCollect", 1);
    }

    /// <summary>Each campaign of theirs begins with the first.</summary>
    void BeginRunnersOfTheHour()
    {
        if (GetPack(blackTitle) is not { } pack || !pack.Check() || Text(pack.endPackTime) is var end && end == Prefs.Get(BlackFiveEnd, ""))
            return;
        Prefs.Set(ValueRole.Index, -1);
        Prefs.Set(BlackFiveEnd, end);
    }

    static string Text(DateTime time) => time.ToString("MM/dd/yyyy HH:mm:ss", CultureInfo.InvariantCulture);

    static bool TryRead(string text, out DateTime time) => DateTime.TryParse(text, CultureInfo.InvariantCulture, out time);

    /// <summary>None unless all of it makes sense.</summary>
    static List<Pack>? Read(string data)
    {
        try
        {
            return ServerReply.Read(data) is { Status: not 0, Data: JsonArray list }
                ? [.. list.Select(static pack => Read(pack!.AsObject()))]
                : null;
        }
        catch (Exception e)
            when (e is InvalidOperationException or FormatException or OverflowException or ArgumentException or NullReferenceException)
        {
            World.Current.Log.Warn($"The campaigns cannot be read: {e.Message}");
            return null;
        }
    }

    static Pack Read(JsonObject pack) =>
        new()
        {
            title = Text(pack["title"]),
            cgId = Text(pack["cgid"]) is { Length: > 0 } number ? int.Parse(number, CultureInfo.InvariantCulture) : 0,
            startPackTime = Date(pack["start_time"]),
            endPackTime = Date(pack["end_time"]),
        };

    static string Text(JsonNode? value) => value?.ToString() ?? "";

    /// <summary>Without any it never begins to end.</summary>
    static DateTime Date(JsonNode? time) => time is null ? default : FromServer.Date(time);
}
