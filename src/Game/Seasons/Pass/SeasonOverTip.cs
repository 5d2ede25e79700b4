using static Engine.Canvas;

namespace Laneway;

/// <summary>The season has ended: event coins that are left over become coins.</summary>
public sealed class SeasonOverTip : UIBaseScreen
{
    const string Name = "SeasonOverTip";
    const string Settled = "SetDaiBi_0";
    public required Label eventCoins;
    public required Label coins;
    public required Label content;

    static PlayerInfo Player => PlayerInfo.Instance;

    public override void Show()
    {
        base.Show();
        coins.Text = Player.amountOfDaibi.Grouped();
        eventCoins.Text = coins.Text;
        content.Text = Strings.Get(Season.Current.End > Clock.UtcNow ? LanguageKey.NEW_SEASON_DES01 : LanguageKey.SEASON_OVER_DES);
    }

    /// <summary>Every way out leads here, so nobody leaves them behind.</summary>
    public void onClickButton()
    {
        if (isLeaving)
            return;
        var left = Player.amountOfDaibi;
        if (left > 0)
        {
            Player.amountOfCoins += left;
            Player.amountOfDaibi = 0;
            Prefs.Set(Settled, 1);
            Player.SaveIfDirty();
        }
        UIScreenController.Instance.ClosePopupplus(Name);
        if (left > 0 && UIScreenController.Instance.GetTopScreenName() == "FrontUI")
            MainScreen.Instance.FlyCoins(eventCoins.Node.Position, left);
    }

    /// <summary>The template "Prefabs/popups/SeasonOverTip".</summary>
    public static Node Build()
    {
        var change = Kit.Box("cell", At(360, 734), new(560, 130))
            .With([
                Kit.Icon("event-coin", new(-216, 3, 0), 92), Kit.Text(out var from, new(-160, 3, 0), 36, TextStyle.Dark, 110, align: 0),
                Kit.Icon("play", new(-6, 3, 0), 56),
                Kit.Icon("coin", new(80, 3, 0), 92), Kit.Text(out var to, new(136, 3, 0), 36, TextStyle.Dark, 130, align: 0),
            ]);
        var take = Kit.Button(out var press, LanguageKey.UI_POPUP_DAILY_BUTTON_GET, "Claim", "leaf", At(360, 866), new(400, 108), 46)
            .ForEnter();
        var cross = Kit.Close(out var close, At(676, 332));
        var text = Kit.Text(out var content, At(360, 608), 29, TextStyle.Dark, 570, 2);
        var popup = new SeasonOverTip { eventCoins = from, coins = to, content = content };
        close.Click = _ => popup.onClickButton();
        press.Click = close.Click;
        return Kit.Popup(
            Name, popup,
            Kit.Panel(Kit.In(24, 316, 672, 652), new(672, 652), 56),
            Kit.Box("view/night", At(360, 466), new(608, 180)),
            Kit.Icon("crown", At(360, 470), 150),
            text, change,
            Kit.Ribbon(LanguageKey.SEASON_OVER_TITLE, At(360, 320), new(500, 90), 40),
            take, cross).With(CoinBoxSizer.Build());
    }
}
