using System.Globalization;

namespace Laneway;

/// <summary>The button that starts a board; without one it leads to more.</summary>
public sealed class HelmetButtonHelp : Component
{
    const string Hint = "hint";
    const string KeyUses = "BoardsByKey";
    const int Learnt = 2;
    public required Node target;
    public required Spring spring;
    public required Label amountLbl;
    public required ClipPlayer helmetBtnAni;

    /// <summary>Names the key until the player knows it.</summary>
    public required Node key;
    public Vector3 onScreen;
    public Vector3 offScreen = new(200, 0, 0);

    /// <summary>Seconds after which the button reminds the player of itself, again and again until he taps it.</summary>
    public float delayTime = 5;
    bool hasTapped;

    /// <summary>The button is on the screen or on its way there.</summary>
    public bool IsActive { get; private set; }

    public void Init()
    {
        target.LocalPosition = offScreen;
        target.Active = false;
    }

    protected override void TurnedOn()
    {
        hasTapped = false;
        if (IsActive)
            StartRoutine(Remind());
        PlayerInfo.Instance.onPowerupAmountChanged += UpdateAmount;
        UpdateAmount();
    }

    protected override void TurnedOff() => PlayerInfo.Instance.onPowerupAmountChanged -= UpdateAmount;

    /// <summary>While the runner rides a board the button is away.</summary>
    public void Show(bool isAllowed)
    {
        var board = Helmet.Instance;
        isAllowed &= !board.IsActive && !board.isInCooldown;
        if (IsActive == isAllowed)
            return;
        IsActive = isAllowed;
        key.Active = Prefs.Get(KeyUses, 0) < Learnt;
        target.Active = true;
        spring.To(
            isAllowed ? onScreen : offScreen with { X = offScreen.X + Canvas.Instance.Margin },
            done: () => target.Active = IsActive);
        StopRoutines();
        if (isAllowed)
            StartRoutine(Remind());
    }

    Steps Remind()
    {
        while (!hasTapped)
        {
            yield return Wait.Seconds(delayTime);
            if (!hasTapped)
                helmetBtnAni.Play(Hint);
        }
    }

    public void OnClick()
    {
        var game = Game.Instance;
        if (!game.IsInRunningMode || game.isDead || MineCar.Instance.isActive)
            return;
        hasTapped = true;
        if (PlayerInfo.Instance.GetUpgradeAmount(PropType.helmet) <= 0)
            UIScreenController.Instance.PushPopup("HelmetPopup");
        else if (!game.Attachment.IsActive(Helmet.Instance))
            game.Attachment.Add(Helmet.Instance);
    }

    /// <summary>The player has started a board without the button.</summary>
    public static void CountKey()
    {
        if (Prefs.Get(KeyUses, 0) is < Learnt and var uses)
            Prefs.Set(KeyUses, uses + 1);
    }

    void UpdateAmount()
    {
        var amount = PlayerInfo.Instance.GetUpgradeAmount(PropType.helmet);
        amountLbl.Text = amount > 0 ? amount.ToString(CultureInfo.InvariantCulture) : Strings.Get(LanguageKey.UI_SCREEN_SHOP_FREE_GEMS_GET);
    }

    public static Node Build(out HelmetButtonHelp help)
    {
        var button = Kit.Square(out var box, "Board", "sky", "hoverboard", default, 110);
        button.Add(Kit.Pill(out var amount, new(0, -54, 0), 72, 24));
        var key = Kit.Box("card", new(0, -106, 0), new(128, 52))
            .With(Kit.Text(LanguageKey.KEY_SPACE, new(0, 3, 0), 24, TextStyle.Dark, 112));
        button.Add(key);
        var wiggle = new ClipPlayer
        {
            { Hint, new Clip(1) { Motion.Scale("Board", (0, 1), (.2f, 1.18f), (.4f, 1), (.6f, 1.18f), (.8f, 1), (1, 1)) } },
        };
        var spring = new Spring();
        var target = new Node("Target") { spring, wiggle, button };
        help = new()
        {
            target = target,
            spring = spring,
            amountLbl = amount,
            helmetBtnAni = wiggle,
            key = key,
        };
        var made = help;
        box.Click = _ => made.OnClick();
        return new("BoardButton", Canvas.At(645, 890, Side.Right)) { made, target };
    }
}
