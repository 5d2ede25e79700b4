namespace Laneway;

/// <summary>A window into an event: who runs, how far it is to the next reward and what that is, and the way in.</summary>
public sealed class EventCard : Component
{
    const int Slots = 6;

    /// <summary>More stand nearer to each other, and the amounts below them; so do long amounts.</summary>
    const int InLine = 3;
    const float Room = 288;
    static readonly TextStyle thin = TextStyle.Loud with { Outline = .26f, Drop = 0 };
    readonly Node[] gains = new Node[Slots];
    readonly Sprite[] icons = new Sprite[Slots];
    readonly Label[] amounts = new Label[Slots];
    Countdown time = null!;
    Node stage = null!;
    Node way = null!;
    Bar bar = null!;
    Label points = null!;
    Label why = null!;
    Node closed = null!;
    Label need = null!;
    Node mask = null!;
    ButtonFace face = null!;
    HitBox press = null!;
    Label word = null!;
    Characters.CharacterType who = Characters.CharacterType.none;

    /// <summary>Opens the event's page.</summary>
    public required Action View { get; init; }

    /// <summary>Leads straight into a run.</summary>
    public required Action Enter { get; init; }

    /// <summary>Called when its time is over.</summary>
    public Action Over { set => time.Over = value; }

    /// <summary>Where the button leads.</summary>
    Action open = static () => { };

    /// <summary>What the button says, if it is neither to run nor to claim.</summary>
    public string Word { set => word.Text = value; }

    /// <param name="waiting">What can be claimed.</param>
    /// <param name="next">What the next step pays, for those who have claimed all.</param>
    /// <param name="isNew">The player has not seen it yet.</param>
    public void Show(
        DateTime end, float score, float aim, (RewardType Type, int Amount)[] waiting, (RewardType Type, int Amount)[] next, bool isNew)
    {
        var hasReward = waiting is not [];
        open = hasReward ? View : Enter;
        way.Active = true;
        closed.Active = false;
        face.Node.Active = true;
        why.Node.Active = false;
        mask.Active = isNew;
        time.Node.Active = end != default;
        time.End = end;
        bar.Value = score / aim;
        points.Text = $"{((int)score).Grouped()} / {((int)aim).Grouped()}";
        ShowGains(hasReward ? waiting : next);
        face.Tone = hasReward ? "leaf" : "sun";
        press.Lead = hasReward ? 2 : 1;
        word.Text = Strings.Get(hasReward ? LanguageKey.UI_POPUP_DAILY_BUTTON_GET : LanguageKey.TAP_TO_PLAY);
    }

    void ShowGains((RewardType Type, int Amount)[] rewards)
    {
        var isFull = rewards.Length > InLine || rewards.Any(static reward => reward.Amount >= 1000);
        var away = Room / Math.Max(rewards.Length, InLine);
        for (var i = 0; i < Slots; i++)
        {
            gains[i].Active = i < rewards.Length;
            if (i >= rewards.Length)
                continue;
            icons[i].Name = RewardIcons.GetIconByRewardType(rewards[i].Type, who);
            amounts[i].Text = rewards[i].Amount.Grouped();
            gains[i].LocalPosition = new(-128 + i * away, isFull ? -40 : -52, 0);
            amounts[i].Node.LocalPosition = isFull ? new(0, -36, 0) : new(23, 0, 0);
            amounts[i].Pivot = new(isFull ? .5f : 0, .5f);
            amounts[i].Size = new(isFull ? away - 4 : 48, 0);
        }
    }

    /// <summary>It cannot be run now, and this is why.</summary>
    public void Close(string why)
    {
        way.Active = false;
        closed.Active = false;
        face.Node.Active = false;
        this.why.Node.Active = true;
        mask.Active = false;
        time.Node.Active = false;
        this.why.Text = why;
    }

    /// <summary>It opens with this level, which missions lead to.</summary>
    public void Lock(int level)
    {
        Close("");
        closed.Active = true;
        need.Text = Strings.Fill(LanguageKey.UI_SCREEN_CHARACTER_SELECT_BUTTON_LEVELLOCK, level);
        open = EventScreen.OnClickTask;
        face.Node.Active = true;
        face.Tone = "sky";
        press.Lead = -1;
        word.Text = Strings.Get(LanguageKey.TASK_TIP_POPUP_TITLE);
    }

    /// <summary>Who runs; he is made only once. None is somebody whom this game does not know.</summary>
    public void Present(Characters.CharacterType who, string clip)
    {
        if (this.who == who)
            return;
        this.who = who;
        if (who == Characters.CharacterType.none)
            stage.Put();
        else
            stage.Put(Kit.Runner(who.ToString(), default, 15.4f, clip));
    }

    public static Node Build(EventCard card, LanguageKey title, string view)
    {
        var button = Kit.Button(out card.press, out card.word, "Enter", "sun", new(230, -56, 0), new(180, 84), 32);
        card.face = button.Get<ButtonFace>()!;
        card.press.Click = _ => card.open();
        card.way = new("Way")
        {
            Kit.Bar(out card.bar, "sun", new(-14, 20, 0), new(270, 40)).With(Kit.Text(out card.points, default, 27, thin, 250)),
        };
        for (var i = 0; i < Slots; i++)
            card.way.Add(card.gains[i] = new("Gain")
            {
                Kit.Icon(out card.icons[i], "coin", default, 42), Kit.Text(out card.amounts[i], new(23, 0, 0), 26, room: 48, align: 0),
            });
        return new Node(title.ToString())
        {
            Kit.Box("view/" + view, default, new(672, 236)).With(new HitBox { Click = _ => card.View() }),
            (card.stage = new("Stage", new(-248, -98, 0))),
            Kit.Text(title, new(-152, 78, 0), 38, room: 268, align: 0),
            Countdown.Build(out card.time, new(228, 78, 0), 188),
            card.way,
            Kit.Text(out card.why, new(80, -20, 0), 30, room: 420, lines: 2),
            (card.closed = new("Closed")
            {
                Kit.Icon("lock", new(-122, -8, 0), 68), Kit.Text(out card.need, new(-78, -10, 0), 30, room: 210, lines: 2, align: 0),
            }),
            button,
            (card.mask = Kit.Badge(out _, new(326, 108, 0), 34)),
            card,
        };
    }
}
