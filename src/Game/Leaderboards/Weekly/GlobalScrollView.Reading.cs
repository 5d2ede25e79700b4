/*
 * Turns a ranking, fresh from the server or stored on the disk, into topRunList and the table.
 * PullGlobalListListener takes the server's answer and TakeStored the stored text; both hand their
 * players to Take, which rebuilds the list, lets RefreshTopRunList put the player in his place,
 * and only then fills the table. Take also sets result, and any value but None there ends the
 * waiting in Pull.
 */
using System.Text.Json.Nodes;

namespace Laneway;

public partial class GlobalScrollView
{
    /// <param name="status">1 with a fresh list, 2 with the last one that was stored, 0 after a refusal, -1 without an answer.</param>
    public void PullGlobalListListener(int status, JsonNode? data)
    {
        if (status > 0 && data is JsonObject players)
        {
            // The score the server has for the player, 0 when he is not in the reply. With 900
            // here and 1200 in Score.Value, the run is sent again below.
            var known = players[SecondManager.Instance.userId] is JsonObject own ? FromServer.Score(own) ?? 0 : 0;
            if (status == 1)
            {
                // Has to come before Take: RefreshTopRunList compares this week with the current
                // one, and on a mismatch sets the player's rank to -1.
                Prefs.Set(StoredWeek, Time.Date);
                // who is alone on it may soon have company
                IsCached = players.Any(static player => player.Key != SecondManager.Instance.userId);
            }
            Take(players, isOld: status == 2);
            // his last run may not have got there
            if (status == 1 && known < Score.Value)
                Score.Send();
            return;
        }
        // A positive status without a JSON object also ends here, as NoData. A stored list that
        // CacheLocalGlobalData finds turns the result into Success through Take.
        result = status == -1 ? PullListResult.NetError : PullListResult.NoData;
        if (isShow)
            UISliderInController.Instance.OnNetErrorPickedUp();
        CacheLocalGlobalData();
    }

    void TakeStored(string list, bool isOld)
    {
        // Text that does not yield players changes nothing; result then stays None, and Pull goes
        // on to its time limit.
        if (ServerReply.Read(list) is { Status: not 0, Records: { } players })
            Take(players, isOld);
    }

    void Take(JsonObject players, bool isOld)
    {
        topRunList.Clear();
        List<string> pictures = [];
        foreach (var (id, record) in players)
            if (record is JsonObject values)
            {
                var run = Read(id, values);
                // Ranks follow the order of the reply, counting only records that are objects.
                run.rank = topRunList.Count + 1;
                topRunList.Add(run);
                if (Players.GetTopRunInfo(run).pictureUrl is { Length: > 0 } url && !ImageManager.Instance.ContainsKey(url))
                    pictures.Add(url);
            }
        result = PullListResult.Success;
        // An answer can arrive after Hide, and must not bring the sign back.
        offline.Active = isShow && isOld;
        RefreshTopRunList();
        FillTable();
        if (pictures.Count > 0)
            World.StartRoutine(DownloadImage(pictures));
    }

    TopRun Read(string id, JsonObject values)
    {
        // The entry outlives a single reply: a field that is missing keeps its earlier value,
        // while one that is null becomes empty text.
        var run = EntryOf(id);
        var info = Players.GetTopRunInfo(id);
        Text("playerName", ref info.playerName);
        info.playerName = NameTools.Fitting(info.playerName);
        Text("country", ref info.countryCode);
        Text("playerLvl", ref info.playerLevel);
        Text("subscription", ref info.isVip);
        Text("picturlurl", ref info.pictureUrl);
        run.headId = $"{NameTools.GetHeadOf(id)}";
        Text("headiconID", ref run.headId);
        run.highestScore = FromServer.Score(values) ?? run.highestScore;
        return run;

        void Text(string name, ref string value)
        {
            if (values.TryGetPropertyValue(name, out var found))
                value = found?.ToString() ?? "";
        }
    }

    /// <summary>One after the other; each is shown as soon as it is there.</summary>
    Steps DownloadImage(List<string> urls)
    {
        foreach (var url in urls)
        {
            new ImageDownloader(url, (isThere, _) =>
            {
                // The download may end after this component is gone.
                if (isThere && this.Exists())
                    table.RefreshImages();
            }).Download();
            yield return Wait.Frame;
        }
    }
}
