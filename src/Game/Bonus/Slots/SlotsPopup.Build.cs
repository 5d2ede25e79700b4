/*
 * Builds the node tree of the slot machine popup and fills the fields through which the rest of
 * the class drives it. Build puts together regions such as Jackpot, Ring and Foot, whose methods
 * return a node and store the labels, buttons and clip players they made. Clicks are handed on to
 * handlers of the class; nothing is drawn or paid here. Clips find their parts by node name, so a
 * name in a Motion must match a child of the node that holds the player.
 */
using static Engine.Canvas;

namespace Laneway;

/// <summary>How the slot machine looks.</summary>
public sealed partial class SlotsPopup
{
    const float Pitch = 115;

    /// <summary>
    /// ShowBoostAni waits for the length of this clip before it hides the node, so a longer banner
    /// also delays the marking of the fields.
    /// </summary>
    static readonly Clip banner = new(1.1f)
    {
        Motion.Scale("Burst", (0, .2f), (.2f, 1.25f), (.34f, 1), (.85f, 1.06f), (1.1f, .1f)),
        Motion.Turn("Burst", (0, new(0, 0, -50)), (.3f, default), (1.1f, new(0, 0, 14))),
    };

    static readonly Clip bigPrizeComes = new(1.6f)
    {
        Motion.Scale("Prize", (0, 0), (.3f, 1.3f), (.5f, 1), (1.2f, 1.1f), (1.6f, 2.6f)),
        Motion.Turn("Prize", (0, new(0, 0, -160)), (.5f, default), (1, new(0, 0, 8)), (1.6f, new(0, 0, -8))),
    };

    /// <summary>
    /// Swells in, stands still from .24 to 1.9 seconds and then fades, which leaves the bubble in
    /// the tree but transparent.
    /// </summary>
    static readonly Clip tip = new(2.2f)
    {
        Motion.Scale("Bubble", (0, .5f), (.14f, 1.06f), (.24f, 1), (1.9f, 1), (2.2f, .8f)),
        Motion.Alpha("Bubble", (0, 0), (.14f, 1), (1.9f, 1), (2.2f, 0)),
    };

    /// <summary>
    /// Indexed by the id of an item. A draw finds the cell it lands on with target.id, so the ids
    /// in SlotItemDatas must run from 0 in the order of the array.
    /// </summary>
    readonly SlotCell[] SlotCells = new SlotCell[SlotDataManager.SlotItemDatas.Length];
    /// <summary>
    /// Empty until Build has run, like the other fields set to null! here, so a method that uses
    /// them must not be called before.
    /// </summary>
    CoinBoxSizer purse = null!;
    ClipPlayer lightAni = null!;
    Node goBtn = null!;
    ButtonFace goFace = null!;
    Node StopBtn = null!;
    Label boostTicketLabel = null!;
    ClipPlayer boostTipAnim = null!;
    Label boostTipLabel = null!;
    Label TicketTopLabel = null!;
    Label TicketBottomLabel = null!;

    /// <summary>Shows by how much a prop multiplies.</summary>
    ClipPlayer BoostTween = null!;
    Label boostLabel = null!;

    // The great prize, its stars, and how it is won.
    Node BigRewardGemRoot = null!;
    Node BigRewardHelmetRoot = null!;
    Node BigRewardStar = null!;
    Bar BigRewardSlider = null!;
    Label BigRewardSliderLabel = null!;
    SlotFlyStar SlotFlyStar = null!;
    ClipPlayer BigRewardTween = null!;
    Node bigPrize = null!;
    Particles confetti = null!;
    Sprite flash = null!;

    Node ticketShop = null!;
    WareCard videoCard = null!;
    Node helpTipPop = null!;
    Node tutorial = null!;
    Node tutor_boostBtn = null!;
    Node tutor_finger = null!;

    /// <summary>Takes the pointer while a draw is shown; only the button that stops lies above it.</summary>
    HitBox mask = null!;

