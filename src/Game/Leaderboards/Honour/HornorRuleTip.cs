/*
 * Lists in a bubble the lowest score for each of the levels 2 to 5. Build lays out four rows with
 * their fixed discs and icons, and Fill writes the names and scores from the current topreward
 * when the bubble opens. The champion and the last level are left out, as neither is reached by a
 * fixed score.
 */
namespace Laneway;

/// <summary>Says in one look what each level of honour takes.</summary>
public sealed class HornorRuleTip : Component
{
    static readonly Vector2 size = new(560, 400);
    readonly Label[] levels = new Label[4];
    readonly Label[] scores = new Label[4];
    Bubble tween = null!;

    public void Fill()
    {
        var bands = HornorScore.Instance.topreward;
        // The last row reads bands[4], so five bands are needed. The count is tested first, so
        // with fewer the bubble is not even opened.
        if (bands.Count < levels.Length + 1 || !tween.Open())
            return;
        for (var i = 0; i < levels.Length; i++)
        {
            // A level is one more than its index in bands: the first row shows level 2 from
            // bands[1], the last level 5 from bands[4].
            levels[i].Text = Honours.NameOf(i + 2);
            scores[i].Text = Strings.Fill(LanguageKey.RANK_HORNOR_SCORE, bands[i + 1].min.Grouped());
        }
    }

    public static Node Build(out HornorRuleTip tip, Vector3 at)
    {
        tip = new();
        var node = Bubble.Build(
            out tip.tween, out _, "Rules", at, size,
            Kit.Text(LanguageKey.UI_LAB_RANK_CAPITAL, new(0, 156, 0), 34, TextStyle.Dark, size.X - 60),
            Kit.Text(LanguageKey.RANK_RULE_LAB, new(0, 106, 0), 25, TextStyle.Soft, size.X - 60, 2));
        for (var i = 0; i < tip.levels.Length; i++)
        {
            // The rows lie at 44, -18, -80 and -142, within the lower edge at -200.
            var y = 44 - i * 62;
            node.With([
                Kit.Box(Honours.DiscOf(i + 2), new(-230, y, 0), new(54)).With(Kit.Box(Honours.IconOf(i + 2), default, new(42))),
                Kit.Text(out tip.levels[i], new(-188, y, 0), 28, TextStyle.Dark, 150, align: 0),
                Kit.Text(out tip.scores[i], new(250, y, 0), 25, TextStyle.Soft, 270, align: 1),
            ]);
        }
        return node.With(tip);
    }
}
