/*
 * Assembles the popup's node tree and fills the fields that the turning code uses. Build creates
 * the popup first, because nested builders write its parts through out parameters while the tree
 * is put together. Wheel adds lights and prizes, both spaced by Around, and gives each prize the
 * index it has in rewardItems.
 */
using static Engine.Canvas;

namespace Laneway;

/// <summary>How the wheel looks.</summary>
public sealed partial class WheelSurfPopup
{
    const float Size = 584;

    readonly RewardUI[] rewardUIs = new RewardUI[rewardItems.Length];
    Node wheel = null!;
    Node pointer = null!;
    Sprite luckySpr = null!;
    ClipPlayer lights = null!;
    Particles paper = null!;
    CoinBoxSizer purse = null!;
    LotteryButtonHelp buttonHelp = null!;

    /// <summary>Takes the pointer while the wheel turns.</summary>
    HitBox mask = null!;

    /// <summary>The template "Prefabs/popups/LotteryPopup".</summary>
    public static Node Build()
    {
        var popup = new WheelSurfPopup();
        var counters = CoinBoxSizer.Build(out popup.purse);
        // Off until OnStartRoll enables it and off again in Rest; while it is on, RefreshUI leaves
        // the prizes alone.
        popup.mask = new() { Size = new(Widest, 2 * Height), Enabled = false };
        popup.pointer = new("Pointer", At(360, 258)) { Kit.Icon("pointer", new(0, -18, 0), 100) };
        return Kit.Popup(
            "LotteryPopup",
            popup,
            Kit.Panel(Kit.In(24, 140, 672, 1046), new(672, 1046), 56),
            Kit.Ribbon(LanguageKey.UI_POPUP_LOTTERY_TITLE, At(360, 144), new(470, 90), 46),
            popup.Wheel(At(360, 552)),
            popup.pointer,
            LotteryButtonHelp.Build(out popup.buttonHelp, popup.OnStartRoll, At(360, 914)),
            Kit.Close(out _, At(676, 156)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup),
            Confetti.Build(out popup.paper, At(360, 400)),
            new("Mask") { popup.mask }).With(counters);
    }

    Node Wheel(Vector3 at)
    {
        wheel = Kit.Box("wheel", default, new(Size)).With(SlotLights.Build(out lights, [.. Around(16, Size * .468f, 0)]));
        // Starting at 1 puts the last prize at the top: of eight, index 0 sits 45 degrees
        // clockwise and index 7 at 360. GoTo counts on this order.
        foreach (var (i, place) in Around(rewardItems.Length, Size * .296f, 1).Index())
        {
            // it stands upright below the pointer
            var prize = RewardUI.Build(out rewardUIs[i], place);
            prize.LocalRotation = Angles.ToQuaternion(new(0, 0, -360f * (i + 1) / rewardItems.Length));
            wheel.Add(prize);
        }
        // The sun and its star are beside the turning node, not in it, so they stand still.
        return new("Wheel", at) { wheel, Kit.Box("disc/sun", default, new(92)).With(Kit.Icon(out luckySpr, "star", new(0, 2, 0), 74)) };
    }

    /// <summary>Clockwise from the top on.</summary>
    static IEnumerable<Vector3> Around(int count, float radius, int first)
    {
        for (var i = first; i < first + count; i++)
        {
            // Sine goes to x and cosine to y, so step 0 is the top and a quarter turn is (1, 0),
            // on the right.
            var (x, y) = MathF.SinCos(i * MathF.Tau / count);
            yield return new Vector3(x, y, 0) * radius;
        }
    }
}
