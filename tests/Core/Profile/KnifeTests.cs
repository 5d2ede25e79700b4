/*
 * Tries each deed of the list in Deeds and starts the game anew from the disk as it was after each
 * write of that deed. Restart turns such a disk into a set of lines, and each set must equal the
 * one before the deed or the one after its last write. CutFolder supplies the disks, Saver lets
 * the game save by itself, and Lowest takes chance out of both games, so that two sets differ only
 * by what was done.
 */
using System.Text;
using Gallery;

namespace Tests;

/// <summary>The plug is pulled between any two writes to the disk: whatever pays is then done whole or not at all.</summary>
public sealed partial class KnifeTests : IDisposable
{
    /// <summary>Long enough for a save that comes by itself.</summary>
    const float Saved = 1.2f;
    static readonly DateTime day = Season.At(new(2026, 6, 1)).Start.AddDays(25).AddHours(12);

    /// <summary>Values that every save changes.</summary>
    static readonly string[] idle = ["  \"Save\"", "  \"Owner\"", "NumberOfSave", "OnlineTotalSeconds", "OpenAppInNewDayStartDateTime"];

    readonly CutFolder folder = new();
    readonly Interface game;

    public KnifeTests()
    {
        game = new(folder: folder, now: day);
        game.World.Random = new Lowest();
        game.World.Add(new Node("Saver") { new Saver() });
        game.BeginSeason();
        ServerDate.Set(day);
        Player.amountOfLevel = PlayerInfo.MaxLevel;
        Player.tutorialStep = TutorialStep.Taught;
        Player.amountOfCoins = 1_000_000;
        Player.amountOfKeys = 100_000;
        Player.amountOfDaibi = 100_000;
        // A start saves only after more than three seconds, as ProfileTests shows; four put all
        // this on the disk.
        game.World.Run(4);
    }

    public void Dispose() => game.Dispose();

    [Fact]
    public void ADeedThatPaysIsDoneWholeOrNotAtAll()
    {
        List<string> halves = [];
        foreach (var (name, prepare, deed) in Deeds)
        {
            Clear();
            prepare();
            // Puts the preparation on the disk, so that it is part of before and not taken for
            // half a deed.
            game.World.Run(Saved);
            var owned = Owned();
            var before = Restart(folder.Copy());
            folder.Cuts.Clear();
            deed();
            game.World.Run(Saved);
            // A deed that did nothing would leave no halves and pass unnoticed.
            Assert.True(owned != Owned(), $"{name} pays nothing");
            HashSet<string>[] found = [before, .. folder.Cuts.Select(Restart)];
            // If the sets are A, A, B and C, only B is a half, and the message tells which lines
            // of C it lacks.
            halves.AddRange(
                found.Where(half => !half.SetEquals(before) && !half.SetEquals(found[^1]))
                    .Select(half => $"{name}: {string.Join(" | ", found[^1].Except(half))}"));
        }
        Assert.True(halves.Count == 0, string.Join("\n", halves));
    }

    /// <summary>All that the next start finds, with what it pays by itself.</summary>
    static HashSet<string> Restart(MemoryFolder left)
    {
        using var world = new World(Contents.Catalog, left) { Random = new Lowest() };
        world.Clock.UtcNow = day;
        world.Add(new Node("GlobalInit") { new GlobalInit() });
        // What GlobalInit has paid must be on the disk before SavedProfile.Open reads it.
        Player.SaveIfDirty();
        var saved = SavedProfile.Open();
        saved.Texts.Remove("Preferences");
        IEnumerable<string> values =
        [
            .. Encoding.UTF8.GetString(Prefs.Pack()).Split('\n').Skip(1),
            .. saved.Texts.Select(static value => $"{value.Key}: {value.Value}"),
            .. saved.Amounts.Concat(saved.Tiers).Select(static value => $"{value.Key}: {value.Value}"),
        ];
        return [.. values.Where(static value => !Array.Exists(idle, value.StartsWith))];
    }

    static string Owned() =>
        string.Join(' ', [
            Player.amountOfCoins, Player.amountOfKeys, Player.amountOfDaibi, Player.GetUpgradeAmount(PropType.helmet),
            CollectUpgradeManager.Instance["008"], SlotDataManager.Instance.GetTicketCount(),
        ]);

    sealed class Saver : Component
    {
        protected override void Step() => Player.CheckSave();
    }

    /// <summary>Draws the same in every game.</summary>
    sealed class Lowest : Random
    {
        /// <summary>
        /// Only these three draws are fixed; NextDouble, for one, would still be random and make
        /// two starts differ.
        /// </summary>
        public override int Next(int end) => 0;

        public override int Next(int start, int end) => start;

        public override float NextSingle() => 0;
    }
}
