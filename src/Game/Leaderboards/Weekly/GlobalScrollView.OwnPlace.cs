using System.Globalization;
using System.Text.Json.Nodes;

namespace Laneway;

public partial class GlobalScrollView
{
    /// <summary>The player is where his best run of the week belongs, although the list may be of this morning.</summary>
    void RefreshTopRunList()
    {
        if (Prefs.Get(StoredWeek, "") != Network.Score.Week)
        {
            // last week's places are nobody's in this one
            RankID.Synchronise(-1);
            return;
        }
        var score = Score.Value;
        var places = Places;
        var place = topRunList.FindIndex(static run => run.IsMe);
        if (place >= 0)
        {
            // a run of another computer may have been better
            score = Math.Max(score, topRunList[place].highestScore);
            Score.Synchronise(score);
        }
        else if (topRunList.Count < places)
        {
            place = topRunList.Count;
            topRunList.Add(new() { userId = SecondManager.Instance.userId });
        }
        else if (score < topRunList[places - 1].highestScore)
        {
            GetCurrentMyRankNO100(score);
            return;
        }
        else
        {
            place = places - 1;
            topRunList[place] = new() { userId = SecondManager.Instance.userId };
        }
        var me = topRunList[place];
        me.highestScore = score;
        // equals keep their places
        for (; place > 0 && topRunList[place - 1].highestScore < score; place--)
        {
            topRunList[place] = topRunList[place - 1];
            topRunList[place - 1] = me;
        }
        for (var i = 0; i < topRunList.Count; i++)
            topRunList[i].rank = i + 1;
        RankID.Synchronise(me.rank);
    }

    /// <summary>Asks for the place of somebody who is not among the best.</summary>
    void GetCurrentMyRankNO100(int score) =>
        ScoreRankRequest.Instance.RequestRankListWithScore_AES(
            Tag, RankOrder.Asc, score, score + 10000, 1, PullGetMyRankNO100);

    void PullGetMyRankNO100(int status, JsonNode? data)
    {
        if (status > 0
            && data is JsonObject { Count: > 0 } players
            && int.TryParse((players.Last().Value as JsonObject)?["level"]?.ToString(), CultureInfo.InvariantCulture, out var rank))
            RankID.Synchronise(rank);
    }
}
