/*
 * Joins the cell, the tier slots and the buy button of one power-up into a row. While turned on it
 * listens for tier changes; one of its own type redraws the text and slots and then plays the
 * jump. The buy button is reloaded separately, through RefreshUpgrade.
 */
namespace Laneway;

/// <summary>A row of the upgrades: what a power-up does, how far it has come, and what the next step costs.</summary>
public sealed class UpgradeHelper : Component
{
    public static readonly Vector2 Size = new(672, 146);
    public readonly PropType type;
    readonly LanguageKey description;
    ListCell cell = null!;
    UITierHelper tierHelper = null!;
    BuyButtonIngame button = null!;

    UpgradeHelper(PropType type, LanguageKey description)
    {
        this.type = type;
        this.description = description;
    }

    static PlayerInfo Player => PlayerInfo.Instance;

    protected override void TurnedOn()
    {
        Player.onPowerupTireChanged += Raised;
        Refresh();
    }

    protected override void TurnedOff() => Player.onPowerupTireChanged -= Raised;

    void Refresh()
    {
        var upgrade = Upgrades.upgrades[type];
        cell.Show(upgrade.iconName!, Strings.Fill(upgrade.name, (int)Player.GetPowerupDuration(type)), Strings.Get(description));
        tierHelper.ResetTiers();
    }

    /// <summary>
    /// Only the row whose type matches passes true to its button; the others pass false.
    /// </summary>
    public void RefreshUpgrade(PropType freeType) => button.Reload(type == freeType);

    void Raised(PropType which)
    {
        if (which != type)
            return;
        // Slots are lit before the jump: at tier 2 the first two are full, and the second, index
        // 1, jumps.
        Refresh();
        tierHelper.Celebrate();
    }

    public static Node Build(PropType type, LanguageKey description, Vector3 at)
    {
        // The row is attached last, once the calls below have set its cell, steps and button,
        // because Refresh uses them without a null check.
        var row = new UpgradeHelper(type, description);
        return ListCell.Build(out row.cell, at, Size, 190, 22)
            .With([
                UITierHelper.Build(out row.tierHelper, type, new(-196, -44, 0)),
                BuyButtonIngame.Build(out row.button, type, new(238, 6, 0)),
            ])
            .With(row);
    }
}
