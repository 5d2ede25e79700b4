namespace Laneway;

/// <summary>What live events keep with the player.</summary>
public sealed partial class PlayerInfo
{
    List<float> _dailyTaskScore = [];

    /// <summary>Scores that are rewarded in the team-work challenge.</summary>
    public List<float> _teamTaskScore = [];

    /// <summary>Friends on the sliders of the daily, team-work, stage-ladder and marathon events.</summary>
    public Dictionary<string, int> dailytaskFriendItems = [];
    public Dictionary<string, int> teamFriendItems = [];
    public Dictionary<string, int> crazyFriendItems = [];
    public Dictionary<string, int> marathonFriendItems = [];
    TopRunData _topRunData = new();
    Statistics _stats = new();

    /// <summary>Scores that are rewarded in the daily challenge.</summary>
    public List<float> dailyTaskScore => _dailyTaskScore;

    /// <summary>The player as leaderboards show him.</summary>
    public TopRunData TopRunData => _topRunData;

    /// <summary>Counts of a lifetime.</summary>
    public Statistics stats => _stats;
}
