namespace Laneway;

/// <summary>
/// The steps of an event on its page. What the last runs have added is counted up before the player's eyes, and a step can be claimed
/// when he has seen it being reached.
/// </summary>
/// <param name="steps">What the rows say, from the lowest on.</param>
/// <param name="claim">Pays a step once; gives what it has paid.</param>
public sealed class StepTrack(
    Func<ScoreLadder> ladderOf, EventHero hero, LadderRow[] rows, ScrollView view, CoinBoxSizer purse, Func<int, StepText> steps,
    Func<int, (RewardType, int)[]> claim)
    : Component
{
    const float CountSeconds = .8f;
    const float PulseSeconds = .4f;

    /// <summary>Rows that stay in sight above the one that counts.</summary>
    const int Above = 2;

    ScoreLadder ladder = null!;

    /// <summary>Steps were reached that cannot be claimed yet.</summary>
    bool isRewardComing;

    /// <summary>The player still watches how it goes on.</summary>
    public bool isinAni { get; private set; }

    protected override void Wake() => ladder = ladderOf();

    protected override void TurnedOff() => isinAni = isRewardComing = false;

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
        Refresh();
        isRewardComing = seen.X != seen.Y;
        isinAni = isRewardComing || seen.Z != ladder.Score;
        Reveal(isinAni ? (int)seen.Y : FirstUnclaimed());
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
            Reveal(step);
            yield return Wait.For(upSlider(Math.Max(needs[step], seen.Z), seconds));
            yield return Wait.For(changeState(step));
        }
        isRewardComing = false;
        yield return Wait.For(upSlider(ladder.Score, seconds));
        isinAni = false;
        Refresh();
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
        Show(step);
        var row = rows[step].Node;
        for (var time = 0f; time < PulseSeconds; time += Clock.RealDelta)
        {
            row.LocalScale = new(1 + .06f * MathF.Sin(MathF.PI * time / PulseSeconds));
            yield return Wait.Frame;
        }
        row.LocalScale = Vector3.One;
    }

    void Refresh()
    {
        for (var step = 0; step < rows.Length; step++)
        {
            rows[step].Node.LocalScale = Vector3.One;
            Show(step);
        }
        ShowPoints(ladder.currentRewardAni.Z);
    }

    void ShowPoints(float points)
    {
        var needs = ladder.RewardsScore;
        var next = needs.FindIndex(need => need > points);
        hero.Show(points, needs[next < 0 ? ^1 : next]);
    }

    void Show(int step)
    {
        var seen = (int)ladder.currentRewardAni.Y;
        var (aim, rewards) = steps(step);
        rows[step].Show(
            aim,
            ladder.IsClaimed(step) ? RewardState.Taken
                : step < seen ? RewardState.Ready
                : step == seen ? RewardState.Coming
                : RewardState.Locked,
            rewards);
    }

    /// <summary>Its button was pressed, or its cheer is over.</summary>
    public void Claim(int step)
    {
        if (step >= ladder.currentRewardAni.Y || ladder.IsClaimed(step))
            return;
        var paid = claim(step);
        AudioPlayer.Found?.PlaySound("Get_reward_sfx");
        purse.Collect(rows[step].Node.Position, paid);
        Show(step);
    }

    int FirstUnclaimed() => Enumerable.Range(0, rows.Length).FirstOrDefault(step => !ladder.IsClaimed(step));

    void Reveal(int step) => view.Place = Math.Clamp((float)(step - Above) / Math.Max(1, rows.Length - 2 * Above), 0, 1);
}
