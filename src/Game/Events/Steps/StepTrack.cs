namespace Laneway;

/// <summary>
/// Steps of points that are claimed one by one. What the last runs have added is counted up before the player's eyes, and a step can be
/// claimed when he has seen it being reached.
/// </summary>
/// <param name="stepOf">Grows for a moment when its step is reached.</param>
/// <param name="showPoints">Shows points, and those of the next step.</param>
/// <param name="reveal">Brings a step into sight.</param>
/// <param name="claim">Pays a step once; gives what it has paid.</param>
public sealed class StepTrack(
    Func<ScoreLadder> ladderOf, Func<int, Node> stepOf, Action<int, RewardState> show, Action<float, float> showPoints,
    Action<int>? reveal, CoinBoxSizer purse, Func<int, (RewardType, int)[]> claim)
    : Component
{
    const float CountSeconds = .8f;
    const float PulseSeconds = .4f;

    ScoreLadder ladder = null!;

    /// <summary>Steps were reached that cannot be claimed yet.</summary>
    bool isRewardComing;

    /// <summary>The player still watches how it goes on.</summary>
    public bool isinAni { get; private set; }

    protected override void Wake() => ladder = ladderOf();

    protected override void TurnedOff()
    {
        isinAni = false;
        isRewardComing = false;
    }

    protected override void Step()
    {
        if (isRewardComing)
            World.Choice.Wait();
    }

    /// <summary>The page has been opened.</summary>
    public void Begin()
    {
        StopRoutines();
        var seen = ladder.currentRewardAni with { X = ladder.GetHighestLevel() };
        ladder.currentRewardAni = seen;
        chan_Refresh();
        isRewardComing = seen.X != seen.Y;
        isinAni = isRewardComing || seen.Z != ladder.Score;
        reveal?.Invoke(isinAni ? (int)seen.Y : getcurrentPayed());
        if (isinAni)
            StartRoutine(GoAni());
    }

    /// <summary>Counts up to each step that was reached meanwhile, then to the points of now.</summary>
    Steps GoAni()
    {
        yield return Wait.RealSeconds(PulseSeconds);
        var needs = ladder.RewardsScore;
        var seconds = CountSeconds / Math.Max(1, ladder.currentRewardAni.X - ladder.currentRewardAni.Y);
        while (ladder.currentRewardAni is var seen && seen.Y < seen.X)
        {
            var step = (int)seen.Y;
            reveal?.Invoke(step);
            yield return Wait.For(upSlider(Math.Max(needs[step], seen.Z), seconds));
            yield return Wait.For(changeState(step));
        }
        isRewardComing = false;
        yield return Wait.For(upSlider(ladder.Score, seconds));
        isinAni = false;
        chan_Refresh();
    }

    /// <summary>The points rise.</summary>
    Steps upSlider(float to, float seconds)
    {
        var from = ladder.currentRewardAni.Z;
        for (var share = 0f; share < 1 && from < to; share += Clock.RealDelta / seconds)
        {
            ShowPoints(float.Lerp(from, to, Ease.InOut(share)));
            yield return Wait.Frame;
        }
        ladder.currentRewardAni = ladder.currentRewardAni with { Z = to };
        ShowPoints(to);
    }

    /// <summary>A step is reached: from now on it can be claimed.</summary>
    Steps changeState(int step)
    {
        AudioPlayer.Found?.PlaySound("Get_reward_sfx");
        ladder.currentRewardAni = ladder.currentRewardAni with { Y = step + 1 };
        show(step, StateOf(step));
        return stepOf(step).Beat(.08f, PulseSeconds);
    }

    void chan_Refresh()
    {
        for (var step = 0; step < ladder.RewardsScore.Count; step++)
        {
            stepOf(step).LocalScale = Vector3.One;
            show(step, StateOf(step));
        }
        ShowPoints(ladder.currentRewardAni.Z);
    }

    void ShowPoints(float points)
    {
        var needs = ladder.RewardsScore;
        var next = needs.FindIndex(need => need > points);
        showPoints(points, needs[next < 0 ? ^1 : next]);
    }

    /// <summary>As the player has seen it.</summary>
    public RewardState StateOf(int step) =>
        ladder.IsClaimed(step) ? RewardState.Taken
        : step < (int)ladder.currentRewardAni.Y ? RewardState.Ready
        : step == (int)ladder.currentRewardAni.Y ? RewardState.Coming
        : RewardState.Locked;

    /// <summary>Its button was pressed, or its cheer is over.</summary>
    public void Claim(int step)
    {
        if (StateOf(step) != RewardState.Ready)
            return;
        if (claim(step) is not [] and var paid)
        {
            AudioPlayer.Found?.PlaySound("Get_reward_sfx");
            purse.Collect(stepOf(step).Position, paid);
        }
        show(step, StateOf(step));
    }

    int getcurrentPayed() => Enumerable.Range(0, ladder.RewardsScore.Count).FirstOrDefault(step => !ladder.IsClaimed(step));
}
