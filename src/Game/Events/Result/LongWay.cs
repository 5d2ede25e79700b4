namespace Laneway;

/// <summary>The whole way of the marathon, with as much room for each of its steps; the player walks on as far as the run has brought him.</summary>
public sealed class LongWay(Bar bar, Node runner, float from) : Component
{
    const float Width = 380;
    const float Pause = 1;
    const float Seconds = 1.2f;

    static MarathonChallengeDatas Marathon => MarathonChallengeDatas.Instance;

    protected override void Wake() => Show(from);

    protected override void FirstStep() => StartRoutine(Walk());

    Steps Walk()
    {
        yield return Wait.RealSeconds(Pause);
        yield return Wait.For(myTween.RealtimeTo(Seconds, from, ShareOf(MarathonChallengeDatas.TotalScore), Show));
    }

    void Show(float share)
    {
        bar.Value = share;
        runner.LocalPosition = new(PlaceOf(share), 40, 0);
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
        var way = Kit.Bar(out var bar, "sun", new(-76, -30, 0), new(Width, 40));
        var runner = EventEndings.Face((Characters.CharacterType)PlayerInfo.Instance.currentCharacter, default, 62);
        way.Add(Kit.Icon("hoverboard", new(PlaceOf((MarathonChallengeDatas.BoardStep + 1f) / MarathonChallengeDatas.Steps), 0, 0), 58));
        if (Marathon.Prizes is { } prizes)
            way.Add(EventEndings.Face(prizes.runner, new(Width / 2 + 26, 14, 0), 84));
        way.Add(runner);
        return new Node("LongWay", at) { way, new LongWay(bar, runner, ShareOf(before)) };
    }
}
