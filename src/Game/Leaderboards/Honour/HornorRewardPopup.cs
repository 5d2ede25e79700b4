/*
 * Shows and pays what the last season of honours or the scoring challenge has earned. Check notes
 * the subject and the callback and pushes the popup; Show reads the subject and fills the labels
 * and prize tiles to match. The button leads to GetHornorReward, which pays for the same subject,
 * closes the popup and passes the callback on. The subject has to be set before Show runs, so the
 * popup should be opened through Check.
 */
namespace Laneway;

/// <summary>Tells what a season or a challenge has made of the player, and pays it.</summary>
public sealed partial class HornorRewardPopup : UIBaseScreen
{
    /// <summary>What it tells of.</summary>
    public enum Subject
    {
        /// <summary>
        /// Counting from 1 leaves the default value without a name. Show and GetHornorReward test
        /// only for Scoring, so anything else is treated as Honour.
        /// </summary>
        Honour = 1,
        Scoring = 2,
    }

    /// <summary>
    /// These two carry the request from the static Check to the popup itself. The next Check that
    /// gets through overwrites both.
    /// </summary>
    static readonly PerWorld<Subject> _showWhat = new();
    static readonly PerWorld<Action?> _closePop = new();

    public required Label title;
    public required Label Scorelab;
    public required Label Ranktip;
    public required Sprite hornorIcon;
    public required Sprite scoreIcon;
    public required RewardTile[] prizes;

    /// <summary>Where the player's runner stands.</summary>
    public required Node stand;

    static UIScreenController Screens => UIScreenController.Instance;
    static HornorScore Honour => HornorScore.Instance;
    static ScoringChallengeData Scoring => ScoringChallengeData.Instance;

    /// <summary>Opens when a reward is due.</summary>
    /// <param name="closePop">Called when the player has taken it.</param>
    public static void Check(Subject showWhat, Action? closePop = null)
    {
        // A popup that is already there keeps its subject and callback. When this returns early,
        // closePop is dropped without being called, so a caller must not wait for it.
        if (Screens.PopupContains("HornorRewardPopup")
            || !(showWhat == Subject.Honour ? Honour.IsHasHornorRankReward() : Scoring.HasReward))
            return;
        // Stored before the push, because Show reads the subject.
        _showWhat.Value = showWhat;
        _closePop.Value = closePop;
        Screens.PushPopup("HornorRewardPopup");
    }

    public override void Show()
    {
        base.Show();
        stand.Put(Kit.Player(21, "proud"));
        if (_showWhat.Value == Subject.Scoring)
            ShowScoring();
        else
            ShowHonour();
        AudioPlayer.Found?.PlaySound("Get_reward_sfx", restart: true);
    }

    void ShowHonour()
    {
        var level = Honour.GetMyLastSeasonHornor();
        hornorIcon.Name = Honours.DiscOf(level);
        scoreIcon.Name = Honours.IconOf(level);
        Scorelab.Text = PlayerInfo.Instance.LastSeasonSocre.Grouped();
        title.Text = Strings.Fill(LanguageKey.RANK_SEASON, Honour.last_season);
        Ranktip.Text = Strings.Fill(LanguageKey.RANK_HORNOR_TIP_MY, Honours.NameOf(level));
        // No reward at all and a reward without an amount both end as an empty list, which hides
        // every tile.
        ShowPrizes(Honour.GetLastSeasonReward() is { Gain: { Amount: > 0 } gain } ? [gain] : []);
    }

    void ShowScoring()
    {
        var place = Scoring.GetMyLastSeasonRank();
        hornorIcon.Name = place switch { 1 => "disc/sun", 2 => "disc/steel", 3 => "disc/orange", _ => "disc/sky" };
        scoreIcon.Name = "icon/trophy";
        Scorelab.Text = Scoring.GetMyLastSeasonScore().Grouped();
        title.Text = Strings.Get(LanguageKey.CHALLENGE_TITLE);
        // The text holds the names of the places, parted by spaces: place 3 takes the word at
        // index 2. Places count from 1, and each translation needs ten words, or the index leaves
        // the array.
        Ranktip.Text = place <= 10
            ? Strings.Fill(LanguageKey.SCORE_CHALLENGE_END, Strings.Get(LanguageKey.SCORE_CHALLENGE_PLACES).Split(' ')[place - 1])
            : Strings.Fill(LanguageKey.SCORE_CHALLENGE_END2, place);
        ShowPrizes(Scoring.PrizeOf(place));
    }

