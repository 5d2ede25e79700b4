/*
 * Sorts the news: Show picks the look by type, and QueueSlideIn compares it along with the
 * payload.
 */
namespace Laneway;

partial class UISliderInController
{
    /// <summary>What news are about.</summary>
    public enum SlideInType
    {
        TopRunTip,
        Task,
        TaskSet,
        Achievement,
        Unlock,
        ErrorMessage,
        BattlePass,
        DailyChallenge,
        BondSystem,
        goToDailyRank,
        lettersTask,
        lettersTaskComplete,
    }
}
