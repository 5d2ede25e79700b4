/*
 * Turns the server's answer into the state of the challenge. GetScore clears GetServerData and
 * passes PullGlobalListListener along with its question; the listener lets Take read the answer
 * and logs one that is malformed. Take reads everything before it changes anything, then settles
 * the old challenge, moves on to the new one and brings the player's score and the list into line.
 */
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>What the server tells of the challenge.</summary>
public sealed partial class ScoringChallengeData
{
    /// <summary>Takes one answer for each question; one that lacks anything changes nothing.</summary>
    public void PullGlobalListListener(int code, JsonNode? data)
    {
        if (code != 1 || GetServerData)
            return;
        try
        {
            Take(data as JsonObject ?? throw new FormatException("The answer is no record."));
            GetServerData = true;
            // GetScore set this when it asked; from here the list counts as fresh from its
            // arrival.
            pullLastTime = RealTimeTracker.time;
        }
        catch (Exception fault) when (fault is FormatException or OverflowException or InvalidOperationException)
        {
            World.Current.Log.Warn("No scoring challenge: " + fault.Message);
        }
    }

    void Take(JsonObject data)
    {
        var runners = GroupReply.Runners(data, leastScore: 0);
        // ToList makes the bands be read here. Left lazy, an unknown prize would throw only after
        // end had been changed.
        var rewards = GroupReply.List(data, "reward").Select(Reward).ToList();
        var start = GroupReply.Needed(data, "start_timestamp");
        var length = GroupReply.Needed(data, "activity_time");
        var multiple = GroupReply.Number(data, "multiple", missing: 2);
        var left = GroupReply.Needed(data, "left_seconds");
        // With no seconds left, End is worked out from start and length instead.
        end = left > 0 ? World.Current.Clock.UtcNow.AddSeconds(left) : default;
        if (rewards.Count > 0)
            topreward = [.. rewards.OrderBy(static band => band.max)];
        // Has to come before the new start is stored, which moves last_season on: the payment is
        // booked under the old one.
        if (start != current_season)
            PayReached();
        // A new start sets the player's score to 0, so the scores are compared only after this.
        current_season = start;
        activityTimeAC = length;
        RewardTimeMultiple = multiple;
        if (runners.Count > 0)
        {
            toprun = runners;
            World.Current.StartRoutine(DownloadImage([.. runners.Select(static runner => runner.pictureUrl)]));
        }
        // Needs the new list and season; PayReached reads this place when the next challenge
        // comes.
        Prefs.Set(Waiting, HasReward ? GetMyLastSeasonRank() : 0);
        // a push may have been lost on its way
        if (Me is { } me && me.score > Player.MyScoringChallengeScore)
            Player.MyScoringChallengeScore = me.score;
        else if (Me is { } behind && behind.score < Player.MyScoringChallengeScore)
            Push();
        // Whether waiting points count depends on the start and length stored above.
        AddWaiting();
        if (toprun.Count <= Most)
            return;
        OrderTopRun();
        // A player at place 70 stays as the 51st entry, for Me is looked up in this list.
        toprun = [.. toprun.Where((runner, place) => place < Most || runner.IsME)];
    }

    /// <summary>Faces of their own come one after another, and show the next time.</summary>
    static Steps DownloadImage(string[] links)
    {
        foreach (var link in links)
        {
            // Skipped links cost no frame; only a started download does.
            if (link == "" || ImageManager.Instance.ContainsKey(link))
                continue;
            new ImageDownloader(link).Download();
            yield return Wait.Frame;
        }
    }

    /// <summary>
    /// Goods without an id or amount are dropped before KindOf sees them.
    /// </summary>
    static RankReward2 Reward(JsonObject band) =>
        new(
            band["name"]?.ToString() ?? "",
            GroupReply.Number(band, "rs_ceil"),
            GroupReply.Number(band, "rs_lower"),
            [
                .. Good.Read(band["goods"] as JsonArray, "goods_type").Where(static good => good is { _id: not "", Amount: > 0 })
                    .Select(static good => (KindOf(good._id), good.Amount)),
            ]);

    /// <summary>
    /// An unknown id throws, and the listener then turns down the whole answer.
    /// </summary>
    static RewardType KindOf(string goods) =>
        goods switch
        {
            "1" => RewardType.coins,
            "2" => RewardType.keys,
            "3" => RewardType.headstart2000,
            "4" => RewardType.helmet,
            "5" => RewardType.scorebooster,
            _ => throw new FormatException($"Nobody knows the prize {goods}."),
        };
}
