namespace Laneway;

/// <summary>Keeps a column of buttons without gaps: the places of hidden ones go to those below.</summary>
public sealed class FrontUiPositonController : Component
{
    const float Away = 10000;

    /// <summary>From top to bottom.</summary>
    public required IFrontUiPosContoller[] frontUiButtons;
    float[] ButtonPosYs = [];

    protected override void Wake() => ButtonPosYs = [.. frontUiButtons.Select(static button => button.Node.LocalPosition.Y)];

    protected override void Step()
    {
        var ShouldchangePos = false;
        foreach (var button in frontUiButtons)
            if (button.check() && button.InShow != button.getActive())
                (button.InShow, ShouldchangePos) = (!button.InShow, true);
        if (ShouldchangePos)
            Arrange();
    }

    void Arrange()
    {
        var slot = 0;
        foreach (var button in frontUiButtons)
            button.Node.LocalPosition = button.Node.LocalPosition with { Y = button.InShow ? ButtonPosYs[slot++] : Away };
    }
}
