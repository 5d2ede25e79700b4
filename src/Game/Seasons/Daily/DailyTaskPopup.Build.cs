/*
 * Builds the popup of the daily challenges with a part for each state of the day: Today while it
 * runs, Yesterday for rewards left over, Result for a rank to claim. Build makes them all at once
 * and keeps them in fields, on which the methods for taps and claims work. Arrange lays the same
 * lists out in one of two ways, in a narrow window or on a wide page with a hero, so each way must
 * set again what the other has changed.
 */
using static Engine.Canvas;

namespace Laneway;

public sealed partial class DailyTaskPopup
{
    public const string Name = "DailyTaskPopup";
    const float WayHeight = 284;
    static float[] coinNeeds => needs.Value;
    static readonly PerWorld<float[]> needs = new(static () => [.. OneCoinChallengeReward.All.Select(static step => (float)step.NeedCoin)]);

    /// <summary>The template "Prefabs/popups/DailyTaskPopup".</summary>
    public static Node Build()
    {
        var popup = new DailyTaskPopup();
        // The order counts: Today hands purse to track, and Page hands foot to ladder and sets
        // hero, which is used further down. Called too early, they would pass on null.
        var wallet = CoinBoxSizer.Build(out popup.purse);
        popup.running = popup.Today();
        popup.waiting = popup.Yesterday();
        popup.ranked = popup.Result();
        popup.foot = popup.Buttons();
        popup.page = popup.Page();
        // The step that takes a video is claimed only in Rewarded, by the same method that serves
        // a tap on the other steps.
        popup.scoreVideo = new("6", "DailyTaskChallenge") { Rewarded = () => popup.ClaimScore(ScoreLadder.ForVideo) };
        popup.coinVideo = new("7", "CoinChallenge") { Rewarded = () => popup.ClaimCoins(ScoreLadder.ForVideo) };
        var help = Kit.Square(out var ask, "Help", "sky", "info", At(228, 213), 44).NotForEnter();
        popup.hero.Help.Click = static _ => HowToPlaypopup.Open(HowToPlaypopup.Page.Day);
        ask.Click = popup.hero.Help.Click;
        popup.window = new("Frame")
        {
            Kit.Panel(Kit.In(24, 128, 672, 1120), new(672, 1120), 56),
            Kit.Ribbon(LanguageKey.DAILY_CHALLENGE_NAME, At(360, 132), new(470, 90), 46),
            Countdown.Build(out popup.time, At(360, 211)),
            help,
            Kit.Close(out _, At(676, 144)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup),
        };
        popup.time.Over = popup.Begin;
        popup.hero.Time.Over = popup.Begin;
        return Kit.Popup(
                Name, popup, popup.window, popup.page, popup.running, popup.waiting, popup.ranked, popup.foot,
                new Node("Videos") { popup.scoreVideo, popup.coinVideo })
            .With(wallet).With(new Arranged(popup.Arrange));
    }

    Node Today()
    {
        // Three rows, WayHeight apart around the middle: points at 284, coins at 0, ranks at -284.
        // Fit and Place move and scale them together through this node.
        ways = new("Ways")
        {
            DayWay.Build(out score, LanguageKey.DAILY_TASK_HIGH_SCORE, "star", 6, true, new(0, WayHeight, 0), TapScore),
            DayWay.Build(out coins, LanguageKey.COINS_TASK_TITLE, "coin", DailyChallengeDatas.CoinSteps, true, default, TapCoins),
            DayWay.Build(
                out ranks, LanguageKey.DAILY_TASK_TITLE02, "trophy", DailyChallengeDatas.Ranks, false, new(0, -WayHeight, 0), TapRank),
        };
        score.IsForClaims = true;
        coins.IsForClaims = true;
        var how = DailyChallengeTip.Build(out var tip, new(0, WayHeight, 0));
        ways.Add([
            new Node("BestToday", new(0, WayHeight + 108, 0)).Answers(new(628, 60), _ => tip.Open()), how, InfoBubble.Build(out info),
        ]);
        score.Track!.Add(new Node("Friends") { (friends = new(-280, 280)) });
        join = Kit.Button(out var press, LanguageKey.DAILY_TASK_RANK_BANNER_JOIN, "Join", "leaf", new(214, 117, 0), new(160, 48), 26);
        press.Click = _ => clickJoin();
        ranks.Node.Add(join);
        // purse is passed on at once and must exist by now, while the lambdas look up score and
        // Day when they are called.
        track = new(
            static () => Ladder, step => score[step].Node, ShowScore, ShowPoints, reveal: null, purse, static step => Day.ClaimScore(step));
        return new("Today") { ways, track };
    }

    /// <summary>Takes all that waits for it, else leads to the next run.</summary>
    Node Buttons()
    {
        const LanguageKey Claim = LanguageKey.UI_POPUP_DAILY_BUTTON_GET;
        var size = new Vector2(400, 108);
        // The three buttons share one place and one size, so they are to be shown one at a time.
        play = Kit.Button(out var go, LanguageKey.TAP_TO_PLAY, "Play", "sun", default, size, 50, "play").Beckons();
        take = Kit.Button(out var all, Claim, "Take", "leaf", default, size, 46).ForEnter();
        get = Kit.Button(out var yesterday, Claim, "Get", "leaf", default, size, 46).ForEnter();
        go.Click = static _ => Game.Instance.StartFromPage();
        all.Click = _ => ClaimAll();
        yesterday.Click = _ => GetLastDayReward();
        return new("Foot") { play, take, get };
    }

