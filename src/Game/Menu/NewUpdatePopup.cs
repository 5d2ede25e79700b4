using static Engine.Canvas;

namespace Laneway;

/// <summary>Offers a newer version of the game, or thanks for it with a gift.</summary>
public sealed class NewUpdatePopup : UIBaseScreen
{
    const string Name = "NewUpdatePopup";
    static readonly PerWorld<bool> showUpdate = new();

    public required Label titleLbl;
    public required Label contentLbl;
    public required RewardTile uiReward1;
    public required RewardTile uiReward2;
    public required Node updateGo;
    public required Node getRewardGo;

    /// <summary>It offers the version; else it gives what was promised.</summary>
    public static bool ShowUpdate
    {
        get => showUpdate.Value;
        set => showUpdate.Value = value;
    }

    public override void Show()
    {
        base.Show();
        titleLbl.Text = Strings.Get(ShowUpdate ? LanguageKey.UI_POPUP_NEWUPDATE_TITLE : LanguageKey.UI_POPUP_NEWUPDATE_REWARD_TITLE);
        contentLbl.Text = Strings.Get(ShowUpdate ? LanguageKey.UI_POPUP_NEWUPDATE_EXPLAIN : LanguageKey.UI_POPUP_NEWUPDATE_REWARD_EXPLAIN);
        updateGo.Active = ShowUpdate;
        getRewardGo.Active = !ShowUpdate;
        var state = ShowUpdate ? RewardState.Coming : RewardState.Ready;
        foreach (var (tile, (type, number)) in new[] { uiReward1, uiReward2 }.Zip(UpdateRewardManager.GetUpdateRewardInfo()))
            tile.Show(RewardIcons.GetIconByRewardType(type), "×" + number.Grouped(), state);
    }

    /// <summary>Opens the page where the game is to be had.</summary>
    public void GetApp()
    {
        VantuSdk.Instance.OpenAppStore(VantuSdk.Instance.GetRemoteConfigString(DesktopPlatform.StorePage));
        Close();
    }

    public void GetReward()
    {
        Close();
        UpdateRewardManager.GetReward();
    }

    static void Close() => UIScreenController.Instance.ClosePopupplus(Name);

    /// <summary>The template "Prefabs/popups/NewUpdatePopup".</summary>
    public static Node Build()
    {
        var update = Kit.Button(
            out var go, LanguageKey.UI_POPUP_NEWUPDATE_BUTTON_UPDATEB, "Update", "sun", At(360, 894), new(400, 108), 46);
        var get = Kit.Button(out var take, LanguageKey.UI_POPUP_GET_FREE_REWARD_TITLE, "Get", "leaf", At(360, 894), new(400, 108), 46)
            .ForEnter();
        var ribbon = Kit.Ribbon(out var title, At(360, 394), new(470, 92), 44);
        var text = Kit.Text(out var content, At(360, 522), 30, TextStyle.Dark, 500, 3);
        var first = RewardTile.Build(out var one, At(262, 700), new(176, 190));
        var second = RewardTile.Build(out var two, At(458, 700), new(176, 190));
        var popup = new NewUpdatePopup
        {
            titleLbl = title,
            contentLbl = content,
            uiReward1 = one,
            uiReward2 = two,
            updateGo = update,
            getRewardGo = get,
        };
        go.Click = _ => popup.GetApp();
        take.Click = _ => popup.GetReward();
        return Kit.Popup(
            Name,
            popup,
            Kit.Panel(Kit.In(64, 390, 592, 600), new(592, 600)),
            ribbon,
            text,
            first,
            second,
            update,
            get,
            Kit.Close(out _, At(644, 406)).Leads(UIButtonChangeScreen.ScreenChangeType.ClosePopup));
    }
}
