using System.Globalization;
using static Laneway.Characters;

namespace Laneway;

/// <summary>
/// Team work: for some days the runners of a team take turns. All points add up on one way of steps, and whoever has run takes a rest.
/// </summary>
public sealed partial class TeamWorkData : IService
{
    /// <summary>So many are on the way.</summary>
    public const int Steps = 9;
    const int DaysOfPeriod = 3;
    const int RestMinutes = 30;
    public const int KeysForRest = 4;

    public TeamWorkData() =>
        Ladder = new(
            "Team", static () => Player._teamTaskScore, static () => Stats.teamHistoryScore, static () => Stats.teamChallengeReward);

    /// <summary>In the order in which they stand.</summary>
    public readonly CharacterType[] TeamCharacters =
        [CharacterType.slick, CharacterType.spike, CharacterType.cricket, CharacterType.rugby, CharacterType.jordan];

    public ScoreLadder Ladder { get; }

    /// <summary>When the period is over, in UTC.</summary>
    public DateTimeS freshTime { get; } = new("TeamWorkFreshTime", DateTime.MinValue);

    /// <summary>The points of this run are counted.</summary>
    public bool isclime;

    /// <summary>This run is a team's.</summary>
    public static bool InTeamWorkGame
    {
        get => Prefs.Get("InTeamWorkGame", 0) == 1;
        set => Prefs.Set("InTeamWorkGame", value ? 1 : 0);
    }

    /// <summary>The player has not been told yet how it goes.</summary>
    public static bool firstShowHowToPlay
    {
        get => Prefs.Get("teamFirstShowHowToPlay", 0) == 1;
        set => Prefs.Set("teamFirstShowHowToPlay", value ? 1 : 0);
    }

    /// <summary>Whom the player has chosen last.</summary>
    public CharacterType LastSelectCharacter
    {
        get =>
            (CharacterType)Prefs.Get("LastSelectTeamCharacter", 0) is var last && TeamCharacters.Contains(last) ? last : TeamCharacters[0];
        set => Prefs.Set("LastSelectTeamCharacter", (int)value);
    }

    /// <summary>Who can run: the last one if he is ready, else the next who is, or who will be first.</summary>
    public CharacterType Next =>
        TeamCharacters.Where(Player.IsCollectionComplete).OrderBy(who => IsReady(who) ? default : ReadyAt(who))
            .ThenBy(who => who != LastSelectCharacter)
            .FirstOrDefault(LastSelectCharacter);

    /// <summary>How often the strip of heads was seen; 0 when it is to be drawn anew.</summary>
    public int clickteam
    {
        get => Prefs.Get("TeamClick", 0);
        set => Prefs.Set("TeamClick", value);
    }

    /// <summary>The team has reached the highest step.</summary>
    public bool AredayDidHightestScore => Ladder.IsComplete;

    static PlayerInfo Player => PlayerInfo.Instance;
    static GameStats Stats => GameStats.Instance;
    static Clock Clock => World.Current.Clock;

    /// <summary>
    /// To be called before anything is read: when its time is over, and the season goes on, a new period begins. It waits for whoever still
    /// runs for the team, or looks at what that has brought.
    /// </summary>
    public void Renew()
    {
        if (EventMode.OfRun == EventMode.Team)
            return;
        if (freshTime.NextFreeDTime < Clock.UtcNow && BattlePassManager.Instance.IsInBattlePass())
            SetTeamWork();
        else if (Player._teamTaskScore.Count != Steps)
            freshTeamScoreLevel();
    }

    /// <summary>A new period. One that would end shortly before the season lasts as long as that.</summary>
    public void SetTeamWork()
    {
        PayReached();
        var season = BattlePassManager.ToUtc(BattlePassManager.Instance.endPackTime);
        var end = Clock.UtcNow.AddDays(DaysOfPeriod);
        freshTime.SetFreeTime((season - end).Days >= DaysOfPeriod ? end : season);
        Prefs.Set("LastSelectTeamCharacter", 0);
        Prefs.Set("AutoShowTeamworkStartPopup", 0);
        firstShowHowToPlay = true;
        clickteam = 0;
        Player.teamworkCharacterCD.Clear();
        Stats.teamChallengeReward = 0;
        Stats.teamHistoryScore = 0;
        Ladder.currentRewardAni = default;
        freshTeamScoreLevel();
        Player.SaveIfImmediatelyDirty();
    }

    /// <summary>What the steps ask of a player of this level, until the period is over.</summary>
    static void freshTeamScoreLevel()
    {
        Player._teamTaskScore.Clear();
        Player._teamTaskScore.AddRange(OneDailyChallengeReward.Of(StepWay.team).Select(static step => step.Need(Player.amountOfLevel)));
    }

    /// <summary>Once a run: its points count up to the highest step, and the runner takes his rest.</summary>
    public void CDandAddScore() => CDandAddScore(Clock.UtcNow);

    /// <param name="end">Of the run, in UTC.</param>
    public void CDandAddScore(DateTime end)
    {
        if (isclime || Ladder.RewardsScore is not [.., var top])
            return;
        isclime = true;
        Stats.teamHistoryScore = Math.Min(top, Stats.teamHistoryScore + GameStats.Instance.score);
        Player.teamworkCharacterCD[LastSelectCharacter] = Text(end.AddMinutes(RestMinutes));
        Player.SaveIfImmediatelyDirty();
    }

    /// <summary>When a runner of the team is ready again, in UTC.</summary>
    public DateTime ReadyAt(CharacterType character) =>
        Player.teamworkCharacterCD.TryGetValue(character, out var text)
            && DateTime.TryParse(
                text, CultureInfo.InvariantCulture, DateTimeStyles.AssumeUniversal | DateTimeStyles.AdjustToUniversal, out var time)
            // the clock was ahead when he went to rest
            && time < Clock.UtcNow.AddMinutes(RestMinutes + 1)
            ? time
            : default;

    public bool IsReady(CharacterType character) => ReadyAt(character) <= Clock.UtcNow;

    public void EndRest(CharacterType character)
    {
        Player.teamworkCharacterCD.Remove(character);
        Player.SaveIfImmediatelyDirty();
    }

    /// <summary>Ends a runner's rest for keys; false when there are too few.</summary>
    public bool BuyRest(CharacterType character) =>
        PurchaseHandler.Instance.PurchasePack(new(InAppData.DataType.Key, KeysForRest), "team_cd", () => EndRest(character));

    static string Text(DateTime time) => time.ToString(CultureInfo.InvariantCulture);
}
