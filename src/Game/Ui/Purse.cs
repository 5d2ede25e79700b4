/*
 * Shows the player's balance of coins and keys less an amount held back, so that a payment booked
 * already can appear when its icons land. Show sets that amount at once, while CountTo eases
 * towards a new one and starts from missing, the amount last written.
 */
using System.Globalization;

namespace Laneway;

/// <summary>The player's coins and keys in the upper right corner. What flies towards them is counted when it lands.</summary>
public sealed class Purse : Component
{
    const float CountSeconds = .5f;
    Label coins = null!;
    Label keys = null!;
    /// <summary>
    /// Coins in X and keys in Y, updated in each frame so that a count cut short can be continued
    /// from there.
    /// </summary>
    Vector2 missing;

    /// <summary>Where coins land.</summary>
    public Vector3 CoinPlace => coins.Node.Parent!.Position;
    public Vector3 KeyPlace => keys.Node.Parent!.Position;

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <param name="coinsLess">Paid already, but not yet to be seen.</param>
    public void Show(int coinsLess = 0, int keysLess = 0)
    {
        // A count still running would overwrite this amount in its next frame.
        StopRoutines();
        Write(missing = new(coinsLess, keysLess));
    }

    /// <summary>Counts until so much is still missing.</summary>
    public void CountTo(int coinsLess = 0, int keysLess = 0)
    {
        StopRoutines();
        StartRoutine(Count(missing, new(coinsLess, keysLess)));
    }

    Steps Count(Vector2 from, Vector2 to)
    {
        for (var t = 0f; t < 1; t += Clock.RealDelta / CountSeconds)
        {
            Write(missing = Vector2.Lerp(from, to, Ease.Out(t)));
            yield return Wait.Frame;
        }
        // The loop ends before t = 1 is drawn, so the exact target is written here.
        Write(missing = to);
    }

    void Write(Vector2 less)
    {
        // With 1200 coins and 50.7 missing, the cast drops the fraction and the label reads 1,150.
        coins.Text = (Player.amountOfCoins - (int)less.X).ToString("N0", CultureInfo.InvariantCulture);
        keys.Text = (Player.amountOfKeys - (int)less.Y).ToString("N0", CultureInfo.InvariantCulture);
    }

    public static Node Build(out Purse purse)
    {
        purse = new();
        return Kit.Edge(
            Side.Top | Side.Right,
            new Node("Purse") { purse },
            Counter(out purse.coins, "coin", 417, 210),
            Counter(out purse.keys, "key", 618, 164));
    }

    static Node Counter(out Label amount, string icon, float x, float width) =>
        new(icon, Canvas.At(x, 52, Side.Top | Side.Right))
        {
            Kit.Box("counter", new(7, 0, 0), new(width - 14, 50)),
            Kit.Icon(icon, new(24 - width / 2, 0, 0), 64),
            Kit.Text(out amount, new(width / 2 - 22, 0, 0), 28, room: width - 84, align: 1),
        };
}
