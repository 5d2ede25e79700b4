/*
 * Builds the popup of the bonds and ties its controls to the methods of the other half of the
 * class. Build makes the parts first, hands them to the popup through its required members, and
 * only then sets the handlers, which need the finished popup. Texts, dots, lock and button get
 * their real state from fresh, which runs at each Show and each turn of the page.
 */
namespace Laneway;

/// <summary>How the bonds look.</summary>
public sealed partial class BondSystemPopup
{
    /// <summary>
    /// The lock shakes for .4 seconds, swells to one and a half by .6 and is gone at .9. It ends at
    /// scale 0, so fresh has to set the scale back before the lock can be seen again.
    /// </summary>
    static readonly Clip opens = new(.9f)
    {
        Motion.Turn(
            "Lock", (0, default), (.1f, new(0, 0, 14)), (.2f, new(0, 0, -14)), (.3f, new(0, 0, 10)), (.4f, default), (.9f, default)),
        Motion.Scale("Lock", (0, 1), (.4f, 1), (.6f, 1.5f), (.9f, 0)),
    };

    /// <summary>The template "Prefabs/popups/BondSystemPopup".</summary>
    public static Node Build()
    {
        var dots = new Sprite[Bonds.Count];
        var pages = new Node("Pages", Canvas.At(360, 886));
        // The row is centred on its node: three dots stand at -34, 0 and 34.
        for (var i = 0; i < dots.Length; i++)
            pages.Add(Kit.Box(out dots[i], "pill", new((i - (dots.Length - 1) / 2f) * 34, 0, 0), new(16)));
        var button = Kit.Button(out var go, out var goLabel, "Go", "leaf", Canvas.At(360, 976), new(388, 104), 44, "character").ForEnter();
        // The face is found by the icon name given to the button just above, so the two must
        // agree; First throws if there is none. Later fresh gives this sprite the face of the
        // missing runner.
        var face = button.AllBelow<Sprite>(hidden: true).First(static sprite => sprite.Name == "icon/character");
        var friends = BondSystem.Build(out var stage, Canvas.At(360, 694));
        var name = Kit.Text(out var nameLabel, Canvas.At(360, 330), 46, room: 540);
        var buff = Kit.Box("cell", Canvas.At(360, 796), new(608, 116))
            .With([
                Kit.Icon(out var icon, "coins", new(-242, 3, 0), 92),
                Kit.Text(out var buffLabel, new(-182, 3, 0), 30, TextStyle.Dark, 370, 2, 0),
                Kit.Text(out var countLabel, new(280, 3, 0), 36, TextStyle.Dark, 90, align: 1),
            ]);
        // The clip moves the node by the name "Lock".
        var padlock = new Node("Lock", default) { Kit.Icon("lock", default, 84) };
        var unlock = new ClipPlayer(realTime: true) { { "bond_unlocked", opens } };
        var tip = Bubble.Build(
            out var tween, out _, "Tip", Canvas.At(300, 300), new(470, 120),
            Kit.Text(LanguageKey.BOND_TIP, default, 27, TextStyle.Dark, 420, 2));
        var info = Kit.Pressable(out var ask, "Help", "round", "sky", Canvas.At(44, 196), new(62), Kit.Icon("info", new(0, 3, 0), 40));
        var paper = Confetti.Build(out var confetti, Canvas.At(360, 520));
        var popup = new BondSystemPopup
        {
            stage = stage, EntanglementTitle = nameLabel, AttribuateDescription = buffLabel,
            countLbl = countLabel, icon = icon, dots = dots, goLbl = goLabel, goFace = face,
            go = button.Get<ButtonFace>()!, confetti = confetti, lockobj = padlock, unlockAnimatoin = unlock, TipSprTween = tween,
        };
        ask.Click = _ => popup.TipClick();
        // The view reaches from 275 to 717, so the feet of the friends at 694 are still inside it.
        var view = Kit.Box("view/dusk", Canvas.At(360, 496), new(608, 442)).With(new HitBox());
        var drag = new UIDrag();
        view.Add(drag);
        drag.onHandleDir += popup.OnHandleDir;
        // The friends have hit boxes of their own in front of the view, so a drag that starts on
        // one of them is reported by the stage and has to lead to the same turn.
        stage.Swiped += popup.OnHandleDir;
        go.Click = _ => popup.Go();
        return Kit.Popup(
            "BondSystemPopup", popup,
            [
                Kit.Panel(Kit.In(24, 180, 672, 900), new(672, 900), 56),
                Kit.Ribbon(LanguageKey.BOND_TITLE, Canvas.At(360, 184), new(470, 90), 46),
                view, friends, new Node("Padlock", Canvas.At(112, 410)) { padlock, unlock }, name, buff, pages,
                Kit.Turn(-1, Canvas.At(100, 976), 84, popup.Turn), Kit.Turn(1, Canvas.At(620, 976), 84, popup.Turn), button,
                Kit.Close(out _, Canvas.At(676, 196)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup),
                info, tip, paper,
            ]).With(CoinBoxSizer.Build());
    }
}
