namespace Laneway;

/// <summary>A line that stands in the menu as long as progress cannot be saved.</summary>
public sealed class SaveWarning : Component
{
    public required Node plate;
    public required Label label;
    Exception? told;

    protected override void Step()
    {
        if (SaveTrouble.Fault == told)
            return;
        told = SaveTrouble.Fault;
        plate.Active = told is not null;
        label.Text = SaveTrouble.Text ?? "";
    }

    public static Node Build(Vector3 at)
    {
        var plate = Kit.Box("tray/deep", at, new(456, 92)).With([
            Kit.Icon("info", new(-194, 0, 0), 52),
            Kit.Text(out var label, new(24, 0, 0), 23, room: 370, lines: 3),
        ]).With(new HitBox()); // nobody presses what it covers
        label.Markup = false;
        plate.Active = false;
        return new("SaveWarning") { plate, new SaveWarning { plate = plate, label = label } };
    }
}
