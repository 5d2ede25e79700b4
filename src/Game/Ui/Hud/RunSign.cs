namespace Laneway;

/// <summary>A sign beside the run that says whom or what it aims at, and how many points are missing.</summary>
public abstract class RunSign : Component
{
    protected const float Width = 300;

    public Panel panel = null!;
    public Label points = null!;
    public Label scoreType = null!;
    public Sprite headsprite = null!;

    /// <summary>Covers the drawn face of who has a picture of himself.</summary>
    public readonly Picture head = new() { Size = new(48) };
    int shown = -1;

    protected override void TurnedOn()
    {
        Game.Instance.OnGameStarted += NewGame;
        // the pause has hidden it and ended its climb
        if (!Game.Instance.isPaused || panel.Alpha <= 0)
            return;
        panel.Alpha = 0;
        StartRoutine(Climb());
    }

    protected override void TurnedOff() => Game.Found?.OnGameStarted -= NewGame;

    /// <summary>A run begins.</summary>
    public abstract void NewGame();

    /// <summary>From one aim to the next.</summary>
    protected abstract Steps Climb();

    protected void ShowGap(int gap)
    {
        if (shown == gap)
            return;
        shown = gap;
        points.Text = gap.Grouped();
    }

    /// <summary>Whoever comes back from a pause finds it at its place: the run stands still until he has counted down.</summary>
    protected Steps Move(Vector3 from, Vector3 to, float duration, bool isLeaving = false)
    {
        for (var share = 0f; share < 1 && !Game.Instance.isPaused; share += Clock.Delta / duration)
        {
            Node.LocalPosition = Vector3.Lerp(from, to, Ease.Out(share));
            panel.Alpha = isLeaving ? 1 - share : 1;
            yield return Wait.Frame;
        }
        Node.LocalPosition = to;
        panel.Alpha = isLeaving ? 0 : 1;
    }

    /// <param name="tone">Of the square behind the face.</param>
    protected Node Build(string tone)
    {
        panel = new() { Alpha = 0 };
        var face = 29 - Width / 2;
        var text = 67 - Width / 2;
        var room = Width - 84;
        var pill = Kit.Box(out var back, "pill", default, new(Width, 68));
        back.Color = Tint.Of(0x14295A, .6f);
        return new("Sign")
        {
            panel,
            pill,
            Kit.Box("square/" + tone, new(face, 0, 0), new(60)),
            Kit.Box(out headsprite, "", new(face, 3, 0), new(48)),
            new Node("Picture", new(face, 3, 0)) { head },
            Kit.Text(out scoreType, new(text, 14, 0), 26, room: room, align: 0),
            Kit.Text(out points, new(text, -15, 0), 26, TextStyle.Gold, room, align: 0),
            this,
        };
    }
}
