namespace Laneway;

partial class Network
{
    /// <summary>The player's best run of this week on a board.</summary>
    /// <param name="place">Follows from it.</param>
    public sealed class Score(string rankTag, RankID place)
    {
        readonly OfWeek best = new("Score", rankTag, none: 0);

        public static string Week => OfWeek.Week;

        /// <summary>0 before the first run of a week.</summary>
        public int Value => best.Value;

        /// <summary>Takes it over when it is better.</summary>
        public bool Synchronise(int score)
        {
            if (score <= Value)
                return false;
            best.Value = score;
            ServerManager.Instance.OnScoreChange();
            return true;
        }

        public void Upload(int score)
        {
            if (Synchronise(score))
                Send();
        }

        public void Send() =>
            ScoreRankRequest.Instance.UploadScoreExpire(new(rankTag, RankType.week, Week), Value, (code, _) =>
            {
                if (code == 1)
                    place.Request();
            });
    }
}
