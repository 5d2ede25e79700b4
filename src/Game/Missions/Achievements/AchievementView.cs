/*
 * Sums up the paid tiers of all achievements in three medal counters and one bar. Build creates
 * the nodes and stores the labels, stars and bar in the view; Show reads the player's state afresh
 * and writes it into them, so it must be called again after a claim.
 */
namespace Laneway;

/// <summary>The player's medals: one for each tier, and how many achievements have brought him so far.</summary>
public sealed class AchievementView : Component
{
    static readonly string[] tones = ["orange", "steel", "sun"];
    static readonly Vector4 unlit = new(0, 1, 1, .6f);
    readonly Label[] counts = new Label[tones.Length];
    readonly Sprite[] stars = new Sprite[tones.Length];
    Label total = null!;
    Bar bar = null!;

    public void Show()
    {
        const int all = Achievements.NUMBER_OF_ACHIEVEMENTS;
        var paid = Enumerable.Range(0, all).Select(PlayerInfo.Instance.GetCurrentAchievementIndex).ToArray();
        for (var tier = 0; tier < tones.Length; tier++)
        {
            // An achievement counts for every tier it has passed: with 3, 1 and 0 tiers paid, the
            // counts are 2, 1 and 1.
            var count = paid.Count(reached => reached > tier);
            counts[tier].Text = count.Grouped();
            stars[tier].Color = count > 0 ? Vector4.One : unlit;
        }
        // The whole is 20 * 3 = 60 tiers, so 15 paid ones fill a quarter. The cast prevents
        // whole-number division.
        bar.Value = (float)paid.Sum() / (all * Achievements.Tiers);
        total.Text = $"{paid.Sum().Grouped()} / {(all * Achievements.Tiers).Grouped()}";
    }

    /// <summary>As wide as the bar.</summary>
    public static Node Build(out AchievementView view, Vector3 at)
    {
        // Created before the nodes, because the out arguments below write straight into its
        // fields.
        view = new();
        var node = new Node("Medals", at)
        {
            Kit.Text(LanguageKey.UI_POPUP_ACHIEVEMENT_TITLE, new(0, 118, 0), 36, room: 340),
            Kit.Bar(out view.bar, "sun", new(0, -108, 0), new(340, 46))
                .With(Kit.Text(out view.total, default, 30, TextStyle.Loud with { Outline = .26f, Drop = 0 }, 316)),
        };
        // Subtracting 1 centres the three discs, at X -116, 0 and 116.
        for (var i = 0; i < tones.Length; i++)
            node.Add(Kit.Box("disc/" + tones[i], new((i - 1) * 116, 34, 0), new(104))
                .With(
                    [Kit.Icon(out view.stars[i], "star", new(0, 2, 0), 80), Kit.Text(out view.counts[i], new(0, -64, 0), 42, room: 100)]));
        return node.With(view);
    }
}
