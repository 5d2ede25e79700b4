namespace Laneway;

/// <summary>The way to the wheel, with a dot when it turns for nothing.</summary>
public sealed class LotteryHelper : Component
{
    public required Sprite tip;

    /// <summary>Frames between two looks.</summary>
    public int interval = 30;
    int frame;

    protected override void TurnedOn() => Look();

    protected override void Step()
    {
        if (++frame > interval)
            Look();
    }

    void Look()
    {
        frame = 0;
        tip.Enabled = PlayerInfo.Instance.CheckIfLotteryCanFree();
    }

    /// <summary>A small wheel on a button.</summary>
    public static Node Button(out HitBox box, Vector3 at)
    {
        var wheel = new Node("Content", new(0, 4, 0)) { Kit.Box("wheel", default, new(80)), Kit.Icon("star", new(0, 1, 0), 26) };
        return Kit.Pressable(out box, "Wheel", "square", "sky", at, new(104), wheel);
    }

    /// <summary>The button of the menu.</summary>
    public static Node Build(Vector3 at)
    {
        var dot = Kit.Box(out var tip, "badge", new(44, 42, 0), new(30));
        return Button(out _, at)
            .With(dot)
            .With(new LotteryHelper { tip = tip })
            .With(
                new MyAniButton { screenChangeType = UIButtonChangeScreen.ScreenChangeType.PushPopup, ScreenNameToOpen = "LotteryPopup" });
    }
}
