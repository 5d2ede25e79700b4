namespace Laneway;

/// <summary>Keeps buttons without gaps: the places of hidden ones go to those that follow.</summary>
public sealed class FrontUiPositonController : Component
{
    const float Away = 10000;

    /// <summary>From top to bottom.</summary>
    public required IFrontUiPosContoller[] frontUiButtons;
    Vector3[] places = [];

    protected override void Wake() => places = [.. frontUiButtons.Select(static button => button.Node.LocalPosition)];

    protected override void Step()
    {
        var ShouldchangePos = false;
        foreach (var button in frontUiButtons)
            if (button.check() && button.InShow != button.getActive())
            {
                button.InShow = !button.InShow;
                ShouldchangePos = true;
            }
        if (ShouldchangePos)
            Arrange();
    }

    void Arrange()
    {
        var slot = 0;
        foreach (var button in frontUiButtons)
            button.Node.LocalPosition = button.InShow ? places[slot++] : new(0, Away, 0);
    }
}
