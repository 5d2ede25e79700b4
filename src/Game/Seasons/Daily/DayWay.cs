namespace Laneway;

/// <summary>One way through the day: what is reached, the rewards, and the bar that leads from one to the next.</summary>
public sealed class DayWay : Component
{
    public const float Height = 274;
    const float Width = 616;
    RewardTile[] tiles = [];
    HitBox[] boxes = [];
    Label reached = null!;
    Label note = null!;
    Bar? bar;

    /// <summary>The player's face runs along the bar.</summary>
    Node runner = null!;

    /// <summary>What stands on the bar.</summary>
    public Node? Track { get; private set; }

    /// <summary>Who taps a reward that is reached takes it: Enter does, too, and arrows lead to what takes a cheer.</summary>
    public bool IsForClaims { private get; set; }

    /// <summary>Off where the number stands elsewhere.</summary>
    public bool HasNumber { set => reached.Enabled = value; }

    /// <summary>A few words in place of the bar.</summary>
    public string Note { set => note.Text = value; }

    public RewardTile this[int step] => tiles[step];

    /// <param name="isForVideo">It takes a cheer.</param>
    public void Show(int step, string need, RewardState state, bool isForVideo, (RewardType Type, int Amount)[] rewards)
    {
        tiles[step].Show(RewardIcons.WithAmounts(rewards), state, need);
        tiles[step].IsForCheer = isForVideo && state != RewardState.Taken;
        boxes[step].Lead = !IsForClaims || state != RewardState.Ready ? -1 : isForVideo ? 1 : 2;
    }

    /// <param name="needs">What each reward takes, the lowest first. On the bar all of them are equally far from one another.</param>
    public void Move(float value, IReadOnlyList<float> needs)
    {
        reached.Text = ((int)value).Grouped();
        var next = 0;
        var before = 0f;
        while (next < needs.Count && needs[next] <= value)
            before = needs[next++];
        var together = 0;
        while (next + together < needs.Count && needs[next + together] == needs[next])
            together++;
        bar!.Value = (next + (together > 0 ? together * (value - before) / (needs[next] - before) : 0)) / needs.Count;
        runner.LocalPosition = new((bar.Value - .5f) * (Width - 40), -96, 0);
    }

    /// <param name="tap">Hears which reward was tapped.</param>
    public static Node Build(out DayWay way, LanguageKey title, string icon, int steps, bool hasBar, Vector3 at, Action<int> tap)
    {
        way = new() { tiles = new RewardTile[steps], boxes = new HitBox[steps] };
        var root = new Node(title.ToString(), at)
        {
            Kit.Box("well", new(0, 10, 0), new(628, Height)),
            Kit.Icon(icon, new(-276, 108, 0), 48),
            Kit.Text(title, new(-244, 108, 0), 30, TextStyle.Dark, 250, align: 0),
            Kit.Text(out way.reached, new(294, 108, 0), 34, TextStyle.Dark, 270, align: 1),
            Kit.Text(out way.note, new(0, -96, 0), 26, TextStyle.Dark, 590),
            way,
        };
        if (hasBar)
            root.Add([
                way.Track = Kit.Bar(out way.bar, "sun", new(0, -96, 0), new(Width - 14, 22)),
                way.runner = OwnFace.Build(default, 42),
            ]);
        var room = Width / steps;
        for (var i = 0; i < steps; i++)
        {
            var step = i;
            var place = new Vector3((i + .5f) * room - Width / 2, 6, 0);
            var size = new Vector2(Math.Min(room - 6, 140), 146);
            root.Add(RewardTile.Build(out way.tiles[i], place, size, hasCaption: true)
                .With(way.boxes[i] = new() { Click = _ => tap(step), Lead = -1, InRow = true }));
        }
        return root;
    }
}
