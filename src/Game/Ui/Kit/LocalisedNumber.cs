namespace Laneway;

/// <summary>Writes a number on the label beside it as the language does, anew each time it is switched on.</summary>
public sealed class LocalisedNumber(int number) : Component
{
    protected override void TurnedOn() => Node.Get<Label>()!.Text = number.Grouped();
}
