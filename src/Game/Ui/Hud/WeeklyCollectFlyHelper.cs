using System.Globalization;

namespace Laneway;

/// <summary>What was found on a weekend flies to its number; both collections of the week show for a moment.</summary>
public sealed class WeeklyCollectFlyHelper : Component
{
    const float FlightSeconds = .6f;
    const float Size = 4.8f;

    static readonly Quaternion tilt = Angles.ToQuaternion(new(-14, 20, 0));

    public required Node parent;
    public required Renderer icon1;
    public required Renderer icon2;
    public required Label Lab1;
    public required Label Lab2;
    public required Bar slider1;
    public required Bar slider2;

    /// <summary>Seen when enough of both things is found.</summary>
    public required Node Compeleted;
    public required Renderer fly;

    static GameStats Stats => GameStats.Instance;

    public void Hide()
    {
        StopRoutines();
        parent.Active = false;
    }

    public void Show()
    {
        StopRoutines();
        parent.Active = true;
        Compeleted.Active = false;
        fly.Node.Active = false;
        var first = (WeeklyPickup.weeklyCollectId - 1) / 2 * 2 + 1;
        Load(icon1, first);
        Load(icon2, first + 1);
        Load(fly, WeeklyPickup.weeklyCollectId);
        FreshUI(before: true);
        StartRoutine(Fly());
    }

    void Load(Renderer icon, int item) =>
        World.LoadModel($"Models/Pickups/Weekly {item}", model => icon.Model = model);

    Steps Fly()
    {
        var from = CollectUpgradeManager.Instance.flyStart;
        var to = (WeeklyPickup.IsFirstCollect ? icon1 : icon2).Node.Position;
        fly.Node.Position = from;
        fly.Node.Active = true;
        for (var share = 0f; share < 1; share += Clock.Delta / FlightSeconds)
        {
            fly.Node.Position = new(float.Lerp(from.X, to.X, Ease.In(share)), float.Lerp(from.Y, to.Y, share), 0);
            yield return Wait.Frame;
        }
        fly.Node.Active = false;
        FreshUI(before: false);
        Compeleted.Active = Stats.WeeklyCollectTaskAllCompeleted;
        if (Compeleted.Active)
            UISliderInController.Instance.OnDailyChallengeCompleted(Strings.Get(LanguageKey.WEEKLY_COMPLETED));
        yield return Wait.Seconds(1);
        parent.Active = false;
    }

    /// <param name="before">As if the last find had not arrived yet.</param>
    void FreshUI(bool before)
    {
        var first = before && WeeklyPickup.IsFirstCollect ? 1 : 0;
        var second = before && !WeeklyPickup.IsFirstCollect ? 1 : 0;
        Fill(Lab1, slider1, Stats.WeeklyCollectNum1 - first, Stats.WeeklyCollectTaskMaxNum1);
        Fill(Lab2, slider2, Stats.WeeklyCollectNum2 - second, Stats.WeeklyCollectTaskMaxNum2);
    }

    static void Fill(Label label, Bar bar, int found, int all)
    {
        label.Text = string.Create(CultureInfo.InvariantCulture, $"{found} / {all}");
        bar.Value = (float)found / all;
    }

    public static Node Build(out WeeklyCollectFlyHelper helper)
    {
        var plate = Kit.Box(out var back, "tray", default, new(216, 128));
        back.Color = Tint.Of(0x14295A, .6f);
        var tick = Kit.Icon("tick", new(-108, 48, 0), 56);
        var flying = Find(out var fly, default);
        var show = new Node("Show", active: false)
        {
            plate,
            Row(30, out var icon1, out var slider1, out var label1),
            Row(-30, out var icon2, out var slider2, out var label2),
            tick,
            flying,
        };
        helper = new()
        {
            parent = show, icon1 = icon1, icon2 = icon2, Lab1 = label1, Lab2 = label2, slider1 = slider1, slider2 = slider2,
            Compeleted = tick, fly = fly,
        };
        return new("WeeklyCollected", Canvas.At(590, 530, Side.TopRight)) { helper, show };
    }

    static Node Row(float height, out Renderer icon, out Bar bar, out Label label) =>
        new("Row", new(0, height, 0))
        {
            Find(out icon, new(-78, 0, 0)),
            Kit.Bar(out bar, "leaf", new(24, 0, 0), new(140, 32)).With(Kit.Text(out label, default, 22, room: 130)),
        };

    static Node Find(out Renderer model, Vector3 at) =>
        new Node("Find", at) { LocalScale = new(Size), LocalRotation = tilt }.With(model = new("Models/Pickups/Weekly 1"));
}