    static UIScreenController Screens => UIScreenController.Instance;

    /// <summary>The template "Prefabs/popups/SlotsPopup".</summary>
    public static Node Build()
    {
        var popup = new SlotsPopup();
        var close = Kit.Close(out _, At(676, 166)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup);
        var help = Kit.Pressable(out var ask, "Help", "round", "sky", At(44, 166), new(62), Kit.Icon("info", new(0, 3, 0), 40));
        popup.helpTipPop = popup.Help();
        ask.Click = _ => popup.OnHelpBtnClick();
        popup.mask = new() { Size = new(Widest, 2 * Height) };
        var counters = CoinBoxSizer.Build(out popup.purse);
        // Later arguments lie over earlier ones. The mask therefore covers the ring, the foot and
        // the lesson, while Stop comes after it and stays within reach.
        return Kit.Popup(
            "SlotsPopup",
            popup,
            Kit.Panel(Kit.In(24, 150, 672, 926), new(672, 926), 56),
            Kit.Ribbon(LanguageKey.SLOTS_TITLE, At(360, 154), new(470, 90), 46),
            popup.Jackpot(At(360, 298)),
            popup.Ring(At(360, 642)),
            popup.Foot(982),
            close, help,
            popup.Lesson(),
            new("Mask") { popup.mask },
            popup.Stop(At(360, 642)),
            popup.Effects(At(360, 642)),
            popup.ticketShop = popup.TicketShop(),
            popup.helpTipPop).With(counters);
    }

    /// <summary>
    /// The 777 keys are written out here and again in SlotBigRewardDatas, from which they are paid,
    /// so both must change together.
    /// </summary>
    Node Jackpot(Vector3 at) =>
        Kit.Box("hero/orange", at, new(628, 122))
            .With([
                BigRewardStar = new Node("Star", new(-258, 4, 0)) { Kit.Icon("star", default, 84) },
                Kit.Text(LanguageKey.SLOTS_BIG_REWARD_DES, new(-42, 36, 0), 28, room: 320),
                Kit.Bar(out BigRewardSlider, "sun", new(-42, -14, 0), new(336, 42))
                    .With(Kit.Text(out BigRewardSliderLabel, default, 30, TextStyle.Loud with { Outline = .26f, Drop = 0 }, 300)),
                BigRewardGemRoot = Kit.Gain("key", 777, new(174, 4, 0), 44),
                BigRewardHelmetRoot = new("Board", new(218, 4, 0)),
            ]);

    Node Ring(Vector3 at)
    {
        var ring = Kit.Box("hero/grape", at, new(632, 517))
            .With(SlotLights.Build(out lightAni, [.. SlotLights.AroundFrame(new(602, 487))]));
        // PlaceOf goes clockwise: fields 0 to 4 along the top, 5 and 6 down the right, 7 to 11
        // back along the bottom, 12 and 13 up the left. Field 7, for example, gets 115 × (2,
        // -1.5), which is (230, -172.5) from the middle.
        for (var i = 0; i < SlotCells.Length; i++)
            ring.Add(SlotCell.Build(out SlotCells[i], SlotDataManager.SlotItemDatas[i], PlaceOf(i)));
        // Pressing down and letting go reach different handlers, which lets a hold be told from a
        // tap.
        goBtn = Kit.Pressable(out var go, "Go", "button", "sun", default, new(324, 208), new("Content", new(0, 4.5f, 0))
        {
            Kit.Text(LanguageKey.SLOTS_GO_BTN, new(0, 18, 0), 92, room: 280),
            Kit.Text(LanguageKey.SLOTS_AUTO_DES, new(0, -56, 0), 25, room: 290),
        }).Shines().With(new PressArea(OnGoBtnPress));
        goFace = goBtn.Get<ButtonFace>()!;
        go.Click = _ => OnGoBtnRelease();
        return ring.With(goBtn);
    }

