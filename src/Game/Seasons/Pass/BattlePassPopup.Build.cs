/*
 * Builds the node tree of the season pass screen and hands its live parts to the popup that runs
 * it. Build stacks the tiers from top to bottom in a scrolling ladder, puts the endless tier
 * beneath them, and adds the hero view, footer, header, note and two overlays that start hidden.
 * Click handlers are wired before the popup exists, so they reach it through a captured variable
 * or a function that is read only on a click. Fit shares the height between the list and the note
 * below it.
 */
using static Engine.Canvas;

namespace Laneway;

public sealed partial class BattlePassPopup
{
    /// <summary>
    /// Must not exceed the tiers in BattlePassDatas: FreshRewardUI counts on finding data for its
    /// index and would fail on null.
    /// </summary>
    const int Count = 31;
    const float RowHeight = 112;
    const float PrizeHeight = 2 * RowHeight;

    /// <summary>Of what names the next great prize, below the ladder.</summary>
    const float NoteHeight = 52;

    /// <summary>The template "Prefabs/popups/BattlePassPopup".</summary>
    public static Node Build()
    {
        // Captured by the handlers below while still null; none of them may run before it is
        // assigned.
        BattlePassPopup? popup = null;
        var hero = SeasonView.Build(out var season);
        var ladder = Kit.Scroll(out var view, out _, default, new(Width, 600));
        var cells = new BattlePassCell[Count];
        // The lower edge of what is stacked so far, falling below zero. A common tier at the top
        // is centred at -56 and leaves -112; a prize after it is centred at -224 and leaves -336.
        var y = 0f;
        for (var tier = 0; tier < Count; tier++)
        {
            var isPrize = prizeTiers.Contains(tier);
            var height = isPrize ? PrizeHeight : RowHeight;
            ladder.Add(BuildCell(out cells[tier], tier, new(0, y - height / 2, 0), isPrize, () => popup!));
            y -= height;
        }
        ladder.With([
            Kit.Heading(LanguageKey.BP_LOOP_REWARD_TITLE, new(0, y - 44, 0), 640),
            Kit.Text(LanguageKey.BP_LOOP_REWARD_DES, new(0, y - 88, 0), 26, room: 620),
            LadderRow.Build(out var loopRow, new(0, y - 170, 0), 660),
        ]);
        // Taken off only now, since the heading, text and loop row are placed from the end of the
        // last tier.
        y -= 2 * RowHeight;
        // Spans the whole ladder: y is negative here, so -y is its height and y / 2 its centre.
        ladder.Add(Kit.Box("", new(0, y / 2, 0), new(660, -y)));
        // A prize is exactly two rows high, so the edges of all tiers fall on multiples of this
        // step.
        view.RestEvery = RowHeight;
        var loop = new BattlepassLoopCell(loopRow);
        loopRow.Node.Add(loop);
        loop.unlockbg.Click = _ => popup!.Claim(loop.Reward);

        var skip = Kit.Button(out var skipBox, out var price, "Skip", "sky", default, new(148, 78), 32, "key");
        price.Text = KeysForTier.Grouped();
        var unlock = Countdown.Build(out var unlockTime, default, 168);
        ladder.With([skip, unlock]);

        // The tier to scroll to is read at the click, not when the note is built.
        var bottom = Kit.Box("hero/grape", new(0, -2, 0), new(560, NoteHeight - 8))
            .With([Kit.Icon(out var prizeIcon, "crown", new(-242, 2, 0), 44), Kit.Text(out var prizeLabel, new(32, 2, 0), 28, room: 460)])
            .With(new HitBox { Click = _ => popup!.StartRoutine(popup.SetPosLerp(popup.bottomTipAnistate)), Lead = -1 });
        var explained = InfoBubble.Build(out var tip);
        var unlocked = BuildUnlocked(out var unlockAni);
        var question = BuildQuestion(out var grow, () => popup!);
        var header = Kit.Header(out var back, LanguageKey.BP_NAME);
        var take = Kit.Button(out var claim, LanguageKey.UI_POPUP_DAILY_BUTTON_GET, "Take", "leaf", default, new(440, 112), 50).ForEnter();
        var run = Kit.Button(out var play, LanguageKey.TAP_TO_PLAY, "Play", "sun", default, new(440, 112), 50, "play");
        var foot = new Node("Foot") { take, run };
        popup = new()
        {
            take = take, run = run, season = season, scrollView = view, BattleCellDic = cells, battlepassLoopCell = loop,
            UnlockPopup = unlocked, unlockAni = unlockAni, Skip_tip = skip, unlockTip = unlockTime,
            SkipTipPopup = question, SkipTipTween = grow,
            BottomTip = bottom, bottomTIp_lab = prizeLabel, bottomTIp_icon = prizeIcon, BoxTip = tip,
        };
        // Must come before the page is made, because Fit captures it.
        var note = new Node("Note") { new Panel { Depth = 2 }, bottom, explained };
        popup.page = new(hero, SeasonView.Height, Fit, foot, bar: 122);
        unlockTime.Over = popup.Opened;
        season.Over = popup.FreshMainUI;
        back.Click = _ => popup.Close();
        claim.Click = _ => popup.TakeNext();
        play.Click = static _ => Game.Instance.StartFromPage();
        skipBox.Click = _ => popup.OpenSkipTipPop();
        return Kit.Page(Name, popup, ladder, hero, foot, header, note, UIBattlePassHandler.Build(1), unlocked, question)
            .With(popup.page)
            .With(new Arranged(_ => popup.ShowWay()));

        void Fit(Vector3 top, float height)
        {
            // The list is fitted first, as the next line reads the window size that results. With
            // a window 548 high, the note is centred 574 below the top.
            view.Fit(top, height - NoteHeight);
            note.LocalPosition = top - new Vector3(0, view.Panel.Window.Size.Y + NoteHeight / 2, 0);
        }
    }

