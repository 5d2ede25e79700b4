namespace Laneway;

/// <summary>Steps of points that are claimed one by one, and how many of them the player has been shown as reached.</summary>
/// <param name="name">By it the last is remembered.</param>
/// <param name="needs">The points of each step.</param>
/// <param name="claims">A bit for each step whose reward is taken.</param>
public sealed class ScoreLadder(string name, Func<List<float>> needs, Func<float> score, Func<int> claims)
{
    /// <summary>Handed over with a cheer; most questions leave it out.</summary>
    public const int ForVideo = 1;

    /// <summary>From the lowest on.</summary>
    public List<float> RewardsScore
    {
        get
        {
            var steps = needs();
            steps.Sort();
            return steps;
        }
    }

    public float Score => score();

    /// <summary>
    /// Steps that were reached when the player last looked, steps that he has seen being reached, and the points up to which he has seen
    /// the bar move.
    /// </summary>
    public Vector3 currentRewardAni
    {
        get => new(Prefs.Get(Key('X'), 0f), Prefs.Get(Key('Y'), 0f), Prefs.Get(Key('Z'), 0f));
        set
        {
            Prefs.Set(Key('X'), value.X);
            Prefs.Set(Key('Y'), value.Y);
            Prefs.Set(Key('Z'), value.Z);
        }
    }

    /// <summary>The points so far, and those of the next step; the last one stays when all are reached.</summary>
    public (float Score, float Aim) Way =>
        RewardsScore is [.., var last] steps ? (Score, steps.Find(need => need > Score) is > 0 and var next ? next : last) : (0, 1);

    /// <summary>Points that are missing to each step; none or less when it is reached.</summary>
    public IEnumerable<float> Ahead => RewardsScore.Select(need => need - Score);

    /// <summary>The highest step is reached.</summary>
    public bool IsComplete => RewardsScore is [.., var top] && Score >= top;

    /// <summary>So many steps are reached.</summary>
    public int GetHighestLevel() => RewardsScore.Count(need => need <= Score);

    public bool IsClaimed(int step) => (claims() >> step & 1) == 1;

    /// <summary>The step is reached and not claimed.</summary>
    public bool IsWaiting(int step) => !IsClaimed(step) && RewardsScore[step] <= Score;

    /// <summary>A reached step waits to be claimed.</summary>
    public bool Has_chan_RewardToGet_InTask(bool InsideVideoReward) => Steps(InsideVideoReward).Any(IsWaiting);

    /// <summary>All that can be claimed now without a cheer.</summary>
    public (RewardType Type, int Amount)[] Waiting(Func<int, (RewardType Type, int Amount)[]> rewardsOf) =>
        FreeRewardManager.Sum(Steps(false).Where(IsWaiting).SelectMany(rewardsOf));

    /// <summary>Every step is claimed.</summary>
    public bool AllRewardWasGot(bool InsideVideoReward) => Steps(InsideVideoReward).All(IsClaimed);

    /// <summary>The next step to claim; one more than there are when none is left.</summary>
    public int GetLastHighestLevel(bool InsideVideoReward)
    {
        foreach (var step in Steps(InsideVideoReward))
            if (!IsClaimed(step))
                return step == ForVideo ? ForVideo + 1 : step;
        return needs().Count;
    }

    IEnumerable<int> Steps(bool withVideo) => Enumerable.Range(0, needs().Count).Where(step => withVideo || step != ForVideo);

    string Key(char axis) => $"{axis}current{name}RewardAni";
}
