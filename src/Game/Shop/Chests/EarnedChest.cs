using System.Globalization;

namespace Laneway;

/// <summary>A chest as it stood when its popup was asked for; until the player opens it, others may follow.</summary>
/// <param name="found">Of the chests of a run a bit for each place, of those of a word their number.</param>
public sealed record EarnedChest(ChestType type, int found, bool isForWord)
{
    public override string ToString() => string.Create(CultureInfo.InvariantCulture, $"{type},{found},{isForWord}");

    /// <summary>Null for a text that is none.</summary>
    public static EarnedChest? Parse(string text) =>
        text.Split(',') is [var kind, var number, var word]
        && Enum.TryParse(kind, out ChestType type)
        && int.TryParse(number, CultureInfo.InvariantCulture, out var found)
        && bool.TryParse(word, out var isForWord)
            ? new(type, found, isForWord)
            : null;

    /// <summary>Pays all that is in it.</summary>
    public PrizeEntry[] Take()
    {
        var all = ChestsData.GetChest(type)?.Roll() ?? [];
        PrizeEntry[] prizes = type switch
        {
            ChestType.Gold when isForWord => [.. all.Take(found)],
            ChestType.Gold or ChestType.Game when !isForWord => [.. all.Where((_, i) => (found >> i & 1) != 0)],
            _ => all,
        };
        foreach (var prize in prizes)
            prize.PayoutReward();
        if (type is not (ChestType.Gold or ChestType.Game))
            TasksManager.Instance.PlayerDidThis(TaskTarget.OpenAnyChestCount, 1);
        return prizes;
    }
}
