/*
 * Shows the online time, the way through the zones and a button that claims one zone per click.
 * Step watches the player's time and calls Refresh when it changes; Refresh redraws the rows, the
 * bar and the button. OnGetClick lets OnlineRewardManager pay and save first, then plays the icons
 * flying from the row to the purse, so the show has no part in what the player owns.
 */
using static Engine.Canvas;

namespace Laneway;

/// <summary>The gifts for time, and how long it is until the next.</summary>
public sealed class OnlineRewardsPopup : UIBaseScreen
{
    /// <summary>One icon stands for so many coins.</summary>
    const int CoinsInIcon = 100;

    /// <summary>
    /// Each row uses its index into the manager's Zones, so the constant must not exceed their
    /// number.
    /// </summary>
    readonly OnlineRewardLine[] rewardLines =
        [.. Enumerable.Range(0, OnlineRewardManager.NUMBER_OF_ONLINEZONE).Select(static index => new OnlineRewardLine(index))];

    public required Label time;

    /// <summary>How long the player has waited, as long as there is something to wait for.</summary>
    public required Node timer;
    public required Bar slider;
    public required ButtonFace getSpr;
    public required HitBox getCollider;
    public required CoinBoxSizer purse;
    int onlineTime = -1;

    static OnlineRewardManager Manager => OnlineRewardManager.Instance;

    public override void Show()
    {
        base.Show();
        purse.Show(0, 0);
        Refresh(PlayerInfo.Instance.GetOnlineTime());
    }

    protected override void Step()
    {
        // Redraws once per change of the second, not on each frame.
        if (PlayerInfo.Instance.GetOnlineTime() is var now && now != onlineTime)
            Refresh(now);
    }

    void Refresh(int seconds)
    {
        onlineTime = seconds;
        time.Text = RefreshTime(seconds);
        // weeks later it would still count on
        timer.Active = seconds < Manager.Zones[^1].deadline;
        // Each of the four zones fills a quarter of the bar however long it lasts. At 450 seconds
        // the first is full and the second half full: .25 + .125 = .375.
        slider.Value = Manager.ShareOf(seconds);
        foreach (var line in rewardLines)
            line.RefreshSign(seconds);
        var isReady = Manager.PayedOut > 0;
        // The click and the colour follow the same test, so a grey button cannot be pressed.
        getCollider.Enabled = isReady;
        getSpr.Tone = isReady ? "leaf" : "steel";
    }

    /// <summary>Minutes and seconds, with hours only beyond the first.</summary>
    public static string RefreshTime(int seconds) =>
        seconds > 3600
            ? $"{seconds / 3600:00}:{seconds / 60 % 60:00}:{seconds % 60:00}"
            : $"{seconds / 60:00}:{seconds % 60:00}";

    public void OnGetClick()
    {
        // The earliest waiting zone is paid here; -1 means none waits. With several waiting, each
        // needs its own click.
        var zone = Manager.GetRewards();
        if (zone < 0)
            return;
        var gifts = Manager.Zones[zone].rewards;
        purse.Show(AmountOf(RewardType.coins), AmountOf(RewardType.keys));
        foreach (var (i, (type, number)) in gifts.Index())
        {
            // 800 coins fly as 8 icons, while 2 keys fly as 2. The division drops any rest, which
            // affects the icons and not the sum paid.
            var icons = type == RewardType.coins ? number / CoinsInIcon : number;
            // Only the first gift carries the callback, so the purse counts up once per claim and
            // not once per gift.
            FlyUIControl.Instance.FlyIconNew(
                type, rewardLines[zone].PlaceOf(i), purse.PlaceOf(type), icons, i == 0 ? () => purse.CountTo() : null);
        }
        // Step would skip this second as already drawn, so the row just paid has to be redrawn by
        // hand.
        Refresh(onlineTime);

        // Gives 0 for a type the zone lacks, as for both coins and keys in the zone of powerups.
        int AmountOf(RewardType type) => gifts.Where(gift => gift.type == type).Sum(static gift => gift.number);
    }

    /// <summary>The template "Prefabs/popups/OnlineRewardsPopup".</summary>
    public static Node Build()
    {
        var get = Kit.Button(
            out var take, LanguageKey.UI_POPUP_ONLINE_REWARD_BUTTON_GET, "Get", "leaf", At(360, 1012), new(400, 108), 46).ForEnter();
        var timer = Kit.Timer(out var time, At(360, 262), 200);
        var bar = Kit.Bar(out var slider, "sun", At(360, 322), new(600, 32));
        var counters = CoinBoxSizer.Build(out var purse);
        var popup = new OnlineRewardsPopup
        {
            time = time,
            timer = timer,
            slider = slider,
            getSpr = get.Get<ButtonFace>()!,
            getCollider = take,
            purse = purse,
        };
        take.Click = _ => popup.OnGetClick();
        var lines = new Node("Lines");
        // Rows are 138 high and 147 apart, which leaves a gap of 9; the fourth stands at 861.
        foreach (var (i, line) in popup.rewardLines.Index())
            lines.Add(line.Build(At(360, 420 + i * 147)));
        return Kit.Popup(
            "OnlineRewardsPopup",
            popup,
            Kit.Panel(Kit.In(24, 180, 672, 930), new(672, 930), 56),
            Kit.Ribbon(LanguageKey.UI_POPUP_ONLINE_REWARD_TITLE, At(360, 184), new(470, 90), 46),
            timer,
            bar,
            lines,
            get,
            Kit.Close(out _, At(676, 196)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup)).With(counters);
    }
}
