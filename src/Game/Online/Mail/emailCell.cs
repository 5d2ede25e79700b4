/*
 * Shows one letter as a row and opens it. The table of EmailPopup calls refresh with a letter, and
 * a tap on the row or on either button hands that letter to EmailManager and pushes the EmailLine
 * popup. Nothing is claimed here, not even by the claim button.
 */
namespace Laneway;

/// <summary>A letter in the list. A tap anywhere on it opens the letter.</summary>
public sealed class emailCell : Component
{
    public required ListCell row;

    /// <summary>It waits to be opened.</summary>
    public required Node tip;
    public required Node claim;
    public required Node view;
    Email email = null!;

    /// <summary>
    /// Sets every part anew, since the same cell can be filled again after its letter was claimed.
    /// An unclaimed letter has the badge and one button, claim with a gift or view without; a
    /// claimed one has none of them.
    /// </summary>
    public void refresh(Email email)
    {
        this.email = email;
        var hasGift = email.goods.Length > 0;
        row.Show(hasGift ? "icon/gift" : "icon/mail", email.title, Left(email.TimeLeft), email.IsClaimed);
        tip.Active = !email.IsClaimed;
        claim.Active = !email.IsClaimed && hasGift;
        view.Active = !email.IsClaimed && !hasGift;
    }

    /// <summary>
    /// A letter without an end has null here; comparing null gives false, so it gets the dash, as
    /// does one whose time is over.
    /// </summary>
    static string Left(TimeSpan? time) =>
        time > TimeSpan.Zero ? Phrases.Join(Strings.Get(LanguageKey.UI_POPUP_Pack_END_TIME), TimeCoolDown.LongText(time.Value)) : "-";

    public void onClickShowEmail()
    {
        // Must come before the push, because EmailLine.Show reads the letter from there.
        EmailManager.Instance.currentEmail = email;
        UIScreenController.Instance.PushPopup(EmailLine.Name);
    }

    public static Node Build()
    {
        const float Free = 160;
        var row = ListCell.Build(out var list, default, new(612, 122), Free);
        var claim = Kit.Button(out var take, LanguageKey.UI_POPUP_DAILY_BUTTON_GET, "Claim", "leaf", new(220, 5, 0), new(146, 80), 30)
            .ForEnter();
        var view = Kit.Button(out var open, LanguageKey.UI_ROLE_VIEW, "View", "sky", new(220, 5, 0), new(146, 80), 30);
        var tip = Kit.Box("badge", new(-206, 42, 0), new(28));
        row.Name = "Email";
        list.title.Markup = false;
        var whole = new HitBox { Size = new(612, 122) };
        // Looks up the cell from the tapped part and captures none, so one handler serves both
        // buttons and the whole row.
        open.Click = static part => part.GetAbove<emailCell>()!.onClickShowEmail();
        take.Click = open.Click;
        whole.Click = open.Click;
        return row.With(whole).With(new emailCell { row = list, tip = tip, claim = claim, view = view }).With([tip, claim, view]);
    }
}
