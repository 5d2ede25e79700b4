namespace Laneway;

partial class Network
{
    /// <summary>The player's best run of this week on a board.</summary>
    public sealed class Score(string rankTag)
    {
        readonly string weekKey = "Network_Score_" + rankTag;
        readonly string scoreKey = "Network_Score_score" + rankTag;

        /// <summary>0 before the first run of a week.</summary>
        public int Value => Prefs.Get(weekKey, "") == Week ? Prefs.Get(scoreKey, 0) : 0;

        /// <summary>The week that it is; a run can end before the server has told the time.</summary>
        public static string Week =>
            ServeTimeUpdate.Instance is { Date: { Length: > 0 } week } ? week : DateManager.CalcWeekRankString(World.Current.Clock.UtcNow);

        /// <summary>Takes it over when it is better.</summary>
        public bool Synchronise(int score)
        {
            if (score <= Value)
                return false;
            Prefs.Set(weekKey, Week);
            Prefs.Set(scoreKey, score);
            ServerManager.Instance.OnScoreChange();
            return true;
        }

        public void Upload(int score)
        {
            if (Synchronise(score))
                Send();
        }

        public void Send() => ScoreRankRequest.Instance.UploadScoreExpire(new(rankTag, RankType.week, Week), Value, null);
    }
}