    /// <summary>In a wide window the day has a page like the other events: its runner on the left, large rewards on the right.</summary>
    Node Page()
    {
        const float column = 880;
        var stage = EventHero.Build(out hero, "dawn");
        var header = Kit.Header(out var back, LanguageKey.DAILY_CHALLENGE_NAME, new());
        back.Click = static _ => UIScreenController.Instance.ClosePopup();
        return new("Page", active: false)
        {
            Kit.Box("backdrop", default, new(Widest, 2 * Canvas.Height)).With(new HitBox()), stage, header,
            (ladder = new(stage, EventHero.Height, Fit, foot, column: column)),
        };

        void Fit(Vector3 top, float height)
        {
            // Three rows and a margin take 3 * 284 + 40 = 892 units, so a height of 446 gives a
            // scale of .5. From a height of about 1182 on the width decides, with 880 / 664, about
            // 1.33.
            var size = Math.Min(height / (3 * WayHeight + 40), column / 664);
            // Sets all three lists, shown or not, so that whichever part is active finds its list
            // in place.
            foreach (var list in (Node[])[ways, last, rankList])
            {
                list.LocalScale = new(size);
                list.LocalPosition = top - new Vector3(0, height / 2 + 10 * size, 0);
            }
        }
    }

    void Arrange(bool isWide)
    {
        this.isWide = isWide;
        window.Active = !isWide;
        page.Active = isWide;
        // The page has a stage of its own, so the pictures of these two parts are hidden there;
        // their lists stay and are moved by Fit.
        lastView.Active = !isWide;
        rankView.Active = !isWide;
        score.HasNumber = !isWide;
        if (isWide)
        {
            // The end is copied, not shared, and the stage is chosen by the part that is active
            // now. Both must be settled before this runs.
            hero.Time.End = time.End;
            hero.HasWay = running.Active;
            hero.Part = Strings.Get(LanguageKey.DAILY_TASK_HIGH_SCORE);
            hero.Stage.Put([Kit.Box("podium/sky", new(-170, -126, 0), new(250, 74)), .. OnStage()]);
            ladder.Fit();
            return;
        }
        Place(ways, 668);
        Place(last, 890);
        Place(rankList, 876);
        foot.LocalPosition = At(360, 1146);

        // Fit may have left another scale on the list, so it goes back to one together with the
        // place.
        static void Place(Node list, float y)
        {
            list.LocalPosition = At(360, y);
            list.LocalScale = Vector3.One;
        }
    }

    /// <summary>
    /// Asks for waiting, then running; what is left is the day with a rank. That gives a chest, the
    /// runner alone, or the runner beside the words for yesterday's best.
    /// </summary>
    Node[] OnStage()
    {
        var words = new Vector3(146, -30, 0);
        if (waiting.Active)
            return
            [
                Kit.Chest(ChestType.Gold, new(-170, -136, 0), 15),
                Kit.Text(LanguageKey.DAILY_TASK_YESTERDAY, words, 40, room: 336, lines: 3),
            ];
        var runner = new Node("Runner", new(-170, -120, 0)) { Kit.Player(19, "proud", room: 330) };
        if (running.Active)
            return [runner];
        var best = Kit.Text(out var text, words, 50, TextStyle.Gold, 336, 2);
        text.Text = BestOfYesterday;
        return [runner, best];
    }

    Node Yesterday()
    {
        lastView = new("View")
        {
            Kit.Box("view/dawn", At(360, 470), new(608, 440)),
            Kit.Box("podium/sky", At(360, 636), new(340, 100)),
            Kit.Chest(ChestType.Gold, At(360, 606), 21),
            Kit.Text(LanguageKey.DAILY_TASK_YESTERDAY, At(360, 738), 32, TextStyle.Dark, 590, 2),
        };
        last = new("Rewards") { Kit.Box("well", default, new(628, 226)) };
        for (var i = 0; i < lastRewards.Length; i++)
            last.Add(RewardTile.Build(out lastRewards[i], default, new(130, 170)));
        return new("Yesterday") { lastView, last };
    }

    Node Result()
    {
        rankView = new("View")
        {
            Kit.Box("view/dawn", At(360, 388), new(608, 290)),
            Kit.Box("podium/sky", At(200, 488), new(240, 70)),
            (srank_runner = new("Runner", At(200, 492))),
            Kit.Text(out srank_enddes, At(450, 388), 44, TextStyle.Gold, 290, 2),
        };
        rankList = new("Ranks");
        // Centres the cells 162 apart: four of them would lie at -243, -81, 81 and 243, with rank
        // 0 lowest and the best rank on top.
        for (var i = 0; i < srank_RankChallengeCells.Length; i++)
            rankList.Add(RankChallengeCell.Build(
                out srank_RankChallengeCells[i], i, new(0, (i - (srank_RankChallengeCells.Length - 1) / 2f) * 162, 0), GetLastDayReward));
        return new("Result") { rankView, rankList };
    }
}
