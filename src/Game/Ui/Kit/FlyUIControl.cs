namespace Laneway;

/// <summary>Icons of a reward fly to the counter that they add to. Places are in half heights of the picture.</summary>
public sealed class FlyUIControl : Component
{
    const int Most = 10;
    const float Size = 64;

    /// <summary>Made when the first tokens fly.</summary>
    Fly? tokens;

    /// <summary>Parked between flights.</summary>
    readonly Stack<Sprite> free = [];
    readonly Particles[] trails = Flights.Trails();

    protected override void Wake()
    {
        foreach (var trail in trails)
            Node.Add(new Node("Trail") { trail });
    }

    /// <summary>One after another on a straight way; the last one lands when the time is over.</summary>
    /// <param name="rotate">Degrees by which each turns on its way.</param>
    public void Fly_Normal(
        RewardType type, Vector3 beginpos, Vector3 targetpos, int num, float time, float rotate, Action? action = null) =>
        StartRoutine(Stream(RewardIcons.GetIconByRewardType(type), beginpos, targetpos, Math.Clamp(num, 1, Most), time, rotate, action));

    /// <summary>They burst out together and are drawn in one after another.</summary>
    public void FlyIconNew(RewardType type, Vector3 startPos, Vector3 targetpos, int num, Action? callBack = null)
    {
        if (num <= 0)
            callBack?.Invoke();
        for (var i = 0; i < Math.Min(num, Most); i++)
            StartRoutine(Burst(
                Take(RewardIcons.GetIconByRewardType(type), startPos), targetpos, i * .05f, TrailOf(type),
                i == Math.Min(num, Most) - 1 ? callBack : null));
    }

    /// <summary>A single icon by its sprite, with a run of bells.</summary>
    public void FlyIcon(string sprite, Vector3 from, Vector3 to, Action? done = null)
    {
        AudioPlayer.Found?.PlaySound("UI_exp_fly", restart: true);
        StartRoutine(Stream(sprite, from, to, 1, .6f, 0, done));
    }

    /// <summary>A flock of the season's tokens.</summary>
    public void FlyTokens(Vector3 from, Node to, Action? arrived = null)
    {
        if (tokens is null)
            Node.Add([Flights.Tokens(out tokens), Flights.End(out tokens.end)]);
        tokens.target = to;
        tokens.end!.Node.Position = to.Position;
        tokens.Leave(from, arrived);
    }

    Steps Stream(string sprite, Vector3 from, Vector3 to, int count, float time, float turn, Action? done)
    {
        var end = Clock.RealNow + time;
        var flight = time * 2 / 3;
        for (var i = 0; i < count; i++)
        {
            StartRoutine(Fly(Take(sprite, from), from, to, flight, turn));
            if (i < count - 1)
                yield return Wait.RealSeconds((time - flight) / (count - 1));
        }
        yield return Wait.Until(() => Clock.RealNow > end);
        done?.Invoke();
    }

    Steps Fly(Sprite icon, Vector3 from, Vector3 to, float time, float turn)
    {
        for (var t = 0f; t < 1; t += Clock.RealDelta / time)
        {
            icon.Node.Position = Vector3.Lerp(from, to, t);
            icon.Node.LocalRotation = Angles.ToQuaternion(new(0, 0, turn * t));
            icon.Alpha = Math.Min((1 - t) * 10, 1);
            yield return Wait.Frame;
        }
        Park(icon);
    }

    Particles TrailOf(RewardType type) =>
        trails[type switch { RewardType.coins or RewardType.daibi => 0, RewardType.keys => 1, _ => 2 }];

    static void Sparkle(Particles trail, Vector3 at, int sparks)
    {
        trail.Node.Position = at;
        trail.Emit(sparks);
    }

    Steps Burst(Sprite icon, Vector3 to, float wait, Particles trail, Action? done)
    {
        var from = icon.Node.Position;
        var aside = from + new Vector3(World.Random.NextSingle() - .5f, World.Random.NextSingle() - .5f, 0) * .1f;
        for (var t = 0f; t < 1; t += Clock.RealDelta / .3f)
        {
            icon.Node.Position = Vector3.Lerp(from, aside, Ease.Out(t));
            yield return Wait.Frame;
        }
        yield return Wait.RealSeconds(wait);
        for (var t = 0f; t < 1; t += Clock.RealDelta / .5f)
        {
            icon.Node.Position = Vector3.Lerp(aside, to, Ease.In(t));
            if (Clock.Frame % 4 == 0)
                Sparkle(trail, icon.Node.Position, 1);
            yield return Wait.Frame;
        }
        Sparkle(trail, to, 8);
        Park(icon);
        done?.Invoke();
    }

    Sprite Take(string sprite, Vector3 at)
    {
        if (!free.TryPop(out var icon))
            Node.Add(new Node("Icon") { (icon = new() { Size = new(Size) }), Kit.Text(out _, new(16, -18, 0), 26, TextStyle.Gold) });
        icon.Name = sprite;
        icon.Alpha = 1;
        icon.Node.GetBelow<Label>(hidden: true)!.Text = RewardIcons.BonusOf(sprite);
        icon.Node.Position = at;
        icon.Node.Active = true;
        return icon;
    }

    void Park(Sprite icon)
    {
        icon.Node.Active = false;
        free.Push(icon);
    }
}
