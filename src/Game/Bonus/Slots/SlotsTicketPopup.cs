/*
 * Shows a parcel that bursts into a fan of tickets, then offers the way on. Show resets the scene
 * and plays the waiting loop; OnTapToContinueClick plays the opening clip and swaps the open
 * button for the go button, whose click closes the popup. Nothing here adds tickets to the
 * player's count. The clips find their nodes by name, so "Gift" and "Ticket0" to "Ticket4" have to
 * match in the clips, in Build and in Show.
 */
using static Engine.Canvas;

namespace Laneway;

/// <summary>Once a day: tickets in a parcel, which are the player's already, and the slot machine behind it.</summary>
public sealed class SlotsTicketPopup : UIBaseScreen
{
    public const int Tickets = 5;
    const string Waiting = "Slots_gift_show";
    const string Opening = "Slots_gift_open";

    /// <summary>
    /// One round of 1.6 seconds: a hop until .9, then a shake that is over at 1.45. Both tracks end
    /// where they began, so the loop has no jump.
    /// </summary>
    static readonly Clip waits = new(1.6f, Wrap.Loop)
    {
        Motion.Move("Gift", (0, default), (.5f, new(0, 26, 0)), (.9f, default), (1.6f, default)),
        Motion.Turn(
            "Gift", (0, default), (.9f, default), (1, new(0, 0, 7)), (1.15f, new(0, 0, -7)), (1.3f, new(0, 0, 5)), (1.45f, default),
            (1.6f, default)),
    };

    /// <summary>
    /// The parcel swells and is gone at .34, while the tickets start to grow at .28, so they seem
    /// to come out of it.
    /// </summary>
    static readonly Clip opens = new(.9f)
    {
        Motion.Scale("Gift", (0, 1), (.1f, .8f), (.24f, 1.35f), (.34f, 0), (.9f, 0)),
        Enumerable.Range(0, Tickets).SelectMany(static i => Ticket(i)),
    };

    public required ClipPlayer Tween;
    public required Particles paper;
    public required Node open;
    public required Node go;

    /// <summary>They leave the parcel as a fan.</summary>
    static Motion[] Ticket(int i)
    {
        // the drawing itself leans to the left
        var name = "Ticket" + i;
        // Distance from the middle ticket: with 5 tickets, i from 0 to 4 gives -2, -1, 0, 1, 2. An
        // even number would give halves and still be centred.
        var side = i - (Tickets - 1) / 2f;
        // Turns the tickets by 15, 1, -13, -27 and -41 degrees; the fixed -13 evens out the lean
        // of the drawing.
        var turn = new Vector3(0, 0, -14 * side - 13);
        return
        [
            Motion.Scale(name, (0, 0), (.28f, 0), (.55f, 1.15f), (.7f, 1), (.9f, 1)),
            Motion.Move(
                name, (0, default), (.28f, default), (.6f, new(side * 106, 26 - 14 * side * side, 0)),
                (.9f, new(side * 106, 14 - 14 * side * side, 0))),
            Motion.Turn(name, (0, default), (.28f, default), (.6f, turn), (.9f, turn)),
        ];
    }

    /// <summary>
    /// The opening clip leaves the parcel at scale 0 and the tickets at 1, so both are set back
    /// here; the waiting clip moves and turns the parcel but scales nothing.
    /// </summary>
    public override void Show()
    {
        base.Show();
        open.Active = true;
        go.Active = false;
        for (var i = 0; i < Tickets; i++)
            Tween.Node.Find("Ticket" + i)!.LocalScale = default;
        Tween.Node.Find("Gift")!.LocalScale = Vector3.One;
        Tween.Play(Waiting);
    }

    public void OnTapToContinueClick()
    {
        open.Active = false;
        go.Active = true;
        Tween.Play(Opening);
        paper.Play();
        AudioPlayer.Found?.PlaySound("Get_reward_sfx", restart: true);
    }

    public void OnGoClick() => UIScreenController.Instance.ClosePopup();

    /// <summary>The template "Prefabs/popups/SlotsTicketPopup".</summary>
    public static Node Build()
    {
        var tween = new ClipPlayer(realTime: true) { { Waiting, waits }, { Opening, opens } };
        var parcel = new Node("Parcel", At(360, 600)) { tween };
        // Uses the same Tickets constant as the clip and the reset in Show, so a new number
        // changes all three together.
        for (var i = 0; i < Tickets; i++)
            parcel.Add(new Node("Ticket" + i) { Kit.Icon("ticket", default, 130) });
        parcel.Add(new Node("Gift") { Kit.Icon("gift", default, 250) });
        var open = Kit.Button(out var tap, LanguageKey.CELEBRATION_POPUP_OPEN, "Open", "sun", At(360, 894), new(400, 108), 48).Beckons();
        // Stands in the same spot as the open button, which works because Show and the tap keep
        // just one of the two active.
        var go = Kit.Button(out var leave, LanguageKey.SLOTS_GO_BTN, "Go", "sun", At(360, 894), new(400, 108), 54).Shines();
        var confetti = Confetti.Build(out var paper, At(360, 600));
        var popup = new SlotsTicketPopup { Tween = tween, paper = paper, open = open, go = go };
        tap.Click = _ => popup.OnTapToContinueClick();
        leave.Click = _ => popup.OnGoClick();
        return Kit.Popup(
            "SlotsTicketPopup", popup,
            Kit.Panel(Kit.In(56, 346, 608, 640), new(608, 640), 56),
            Kit.Ribbon(LanguageKey.SLOTS_TICKET_TITLE, At(360, 350), new(450, 90), 46),
            Kit.Box("view/candy", At(360, 590), new(548, 330)),
            CelebrationBackground.Build(out _, At(360, 590), 420),
            parcel,
            Kit.Text(LanguageKey.SLOTS_HELP_DES7, At(360, 794), 30, TextStyle.Dark, 520),
            open, go, confetti,
            Kit.Close(out _, At(650, 362)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup));
    }
}
