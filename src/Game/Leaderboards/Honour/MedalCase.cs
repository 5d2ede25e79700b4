namespace Laneway;

/// <summary>The medals that seasons of honour have brought, on the player's card.</summary>
public sealed class MedalCase : Component
{
    static readonly string[] tones = ["sun", "steel", "orange"];
    const float Away = 88;
    readonly Label[] counts = new Label[tones.Length];

    /// <summary>Those that he does not have leave no gap.</summary>
    protected override void TurnedOn()
    {
        var won = PlayerInfo.Instance.TopRunData;
        int[] medals = [won.hasGoldMedal, won.hasSliverMedal, won.hasBronzeMedal];
        var place = 0;
        for (var i = 0; i < counts.Length; i++)
        {
            var medal = counts[i].Node.Parent!.Parent!;
            medal.Active = medals[i] > 0;
            counts[i].Text = medals[i].Grouped();
            medal.LocalPosition = new(0, medals[i] > 0 ? -Away * place++ : 0, 0);
        }
    }

    /// <param name="top">The middle of the first.</param>
    public static Node Build(Vector3 top)
    {
        var medals = new MedalCase();
        var node = new Node("Medals", top);
        for (var i = 0; i < tones.Length; i++)
            node.Add(Kit.Box("disc/" + tones[i], default, new(76))
                .With([Kit.Icon("medal", new(0, 2, 0), 62), Kit.Pill(out medals.counts[i], new(22, -28, 0), 44, 22)]));
        return node.With(medals);
    }
}
