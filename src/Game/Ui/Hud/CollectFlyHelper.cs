using System.Globalization;

namespace Laneway;

/// <summary>What was found for the season or a collection flies to its number, which shows for a moment.</summary>
public sealed class CollectFlyHelper : Component
{
    const float Seconds = 1.2f;

    public required Node parent;
    public required Sprite collectIcon;
    public required Label collectLabel;
    int count;

    public void Hide()
    {
        StopRoutines();
        parent.Active = false;
    }

    /// <param name="count">With the one that was just found.</param>
    public void Show(string icon, int count)
    {
        StopRoutines();
        parent.Active = true;
        (this.count, collectIcon.Name, collectIcon.Node.LocalScale) = (count, icon, Vector3.One);
        Count(count - 1);
        FlyUIControl.Instance.FlyIcon(collectIcon.Name, CollectUpgradeManager.Instance.flyStart, collectIcon.Node.Position, Land);
    }

    /// <summary>Each that lands brings the newest number.</summary>
    void Land()
    {
        if (!parent.ActiveInTree)
            return;
        StopRoutines();
        Count(count);
        StartRoutine(Bounce());
    }

    Steps Bounce()
    {
        yield return Wait.For(myTween.To(.25f, 1.4f, 1, size => collectIcon.Node.LocalScale = new(size)));
        yield return Wait.Seconds(Seconds);
        parent.Active = false;
    }

    void Count(int count) => collectLabel.Text = "x" + count.ToString(CultureInfo.InvariantCulture);

    public static Node Build(out CollectFlyHelper helper)
    {
        var pill = Kit.Box(out var back, "pill", default, new(170, 64));
        back.Color = Tint.Of(0x14295A, .6f);
        var show = new Node("Show", active: false)
        {
            pill,
            Kit.Icon(out var icon, "crown", new(-52, 2, 0), 76),
            Kit.Text(out var number, new(34, 0, 0), 40, TextStyle.Gold, 98),
        };
        helper = new() { parent = show, collectIcon = icon, collectLabel = number };
        return new("Collected", Canvas.At(610, 430, Side.TopRight)) { helper, show };
    }
}
