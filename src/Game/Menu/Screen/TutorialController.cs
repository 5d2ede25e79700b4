namespace Laneway;

/// <summary>Leads a new player from step to step; the profile holds the step.</summary>
public static class TutorialController
{
    /// <summary>The known steps, such as "Begin = 0".</summary>
    static readonly Dictionary<int, string> TutorialStepType = typeof(TutorialStep).GetFields()
        .Where(static field => field.IsLiteral)
        .DistinctBy(static field => field.GetRawConstantValue())
        .ToDictionary(static field => (int)field.GetRawConstantValue()!, static field => $"{field.Name} = {field.GetRawConstantValue()}");

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>The name of a step; nothing for one that does not exist.</summary>
    public static string GetDicValue(int key) => TutorialStepType.GetValueOrDefault(key, "");

    /// <summary>Goes on when the player stands at <paramref name="now"/>.</summary>
    public static void GoToTutorialStep(int now, int after, Action? action = null, bool ElseCondiction = true)
    {
        if (!ElseCondiction || Player.tutorialStep != now || GetDicValue(after) == "")
            return;
        Player.tutorialStep = after;
        action?.Invoke();
        World.Current.Log.Info($"从 当前引导：'{GetDicValue(now)}' 到 新引导：'{GetDicValue(after)}'");
    }

    public static void DoNowTutorialStep(int nowStep, Action? action, bool ElseCondiction = true)
    {
        if (!ElseCondiction || Player.tutorialStep != nowStep || GetDicValue(nowStep) == "")
            return;
        action?.Invoke();
        World.Current.Log.Info($"引导步骤'{GetDicValue(nowStep)}'触发执行");
    }

    /// <summary>Tells that a new player does what he is led to, or something else.</summary>
    /// <param name="run">Only while this one is the next to be recorded; 0 for any.</param>
    public static void Report(int step, string action, int run = 0) =>
        DoActionIfInTheseSetp(
            [step],
            () => VantuApp.Instance.Statistics3(StatisticsEventOne.tutorial, "tutorial_action," + action),
            run == 0 || Prefs.Get("Runners_play_times", 1) == run);

    public static void DoActionIfInTheseSetp(int[] nowStep, Action? action, bool ElseCondiction = true)
    {
        if (ElseCondiction && nowStep.Contains(Player.tutorialStep))
            action?.Invoke();
    }

    public static void DoActionIfNotInTheseSetp(int[] nowStep, Action? action, bool ElseCondiction = true)
    {
        if (ElseCondiction && !nowStep.Contains(Player.tutorialStep))
            action?.Invoke();
    }
}
