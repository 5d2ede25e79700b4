namespace Laneway;

/// <summary>
/// How a run in an event ends, each in its own way: with a rest, with the next of the team, or with a look at the whole way.
/// </summary>
static class EventEndings
{
    const float FaceSize = 92;

    /// <summary>A chest may lie over its right end.</summary>
    static readonly Vector2 size = new(600, 142);

    /// <summary>The runner of the season is out of breath.</summary>
    public static Node Race() => Rest(GlobalInit.Instance.SuperRunCharReward, CrazyRunner.Instance.timeCoolDown.NextFreeDTime);

    /// <summary>One of the team rests, the next stands ready.</summary>
    public static Node Team()
    {
        var team = TeamWorkData.Instance;
        var last = team.LastSelectCharacter;
        var next = team.Next;
        return next == last
            ? Rest(last, team.ReadyAt(last))
            : Tray(
                Face(last, new(-240, 0, 0)),
                Until(team.ReadyAt(last), new(-106, 0, 0), 170),
                Kit.Icon("play", new(4, 2, 0), 44),
                Face(next, new(78, 0, 0)),
                team.IsReady(next)
                    ? Kit.Text(LanguageKey.EVENT_TEAMWORK_PREPARE_POPUP_COOLDOWN, new(132, 0, 0), 32, room: 146, align: 0)
                    : Until(team.ReadyAt(next), new(212, -40, 0), 170));
    }

    static Node Rest(Characters.CharacterType who, DateTime end) =>
        Tray(
            Face(who, new(-196, 0, 0)),
            Kit.Text(LanguageKey.EVENT_CRAZY_RUNNER_PREPARE_POPUP_COOLDOWN, new(32, 30, 0), 38, room: 340),
            Until(end, new(32, -30, 0)));

    /// <summary>The runner comes nearer to the board and to who waits at the end.</summary>
    public static Node Marathon() => Tray(LongWay.Build(MarathonChallengeDatas.TotalScore - GameStats.Instance.score, default));

    static Node Tray(params ReadOnlySpan<Node> parts)
    {
        var tray = Kit.Box(out var ground, "tray", default, size);
        ground.Color = Tint.Of(0x14295A, .88f);
        return tray.With(parts);
    }

    static Node Until(DateTime end, Vector3 at, float width = 200)
    {
        var pill = Countdown.Build(out var time, at, width);
        time.End = end;
        return pill;
    }

    public static Node Face(Characters.CharacterType who, Vector3 at, float size = FaceSize) =>
        Kit.Box("square/grape", at, new(size)).With(Kit.Box("face/" + who, new(0, 3, 0), new(size - 10)));
}
