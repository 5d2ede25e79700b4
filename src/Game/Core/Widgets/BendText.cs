namespace Laneway;

/// <summary>Bends the label beside it upwards.</summary>
public sealed class BendText : Component
{
    /// <summary>How much higher than its ends the middle stands.</summary>
    public float arcHeight = 50;

    protected override void TurnedOn() => Node.Get<Label>()?.Arc = arcHeight;

    protected override void TurnedOff() => Node.Get<Label>()?.Arc = 0;
}
