namespace Laneway;

/// <summary>The wheel of fortune. What it will stop at is drawn and paid before it turns.</summary>
public sealed partial class WheelSurfPopup : UIBaseScreen
{
    /// <summary>At the end of a run so many turns can be had.</summary>
    public const int TurnsAfterRun = 2;

    /// <summary>Degrees of the whole turns.</summary>
    const float targetAngel = 2160;

    /// <summary>Degrees a second at full speed.</summary>
    const float targetVelocity = 720;

    /// <summary>So many degrees a second the wheel gains in a second.</summary>
    const float acc = 720;

    /// <summary>So many degrees a second the wheel loses in a second.</summary>
    const float dec = 240;

    /// <summary>Degrees that the pointer gives way.</summary>
    const float pointerTargetAngel = 25;

    /// <summary>Pegs that the pointer meets in a turn.</summary>
    const int pointerFrequency = 8;

    /// <summary>What the first turn after a run brings.</summary>
    const int bestGameoverRewards = 7;
    const string FirstTurn = "NewPlayerFirstClickGameoverLottery";

    /// <summary>The size of each part of the wheel; the pointer never stops at the very edge of one.</summary>
    const int Part = 20;

    /// <summary>Clockwise from the pointer on; the last one lies below it.</summary>
    static readonly WheelReward[] rewardItems =
    [
        new(WheelRewardType.Coin, "icon/coin", 150, 34),
        new(WheelRewardType.Key, "icon/key", 1, 16),
        new(WheelRewardType.Coin, "icon/coin", 400, 16),
        new(WheelRewardType.Scorebooster, "icon/score-booster", 1, 10),
        new(WheelRewardType.LeeSymbol, "icon/token-lee", 1, 10),
        new(WheelRewardType.Headstart, "icon/head-start", 1, 9),
        new(WheelRewardType.Key, "icon/key", 5, 2),
        new(WheelRewardType.Coin, "icon/coins", 1500, 3),
    ];

    static readonly PerWorld<ScreenUI> screen = new();

    /// <summary>Set before the wheel is opened at the end of a run; it forgets it when it closes.</summary>
    public static ScreenUI screenUI { get => screen.Value; set => screen.Value = value; }

    /// <summary>Degrees that the wheel is turned.</summary>
    float turned;

    static PlayerInfo Player => PlayerInfo.Instance;
    static bool IsAfterRun => screenUI == ScreenUI.GameOverUI;

    public override void Show()
    {
        StopRoutines();
        base.Show();
        luckySpr.Name = Strings.Get(LanguageKey.ATLAS_UI_LOTTERY_LUCK_SPRITE);
        Rest();
    }

    public override void Hide()
    {
        screenUI = ScreenUI.FrontUI;
        base.Hide();
    }

    protected override void TurnedOn() => Player.OnSymbolCollected += RefreshUI;

    protected override void TurnedOff() => Player.OnSymbolCollected -= RefreshUI;

    void RefreshUI(Characters.CharacterType _ = default)
    {
        // what the wheel stops at stays as it was drawn
        if (!mask.Enabled)
            foreach (var (i, reward) in rewardItems.Index())
                rewardUIs[i].Show(reward.Now());
    }

    /// <summary>Ready for the next turn.</summary>
    void Rest()
    {
        mask.Enabled = false;
        Turn(turned, 0);
        purse.Show(0, 0);
        lights.Play("Slots_light_alter");
        RefreshUI();
        buttonHelp.Reload(IsAfterRun);
    }

    /// <summary>The turn is paid for.</summary>
    public void OnStartRoll()
    {
        if (IsAfterRun)
            GameStats.Instance.gameOverPlayLotteryCount++;
        var slot = Roll();
        var reward = rewardItems[slot].Now();
        var coins = Player.amountOfCoins;
        var keys = Player.amountOfKeys;
        mask.Enabled = true;
        FreeRewardManager.PayReward(reward.Kind, reward.count, "lottery");
        purse.Show(Player.amountOfCoins - coins, Player.amountOfKeys - keys);
        TasksManager.Instance.PlayerDidThis(TaskTarget.LotteryDrawCount, 1);
        StartRoutine(GoTo(slot, reward));
    }

    static int Roll()
    {
        if (!IsAfterRun || Prefs.Has(FirstTurn))
            return Get([.. rewardItems.Select(static item => item.probability)]);
        Prefs.Set(FirstTurn, 1);
        return bestGameoverRewards;
    }

    /// <summary>
    /// The place of one of these weights. A whole number is drawn from 0 to their sum; the first running sum that reaches it wins.
    /// </summary>
    public static int Get(float[] weights)
    {
        var drawn = World.Current.Random.Next((int)weights.Sum() + 1);
        var sum = 0f;
        return Math.Max(0, Array.FindIndex(weights, weight => (sum += weight) >= drawn));
    }

    Steps GoTo(int slot, WheelReward reward)
    {
        var place = World.Current.Random.Next(slot * Part + 2, (slot + 1) * Part - 2) + Part / 2;
        // a turn back, so that the next one is long enough, also after one that nobody saw to its end
        var from = turned % 360 - 360;
        // the wheel turns to the right, so the parts come to the pointer from the last to the first
        var spin = new WheelSpin(targetAngel - place * 360f / (Part * rewardItems.Length) - from, targetVelocity, acc, dec);
        buttonHelp.Rest();
        lights.Play("Slots_light_go");
        var peg = PegAt(from);
        for (var start = Clock.RealNow; Clock.RealNow - start is var time && time < spin.Seconds;)
        {
            Turn(from + spin.TurnedAt((float)time), spin.SpeedAt((float)time));
            if (PegAt(turned) is var next && next != peg)
                AudioPlayer.Found?.PlaySound("lottery_sprit", restart: true);
            peg = next;
            yield return Wait.Frame;
        }
        Turn(from + spin.TurnedAt(spin.Seconds), 0);
        yield return Wait.For(Win(slot));
        FreeRewardManager.SetWheelReward(reward.type, reward.count, OnEnd);
    }

    static int PegAt(float angle) => (int)MathF.Floor(angle * pointerFrequency / 360 + .5f);

    void Turn(float angle, float speed)
    {
        turned = angle;
        wheel.LocalRotation = Angles.ToQuaternion(new(0, 0, -angle % 360));
        // each peg bends the pointer until it slips
        const float Between = 360f / pointerFrequency;
        var bend = MathF.Abs(MathF.IEEERemainder(angle, Between)) / (Between / 2);
        pointer.LocalRotation = Angles.ToQuaternion(new(0, 0, speed * pointerTargetAngel * bend));
    }

    /// <summary>A moment to see what it is.</summary>
    Steps Win(int slot)
    {
        lights.Play("Slots_light_hit");
        AudioPlayer.Found?.PlaySound("Sound_Slots_hitSpecial", restart: true);
        paper.Play();
        yield return Wait.For(rewardUIs[slot].Node.Beat(.5f, .5f));
        yield return Wait.RealSeconds(.35f);
    }

    void OnEnd()
    {
        if (IsAfterRun && GameStats.Instance.gameOverPlayLotteryCount >= TurnsAfterRun)
            UIScreenController.Instance.ClosePopupplus("LotteryPopup");
        else if (isActive)
            Rest();
    }
}