    /// <summary>Round the ring from its upper left corner on.</summary>
    static Vector3 PlaceOf(int field) =>
        Pitch * field switch
        {
            < 5 => new Vector3(field - 2, 1.5f, 0),
            < 7 => new(2, 5.5f - field, 0),
            < 12 => new(9 - field, -1.5f, 0),
            _ => new(-2, field - 12.5f, 0),
        };

    /// <summary>
    /// At counts y downwards, while offsets inside a node count upwards. The tip at y - 96
    /// therefore stands above the row.
    /// </summary>
    Node Foot(float y)
    {
        var bet = Kit.Button(out var more, out boostTicketLabel, "Bet", "sky", At(188, y), new(268, 100), 40, "ticket", 58);
        more.Click = _ => OnBetBtnClick();
        var buy = Kit.Square(out var shop, "More", "leaf", "plus", At(608, y), 84);
        shop.Click = _ => OnBuyTicketBtn();
        boostTipAnim = new(realTime: true) { { "Slots_BoostTIP", tip } };
        var says = Kit.Box("bubble", new(0, 0, 0), new(440, 84)).With(Kit.Text(out boostTipLabel, default, 27, TextStyle.Dark, 400));
        return new("Foot")
        {
            bet,
            Kit.Icon("ticket", At(376, y), 74),
            Kit.Text(out TicketBottomLabel, At(420, y), 46, room: 130, align: 0),
            buy,
            new Node("Tip", At(262, y - 96)) { boostTipAnim, new Node("Bubble") { new Panel { Depth = 1 }, says } },
        };
    }

    /// <summary>
    /// Has the same middle and size as the button Go, which it covers. It is built outside the ring
    /// because the mask would otherwise take its clicks.
    /// </summary>
    Node Stop(Vector3 at)
    {
        StopBtn = Kit.Pressable(out var stop, "Stop", "button", "coral", at, new(324, 208), new("Content", new(0, 4.5f, 0))
        {
            Kit.Text(LanguageKey.SLOTS_STOP_BTN, new(0, 18, 0), 78, room: 280),
            Kit.Text(LanguageKey.SLOTS_STOP_DES, new(0, -56, 0), 25, room: 290),
        }).ForEnter();
        stop.Click = _ => OnStopBtnRelease();
        return StopBtn;
    }

    /// <summary>What lies over the ring for a moment.</summary>
    Node Effects(Vector3 at)
    {
        BoostTween = new(realTime: true) { { "Slots_Boost", banner } };
        // Two names share one clip, so a change to bigPrizeComes shows under both.
        BigRewardTween = new(realTime: true) { { "big", bigPrizeComes }, { "big_helm", bigPrizeComes } };
        return new("Effects")
        {
            new Node("Boost", at)
            {
                BoostTween,
                new Node("Burst") { Kit.Icon("burst", default, 380), Kit.Text(out boostLabel, new(0, 4, 0), 130, TextStyle.Gold) },
            },
            new Node("Great", at) { BigRewardTween, CelebrationBackground.Build(out _, default, 900), (bigPrize = new("Prize")) },
            SlotFlyStar.Build(out SlotFlyStar),
            Confetti.Build(out confetti, at),
            Kit.Box(out flash, "white", default, new(Widest, 2 * Height)),
        };
    }

    /// <summary>
    /// Bubble and finger share one parent, so that TryDraw can hide the whole lesson by switching
    /// off that node.
    /// </summary>
    Node Lesson()
    {
        tutor_boostBtn = Kit.Bubble(out var end, LanguageKey.SLOTS_BET_TIP, At(330, 820));
        end.LocalPosition = new(-90, -80, 0);
        end.LocalRotation = Quaternion.Identity;
        tutor_finger = Kit.Finger(default);
        return tutorial = new("Lesson") { tutor_boostBtn, tutor_finger };
    }
}
