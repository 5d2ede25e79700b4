/*
 * Build creates three pairs of icon and label, and Show fills them from left to right, measuring
 * as it goes, then shifts the whole row to suit its alignment. Gains after the third are not
 * shown.
 */
namespace Laneway;

/// <summary>Up to three things that can be won, side by side.</summary>
public sealed class GainsRow : Component
{
    const int Most = 3;
    readonly Sprite[] icons = new Sprite[Most];
    readonly Label[] amounts = new Label[Most];
    int fontSize;
    float align;

    public void Show(IReadOnlyList<(RewardType Type, int Amount)> gains)
    {
        var gap = fontSize * .5f;
        var room = 0f;
        for (var i = 0; i < Most; i++)
        {
            var isThere = i < gains.Count;
            icons[i].Enabled = isThere;
            amounts[i].Enabled = isThere;
            if (!isThere)
                continue;
            icons[i].Name = RewardIcons.GetIconByRewardType(gains[i].Type);
            amounts[i].Text = gains[i].Amount.Grouped();
            icons[i].Node.LocalPosition = new(room + icons[i].Size.X / 2, 0, 0);
            amounts[i].Node.LocalPosition = new(room + icons[i].Size.X + 3, 0, 0);
            // The label's width counts, so its text has to be set before this.
            room += icons[i].Size.X + 3 + amounts[i].Layout.Size.X + gap;
        }
        // The last gap is no part of the width. If room ends at 152 with a gap of 10, align .5
        // moves all by 71 to the left. Hidden parts move too, but get a new place before they show
        // again.
        foreach (var part in icons.Concat<Widget>(amounts))
            part.Node.LocalPosition -= new Vector3((room - gap) * align, 0, 0);
    }

    /// <param name="align">0 begins at the place, 1 ends there.</param>
    public static Node Build(out GainsRow row, Vector3 at, int fontSize, float align)
    {
        row = new() { fontSize = fontSize, align = align };
        var node = new Node("Gains", at) { row };
        for (var i = 0; i < Most; i++)
            node.With(
                [Kit.Icon(out row.icons[i], "coin", default, fontSize * 1.4f), Kit.Text(out row.amounts[i], default, fontSize, align: 0)]);
        // Hides the coins that the icons start with until there are gains.
        row.Show([]);
        return node;
    }
}
