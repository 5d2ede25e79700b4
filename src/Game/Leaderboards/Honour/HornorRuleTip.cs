namespace Laneway;

/// <summary>Says in one look what each level of honour takes; any touch closes it.</summary>
public sealed class HornorRuleTip : Component
{
    static readonly Vector2 size = new(560, 400);
    readonly ScaleTweener tween = new(.16f, .4f);
    readonly Label[] levels = new Label[4];
    readonly Label[] scores = new Label[4];

    public void Fill()
    {
        var bands = HornorScore.Instance.topreward;
        if (bands.Count < levels.Length + 1)
            return;
        for (var i = 0; i < levels.Length; i++)
        {
            levels[i].Text = Honours.NameOf(i + 2);
            scores[i].Text = Strings.Fill(LanguageKey.RANK_HORNOR_SCORE, bands[i + 1].min.Grouped());
        }
        Node.Active = true;
        tween.Forward();
    }

    public void Close() => tween.Reverse(() => Node.Active = false);

    protected override void Step()
    {
        if (World.Pointer.WentDown)
            Close();
    }

    public static Node Build(out HornorRuleTip tip, Vector3 at)
    {
        tip = new();
        var node = new Node("Rules", at)
        {
            new Panel { Depth = 4 },
            tip,
            tip.tween,
            Kit.Box("bubble", default, size),
            Kit.Text(LanguageKey.UI_LAB_RANK_CAPITAL, new(0, 156, 0), 34, TextStyle.Dark, size.X - 60),
            Kit.Text(LanguageKey.RANK_RULE_LAB, new(0, 106, 0), 25, TextStyle.Soft, size.X - 60, 2),
        };
        for (var i = 0; i < tip.levels.Length; i++)
        {
            var y = 44 - i * 62;
            node.With([
                Kit.Box(Honours.DiscOf(i + 2), new(-230, y, 0), new(54)).With(Kit.Box(Honours.IconOf(i + 2), default, new(42))),
                Kit.Text(out tip.levels[i], new(-188, y, 0), 28, TextStyle.Dark, 150, align: 0),
                Kit.Text(out tip.scores[i], new(250, y, 0), 25, TextStyle.Soft, 270, align: 1),
            ]);
        }
        node.Active = false;
        return node;
    }
}
