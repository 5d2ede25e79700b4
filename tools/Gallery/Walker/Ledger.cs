namespace Gallery;

/// <summary>Compares what the player owns with what he is told: every change is a number that he can read.</summary>
sealed class Ledger
{
    static readonly (string Name, Func<int> Amount)[] goods =
    [
        ("coins", static () => Player.amountOfCoins),
        ("keys", static () => Player.amountOfKeys),
        ("event coins", static () => Player.amountOfDaibi),
        ("boards", static () => Player.GetUpgradeAmount(PropType.helmet)),
        ("head starts", static () => Player.GetUpgradeAmount(PropType.headstart2000)),
        ("score boosters", static () => Player.GetUpgradeAmount(PropType.scorebooster)),
    ];

    /// <summary>So many numbers add up to one change at most.</summary>
    const int Most = 3;

    readonly int[] owned = new int[goods.Length];
    readonly HashSet<int> numbers = [];
    readonly List<(string Good, int Before, int After)> changes = [];

    static PlayerInfo Player => PlayerInfo.Instance;

    /// <summary>From here on.</summary>
    public void Begin()
    {
        numbers.Clear();
        changes.Clear();
        Read();
        changes.Clear();
    }

    public void Read()
    {
        for (var i = 0; i < goods.Length; i++)
        {
            var amount = goods[i].Amount();
            if (amount != owned[i])
                changes.Add((goods[i].Name, owned[i], amount));
            owned[i] = amount;
        }
        var place = UIScreenController.Instance.GetScreenFromCache(Visit.Shown)?.Node;
        // what he has is no price
        foreach (var label in place?.AllBelow<Label>().Where(static label => label.Node.GetAbove<CoinBoxSizer>() is null) ?? [])
            foreach (var word in label.Text.Split([' ', '/', '\n']))
                if (int.TryParse(string.Concat(word.Where(char.IsAsciiDigit)), out var number))
                    numbers.Add(number);
    }

    /// <summary>Keys or coins have gone.</summary>
    public bool IsMoneySpent => changes.Exists(static change => change.Good is "coins" or "keys" && change.After < change.Before);

    public IEnumerable<string> Losses => changes.Where(static change => change.After < change.Before).Select(Tell);

    /// <summary>What has come or gone and stood nowhere, neither before nor after.</summary>
    public IEnumerable<string> Secrets => changes.Where(change => !IsTold(change.After - change.Before, Most)).Select(Tell);

    static string Tell((string Good, int Before, int After) change) =>
        $"{change.Before} {change.Good} become {change.After}, and nothing on the screen says so.";

    /// <summary>A price, and what comes with the purchase; or the sum of several gifts. Of a single thing there stands no number.</summary>
    bool IsTold(int sum, int parts) =>
        sum is 0 or 1
        || parts > 0 && numbers.Any(number =>
            number > 0 && (number <= sum || parts == Most && sum < 0) && IsTold(sum < 0 ? sum + number : sum - number, parts - 1));
}
