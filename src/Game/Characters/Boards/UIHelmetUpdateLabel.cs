/*
 * Shows the player's number of boards and plays a blink for each one gained. While turned on it
 * listens to onPowerupAmountChanged, and Refresh either shows the amount at once or starts
 * CountUp. _lastAmountSet is the number on screen, and _countUpRunning keeps a second count from
 * starting beside the first.
 */
namespace Laneway;

/// <summary>How many rides the player has left; new ones are counted in one by one.</summary>
public sealed class UIHelmetUpdateLabel : Component
{
    const float Rise = 40;
    const float BlinkSeconds = .25f;
    const float Pause = .1f;

    public required Label amountLabel;
    public required Sprite blinkSprite;

    /// <summary>Says "+1" and rises.</summary>
    public required Label scrollingLabel;

    /// <summary>Below zero before the first look.</summary>
    int _lastAmountSet;
    bool _countUpRunning;

    static int Amount => PlayerInfo.Instance.GetUpgradeAmount(PropType.helmet);

    protected override void TurnedOn()
    {
        PlayerInfo.Instance.onPowerupAmountChanged += Refresh;
        // With -1 the first Refresh shows the amount straight away instead of counting up to it.
        _lastAmountSet = -1;
        // A count cut short would leave this true, and Refresh would then return every time.
        _countUpRunning = false;
        blinkSprite.Enabled = false;
        scrollingLabel.Enabled = false;
        Refresh();
    }

    protected override void TurnedOff() => PlayerInfo.Instance.onPowerupAmountChanged -= Refresh;

    void Refresh()
    {
        // Nothing is lost by returning: the running count reads Amount again at each step and once
        // more at its end.
        if (_countUpRunning)
            return;
        if (_lastAmountSet >= 0 && _lastAmountSet < Amount)
            StartRoutine(CountUp());
        else
            Show(Amount);
    }

    /// <summary>
    /// Stores the number as it writes it, which is what moves the loop in CountUp forward.
    /// </summary>
    void Show(int amount) => amountLabel.Text = "×" + (_lastAmountSet = amount).Grouped();

    Steps CountUp()
    {
        _countUpRunning = true;
        // From 3 to 5 it shows 4 and then 5, each for .25 seconds of blink and .1 of pause, so .7
        // in all.
        while (_lastAmountSet < Amount)
        {
            Show(_lastAmountSet + 1);
            blinkSprite.Enabled = true;
            scrollingLabel.Enabled = true;
            yield return Wait.For(myTween.RealtimeTo(BlinkSeconds, 1, 0, Fade));
            blinkSprite.Enabled = false;
            scrollingLabel.Enabled = false;
            yield return Wait.RealSeconds(Pause);
        }
        _countUpRunning = false;
        // some may have been used meanwhile
        Show(Amount);
    }

    /// <summary>
    /// Runs from 1 down to 0 while the light fades: the "+1" stands at 24, at 44 halfway and at 64
    /// at the end.
    /// </summary>
    void Fade(float left)
    {
        blinkSprite.Alpha = left;
        scrollingLabel.Node.LocalPosition = scrollingLabel.Node.LocalPosition with { Y = 24 + Rise * (1 - left) };
    }

    public static Node Build(Vector3 at)
    {
        var width = 150;
        var height = 48;
        var pill = Kit.Box(out var back, "pill", at, new(width, height));
        back.Color = Tint.Of(0x14295A, .88f);
        var blink = Kit.Box(out var light, "pill", default, new(width, height));
        var icon = Kit.Icon("hoverboard", new(32 - width / 2, 2, 0), 50);
        var amount = Kit.Text(out var text, new(22, 0, 0), 27, new(), width - 70);
        var plus = Kit.Text(out var one, new(22, 24, 0), 27);
        one.Text = "+1";
        return pill.With([blink, icon, amount, plus])
            .With(new UIHelmetUpdateLabel { amountLabel = text, blinkSprite = light, scrollingLabel = one });
    }
}