    void ShowPrizes(ReadOnlySpan<(RewardType Type, int Amount)> gains)
    {
        const float Step = 142;
        // Tiles without a gain are switched off, since an earlier showing may have used them.
        // Gains beyond the number of tiles are not drawn.
        for (var i = 0; i < prizes.Length; i++)
        {
            prizes[i].Node.Active = i < gains.Length;
            if (i >= gains.Length)
                continue;
            // Centres the row on 360. Two gains lie at 289 and 431, three at 218, 360 and 502. The
            // division must be by 2f: in whole numbers two gains would land at 360 and 502.
            prizes[i].Node.LocalPosition = Canvas.At(360 + (i - (gains.Length - 1) / 2f) * Step, 824);
            prizes[i].Show(RewardIcons.GetIconByRewardType(gains[i].Type), gains[i].Amount.Grouped(), RewardState.Ready);
        }
    }

    /// <summary>The reward is his before anything moves.</summary>
    public void GetHornorReward()
    {
        (RewardType, int)[] gains = _showWhat.Value == Subject.Scoring ? Scoring.Pay() : Honour.Pay() is { Item2: > 0 } gain ? [gain] : [];
        // The callback is taken out and cleared before the popup closes, so it can't be used
        // twice, and a new Check started from there can store its own.
        var then = _closePop.Value;
        _closePop.Value = null;
        Screens.ClosePopupplus("HornorRewardPopup");
        // With gains the callback goes along to the display of the awards; without them there is
        // nothing to display, and it is called right here.
        if (gains.Length > 0)
            FreeRewardManager.SetAwardsOnlyShow(then, gains);
        else
            then?.Invoke();
    }

    /// <summary>The template "Prefabs/popups/HornorRewardPopup".</summary>
    public static Node Build()
    {
        var ribbon = Kit.Ribbon(out var title, Canvas.At(360, 184), new(500, 90), 42);
        var rays = Kit.Box(out var light, "rays", new(0, 0, 0), new(420));
        light.Color = Tint.Of(0xFFFFFF, .4f);
        var stand = new Node("Runner", Canvas.At(300, 566));
        var badge = Kit.Box(out var disc, "disc/sun", Canvas.At(520, 380), new(170))
            .With(Kit.Icon(out var icon, "crown", new(0, 3, 0), 136));
        // Five is the most prizes shown at once. The tiles get their places in ShowPrizes, which
        // knows how many are in use.
        var tiles = new RewardTile[5];
        var row = new Node("Prizes");
        for (var i = 0; i < tiles.Length; i++)
            row.Add(RewardTile.Build(out tiles[i], default, new(128, 138)));
        // Scorelab and Ranktip are required, so the initialiser must name them, but their labels
        // are made only by the Kit.Text calls below, which fill both fields through out.
        var popup = new HornorRewardPopup
        {
            title = title,
            Scorelab = null!,
            Ranktip = null!,
            hornorIcon = disc,
            scoreIcon = icon,
            prizes = tiles,
            stand = stand,
        };
        var claim = Kit.Button(
            out var take, LanguageKey.CELEBRATION_POPUP_CONTINUE, "Claim", "leaf", Canvas.At(360, 974), new(400, 108), 46).ForEnter();
        take.Click = _ => popup.GetHornorReward();
        return Kit.Popup(
            "HornorRewardPopup",
            popup,
            Kit.Panel(Kit.In(24, 180, 672, 890), new(672, 890), 56),
            ribbon,
            Kit.Box("view/dusk", Canvas.At(360, 432), new(608, 340)),
            new Node("Light", Canvas.At(520, 380)) { rays },
            Kit.Box("podium/sky", Canvas.At(300, 562), new(260, 74)),
            stand,
            badge,
            Kit.Text(out popup.Ranktip, Canvas.At(360, 650), 40, TextStyle.Dark, 580),
            Kit.Text(LanguageKey.TASK_POPUP_SCORE, Canvas.At(348, 706), 30, TextStyle.Soft, 200, align: 1),
            Kit.Text(out popup.Scorelab, Canvas.At(364, 706), 34, TextStyle.Dark, 240, align: 0),
            row,
            claim).With(CoinBoxSizer.Build());
    }
}
