/*
 * Shows a cup with its title for a place from 0 to 2, centred together as one line. WinnersStand
 * builds one for each place and switches it on when that place has no reward.
 */
namespace Laneway;

/// <summary>The cup of one of the three best, where there is nothing else to win.</summary>
public sealed class TopRunTipCell : RankCell
{
    const float Icon = 34;
    /// <summary>
    /// The index is the place, so the order must stay gold, silver, bronze.
    /// </summary>
    static readonly (LanguageKey Title, string Icon, Vector4 Color)[] cups =
    [
        (LanguageKey.TOPRUN_RANK0_TITLE, "icon/trophy", Tint.Of(0xFFD23F)),
        (LanguageKey.TOPRUN_RANK1_TITLE, "icon/trophy-silver", Tint.Of(0xDCE6F2)),
        (LanguageKey.TOPRUN_RANK2_TITLE, "icon/trophy-bronze", Tint.Of(0xFFA057)),
    ];

    Label title = null!;
    Sprite cup = null!;

    /// <param name="item">The place, from 0 on.</param>
    public override void RefreshUI(object item)
    {
        var (name, icon, color) = cups[(int)item];
        title.Text = Strings.Get(name);
        title.Style = title.Style with { Color = color };
        cup.Name = icon;
        // Measured after text and style are set, as both change the width. A title 100 wide puts
        // the cup at -53 and the title at 20: together they reach from -70 to 70, with 6 between
        // them.
        cup.Node.LocalPosition = new(-(title.Layout.Size.X + 6) / 2, 0, 0);
        title.Node.LocalPosition = new((Icon + 6) / 2, 0, 0);
    }

    public static Node Build(out TopRunTipCell cell, Vector3 at)
    {
        cell = new();
        return new("Cup", at, active: false)
        {
            Kit.Icon(out cell.cup, "trophy", default, Icon), Kit.Text(out cell.title, default, 26, room: 160), cell,
        };
    }
}
