/*
 * Pairs a sprite with a count below it; Build makes both and hands out the component, and only
 * then can Show replace the icon and write the grouped number.
 */
namespace Laneway;

/// <summary>A prize as the wheel shows it.</summary>
public sealed class RewardUI : Component
{
    Sprite icon = null!;
    Label count = null!;

    public void Show(WheelReward reward)
    {
        icon.Name = reward.icon;
        count.Text = reward.count.Grouped();
    }

    public static Node Build(out RewardUI prize, Vector3 at)
    {
        prize = new();
        return new Node("Prize", at)
        {
            Kit.Icon(out prize.icon, "coin", new(0, 14, 0), 82), Kit.Text(out prize.count, new(0, -36, 0), 32, room: 110),
        }
            .With(prize);
    }
}
