/*
 * Asks before a race whether the runner has rested, and offers the way in or the ways to end his
 * rest. Build lays both sets of nodes on the same places, and Refresh switches between them by the
 * race's cooldown. Keys, a cheer and the end of the countdown all lead back to Refresh.
 */
using static Engine.Canvas;

namespace Laneway;

/// <summary>Stands before each race: the runner of the season is ready, or takes a rest that keys or a cheer can end.</summary>
public sealed class CrazyRunnerPreparePopup : UIBaseScreen
{
    const string Name = "CrazyRunnerPreparePopup";
    Label title = null!;
    Label info = null!;
    Label price = null!;
    Node stage = null!;
    Countdown time = null!;

    /// <summary>The way into the race.</summary>
    Node normal = null!;

    /// <summary>Says before the race that a rest follows.</summary>
    Node rule = null!;

    /// <summary>The ways to end the rest.</summary>
    Node buy = null!;

    static CrazyRunner Race => CrazyRunner.Instance;

    public override void Show()
    {
        base.Show();
        title.Text = Strings.Fill(LanguageKey.EVENT_CRAZY_RUNNER_PREPARE_POPUP_TITLE, $"{Race.Stage + 1} / {CrazyRunner.Stages}");
        Refresh();
    }

    void Refresh()
    {
        // Read once, so that all parts below agree even if the rest ends meanwhile.
        var isReady = Race.timeCoolDown.IsCoolingDownOver();
        normal.Active = isReady;
        rule.Active = isReady;
        buy.Active = !isReady;
        time.Node.Active = !isReady;
        info.Text = Strings.Get(
            isReady ? LanguageKey.EVENT_CRAZY_RUNNER_PREPARE_POPUP_TITLE2 : LanguageKey.EVENT_CRAZY_RUNNER_PREPARE_POPUP_COOLDOWN);
        time.End = isReady ? default : Race.timeCoolDown.NextFreeDTime;
        // Read anew each time, because ending a rest for keys doubles the price: 2, 4, 8, until a
        // new stage sets it back to 2.
        price.Text = Race.CDPrice.Grouped();
        stage.Present(GlobalInit.Instance.SuperRunCharReward, isReady ? "warmUp" : "tieShoe");
    }

    void OnKeyClick()
    {
        if (Race.SkipRest())
            Refresh();
    }

    void reward()
    {
        // A cheer ends the rest without raising the price in keys. It also starts the cheer's own
        // rest, and until that is over the next cheer does not come at once.
        Race.timeCoolDown.ForceCoolingDownOver();
        Race.CheerRest.SetFreeTime();
        Refresh();
    }

    /// <summary>The template "Prefabs/popups/CrazyRunnerPreparePopup".</summary>
    public static Node Build()
    {
        // Made before its parts, because they are written straight into its fields and the
        // callbacks need it.
        var popup = new CrazyRunnerPreparePopup();
        popup.normal = Kit.Button(
            out var play, LanguageKey.EVENT_CRAZY_RUNNER_BTN_ENTRY, "Play", "sun", At(360, 860), new(400, 116), 50, "play").Beckons();
        var video = Kit.Button(
            out _, LanguageKey.EVENT_CRAZY_RUNNER_PREPARE_POPUP_PLAY_NOW, "Cheer", "sun", new(142, 0, 0), new(270, 108), 34, "cheer")
            .With(new CheckRewardVideo("17", "crazycd")
            {
                ComesAtOnce = static () => Race.CheerRest.IsCoolingDownOver(),
                Rewarded = popup.reward,
            });
        // Lies where the play button lies; Refresh keeps only one of the two active.
        popup.buy = new("Buy", At(360, 860))
        {
            Kit.Button(out var pay, out popup.price, "Keys", "sky", new(-142, 0, 0), new(250, 108), 44, "key"), video,
        };
        play.Click = static _ => CrazyRunnerLoading.Run(EventMode.Race);
        pay.Click = _ => popup.OnKeyClick();
        var rest = Countdown.Build(out popup.time, At(360, 724), 210);
        // When the time runs out, the play button appears by itself. The countdown has to be built
        // first, as that fills the field.
        popup.time.Over = popup.Refresh;
        // Shares its place with the countdown, which is shown only during the rest.
        popup.rule = Kit.Text(LanguageKey.EVENT_CRAZY_RUNNER_PREPARE_POPUP_RULE, At(360, 724), 30, TextStyle.Dark, 560);
        return RunnerNote.Build(
            Name, popup, EventMode.Race.View, out popup.title, out popup.stage,
            Kit.Text(out popup.info, At(360, 650), 38, TextStyle.Dark, 560),
            rest,
            popup.rule,
            popup.normal,
            popup.buy)
            .With(CoinBoxSizer.Build());
    }
}
