/*
 * Draws the panel of a season: its prizes as figures on the left, and its number, countdowns and
 * progress beside and below them. Build makes the nodes and hands out the view, but the values
 * come only with FreshCollectNum, which the owner has to call. That method reads the state of the
 * pass anew and switches the parts on and off; it runs by itself, too, when the double time or the
 * lock of a level ends. The figures are made again only for another season.
 */
using System.Globalization;

namespace Laneway;

/// <summary>What a season is about: who and what can be won, how long it lasts, and how far the player has come.</summary>
public sealed class SeasonView : Component
{
    public const float Height = 384;
    /// <summary>
    /// The middle of the column of words, right of the figures.
    /// </summary>
    const float Right = 150;

    Label seasonTitle = null!;
    Label RewardLevel = null!;
    Label CollectNum = null!;
    Bar CollectNumSlider = null!;
    Countdown nextRewardTime = null!;
    Countdown BPX2time = null!;
    Countdown unlockTimelab = null!;

    // one of these says what comes next
    Node RunOn = null!;
    Node waiting = null!;
    Node unlockTip = null!;
    Node TimeOver = null!;
    /// <summary>
    /// Holds the bar, the crown with the level and the area that opens the rules, so all of them go
    /// when the season is over.
    /// </summary>
    Node RewardTargetNum = null!;
    Node prizes = null!;
    /// <summary>
    /// The season whose figures stand there; null until the first FreshCollectNum, which therefore
    /// makes them.
    /// </summary>
    Season? shown;

    /// <summary>Called when the season is over.</summary>
    public Action Over { set => nextRewardTime.Over = value; }

    static BattlePassDatas Tiers => BattlePassDatas.Instance;
    static BattlePassManager Pass => BattlePassManager.Instance;

    /// <summary>
    /// May be called at any time and as often as needed, for it adds nothing to what the last call
    /// has set.
    /// </summary>
    public void FreshCollectNum()
    {
        var (level, tokens, need) = Tiers.GetShownLevel();
        var isOver = BattlePassBtn.btstate == BattlePassBtn.btnState.Finish;
        // The level shown is the one that stays locked until NextLevelLockTime.
        var isShut = level == Tiers.GetLockRewardLevel();
        seasonTitle.Text = Strings.Fill(LanguageKey.BP_SEASON, Season.Current.Number);
        RewardLevel.Text = level.ToString(CultureInfo.InvariantCulture);
        CollectNum.Text = $"{tokens.Grouped()} / {need.Grouped()}";
        // The cast keeps the fraction: 30 of 120 give .25, where whole numbers would give 0.
        CollectNumSlider.Value = (float)tokens / need;
        RewardTargetNum.Active = !isOver;
        TimeOver.Active = isOver;
        nextRewardTime.Node.Active = !isOver;
        // Exactly one of TimeOver, waiting, unlockTip and RunOn is on. The end goes first, then a
        // reward that waits, then the lock. The button has one state at a time, so waiting needs
        // no look at isOver.
        waiting.Active = BattlePassBtn.btstate == BattlePassBtn.btnState.GetReward;
        RunOn.Active = !isOver && !isShut && !waiting.Active;
        unlockTip.Active = !isOver && isShut && !waiting.Active;
        // The parent is the node "Twice", so the "×2" goes together with its countdown.
        BPX2time.Node.Parent!.Active = !isOver && OffersDatas.Instance.IsBPX2;
        nextRewardTime.End = BattlePassManager.ToUtc(Pass.endPackTime);
        unlockTimelab.End = BattlePassManager.ToUtc(Tiers.NextLevelLockTime);
        BPX2time.End = OffersDatas.Instance.freshTimeBPX2.NextFreeDTime;
        // Figures are costlier than labels, and a refresh within the same season leaves them
        // alone.
        if (shown != Season.Current)
            ShowPrizes();
    }

    /// <summary>They are made when a season is first looked at.</summary>
    void ShowPrizes()
    {
        shown = Season.Current;
        var runner = shown.Prizes.passRunner;
        var board = shown.Prizes.passBoard;
        prizes.Put(
            Kit.Board(Helmets.helmData[board].helmModelName!, new(-92, -36, 0), 18, -16),
            Kit.Box("podium/grape", new(-212, -104, 0), new(220, 66)),
            Kit.Runner(runner.ToString(), new(-212, -98, 0), 18, "proud"));
    }

    public static Node Build(out SeasonView view)
    {
        // The view has to exist before the nodes do, because the builders below write its labels,
        // bar and countdowns straight into its fields.
        view = new();
        var twice = Kit.Text(out var factor, new(-110, 0, 0), 30, TextStyle.Gold);
        factor.Text = "×2";
        var explained = InfoBubble.Build(out var rules);
        var bar = Kit.Bar(out view.CollectNumSlider, "grape", new(170, -104, 0), new(290, 46))
            .With(Kit.Text(out view.CollectNum, default, 32, TextStyle.Loud with { Outline = .26f, Drop = 0 }, 190));
        var season = new Node("Season")
        {
            view,
            Kit.Box("view/night", default, new(672, Height)),
            (view.prizes = new("Prizes")),
            Kit.Text(out view.seasonTitle, new(Right, 144, 0), 46, room: 330),
            Countdown.Build(out view.nextRewardTime, new(Right, 84, 0), 200),
            new Node("Twice", new(176, -162, 0)) { Countdown.Build(out view.BPX2time, default, 176), twice },
            (view.RewardTargetNum = new("Progress")
            {
                bar,
                Kit.Icon("crown", new(-2, -100, 0), 96).With(Kit.Text(out view.RewardLevel, new(0, -14, 0), 32)),
                new Node("Rules", new(120, -104, 0)).Answers(
                    new(400, 96), tapped => rules.Show(tapped, Strings.Get(LanguageKey.BP_NAME), Strings.Get(LanguageKey.BP_RULES_DES))),
            }),
            (view.RunOn = new("Next", new(Right, -12, 0))
            {
                Kit.Text(LanguageKey.BP_BOTTOM_TITLE1, new(0, 20, 0), 30, room: 330),
                Kit.Text(LanguageKey.BP_BOTTOM_TITLE2, new(0, -20, 0), 30, room: 330),
            }),
            (view.waiting = Kit.Text(LanguageKey.UI_POPUP_NEWUPDATE_REWARD_TITLE, new(Right, -12, 0), 38, TextStyle.Gold, 330)),
            (view.unlockTip = new("Opens", new(Right, 0, 0))
            {
                Kit.Text(LanguageKey.BP_NEXT_REWARD, new(0, 14, 0), 28, room: 330),
                Countdown.Build(out view.unlockTimelab, new(0, -32, 0), 180),
            }),
            (view.TimeOver = Kit.Text(LanguageKey.BP_TIME_OVER_DES, new(Right, -40, 0), 30, room: 330, lines: 3)),
            explained,
        };
        // When the double time runs out the refresh hides it, and when the lock ends the hint
        // changes, both while the panel stays open. The end of the season is left to whoever sets
        // Over.
        view.BPX2time.Over = view.FreshCollectNum;
        view.unlockTimelab.Over = view.FreshCollectNum;
        return season;
    }
}
