namespace Laneway;

/// <summary>What is seen of the runner.</summary>
public sealed partial class CharacterModel : Component
{
    public ClipPlayer characterAnimation = null!;
    public Node rightHand = null!;

    /// <summary>The trails that super shoes leave on the way up.</summary>
    public Node[] FX_Prop_Feixie_Trail = [];

    public void ResetFactor() { }

    public void SetStumbleActive(bool active) { }

    // The effects of the event characters.
    public void ShowCrazy1PS(bool show) { }

    public void ShowCrazy2PS(bool show) { }

    public void ShowCrazy3PS(bool show) { }
}