    static Node BuildCell(out BattlePassCell cell, int tier, Vector3 at, bool isPrize, Func<BattlePassPopup> popup)
    {
        // Only prizes get a "Picture" node, the place that FreshRewardUI looks for to show the
        // prize itself.
        var node = isPrize
            ? LadderRow.BuildPrize(out var row, at, new("Picture") { LocalScale = new(1.3f) }, height: PrizeHeight - 24, isForSale: true)
            : LadderRow.Build(out row, at, 660);
        cell = new(tier, row);
        // A lambda cannot capture an out parameter, hence the local.
        var made = cell;
        node.Add(made);
        node.Add(new HitBox { Click = _ => popup().freshBoxtip(made), Lead = -1 });
        made.btn_get.Click = _ => popup().Claim(made.Reward);
        return node;
    }

    /// <summary>
    /// Hidden until ShowUnlockAni turns it on, restarts the tween from its beginning and hides it
    /// again after 0.9 seconds.
    /// </summary>
    static Node BuildUnlocked(out ScaleTweener grow)
    {
        var ribbon = Kit.Ribbon(LanguageKey.BP_REWARD_UNLIOCK, default, new(520, 100), 50);
        ribbon.Add(grow = new(.25f, .3f) { Curve = Ease.BackOut });
        return new("Unlocked", active: false) { new Panel { Depth = 4 }, CelebrationBackground.Build(out _, default, 760), ribbon };
    }

    static Node BuildQuestion(out ScaleTweener grow, Func<BattlePassPopup> popup)
    {
        var buy = Kit.Button(out var yes, out var price, "Buy", "leaf", At(360, 746), new(320, 100), 46, "key");
        price.Text = KeysForTier.Grouped();
        var close = Kit.Close(out var no, At(622, 492));
        yes.Click = _ => popup().SkipTipPop();
        no.Click = _ => popup().CloseSkipTipPop();
        var window = new Node("Window")
        {
            Kit.Panel(Kit.In(84, 476, 552, 360), new(552, 360)),
            Kit.Ribbon(LanguageKey.BP_TIP_TITLE, At(360, 480), new(430, 88), 38),
            Kit.Text(LanguageKey.BP_TIP_LAB, At(360, 620), 32, TextStyle.Dark, 470, 2),
            buy,
            close,
            (grow = new(.2f, .7f) { Curve = Ease.BackOut }),
        };
        return new("Question", active: false) { new Panel { Depth = 5 }, Kit.Veil(out _), window };
    }
}
