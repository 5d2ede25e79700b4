namespace Laneway;

public sealed partial class IngameScreen
{
    const float Seconds = 3;

    /// <summary>The counted seconds are a little shorter than real ones.</summary>
    const float CountSpeed = 1.75f;
    static readonly string[] digits = ["0", "1", "2", "3"];

    /// <summary>Names what the run counts for.</summary>
    public required Label dailyNameLable;
    public required Label countdownStartingLabel;
    public required Label countdownLabel;
    float _countdownSeconds;
    bool _countingDown;

    /// <summary>Stops the run and lets it go on after three, two, one.</summary>
    public void CountDown()
    {
        _countdownSeconds = Seconds;
        _countingDown = true;
        game.TriggerPause(true);
        var title = EventMode.OfRun?.Title ?? (game.InDailyChallenge ? LanguageKey.DAILY_TASK_TITLE01 : null);
        dailyNameLable.Text = title is { } key ? Strings.Get(key) : "";
        countdownStartingLabel.Text = Strings.Get(LanguageKey.INGAME_UI_COUNTDOWN_STARTING);
    }

    /// <summary>It waits while a popup lies over it.</summary>
    void StepCountDown()
    {
        if (!_countingDown || !onFocus)
            return;
        _countdownSeconds -= Clock.RealDelta * CountSpeed;
        if (_countdownSeconds < 0)
        {
            StopCountDown();
            UISliderInController.Found?.messageHelper.SetTemporaryHidden(false);
            GoOn();
            AudioPlayer.Found?.PlaySound("countdown_go");
            return;
        }
        var digit = MathF.Ceiling(_countdownSeconds);
        if (countdownLabel.Text != digits[(int)digit])
        {
            countdownLabel.Text = digits[(int)digit];
            AudioPlayer.Found?.PlaySound("countdown_tick", restart: true);
        }
        countdownLabel.Node.LocalScale = new(1 + .5f * (digit - _countdownSeconds));
    }

    void StopCountDown()
    {
        _countingDown = false;
        countdownLabel.Text = "";
        countdownStartingLabel.Text = "";
        dailyNameLable.Text = "";
    }

    /// <summary>With the power-up that came with the video, if there was one.</summary>
    void GoOn()
    {
        game.TriggerPause(false);
        var bonus = SaveMeManager.propType;
        SaveMeManager.propType = PropType._notset;
        switch (bonus)
        {
            case PropType.coinmagnet:
                game.Attachment.Add(CoinMagnet.Instance);
                break;
            case PropType.supershoes:
                game.Attachment.Add(SuperShoes.Instance);
                break;
            case PropType.flypack:
                game.StartFlypack();
                break;
            case PropType.headstart2000:
                game.Megaheadstart();
                break;
        }
        game.Character.CountTimeInLane(isStaying: true);
    }
}
