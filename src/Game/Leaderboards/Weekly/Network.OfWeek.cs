namespace Laneway;

partial class Network
{
    /// <summary>A number that counts for one week on one board.</summary>
    /// <param name="none">What it is in every other week.</param>
    sealed class OfWeek(string name, string rankTag, int none)
    {
        readonly string weekKey = $"Network_{name}_{rankTag}";
        readonly string key = $"Network_{name}_value{rankTag}";

        /// <summary>The week that it is; a run can end before the server has told the time.</summary>
        public static string Week =>
            ServeTimeUpdate.Instance is { Date: { Length: > 0 } week }
                ? week
                : DateManager.CalcWeekRankString(World.Current.Clock.UtcNow.Date);

        public int Value
        {
            get => Prefs.Get(weekKey, "") == Week ? Prefs.Get(key, none) : none;
            set
            {
                Prefs.Set(weekKey, Week);
                Prefs.Set(key, value);
            }
        }
    }
}
