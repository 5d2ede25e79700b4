namespace Laneway;

/// <summary>The button of the runner who is on sale: there while he is, and until the player has him.</summary>
public sealed class CharacterSpecialsHelper : Component
{
    public required Label label;
    public required Countdown time_label;

    /// <summary>What shows; the helper itself sits above it.</summary>
    public required Node child;

    double next;

    public void RefreshLabel() => label.Text = Strings.Get(LanguageKey.CHARACTERS_BUY_SALE);

    protected override void Step()
    {
        if (Clock.RealNow < next)
            return;
        next = Clock.RealNow + 1;
        var sale = Pack.Sale is { IsOnSale: true } pack ? pack : null;
        if (sale is not null && !child.Active)
        {
            RefreshLabel();
            time_label.End = sale.Until;
        }
        child.Active = sale is not null;
    }

    public void OnClickGo(Node button) => UIScreenController.Instance.PushPopup("CharSpecialsPopup");
}
