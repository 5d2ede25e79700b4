/*
 * Turns one piece of news into what the player sees: its type picks tone, icon and title, and its
 * payload mostly gives the line below. ShowSlideIn calls Show after it has taken the news off the
 * queue and set slideInActive. What a case brings up must therefore end in a call of
 * ReadyForNextSlide, as the slide of the banner does, or the news behind it keeps waiting.
 */
namespace Laneway;

public sealed partial class UISliderInController
{
    /// <summary>Titles of events, with the icon that stands for each; their texts tell them apart.</summary>
    public static readonly IReadOnlyList<(LanguageKey Title, string Icon)> challenges =
    [
        (LanguageKey.COINS_TASK_TITLE, "coin"),
        (LanguageKey.DAILY_TASK_TITLE01, "calendar"),
        (LanguageKey.EVENT_CRAZY_RUNNER_TITLE, "burst"),
        (LanguageKey.TEMAWORK_TITLE, "character"),
        (LanguageKey.EVENT_MARATHON_TITLE, "trophy"),
        (LanguageKey.WEEKLY_COMPLETED, "chest-wood"),
    ];

    void Show(SlideIn news)
    {
        var text = news.payload;
        switch (news.type)
        {
            case SlideInType.Task:
                banner.Show("sun", "missions", Strings.Get(LanguageKey.UI_TOP_TIP_MISSION_COMPLETE), text);
                break;
            case SlideInType.TaskSet:
                // The level is read when the banner comes up, not when the set was finished, so
                // news that waited tells the level of now.
                var level = Strings.Fill(LanguageKey.RANK_SCREEN_LV_LABEL, PlayerInfo.Instance.amountOfLevel);
                banner.Show("sun", "burst", Strings.Get(LanguageKey.UI_TOP_TIP_TASK_SET_COMPLETE), level);
                break;
            case SlideInType.Achievement:
                ShowAchievement(text);
                break;
            case SlideInType.Unlock:
                banner.Show("leaf", "lock", Strings.Get(LanguageKey.UI_TOP_TIP_YOU_UNLOCK), text);
                break;
            case SlideInType.BondSystem:
                banner.Show("sky", "character", Strings.Get(LanguageKey.BOND_TITLE), text);
                break;
            case SlideInType.BattlePass:
                banner.Show("grape", "crown", Strings.Get(LanguageKey.BP_COMPLETE), text);
                break;
            case SlideInType.DailyChallenge:
                // The payload is the translated title itself, so it is compared with the titles in
                // the present language; a text that fits none gets the coin of the first entry.
                var icon = challenges.FirstOrDefault(challenge => Strings.Get(challenge.Title) == text, challenges[0]).Icon;
                banner.Show("grape", icon, Strings.Get(LanguageKey.BP_COMPLETE), text);
                break;
            case SlideInType.ErrorMessage:
                banner.Show("sky", "info", text);
                break;
            case SlideInType.goToDailyRank:
                banner.Show(
                    "sun", "trophy", Strings.Get(LanguageKey.DAILY_TASK_RANK_BANNER_TITLE), Strings.Get(LanguageKey.UNLOCK_TIP_LAB));
                break;
            case SlideInType.lettersTask:
                letterTaskHelper.ShowLetters(text);
                break;
            case SlideInType.lettersTaskComplete:
                letterTaskHelper.ShowComplted(text);
                break;
            default:
                // Of the types there are, only TopRunTip ends here; a new type without a case of
                // its own would, too.
                banner.Show("leaf", "tick", text);
                break;
        }
    }

    void ShowAchievement(string payload)
    {
        var title = payload;
        var tier = -1;
        // Number and kind are taken from the end, so the title may hold "_" itself: "Long_Run_2_X"
        // gives "Long_Run", 2 and "X". If a part is missing or can't be parsed, the whole payload
        // is shown without stars.
        if (
            payload.Split('_') is [.. var words, var number, var kind]
            && int.TryParse(number, out var index)
            && Enum.TryParse(kind, out TaskType type)
        )
        {
            title = string.Join('_', words);
            // The index counts from 0 and the stars from 1: index 1 lights two stars.
            tier = TasksManager.Instance.GetCurrentAchievementIndexReally(index, type) + 1;
        }
        else
            World.Log.Error($"SildeIn Achievement error on {payload}");
        AudioPlayer.Found?.PlaySound("UI_misson_top_complete");
        banner.Show("sun", "trophy", Strings.Get(LanguageKey.UI_TOP_TIP_ACHIEVEMENT_COMPLETE), title, tier);
    }
}
