/*
 * Takes the server's answer about the group into the state of HornorScore. The listener lets an
 * answer through, Take reads its values before it sets any field, and Compare settles the player's
 * own score. A part that can't be read throws, and the listener logs that and keeps the old state.
 */
using System.Globalization;
using System.Text.Json.Nodes;

namespace Laneway;

/// <summary>What the server tells of the group.</summary>
public sealed partial class HornorScore
{
    /// <summary>Takes the first good answer; one that lacks anything changes nothing.</summary>
    public void PullGlobalListListener(int code, JsonNode? data)
    {
        // Once an answer is taken, later ones are ignored for as long as GetServerData stays true.
        if (code != 1 || GetServerData)
            return;
        try
        {
            Take(data as JsonObject ?? throw new FormatException("The answer is no record."));
            // Set only after Take has come through, so a bad answer leaves room for the next one.
            GetServerData = true;
            takenAt = RealTimeTracker.time;
            NotificationsObserver.Instance.NotifyNotificationDataChange(NotificationType.HonourReward);
        }
        catch (Exception fault) when (fault is FormatException or OverflowException or InvalidOperationException)
        {
            World.Current.Log.Warn("No group of this season: " + fault.Message);
        }
    }

    void Take(JsonObject data)
    {
        var runners = GroupReply.Runners(data, leastScore: 1);
        // ToList makes Reward run here; left lazy, a faulty band would throw only after fields had
        // changed.
        var rewards = GroupReply.List(data, "reward").Select(Reward).ToList();
        var seconds = GroupReply.Needed(data, "left_seconds");
        var season = GroupReply.Needed(data, "current_season");
        end = seconds > 0 ? Now.AddSeconds(seconds) : default;
        Prefs.Set(EndKey, end.ToString("O", CultureInfo.InvariantCulture));
        if (rewards.Count > 0)
            topreward = rewards;
        // Must come before current_season and toprun change, while both still describe the season
        // that has ended.
        if (season != current_season)
            PayReached();
        current_season = season;
        unassigned = 0;
        if (runners.Count > 0)
            toprun = runners;
        if (runners.Count > 0 && Me is { } me)
            Compare(me);
        // Keeps the level whose reward is due, or 0 for none.
        Prefs.Set(Waiting, IsHasHornorRankReward() ? GetMyLastSeasonHornor() : 0);
    }

    static RankReward Reward(JsonObject band)
    {
        var min = GroupReply.Number(band, "rs_lower");
        var max = GroupReply.Number(band, "rs_ceil");
        // Only the first item counts. 50 of id "1" gives 50 coins and -1 keys, another id the
        // reverse, and no item gives 0 for both.
        return Good.Read((band["goods"] as JsonArray)?.Take(1), "goods_type") switch
        {
            [{ _id: "" or "1", Amount: var coins }] => new(min, max, coins, -1),
            [{ Amount: var keys }] => new(min, max, -1, keys),
            _ => new(min, max, 0, 0),
        };
    }

    /// <summary>The better of two results holds: a push may have been lost on its way, or come from another computer.</summary>
    void Compare(HornorRankInfo me)
    {
        Player.LastSeasonSocre = me.last_season_score;
        // With 450 here and 300 on the server, 450 is pushed; with 500 there, 500 is taken over.
        if (me.score < Player.CurHornorScore)
            Push(Player.CurHornorScore);
        else
            Player.CurHornorScore = me.score;
    }
}
