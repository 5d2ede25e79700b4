/*
 * Translates a finished deed into a platform achievement and reports it to the SDK. UnlockFor
 * picks one of two tables, for missions or for achievements, and passes the id it finds to Unlock;
 * a deed without an entry ends there without effect. The service keeps no state.
 */
namespace Laneway;

/// <summary>What platforms keep of their players beside the game.</summary>
public static class GameCenter
{
    /// <summary>Unlocks the achievements that a platform has for this game. A desktop has none, only the game itself.</summary>
    public sealed class GameCenterManager : IService
    {
        /// <summary>
        /// The values go to the SDK as they stand, so correcting a spelling such as Misson here
        /// would send a different id.
        /// </summary>
        public const string MissonMaster = "Misson_Master";
        public const string Changer = "Changer";
        public const string BudgetCarefully = "Budget_carefully";
        public const string PerfectAttendanceAward = "Perfect_Attendance_Award";
        public const string WordWhiz = "Word_Whiz";
        public const string Lucky777 = "Lucky_777";
        public const string ParkourKing = "Parkour_King";
        public const string SeasonExpert = "Season_Expert";
        public const string ColorfulWorld = "Colorful_World";
        public const string PortalHopping = "Portal_Hopping";
        public const string SkateAce = "Skate_Ace";
        public const string CuratorMaster = "Curator_Master";
        public const string HoverboardFever = "Hoverboard_Fever";
        public const string Fashionista = "Fashionista";
        public const string ParkourExpert = "Parkour_Expert";
        public const string TreasureHunter = "Treasure_Hunter";
        public const string NoMoreNoLess = "No_more_no_less";
        public const string NotGreedy = "Not_greedy";

        /// <summary>
        /// Does not remember what was unlocked before: a repeated call reaches the SDK again.
        /// </summary>
        public void Unlock(string id) => VantuSdk.Instance.UnlockAchievement(id);

        /// <summary>A mission is complete, or an achievement with its last tier.</summary>
        public void UnlockFor(TaskTarget deed, bool isMission)
        {
            // The same deed can mean different things: Score unlocks ParkourKing as an
            // achievement, but as a mission it finds no entry and nothing is sent.
            if ((isMission ? OfMission(deed) : OfAchievement(deed)) is { } id)
                Unlock(id);
        }

        /// <summary>
        /// Knows the deed but not the tier, so the caller must see to it that the last tier is
        /// reached.
        /// </summary>
        static string? OfAchievement(TaskTarget deed) =>
            deed switch
            {
                TaskTarget.ReachTask => MissonMaster,
                TaskTarget.HaveUpgrades => Changer,
                TaskTarget.DailyQuests => PerfectAttendanceAward,
                TaskTarget.LotteryDrawCount => Lucky777,
                TaskTarget.Score => ParkourKing,
                TaskTarget.EnterPortalAmount => PortalHopping,
                TaskTarget.Helmet => SkateAce,
                TaskTarget.HaveCharacters => CuratorMaster,
                TaskTarget.GetHelmetAmount => HoverboardFever,
                TaskTarget.HaveCharacterThemes => Fashionista,
                TaskTarget.PlayerLevel => ParkourExpert,
                TaskTarget.OpenAnyChestCount => TreasureHunter,
                _ => null,
            };

        /// <summary>
        /// Kept apart from the achievements' table, so that an achievement for SpendCoin does not
        /// unlock BudgetCarefully, which belongs to the mission. A new deed needs its entry in the
        /// table for its kind.
        /// </summary>
        static string? OfMission(TaskTarget deed) =>
            deed switch
            {
                TaskTarget.SpendCoin => BudgetCarefully,
                TaskTarget.GetExactlyAmountOfCoins => NoMoreNoLess,
                TaskTarget.NoCoinsWithoutScore => NotGreedy,
                _ => null,
            };
    }
}
