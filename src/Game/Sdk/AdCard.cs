/*
 * Stands in for an ad with a card that lasts four real seconds, and reports to VantuSdkListener
 * with the messages an ad would send. Show builds the node and puts it on the canvas; Wake fills
 * in a random tip and a running figure; TurnedOn claims the clock and starts Play, which drives
 * the bar. Both ways out, the time running down and the close button, meet in End.
 */
using Art;
using static Laneway.VantuSdk;

namespace Laneway;

/// <summary>A short break in place of an ad: somebody from the game runs along and gives a tip.</summary>
public sealed class AdCard : Component
{
    const float Length = 4;
    static readonly LanguageKey[] tips =
    [
        LanguageKey.LOADING_TIPS_LAB_01, LanguageKey.LOADING_TIPS_LAB_02, LanguageKey.LOADING_TIPS_LAB_03, LanguageKey.LOADING_TIPS_LAB_04,
    ];

    public required Node stage;
    public required Label titleLabel;
    public required Label tipLabel;
    public required Bar time;
    ADTypes type;
    string placement = "";

    /// <summary>One at a time; what happens is told as for any ad.</summary>
    public static void Show(ADTypes type, string placement)
    {
        if (AdCard.Found is not null || Canvas.Found is not { } canvas)
        {
            Tell("onAdShowFailed", $"{(int)type}", placement);
            return;
        }
        var node = Build();
        var card = node.Get<AdCard>()!;
        (card.type, card.placement) = (type, placement);
        // Type and placement are set before the node joins the canvas, because Play puts both into
        // its first message.
        canvas.Node.Add(node);
    }

    /// <summary>
    /// The listener gets three fields split by bars; a reward for placement x is heard as
    /// 1|default|x.
    /// </summary>
    static void Tell(string message, string first, string placement) =>
        VantuSdkListener.Instance.Hear(message, $"{first}|default|{placement}");

    protected override void Wake()
    {
        titleLabel.Text = Strings.Get(LanguageKey.LOADING_TIPS);
        tipLabel.Text = Strings.Get(World.Random.GetItems(tips, 1)[0]);
        var figure = Skeleton.Build(Catalog.Model(World.Random.GetItems([.. Catalog.Labelled("figures")], 1)[0])!);
        stage.Add(figure);
        var player = figure.Get<ClipPlayer>()!;
        // The clock is claimed with 0 in TurnedOn, so a clip on game time would stand still.
        player.RealTime = true;
        player.Add("run", Catalog.Clip("Clips/run")!);
        player.Play();
    }

    protected override void TurnedOn()
    {
        Clock.Claim(this, 0);
        StartRoutine(Play());
    }

    protected override void TurnedOff() => Clock.Release(this);

    Steps Play()
    {
        Tell("onAdShowSuccess", $"{(int)type}", placement);
        // Counts real time, as the game clock is claimed; one second in, the bar stands at 1 / 4 =
        // .25.
        for (var past = 0f; past < Length; past += Clock.RealDelta)
        {
            time.Value = past / Length;
            yield return Wait.Frame;
        }
        End(watched: true);
    }

    /// <summary>Who leaves early gets nothing.</summary>
    void OnCloseClick(Node button) => End(watched: false);

    /// <summary>
    /// The card goes first, and a reward is told before the close. Only a rewarded ad watched to
    /// its end pays, while the close is told either way.
    /// </summary>
    void End(bool watched)
    {
        Node.Active = false;
        Node.Destroy();
        if (watched && type == ADTypes.AD_TYPE_REWARDED)
            Tell("onAdRewardUser", "1", placement);
        Tell("onAdClosed", $"{(int)type}", placement);
    }

    static Node Build()
    {
        Node stage = new("Stage", new(0, -215, 0)) { LocalScale = new(37), LocalRotation = Angles.ToQuaternion(new(-8, 150, 0)) };
        var tip = Kit.Text(out var tipLabel, new(0, -284, 0), 30, TextStyle.Dark, 440, 3);
        var bar = Kit.Bar(out var time, "sun", new(0, -376, 0), new(440, 28));
        var ribbon = Kit.Ribbon(out var title, new(0, 440, 0), new(420, 96));
        var card = new AdCard { stage = stage, titleLabel = title, tipLabel = tipLabel, time = time };
        var close = Kit.Close(out var cross, new(262, 392, 0));
        cross.Click = card.OnCloseClick;
        return new("AdCard")
        {
            new Panel { Layer = 90 },
            card,
            Kit.Veil(out _),
            Kit.Panel(default, new(560, 880), 100),
            ribbon,
            stage,
            tip,
            bar,
            close,
        };
    }
}
