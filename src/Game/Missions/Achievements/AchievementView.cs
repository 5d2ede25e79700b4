namespace Laneway;

/// <summary>The player with his medals: one for each tier, and how many achievements have brought him so far.</summary>
public sealed class AchievementView : Component
{
    public const float Height = 320;
    static readonly string[] tones = ["orange", "steel", "sun"];
    static readonly Vector4 unlit = new(0, 1, 1, .6f);
    readonly Label[] counts = new Label[tones.Length];
    readonly Sprite[] stars = new Sprite[tones.Length];
    readonly Node stand = new("Runner", new(-190, -110, 0));
    Label total = null!;
    Bar bar = null!;

    public void Show()
    {
        const int all = Achievements.NUMBER_OF_ACHIEVEMENTS;
        var paid = Enumerable.Range(0, all).Select(PlayerInfo.Instance.GetCurrentAchievementIndex).ToArray();
        for (var tier = 0; tier < tones.Length; tier++)
        {
            var count = paid.Count(reached => reached > tier);
            counts[tier].Text = count.Grouped();
            stars[tier].Color = count > 0 ? Vector4.One : unlit;
        }
        bar.Value = (float)paid.Sum() / (all * Achievements.Tiers);
        total.Text = $"{paid.Sum().Grouped()} / {(all * Achievements.Tiers).Grouped()}";
    }

    protected override void TurnedOn() => stand.Put(Kit.Player(21, "proud"));

    public static Node Build(out AchievementView view)
    {
        view = new();
        var node = new Node("Medals")
        {
            Kit.Box("view/dusk", default, new(672, Height)),
            Kit.Box("podium/orange", new(-190, -116, 0), new(240, 76)),
            view.stand,
            Kit.Bar(out view.bar, "sun", new(146, -92, 0), new(340, 46))
                .With(Kit.Text(out view.total, default, 30, TextStyle.Loud with { Outline = .26f, Drop = 0 }, 316)),
        };
        for (var i = 0; i < tones.Length; i++)
            node.Add(Kit.Box("disc/" + tones[i], new(30 + i * 116, 56, 0), new(104))
                .With(
                    [Kit.Icon(out view.stars[i], "star", new(0, 2, 0), 80), Kit.Text(out view.counts[i], new(0, -64, 0), 42, room: 100)]));
        return node.With(view);
    }
}
