using System.Globalization;

namespace Laneway;

/// <summary>One offer at the start of a run; it can be taken once each time it is shown.</summary>
public sealed class SlideinPowerupButton : Component
{
    const float Away = 72;
    public required PropType propType;
    public required Spring spring;
    public required Label _amount;

    /// <summary>What the score booster adds.</summary>
    public required Label _score;
    public SlideinPowerupHelper _helper = null!;

    /// <summary>May be tapped.</summary>
    public bool IsOffered { get; private set; }

    int Amount => PlayerInfo.Instance.GetUpgradeAmount(propType);
    Vector3 On => Node.LocalPosition with { X = Away };
    Vector3 Off => Node.LocalPosition with { X = -Away - Canvas.Instance.Margin };

    protected override void TurnedOn() => PlayerInfo.Instance.onPowerupAmountChanged += UpdateAmount;

    protected override void TurnedOff() => PlayerInfo.Instance.onPowerupAmountChanged -= UpdateAmount;

    public void Show(Action<SlideinPowerupButton> arrived)
    {
        IsOffered = true;
        Node.Active = true;
        UpdateAmount();
        if (propType == PropType.scorebooster)
            _score.Text = "+" + ((int)PlayerInfo.Instance.GetPowerupDuration(propType)).ToString(CultureInfo.InvariantCulture);
        spring.To(On, done: () => arrived(this));
    }

    public void Hide(bool immediate)
    {
        IsOffered = false;
        if (immediate)
            Node.Active = false;
        spring.To(Off, done: () => Node.Active = false);
    }

    public void Send()
    {
        var game = Game.Instance;
        if (!IsOffered || game.isPaused || game.isDead)
            return;
        if (Amount <= 0)
        {
            UIScreenController.Instance.PushPopup(propType == PropType.scorebooster ? "ScoreBoosterPopup" : "HeadStartPopup");
            return;
        }
        // a runner who flies ahead already would lose it
        if (propType == PropType.headstart2000 && !game.CanHeadStart)
            return;
        Hide(immediate: false);
        _helper.SlideinPowerupClicked(propType);
        PlayerInfo.Instance.UseUpgrade(propType);
    }

    void UpdateAmount() =>
        _amount.Text = Amount > 0 ? Amount.ToString(CultureInfo.InvariantCulture) : Strings.Get(LanguageKey.UI_SCREEN_SHOP_FREE_GEMS_GET);

    public static Node Build(out SlideinPowerupButton button, PropType type, string icon, float height)
    {
        var face = Kit.Square(out var box, type.ToString(), "sun", icon, default, 104);
        var spring = new Spring();
        button = new()
        {
            propType = type,
            spring = spring,
            _amount = null!,
            _score = null!,
        };
        var made = button;
        var pill = Kit.Pill(out made._amount, new(0, -52, 0), 64, 22);
        var more = Kit.Text(out made._score, new(30, 30, 0), 26, TextStyle.Gold);
        // the last one leads to the shop
        box.Click = _ => made.Send();
        box.IsPriced = () => made.Amount <= 0;
        return new(type.ToString(), new(-Away, height, 0), active: false) { spring, made, face, pill, more };
    }
}
