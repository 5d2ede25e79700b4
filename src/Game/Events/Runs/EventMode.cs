using static Laneway.Characters;

namespace Laneway;

/// <summary>An event that is run in a street of its own.</summary>
/// <param name="Scene">The street.</param>
/// <param name="View">The light in which its page and its notices stand.</param>
/// <param name="Info">What it is about.</param>
/// <param name="IsOn">It can be run today.</param>
/// <param name="End">When it is over, in UTC.</param>
/// <param name="Face">Who speaks for it.</param>
/// <param name="Popup">Its page.</param>
/// <param name="Add">Counts the points of the run that has ended, once; the rest of its runner begins at that time, in UTC.</param>
/// <param name="Way">The points so far, and those of the next step.</param>
/// <param name="HasReward">A reward waits on its page.</param>
/// <param name="IsAllTaken">No reward is left; only the race waits for the one that takes a cheer.</param>
/// <param name="Targets">The points that a run needs for each step that is still ahead.</param>
/// <param name="Ending">What the player sees below himself after a run.</param>
public sealed record EventMode(
    string Scene, LanguageKey Title, string View, LanguageKey Info, Func<bool> IsOn,
    Func<DateTime> End, Func<CharacterType> Face, string Popup,
    Action<DateTime> Add, Func<(float Score, float Aim)> Way, Func<bool> HasReward, Func<bool> IsAllTaken, Func<IEnumerable<float>> Targets,
    Func<Node> Ending)
{
    public static readonly EventMode Race = new(
        "CrazyRunner", LanguageKey.EVENT_CRAZY_RUNNER_TITLE, "dawn", LanguageKey.EVENT_CRAZY_RUNNER_START_POPUP_INFO,
        static () => BattlePassManager.Instance.IsInBattlePass(),
        static () => BattlePassManager.ToUtc(BattlePassManager.Instance.endPackTime),
        static () => GlobalInit.Instance.SuperRunCharReward,
        "CrazyRunnerPopup",
        static end => CrazyRunner.Instance.CDandAddScore(end),
        static () => (CrazyRunner.Instance.Score, CrazyRunner.Instance.S(CrazyRunner.Instance.Next)),
        static () => CrazyRunner.Instance.HasReward(true),
        static () => CrazyRunner.Instance.IsAllTaken,
        static () => Enumerable.Range(0, CrazyRunner.Targets)
            .Select(static target => (float)CrazyRunner.Instance.S(target) - CrazyRunner.Instance.Score),
        EventEndings.Race);

    public static readonly EventMode Team = new(
        "TeamWork", LanguageKey.TEMAWORK_TITLE, "candy", LanguageKey.EVENT_TEAM_WORK_START_INFO,
        static () => BattlePassManager.Instance.IsInBattlePass(),
        static () => TeamWorkData.Instance.freshTime.NextFreeDTime,
        static () => TeamWorkData.Instance.LastSelectCharacter,
        "TeamWorkPopup",
        static end => TeamWorkData.Instance.CDandAddScore(end),
        static () => TeamWorkData.Instance.Ladder.Way,
        static () => TeamWorkData.Instance.Ladder.Has_chan_RewardToGet_InTask(false),
        static () => TeamWorkData.Instance.Ladder.AllRewardWasGot(false),
        static () => TeamWorkData.Instance.Ladder.Ahead,
        EventEndings.Team);

    public static readonly EventMode Marathon = new(
        "Marathon", LanguageKey.EVENT_MARATHON_TITLE, "dusk", LanguageKey.MARAHON_HELP_DES03,
        static () => MarathonChallengeDatas.IsOpen,
        static () => MarathonChallengeDatas.End,
        static () => MarathonChallengeDatas.CurrentBigRewardCharacterType is not CharacterType.none and var who
            ? who
            : (CharacterType)PlayerInfo.Instance.currentCharacter,
        "MarethonPopup",
        static _ => MarathonChallengeDatas.Instance.CDandAddScore(),
        static () => MarathonChallengeDatas.Instance.Ladder.Way,
        static () => MarathonChallengeDatas.Instance.Ladder.Has_chan_RewardToGet_InTask(false),
        static () => MarathonChallengeDatas.Instance.Ladder.AllRewardWasGot(false),
        static () => MarathonChallengeDatas.Instance.Ladder.Ahead,
        EventEndings.Marathon);

    /// <summary>By its street; none for any other.</summary>
    public static EventMode? In(string scene) => Array.Find([Race, Team, Marathon], mode => mode.Scene == scene);

    /// <summary>That of the run that has just ended; none in the cities.</summary>
    public static EventMode? OfRun => CrazyRunner.Instance.InCrazyRunnerGame ? Current : null;

    /// <summary>That of the run, also of the one that is about to begin.</summary>
    public static EventMode Current => TeamWorkData.InTeamWorkGame ? Team : MarathonChallengeDatas.InMarathonGame ? Marathon : Race;
}
