namespace Laneway;

public sealed partial class Game
{
    static readonly PerWorld<Vector3> popClickBtnPos = new();

    /// <summary>Where the button stands that last opened a popup: some fly in from there.</summary>
    public static Vector3 PopClickBtnPos
    {
        get => popClickBtnPos.Value;
        set => popClickBtnPos.Value = value;
    }
}
