namespace Laneway;

/// <summary>What the game has asked its servers for.</summary>
public static partial class Network
{
    /// <summary>The last lists of the week's best, so that there is something to show without a server.</summary>
    public sealed partial class Cache : IService
    {
        const string AllRank = "allRank";
        const string VipRun = "VipRun";

        /// <param name="done">Hears nothing when there is no such list.</param>
        public void ReadAllRank(Action<string> done) => World.Current.StartRoutine(Read(AllRank, done));

        public void ReadVIPRun(Action<string> done) => World.Current.StartRoutine(Read(VipRun, done));

        /// <summary>Once a day.</summary>
        public void WriteAllRank(string list)
        {
            if (!IsCacheAllRank)
                Save(AllRank, list);
            IsCacheAllRank = true;
        }

        public void WriteVIPRun(string list)
        {
            if (!IsCacheVipRank)
                Save(VipRun, list);
            IsCacheVipRank = true;
        }

        public static void Save(string name, string list) =>
            Files.Later(
                () => Files.Write(GetPersistentPath(name), list),
                static fault =>
                {
                    if (fault is not null)
                        World.Current.Log.Warn($"The list of the week could not be kept: {fault.Message}");
                }
            );

        public static string GetPersistentPath(string name) => "Rank/" + name;

        static Steps Read(string name, Action<string> done)
        {
            yield return Wait.Frame;
            if (Files.ReadText(GetPersistentPath(name)) is { } list)
                done(list);
        }
    }
}
