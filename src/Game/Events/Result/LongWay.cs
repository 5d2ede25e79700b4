namespace Laneway;

/// <summary>
/// What the marathon's next prize still takes, and below it the whole way, with as much room for each of its steps: its prizes stand above,
/// and the player walks on below as far as the run has brought him.
/// </summary>
public sealed class LongWay(Bar bar, Node player, float from) : Component
{
    const float Width = 540;
    const float Pause = 1;
    const float Seconds = 1.2f;

    static MarathonChallengeDatas Marathon => MarathonChallengeDatas.Instance;

    protected override void Wake() => Show(from);

    protected override void FirstStep() => StartRoutine(Walk());

    /// <summary>Who leaves meanwhile finds him where the run has brought him.</summary>
    protected override void TurnedOff() => Show(ShareOf(MarathonChallengeDatas.TotalScore));

    Steps Walk()
    {
        yield return Wait.RealSeconds(Pause);
        yield return Wait.For(myTween.RealtimeTo(Seconds, from, ShareOf(MarathonChallengeDatas.TotalScore), Show));
    }

    void Show(float share)
    {
        bar.Value = share;
        player.LocalPosition = new(PlaceOf(share), -26, 0);
    }

    /// <summary>The points that are missing to the board, later to the runner.</summary>
    static string Next()
    {
        var needs = Marathon.Ladder.RewardsScore;
        var points = MarathonChallengeDatas.TotalScore;
        var prize = points < needs[MarathonChallengeDatas.BoardStep] ? MarathonChallengeDatas.BoardStep : MarathonChallengeDatas.RunnerStep;
        return points < needs[prize]
            ? Strings.Fill(
                LanguageKey.DAILY_CHALLENGE_BEAT, ((int)needs[prize] - points).Grouped(),
                MarathonChallengePopup.Text(prize).Rewards[0].Amount)
            : Strings.Get(LanguageKey.BP_ALL_FINISHDE);
    }

    static float PlaceOf(float share) => (share - .5f) * Width;

    static float ShareOf(float points)
    {
        var needs = Marathon.Ladder.RewardsScore;
        var step = needs.FindIndex(need => need > points);
        if (step < 0)
            return 1;
        var last = step == 0 ? 0 : needs[step - 1];
        return (step + (points - last) / (needs[step] - last)) / needs.Count;
    }

    /// <param name="before">The points without those of the run.</param>
    public static Node Build(int before, Vector3 at)
    {
        var next = Kit.Text(out var text, new(-276, 40, 0), 28, room: 360, align: 0);
        text.Text = Next();
        var way = Kit.Bar(out var bar, "sun", new(0, -12, 0), new(Width, 32));
        var player = OwnFace.Build(default, 46);
        var board = Kit.Icon("hoverboard", new(PlaceOf((MarathonChallengeDatas.BoardStep + 1f) / MarathonChallengeDatas.Steps), 44, 0), 64);
        if (MarathonChallengeDatas.TotalScore >= Marathon.Ladder.RewardsScore[MarathonChallengeDatas.BoardStep])
            board.Add(Kit.Icon("tick", new(10, -8, 0), 38));
        way.Add(board);
        if (Marathon.Prizes is { } prizes)
            way.Add(EventEndings.Face(prizes.runner, new(Width / 2 - 8, 46, 0), 64));
        way.Add(player);
        return new Node("LongWay", at) { next, way, new LongWay(bar, player, ShareOf(before)) };
    }
}
