/*
 * Takes the pending rewards and their callback from FreeRewardManager, lays them out in up to five
 * slots and, on a tap, sends icons flying to the purse, the level badge or the bag. Show fills the
 * screen, GetBtnOnClick starts the flights, Landed counts them down, and Count runs up the totals,
 * closes the popup and answers the caller. The array in rewards also marks which showing a flight
 * belongs to. The callback is held in getCallback until Answer uses it up.
 */
namespace Laneway;

/// <summary>Shows what the player has just received; when he takes it, it flies to where it is counted.</summary>
public sealed class GetFreeRewardPopup : UIBaseScreen
{
    const int MostIcons = 8;

    // By number of rewards, the main one first.
    static readonly Vector2[][] places =
    [
        [new(360, 600)],
        [new(250, 600), new(470, 600)],
        [new(360, 600), new(150, 600), new(570, 600)],
        [new(360, 710), new(150, 710), new(570, 710), new(360, 480)],
        [new(360, 710), new(150, 710), new(570, 710), new(250, 480), new(470, 480)],
    ];

    public required RewardSlot[] slots;
    public required Node getButton;
    public required CoinBoxSizer purse;
    public required LevelBar levels;

    (RewardType type, int num)[] rewards = [];
    Action? getCallback;
    int flying;

    public override void Show()
    {
        // A Count still waiting from an earlier showing would otherwise close the popup over the
        // new rewards.
        StopRoutines();
        // Must come before getCallback is overwritten below, or the caller of the previous reward
        // would wait for good.
        Answer();
        base.Show();
        (rewards, getCallback) = FreeRewardManager.GetRewardPopupData();
        // The number of rewards picks the row of places, so two rewards use the second row. An
        // empty list never reaches the lookup; more than five would run past the table.
        for (var i = 0; i < slots.Length; i++)
            if (i < rewards.Length)
                slots[i].Show(rewards[i].type, rewards[i].num, places[rewards.Length - 1][i], isAlone: rewards.Length == 1);
            else
                slots[i].Node.Active = false;
        var points = rewards.Sum(static reward => reward.num * FreeRewardManager.PointsOf(reward.type));
        levels.Node.Active = points > 0;
        levels.Show(points);
        purse.Show(Sum(RewardType.coins), Sum(RewardType.keys));
        getButton.Active = true;
        AudioPlayer.Found?.PlaySound("Get_reward_sfx");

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
        // The field is emptied before the call, so a callback that shows or closes this popup
        // again finds nothing left to answer.
        var then = getCallback;
        getCallback = null;
        then?.Invoke();
    }

    public void GetBtnOnClick()
    {
        // The button's own visibility is the guard: a second tap during the flight starts nothing.
        if (!getButton.Active)
            return;
        getButton.Active = false;
        flying = rewards.Length;
        var taken = rewards;
        AudioPlayer.Found?.PlaySound("prop_fly", restart: true);
        for (var i = 0; i < flying; i++)
        {
            var (type, amount) = rewards[i];
            slots[i].Leave();
            // The amount only sets how many icons are asked for: 1500 coins become 8, 5 keys stay
            // 5, and 0 becomes 1.
            FlyUIControl.Instance.FlyIconNew(type, slots[i].Node.Position, PlaceOf(type), Math.Clamp(amount, 1, MostIcons), () => Landed(taken));
        }
    }

    Vector3 PlaceOf(RewardType type) =>
        type switch
        {
            RewardType.coins => purse.CoinPlace,
            RewardType.keys => purse.KeyPlace,
            RewardType.seb or RewardType.meb or RewardType.leb => levels.Badge.Position,
            // into the bag, which is not to be seen
            _ => new(0, -1.2f, 0),
        };

    void Landed((RewardType, int)[] taken)
    {
        // icons of rewards that were closed on their way say nothing about the next
        if (taken != rewards || --flying > 0)
            return;
        AudioPlayer.Found?.StopSound("prop_fly");
        AudioPlayer.Found?.PlaySound("prop_boom", restart: true);
        StartRoutine(Count());
    }

    Steps Count()
    {
        purse.CountTo();
        levels.CountTo(0, 1.1f);
        yield return Wait.RealSeconds(levels.Node.Active ? 1.3f : .6f);
        UIScreenController.Instance.ClosePopupplus("GetFreeRewardPopup");
        // Does nothing if Hide has already answered.
        Answer();
    }

    /// <summary>The template "Prefabs/popups/GetFreeRewardPopup".</summary>
    public static Node Build()
    {
        var button = Kit.Button(
            out var take, LanguageKey.UI_POPUP_GET_FREE_REWARD_BUTTON_GET, "Get", "leaf", Canvas.At(360, 930), new(360, 112), 46).ForEnter();
        var corner = CoinBoxSizer.Build(out var purse);
        var bar = LevelBar.Build(out var levels, Canvas.At(150, 52, Side.Top | Side.Left), 256);
        RewardSlot[] slots = [new(), new(), new(), new(), new()];
        var popup = new GetFreeRewardPopup { slots = slots, getButton = button, purse = purse, levels = levels };
        // Set only now, because the handler needs the popup and the popup needs the button.
        take.Click = _ => popup.GetBtnOnClick();
        return Kit.Popup("GetFreeRewardPopup", popup, [.. slots.Select(RewardSlot.Build), button])
            .With(corner)
            .With(Kit.Edge(Side.Top | Side.Left, bar));
    }
}
