/*
 * Presents rewards that are already in the profile and plays their flight to the counters. Show
 * takes the next entry from FreeRewardManager, lays out a slot per reward and makes the counters
 * display what the player had before. A press, or TakeSoon for claimed rewards, leads to Take,
 * which sends the icons off while Count runs the counters up. The last landing closes the popup,
 * and Answer then lets the caller go on. Taking is only a show: closing early loses no reward.
 */
namespace Laneway;

/// <summary>Shows what the player has just received; when he takes it, it flies to where it is counted.</summary>
public sealed partial class GetFreeRewardPopup : UIBaseScreen
{
    // By number of rewards, the main one first.
    static readonly Vector2[][] places =
    [
        [new(360, 600)],
        [new(250, 600), new(470, 600)],
        [new(360, 600), new(150, 600), new(570, 600)],
        [new(360, 710), new(150, 710), new(570, 710), new(360, 480)],
        [new(360, 710), new(150, 710), new(570, 710), new(250, 480), new(470, 480)],
    ];

    public required FlyHelper[] flyHelper;
    public required Fly fly;
    public required Node getButton;
    public required CoinBoxSizer purse;
    public required LevelBar levels;

    /// <summary>Seconds that each icon flies.</summary>
    public float fly_duration = .8f;

    (RewardType type, int num)[] rewards = [];
    /// <summary>
    /// Waits to be called once; null as soon as Answer has used it.
    /// </summary>
    Action? getCallback;
    /// <summary>
    /// Icons still on their way, counted down by Landed.
    /// </summary>
    int flying;

    public override void Show()
    {
        // The popup can be shown again before the last reward was finished. Its routines must not
        // run on into the new one, and its caller is answered before the callback is overwritten.
        StopRoutines();
        Answer();
        base.Show();
        (rewards, getCallback, var method) = FreeRewardManager.GetRewardPopupData();
        // The row of places is chosen by the number of rewards, so three take the third row. More
        // than five would have neither a row nor a slot.
        for (var i = 0; i < flyHelper.Length; i++)
            if (i < rewards.Length)
                flyHelper[i].Show(rewards[i].type, rewards[i].num, places[rewards.Length - 1][i], isAlone: rewards.Length == 1);
            else
                flyHelper[i].Node.Active = false;
        HoldBack();
        ShowLevelUp(method == FreeRewardPopupData.LevelUp);
        getButton.Active = true;
        AudioPlayer.Found?.PlaySound("Get_reward_sfx");
        if (method == FreeRewardPopupData.Claimed)
            StartRoutine(TakeSoon());
    }

    /// <summary>The counters know of nothing that is still to be taken.</summary>
    void HoldBack()
    {
        // The profile already holds the payment, so the counters are told how much to leave out
        // until CountTo. The level bar appears only if there is experience among the rewards.
        var points = rewards.Sum(static reward => reward.num * FreeRewardManager.PointsOf(reward.type));
        levels.Node.Active = points > 0;
        levels.Show(points);
        purse.Show(Sum(RewardType.coins), Sum(RewardType.keys));

        int Sum(RewardType type) => rewards.Sum(reward => reward.type == type ? reward.num : 0);
    }

    public override void Hide()
    {
        // before the next reward comes
        Answer();
        base.Hide();
    }

    /// <summary>The caller goes on, once, however the popup was closed.</summary>
    void Answer()
    {
        // Cleared before the call, so that a callback which closes or reopens this popup cannot be
        // called a second time.
        var then = getCallback;
        getCallback = null;
        then?.Invoke();
    }

    Steps TakeSoon()
    {
        // With the button hidden, GetBtnOnClick returns early, so a press during the pause cannot
        // take the rewards twice.
        getButton.Active = false;
        yield return Wait.RealSeconds(.8f);
        Take();
    }

    public void GetBtnOnClick()
    {
        // An active button is the sign that nothing has been taken yet; a second press or the
        // Enter key finds it hidden.
        if (!getButton.Active)
            return;
        getButton.Active = false;
        sharetip.Active = false;
        doubleGo.Active = false;
        Take();
    }

