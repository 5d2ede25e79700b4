namespace Laneway;

/// <summary>Tells of each press on its hit box, and of its end.</summary>
public sealed class PressArea(Action<bool> changed) : Component
{
    protected override void Pressed(bool down) => changed(down);
}
