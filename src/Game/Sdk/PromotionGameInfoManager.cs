using System.Text.Json;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>Other games of the makers, as a remote value lists them. Those that are on this device are not shown.</summary>
public sealed class PromotionGameInfoManager : IService
{
    const float Pause = 30;
    readonly List<Pack> packs = [];
    readonly HashSet<string> fetching = [];
    bool promotionGameInfo;
    double packTime;

    /// <summary>In the order in which they are shown.</summary>
    public IReadOnlyList<Pack> Packs => [.. packs.Where(static pack => !pack.Check())];

    /// <summary>Until there is a list, and at most every half minute.</summary>
    public void RequestPromotionGameInfo()
    {
        var now = World.Current.Clock.Now;
        if (promotionGameInfo || now < packTime)
            return;
        packTime = now + Pause;
        if (PelkoSdk.Instance.GetRemoteConfigString("run_promotion") is { Length: > 0 } text)
            Analysis(text);
    }

    /// <summary>
    /// Takes {"open": true, "Name": {"priority": 1, "icon": "", "cover": "", "app": ""}}; false when there is nothing to show.
    /// </summary>
    public bool Analysis(string text)
    {
        try
        {
            if (ForeignJson.Parse(text) is not JsonObject list || list["open"]?.GetValue<bool>() != true)
                return false;
            packs.Clear();
            packs.AddRange(list.Where(static game => game.Key != "open").Select(Read).OfType<Pack>().OrderBy(static pack => pack.priority));
            promotionGameInfo = true;
            foreach (var game in Packs)
            {
                Fetch(game.pic);
                Fetch(game.icon);
            }
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException or FormatException)
        {
            World.Current.Log.Warn($"The list of other games cannot be read: {e.Message}");
        }
        return packs.Count > 0;
    }

    /// <summary>None for an entry that makes no sense: it hides no other.</summary>
    static Pack? Read(KeyValuePair<string, JsonNode?> game)
    {
        try
        {
            return Pack.Of(game.Key, game.Value as JsonObject ?? throw new FormatException("it is no record."));
        }
        catch (Exception e) when (e is InvalidOperationException or FormatException)
        {
            World.Current.Log.Warn($"The game \"{game.Key}\" is left out of run_promotion: {e.Message}");
            return null;
        }
    }

    /// <summary>Brings a picture, unless it is on its way or here. After a failure it may be asked for again.</summary>
    public void Fetch(string url)
    {
        if (!ImageManager.Instance.ContainsKey(url) && fetching.Add(url))
            new ImageDownloader(url, (_, _) => fetching.Remove(url)) { IsLarge = true }.Download();
    }

    /// <summary>A game: its name, its pictures and its page in a shop. One picture is enough for both places.</summary>
    /// <param name="package">How the device knows it: the end of the link.</param>
    public sealed record Pack(string key, int priority, string icon, string pic, string link, string package)
    {
        /// <summary>It is on this device.</summary>
        public bool Check() => PelkoSdk.Instance.HasApp(package);

        internal static Pack Of(string key, JsonObject game)
        {
            var link = Text("app") ?? "";
            var icon = Text("icon") ?? Text("cover") ?? throw new FormatException("it has no picture.");
            return new(key, game["priority"]?.GetValue<int>() ?? 0, icon, Text("cover") ?? icon, link, link[(link.LastIndexOf('=') + 1)..]);

            string? Text(string field) => game[field]?.GetValue<string>() is { Length: > 0 } text ? text : null;
        }
    }
}
