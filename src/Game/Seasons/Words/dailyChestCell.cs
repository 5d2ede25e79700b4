/*
 * Shows one chest in a row of rewards and opens a preview of it on a tap. Build gives the cell its
 * index; refersh compares that with current_dayRewardID to choose state and caption, and has to be
 * called again when the data changes.
 */
namespace Laneway;

/// <summary>A chest for words on days in a row; a tap shows what may be in it.</summary>
public sealed class dailyChestCell : Component
{
    /// <summary>How many words come before its own; the last one stands for all later days.</summary>
    public required int id;
    public required RewardTile tile;

    static DailyWordsData Word => DailyWordsData.Instance;

    /// <summary>
    /// An index past the end gets the last row; the table needs at least one.
    /// </summary>
    static OnedailywordsReward ChestOf(int id) => OnedailywordsReward.All[Math.Min(id, OnedailywordsReward.All.Count - 1)];

    public void refersh()
    {
        var days = OnedailywordsReward.All.Count;
        var inRow = Word.current_dayRewardID;
        var last = id >= days - 1;
        // With five rows, cell 2 is today's only at inRow 2 and done from 3 on, while cell 4 is
        // today's at 4, 5 and beyond.
        var isToday = last ? inRow >= id : inRow == id;
        var isDone = isToday ? Word.isDailyWordComplete : id < inRow;
        var chest = ChestOf(id).reward;
        tile.Show(
            IconOf(chest),
            "",
            isDone ? RewardState.Taken : isToday ? RewardState.Ready : chest == ChestType.Normal ? RewardState.Coming : RewardState.Great,
            isToday ? Strings.Get(LanguageKey.DAILY_CHALLENGE_TODAY_2)
            : Strings.Fill(last && days > 1 ? LanguageKey.DAILY_CHALLENGE_DAY_ON : LanguageKey.DAILY_CHALLENGE_DAY, id + 1));
    }

    public static string IconOf(ChestType chest) =>
        chest switch { ChestType.Gold => "icon/chest-gold", ChestType.Sliver => "icon/chest-silver", _ => "icon/chest-wood" };

    public static Node Build(out dailyChestCell cell, int id, Vector3 at, Vector2 size)
    {
        var node = RewardTile.Build(out var tile, at, size, hasCaption: true);
        cell = new() { id = id, tile = tile };
        // A lambda cannot capture an out parameter, hence the copy.
        var self = cell;
        return node.With(cell).With(new HitBox { Click = _ => BoxPreviewInfoPopup.Open(ChestOf(self.id).reward) });
    }
}
