namespace Laneway;

/// <summary>Keeps an icon and the text behind it together in the middle, however long the text is.</summary>
public sealed class Row(Widget icon, Label label, float gap = 10) : Component
{
    (float, float, bool) shown;

    protected override void TurnedOn()
    {
        // its text would come right after this, and lie under the icon in the first picture
        label.Node.Get<LocalisedText>()?.Refresh();
        Arrange();
    }

    protected override void LateStep()
    {
        if (shown != (icon.Size.X, label.Layout.Size.X, icon.Enabled))
            Arrange();
    }

    void Arrange()
    {
        var first = icon.Enabled ? icon.Size.X + gap : 0;
        var second = label.Layout.Size.X;
        shown = (icon.Size.X, second, icon.Enabled);
        icon.Node.LocalPosition = new((icon.Size.X - first - second) / 2, icon.Node.LocalPosition.Y, 0);
        label.Node.LocalPosition = new(first / 2, label.Node.LocalPosition.Y, 0);
    }
}
