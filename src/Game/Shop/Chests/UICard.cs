namespace Laneway;

/// <summary>One thing that a chest may hold: how much of it, and how often.</summary>
public sealed class UICard : Component
{
    public static readonly Vector2 Size = new(136, 134);

    Sprite bg = null!;
    Sprite icon = null!;
    Label amount = null!;
    Label score = null!;
    Label chance = null!;

    /// <param name="showScore">With what the score booster adds.</param>
    public void Set(string background, string picture, int min, int max, bool showScore)
    {
        bg.Name = background;
        icon.Name = picture;
        amount.Text = min == max ? min.Grouped() : $"{min.Grouped()}-{max.Grouped()}";
        score.Enabled = showScore;
        score.Text = $"+{(int)PlayerInfo.Instance.GetPowerupDuration(PropType.scorebooster)}";
    }

    /// <param name="share">Of all such chests, from 0 to 1.</param>
    public void SetChance(float share) =>
        chance.Text = share >= .01f ? ((int)MathF.Round(100 * share)).Percent() : "< " + 1.Percent();

    public static Node Build(out UICard card, Vector3 at)
    {
        card = new();
        return Kit.Box(out card.bg, "day", at, Size).With(
        [
            Kit.Text(out card.chance, new(0, 50, 0), 22, TextStyle.Soft, Size.X - 14),
            Kit.Icon(out card.icon, "coin", new(0, 3, 0), 66),
            Kit.Text(out card.score, new(30, 20, 0), 24, room: 60),
            Kit.Text(out card.amount, new(0, -45, 0), 26, room: Size.X - 12),
        ]).With(card);
    }
}
