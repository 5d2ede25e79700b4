namespace Laneway;

/// <summary>The upper part of an event's page: who runs and for what, the points so far, and the way to the next target.</summary>
public sealed class EventHero : Component
{
    public const float Height = 384;
    const float BarWidth = 340;
    static readonly Vector3 middle = new(146, -112, 0);

    /// <summary>Stands beside the points.</summary>
    public Node Stage { get; } = new("Stage");
    public Countdown Time = null!;

    /// <summary>Explains how the event goes.</summary>
    public HitBox Help = null!;
    public FriendsHeadSliderUpController Friends = null!;
    Label part = null!;
    Label points = null!;
    Label target = null!;
    Bar way = null!;
    Node self = null!;
    Node race = null!;
    int shown = -1;

    /// <summary>The stage of the event, or what it is run for.</summary>
    public string Part { set => part.Text = value; }

    /// <summary>Off when it is over: the stage has more room then.</summary>
    public bool HasWay { set => race.Active = value; }

    /// <summary>The points that the player sees, and what he runs for next.</summary>
    public void Show(float score, float aim)
    {
        way.Value = score / aim;
        self.LocalPosition = new((Math.Clamp(score / aim, 0, 1) - .5f) * (BarWidth - 30), 44, 0);
        if ((int)score == shown)
            return;
        shown = (int)score;
        points.Text = shown.Grouped();
        target.Text = ((int)aim).Grouped();
    }

    protected override void TurnedOn() => shown = -1;

    /// <param name="view">Each event has a light of its own.</param>
    public static Node Build(out EventHero hero, string view)
    {
        hero = new();
        hero.self = OwnFace.Build(default, 52);
        var bar = Kit.Bar(out hero.way, "sun", middle, new(BarWidth, 42))
            .With(Kit.Text(out hero.target, new(BarWidth / 2 - 16, 0, 0), 28, TextStyle.Loud with { Drop = 0 }, 150, align: 1));
        return new Node("Hero")
        {
            Kit.Box("view/" + view, default, new(672, Height)),
            hero.Stage,
            Countdown.Build(out hero.Time, new(146, 88, 0), 210),
            (hero.race = new("Race")
            {
                Kit.Text(out hero.part, new(146, 144, 0), 40, room: 336),
                Kit.Text(out hero.points, new(146, 18, 0), 62, TextStyle.Gold, 350),
                new Node("Friends", middle + new Vector3(0, 38, 0)) { (hero.Friends = new(-BarWidth / 2, BarWidth / 2)) },
                bar.With(hero.self),
            }),
            Kit.Square(out hero.Help, "Help", "sky", "info", new(-292, 148, 0), 60).NotForEnter(),
            hero,
        };
    }
}
