namespace Laneway;

/// <summary>The page of an event: who runs and how far it is, the steps of the way, and the button that starts a run.</summary>
static class EventPage
{
    public const float RowHeight = 114;
    const float PrizeHeight = 2 * RowHeight;

    /// <summary>Rows that stay in sight above the one that counts.</summary>
    const int Above = 2;

    /// <summary>What players read whose level is too low for events.</summary>
    public static string Locked => Strings.Fill(LanguageKey.UI_SCREEN_CHARACTER_SELECT_BUTTON_LEVELLOCK, CrazyRunner.LeastLevel);

    /// <summary>Into a run, or why there is none.</summary>
    /// <param name="isOn">The event has begun and is not over.</param>
    public static void ShowWay(Node run, Node none, Label why, bool isOn)
    {
        var isOpen = PlayerInfo.Instance.amountOfLevel >= CrazyRunner.LeastLevel;
        run.Active = isOpen && isOn;
        none.Active = !run.Active;
        why.Text = isOpen ? Strings.Get(LanguageKey.BP_TIME_END) : Locked;
    }

    /// <param name="need">The points of a step, for those who tap it.</param>
    /// <param name="video">Asks for the cheer that one of the steps takes.</param>
    /// <param name="prize">The picture of a prize of which there is only one; none for usual steps.</param>
    public static Node Rows(
        out LadderRow[] rows, out ScrollView view, int count, Func<int, float> need, Action<int> claim, CheckRewardVideo video,
        Func<int, Node?>? prize = null)
    {
        var bubble = InfoBubble.Build(out var info);
        var ladder = Kit.Scroll(out view, out _, default, new(Canvas.Width, 600));
        rows = new LadderRow[count];
        var y = 0f;
        for (var i = 0; i < count; i++)
        {
            var step = i;
            var picture = prize?.Invoke(i);
            picture?.LocalScale *= 1.3f;
            var height = picture is null ? RowHeight : PrizeHeight;
            var at = new Vector3(0, y - height / 2, 0);
            ladder.Add(picture is null
                ? LadderRow.Build(out rows[i], at, 660, i == ScoreLadder.ForVideo)
                : LadderRow.BuildPrize(out rows[i], at, picture, height: PrizeHeight - 24));
            y -= height;
            var row = rows[i];
            row.Node.Add(new HitBox { Click = _ => Explain(row, step), Lead = -1 });
            if (i == ScoreLadder.ForVideo)
                row.Claim.Node.Add(video);
            else
                row.Claim.Click = _ => claim(step);
        }
        ladder.Add(Kit.Box("", new(0, y / 2, 0), new(660, -y)));
        view.RestEvery = RowHeight;
        return ladder.With(bubble);

        void Explain(LadderRow row, int step)
        {
            if (row.IsAhead)
                info.Show(row.Node, Strings.Fill(LanguageKey.DAILY_TASK_SCORE_TIP_DES02, ((int)need(step)).Grouped()));
        }
    }

    /// <param name="steps">What the rows say, from the lowest on.</param>
    public static StepTrack Track(
        Func<ScoreLadder> ladder, EventHero hero, LadderRow[] rows, ScrollView view, CoinBoxSizer purse, Func<int, StepText> steps,
        Func<int, (RewardType, int)[]> claim)
    {
        return new(ladder, step => rows[step].Node, Show, hero.Show, Reveal, purse, claim);

        void Show(int step, RewardState state)
        {
            var (aim, rewards) = steps(step);
            rows[step].Show(aim, state, rewards);
        }

        void Reveal(int step)
        {
            view.Place = Math.Clamp((float)(step - Above) / Math.Max(1, rows.Length - 2 * Above), 0, 1);
            view.Rest();
        }
    }

    /// <param name="foot">What the player can do, one of these at a time.</param>
    public static Node Build(
        string name, LanguageKey title, UIBaseScreen popup, Node hero, Node steps, ScrollView view, Node wallet,
        params ReadOnlySpan<Node> foot)
    {
        var header = Kit.Header(out var back, title, wallet);
        back.Click = static _ => UIScreenController.Instance.ClosePopup();
        var below = new Node("Foot").With(foot);
        return Kit.Page(name, popup, steps, hero, below, header).With(new LadderPage(hero, EventHero.Height, view.Fit, below));
    }
}
