using System.Globalization;

namespace Laneway;

partial class Network
{
    /// <summary>The player's place on a board of this week.</summary>
    public sealed class RankID(string rankTag)
    {
        readonly OfWeek place = new("RankID", rankTag, none: -1);

        /// <summary>-1 for none.</summary>
        public int Value => place.Value;

        public void Synchronise(int rank)
        {
            place.Value = rank;
            ServerManager.Instance.OnRankIDChange();
        }

        /// <summary>Asks the server, which knows all the others.</summary>
        public void Request() =>
            ScoreRankRequest.Instance.GetUserRankIdx(new(rankTag, RankType.week, OfWeek.Week), (code, rank) =>
            {
                if (code == 1 && int.TryParse(rank?.ToString(), CultureInfo.InvariantCulture, out var known))
                    Synchronise(known);
            });
    }
}
