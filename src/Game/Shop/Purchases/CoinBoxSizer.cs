using System.Globalization;

namespace Laneway;

/// <summary>The player's coins and keys, in the upper right corner. What flies towards them is counted when it lands.</summary>
public sealed class CoinBoxSizer : Component
{
    const float CountSeconds = .5f;
    const string Visit = "visit";

    /// <summary>The multiplier is seen only while a booster flies to it.</summary>
    static readonly Clip visit = new(2.2f) { Motion.Scale("", (0, 0), (.15f, 1), (2, 1), (2.2f, 0)) };
    Label coinAmountLabel = null!;
    Label keyAmountLabel = null!;
    Label levelAmountLabel = null!;
    Node _levelParent = null!;

    /// <summary>Coins and keys that the player has already, but shall not see yet.</summary>
    Vector2 missing;

    /// <summary>Where coins land.</summary>
    public Vector3 CoinPlace => coinAmountLabel.Node.Parent!.Position;
    public Vector3 KeyPlace => keyAmountLabel.Node.Parent!.Position;

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>Where something lands: what has no counter goes into the bag, which is not to be seen.</summary>
    public Vector3 PlaceOf(RewardType type) =>
        type switch
        {
            RewardType.coins => CoinPlace,
            RewardType.keys => KeyPlace,
            RewardType.scorebooster => ShowMultiplier(),
            _ => new(0, -1.2f, 0),
        };

    Vector3 ShowMultiplier()
    {
        levelAmountLabel.Text = string.Create(CultureInfo.InvariantCulture, $"×{Player.multiplier}");
        _levelParent.Get<ClipPlayer>()!.Play(Visit);
        return _levelParent.Position;
    }

    /// <summary>Rewards that the player has just been paid fly here and are counted as they land.</summary>
    public void Collect(Vector3 from, params ReadOnlySpan<(RewardType Type, int Amount)> rewards)
    {
        const int CoinsInIcon = 50;
        var coins = 0;
        var keys = 0;
        foreach (var (type, amount) in rewards)
        {
            coins += type == RewardType.coins ? amount : 0;
            keys += type == RewardType.keys ? amount : 0;
        }
        Show(coins, keys);
        foreach (var (type, amount) in rewards)
            // of these there is only one, which is celebrated instead
            if (type is not (RewardType.bp_role or RewardType.bp_helmet))
                FlyUIControl.Instance.FlyIconNew(
                    type, from, PlaceOf(type), type == RewardType.coins ? Math.Max(1, amount / CoinsInIcon) : amount,
                    type is RewardType.coins or RewardType.keys ? () => CountTo() : null);
    }

    protected override void TurnedOn()
    {
        Player.onCoinsChanged += Refresh;
        Player.onKeysChanged += Refresh;
        Refresh();
    }

    protected override void TurnedOff()
    {
        Player.onCoinsChanged -= Refresh;
        Player.onKeysChanged -= Refresh;
        // what is still in the air lands unseen
        missing = default;
    }

    void Refresh()
    {
        coinAmountLabel.Text = (Player.amountOfCoins - (int)missing.X).Grouped();
        keyAmountLabel.Text = (Player.amountOfKeys - (int)missing.Y).Grouped();
    }

    /// <summary>Holds back what is still on its way.</summary>
    public void Show(int coinsLess, int keysLess)
    {
        StopRoutines();
        missing = new(coinsLess, keysLess);
        Refresh();
    }

    /// <summary>Counts until so much is still missing.</summary>
    public void CountTo(int coinsLess = 0, int keysLess = 0)
    {
        StopRoutines();
        StartRoutine(Count(missing, new(coinsLess, keysLess)));
    }

    Steps Count(Vector2 from, Vector2 to) =>
        myTween.RealtimeTo(CountSeconds, 0, 1, share =>
        {
            missing = Vector2.Lerp(from, to, Ease.Out(share));
            Refresh();
        });

    public void OnCoinPlusClick() => UIShopScreen.Open(1);

    public void OnKeyPlusClick() => UIShopScreen.Open(2);

    public static Node Build(bool coins = true, bool keys = true, bool funds = false) => Build(out _, coins, keys, funds);

    /// <param name="funds">With a plus that leads to more.</param>
    public static Node Build(out CoinBoxSizer box, bool coins = true, bool keys = true, bool funds = false)
    {
        box = new();
        var made = box;
        var coinBox = Counter(out box.coinAmountLabel, "Coins", "coin", 417, 210, funds ? _ => made.OnCoinPlusClick() : null);
        var keyBox = Counter(out box.keyAmountLabel, "Keys", "key", 618, 164, funds ? _ => made.OnKeyPlusClick() : null);
        coinBox.Active = coins;
        keyBox.Active = keys;
        box._levelParent = Counter(out box.levelAmountLabel, "Multiplier", "star", 618, 164, null);
        var levelBox = box._levelParent;
        // over the lists of a page
        levelBox.Add(new Panel { Depth = 3 });
        levelBox.Add(new ClipPlayer(realTime: true) { { Visit, visit } });
        levelBox.LocalPosition = keyBox.LocalPosition - new Vector3(0, 62, 0);
        levelBox.LocalScale = default;
        return Kit.Edge(Side.TopRight, coinBox, keyBox, levelBox).With(box);
    }

    static Node Counter(out Label amount, string name, string icon, float x, float width, Action<Node>? more)
    {
        var counter = new Node(name, Canvas.At(x, 52, Side.TopRight))
        {
            Kit.Box("counter", new(7, 0, 0), new(width - 14, 50)),
            Kit.Icon(icon, new(24 - width / 2, 0, 0), 64),
        };
        // the plus takes its place from the number
        var room = more is null ? 0 : 30;
        counter.Add(Kit.Text(out amount, new(width / 2 - 22 - room, 0, 0), 28, room: width - 84 - room, align: 1));
        if (more is null)
            return counter;
        var button = Kit.Square(out var plus, "Plus", "leaf", "plus", new(width / 2 - 20, 1, 0), 44);
        plus.Click = more;
        return counter.With(button);
    }
}
