/*
 * Show puts up the count without the newest find and sends an icon flying; when it arrives, Land
 * sets the full count and Bounce hides the parent after a moment. A new find or landing stops a
 * running Bounce, which would otherwise hide the number too early.
 */
namespace Laneway;

/// <summary>What was found for a campaign flies to its number, which shows for a moment.</summary>
public sealed class CampaignFindHelper : Component
{
    const float Seconds = 1.2f;

    public required Node parent;
    public required Sprite icon;
    public required Label number;

    public void Hide()
    {
        StopRoutines();
        parent.Active = false;
    }

    public void Show()
    {
        // Without an active pack there is nothing to count, and what shows stays as it is.
        if (CollectUpgradeManager.Instance.GetActiveRolePack() is not { } pack)
            return;
        StopRoutines();
        parent.Active = true;
        icon.Name = RewardIcons.GetIconByRewardType(RewardType.collect);
        // A stopped beat may have left the icon at another size.
        icon.Node.LocalScale = Vector3.One;
        var found = CollectUpgradeManager.Instance[pack.title];
        // With 5 found it shows 4 until the icon lands.
        number.Text = (found - 1).Grouped();
        FlyUIControl.Instance.FlyIcon(icon.Name, CollectUpgradeManager.Instance.flyStart, icon.Node.Position, () => Land(found));
    }

    /// <summary>Each that lands brings the newest number.</summary>
    void Land(int found)
    {
        // Hidden while the icon flew, it stays hidden.
        if (!parent.ActiveInTree)
            return;
        StopRoutines();
        number.Text = found.Grouped();
        StartRoutine(Bounce());
    }

    Steps Bounce()
    {
        yield return Wait.For(icon.Node.Beat(.4f));
        yield return Wait.Seconds(Seconds);
        parent.Active = false;
    }

    public static Node Build(out CampaignFindHelper helper)
    {
        var pill = Kit.Box(out var back, "pill", default, new(170, 64));
        back.Color = Tint.Of(0x14295A, .6f);
        var show = new Node("Show", active: false)
        {
            pill,
            Kit.Icon(out var icon, "gift", new(-52, 2, 0), 76),
            Kit.Text(out var number, new(34, 0, 0), 40, TextStyle.Gold, 100),
        };
        helper = new() { parent = show, icon = icon, number = number };
        return new("Found", Canvas.At(610, 430, Side.TopRight)) { helper, show };
    }
}
