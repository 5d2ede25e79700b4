/*
 * Lists the letters of EmailManager, or shows one of three notes while there are none: waiting,
 * offline or no letters. Show asks for the letters, and each change that the manager reports while
 * the popup is turned on runs Refill, which calls Result to take the list anew. Time alone can
 * also turn waiting into offline, so LoseHope calls Result once more.
 */
using static Engine.Canvas;

namespace Laneway;

/// <summary>All letters. It fills by itself when they come while it is open.</summary>
public sealed class EmailPopup : UIBaseScreen
{
    const float RowHeight = 134;

    /// <summary>Seconds for which the login may still be under way.</summary>
    const float Patience = 5;
    float shownAt;

    public required RowList table;

    // One of them takes the place of the letters while there are none.
    public required Node loading;
    public required Node invalid;
    public required Node noEmailObj;
    /// <summary>
    /// The rows read this array by index, so Result replaces it and the count of the table
    /// together.
    /// </summary>
    Email[] emails = [];

    static EmailManager Mail => EmailManager.Instance;

    protected override void TurnedOn() => Mail.Changed += Refill;

    protected override void TurnedOff() => Mail.Changed -= Refill;

    public override void Show()
    {
        base.Show();
        ServeTimeUpdate.Instance.RequestServerTime();
        Mail.Request();
        shownAt = RealTimeTracker.time;
        StartRoutine(LoseHope());
        // The field is read at each call, so a row filled later gets its letter from the newest
        // array. It is set before Refill first gives the table its count.
        table.Fill = (cell, index) => cell.GetBelow<emailCell>()!.refresh(emails[index]);
        Refill();
        table.Place = 0;
    }

    /// <summary>Letters that have just come rise one after another.</summary>
    void Refill()
    {
        // Read before Result changes the count; letters that join a filled list do not set off the
        // rise again.
        var wasEmpty = table.Count == 0;
        Result();
        if (wasEmpty)
            animatorCtrl!.Follow(table.Node);
    }

    Steps LoseHope()
    {
        // The extra tenth puts the check past the limit: at 5.1 seconds the state None no longer
        // counts as waiting, and the offline note can appear.
        yield return Wait.RealSeconds(Patience + .1f);
        Result();
    }

    /// <summary>
    /// A letter may have been claimed in its own popup meanwhile, which changes its row and its
    /// place in the order.
    /// </summary>
    public override void OnGainFocus()
    {
        base.OnGainFocus();
        Result();
    }

    void Result()
    {
        emails = Mail.All;
        table.Show(emails.Length);
        // None means that nothing was asked yet, as when Request returned early because
        // SecondManager was not ready. That counts as waiting for five seconds, then as offline.
        var isWaiting = Mail.emailResult switch
        {
            EmailManager.EmailState.Ing => true,
            EmailManager.EmailState.None => RealTimeTracker.time < shownAt + Patience,
            _ => false,
        };
        var isOffline = !isWaiting && Mail.emailResult != EmailManager.EmailState.Success;
        // Without letters exactly one of the three is on. With letters all are off, even after a
        // failed request, which leaves the old list standing.
        loading.Active = emails.Length == 0 && isWaiting;
        invalid.Active = emails.Length == 0 && isOffline;
        noEmailObj.Active = emails.Length == 0 && !isWaiting && !isOffline;
    }

    /// <summary>The template "Prefabs/popups/EmailPopup".</summary>
    public static Node Build()
    {
        var size = new Vector2(620, 690);
        var cell = emailCell.Build().Rises(depth: 1);
        var table = new RowList(cell) { RowHeight = RowHeight };
        // The clip reaches from the node down by the full height: 312 + 690 = 1002, where the end
        // of the list is placed.
        var letters = new Node("Letters", At(360, 312)) { new Panel { Depth = 1, Clip = new(new(0, -size.Y / 2), size) }, table, cell };
        var popup = new EmailPopup
        {
            table = table,
            loading = Kit.Icon("retry", At(360, 640), 110)
                .With(new ClipPlayer(realTime: true) { { "turn", AssetImageDispatcher.Turn } }).With(new Starter()),
            invalid = Note("info", LanguageKey.UI_POPUP_NO_NETWORK_TIP_TITLE),
            noEmailObj = Note("mail", LanguageKey.EMAIL_NOTHING_LAB),
        };
        return Kit.Popup(
            "EmailPopup",
            popup,
            Kit.Panel(Kit.In(24, 230, 672, 816), new(672, 816), 56),
            Kit.Ribbon(LanguageKey.EMAIL_TITLE_LAB, At(360, 234), new(470, 90), 46),
            letters,
            ListEnd.Build(table, At(360, 1002), size.X, Tint.Of(0xDDEEFF)),
            popup.loading,
            popup.invalid,
            popup.noEmailObj,
            Kit.Close(out _, At(676, 246)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup))
            .With(CoinBoxSizer.Build())
            .InTurn(popup);
    }

    static Node Note(string icon, LanguageKey text) =>
        new("Note", At(360, 640)) { Kit.Icon(icon, new(0, 50, 0), 160), Kit.Text(text, new(0, -80, 0), 36, TextStyle.Dark, 520) };
}
