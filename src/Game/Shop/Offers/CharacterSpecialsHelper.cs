namespace Laneway;

/// <summary>The button of the runner who is on sale: there while he is, and until the player has him.</summary>
public sealed class CharacterSpecialsHelper : Component
{
    public required Label label;

    /// <summary>What shows; the helper itself sits above it.</summary>
    public required Node child;

    double next;

    public void RefreshLabel() => label.Text = Strings.Get(LanguageKey.CHARACTERS_BUY_SALE);

    protected override void Step()
    {
        if (Clock.RealNow < next)
            return;
        next = Clock.RealNow + 1;
        var isOnSale = Pack.Sale?.IsOnSale == true;
        if (isOnSale && !child.Active)
            RefreshLabel();
        child.Active = isOnSale;
    }

    public void OnClickGo(Node button) => UIScreenController.Instance.PushPopup("CharSpecialsPopup");
}