    void Take()
    {
        // Set in full before the first icon leaves, so that an early landing cannot bring the
        // count to zero too soon.
        flying = rewards.Length;
        // Keeps the array these icons belong to, for Landed to compare.
        var taken = rewards;
        AudioPlayer.Found?.PlaySound("prop_fly", restart: true);
        StartRoutine(Count());
        for (var i = 0; i < rewards.Length; i++)
            Send(flyHelper[i], rewards[i].type, () => Landed(taken));
    }

    /// <summary>Experience and tokens leave as a flock, all else as it is.</summary>
    void Send(FlyHelper slot, RewardType type, Action landed)
    {
        // The battle pass icon flies to the main menu only if that is the top screen; elsewhere it
        // goes to the purse like an ordinary reward.
        var menu = type == RewardType.bp_icon && UIScreenController.Instance.GetTopScreenName() == "FrontUI" ? MainScreen.Found : null;
        if (menu is null && FreeRewardManager.PointsOf(type) == 0)
        {
            slot.Flying(fly_duration, purse.PlaceOf(type), landed);
            return;
        }
        slot.Vanish();
        if (menu is null)
            fly.Leave(slot.Node.Position, landed);
        else
            menu.FlyBattlePassIcon(slot.Node.Position, landed);
    }

    /// <summary>
    /// The arrays are compared by reference, not content, so an equal reward shown later still
    /// counts as another. With three icons, the third landing closes the popup.
    /// </summary>
    void Landed((RewardType, int)[] taken)
    {
        // icons of rewards that were closed on their way say nothing about the next
        if (taken != rewards || --flying > 0)
            return;
        AudioPlayer.Found?.StopSound("prop_fly");
        UIScreenController.Instance.ClosePopupplus("GetFreeRewardPopup");
        // Does nothing if closing has already answered through Hide.
        Answer();
    }

    /// <summary>The counters are ready when the last icon lands: then nobody has to wait for them.</summary>
    Steps Count()
    {
        // The wait and the level count add up to one flight: with .8 seconds, counting starts at
        // .24 and takes .56.
        yield return Wait.RealSeconds(.3f * fly_duration);
        purse.CountTo();
        levels.CountTo(0, .7f * fly_duration);
    }

    /// <summary>The template "Prefabs/popups/GetFreeRewardPopup".</summary>
    public static Node Build()
    {
        var button = Kit.Button(
            out var take, LanguageKey.UI_POPUP_GET_FREE_REWARD_BUTTON_GET, "Get", "leaf", Canvas.At(360, ButtonHeight), new(360, 112), 46)
            .ForEnter();
        var twice = Kit.Button(
            out _, LanguageKey.BOX_OPEN_SHOW_ALL_REWARD_VIDEO_BTN, "Double", "sun", Canvas.At(506, ButtonHeight), new(356, 112), 42,
            "cheer");
        var title = Kit.Ribbon(out var titleLabel, Canvas.At(360, 220), new(470, 92));
        var corner = CoinBoxSizer.Build(out var purse);
        var bar = LevelBar.Build(out var levels, Canvas.At(150, 52, Side.TopLeft), 256).With([OwnFace.Build(new(-92, -84, 0), 76)]);
        var flight = Flights.Experience(out var fly);
        // The flock has to exist before its end can be set, and both hang on the level badge, so
        // the bar is built first.
        levels.Badge.Add(Flights.End(out fly.end));
        fly.target = levels.Badge;
        // Five slots, as many as the largest layout has places.
        FlyHelper[] slots = [new(), new(), new(), new(), new()];
        var popup = new GetFreeRewardPopup
        {
            flyHelper = slots, fly = fly, getButton = button, doubleGo = twice, sharetip = title, titleLabel = titleLabel, purse = purse,
            levels = levels,
        };
        // Both buttons call into the popup, so they are connected only once it exists.
        take.Click = _ => popup.GetBtnOnClick();
        twice.Add(new CheckRewardVideo("19", "levelupreward")
        {
            tip = LanguageKey.UI_POPUP_CELEBRATION_DOUBLE_DESCRIPT, Rewarded = popup.Double,
        });
        return Kit.Popup("GetFreeRewardPopup", popup, [title, .. slots.Select(FlyHelper.Build), button, twice])
            .With(corner)
            .With(Kit.Edge(Side.TopLeft, bar))
            .With(flight);
    }
}
