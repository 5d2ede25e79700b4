/*
 * Draws from chests and free videos many times and checks which prizes can come, how often, and
 * what replaces a prize that the player can't use. The tables are loaded for each test, and the
 * player's tokens, outfits and level decide the outcome, so a test changes those between draws.
 */
using static Laneway.Characters.CharacterType;
using FreeVideo = Laneway.LevelExpManager.PrizeEntryType;

namespace Tests;

/// <summary>What chests and free videos may hold.</summary>
public sealed class RollTests : IDisposable
{
    /// <summary>
    /// Enough draws that each of four equal shares, about 500, stays well between 420 and 580.
    /// </summary>
    const int Rolls = 2000;
    readonly World world = new(Contents.Catalog);
    readonly PlayerInfo player = PlayerInfo.Instance;

    public RollTests()
    {
        Characters.LoadFile();
        CharacterThemes.LoadFile();
        ChestsData.LoadFile();
        LevelExpManager.LoadFile();
    }

    public void Dispose()
    {
        Assert.Empty(world.Log.Errors);
        world.Dispose();
    }

    [Fact]
    public void EachPoolGivesOnePrizeByItsWeight()
    {
        // An entry is type, weight, lowest amount and an upper bound that is not reached. Coins
        // have weight 3 of 4 over 10, 11 and 12, so each amount comes in a quarter of the rolls,
        // like the helmet. In the second pool all weights are 0, and the first entry is taken.
        var chest = new Chest
        {
            entryCount = 2,
            PrizeEntryses =
            [
                new([new(PrizeEntryType.Key, 0, 9, 9), new(PrizeEntryType.Coin, 3, 10, 13), new(PrizeEntryType.Helmet, 1, 1, 1)]),
                new([new(PrizeEntryType.Key, 0, 5, 6), new(PrizeEntryType.Coin, 0, 7, 7)]),
                new([]), // beyond the count
            ],
        };
        var rolls = Enumerable.Range(0, Rolls).Select(_ => chest.Roll()).ToArray();
        Assert.All(rolls, static roll => Assert.Equal((2, PrizeEntryType.Key, 5), (roll.Length, roll[1].itemType, roll[1].min)));
        var first = rolls.Select(static roll => (roll[0].itemType, roll[0].min, roll[0].max)).ToLookup(static prize => prize);
        Assert.Equal(
            [(PrizeEntryType.Coin, 10, 10), (PrizeEntryType.Coin, 11, 11), (PrizeEntryType.Coin, 12, 12), (PrizeEntryType.Helmet, 1, 1)],
            first.Select(static group => group.Key).Order());
        Assert.All(first, static group => Assert.InRange(group.Count(), Rolls * .21, Rolls * .29));
    }

    [Fact]
    public void WhoHasNoUseForAPrizeGetsMoney()
    {
        Assert.Equal((PrizeEntryType.VampireSymbol, 2, 5), Roll(PrizeEntryType.VampireSymbol));
        Assert.Equal((PrizeEntryType.SEB, 2, 5), Roll(PrizeEntryType.SEB));
        player.CollectSymbol(vampire, 40);
        player.UnlockTheme(vampire, 1);
        player.amountOfLevel = 30;
        // Once the runner and outfit are owned, tokens become keys one for one, while SEB becomes
        // coins at a hundred each: 2 to 5 turn into 200 to 500.
        Assert.Equal((PrizeEntryType.Key, 2, 5), Roll(PrizeEntryType.VampireSymbol));
        Assert.Equal((PrizeEntryType.Coin, 200, 500), Roll(PrizeEntryType.SEB));

        static (PrizeEntryType, int, int) Roll(PrizeEntryType type) =>
            new PrizeEntryPool([new(type, 1, 2, 5)]).Roll() is var prize ? (prize.itemType, prize.min, prize.max) : default;
    }

    [Fact]
    public void AFreeVideoBringsTokensOnlyForThoseWhoLackSomething()
    {
        Assert.Equal([FreeVideo.Lee, FreeVideo.Turtlefok, FreeVideo.Vampire, FreeVideo.Work], MainPrizes(30));
        Assert.DoesNotContain(FreeVideo.Lee, MainPrizes(29));
        foreach (var (owned, price) in new[] { (lee, 15), (turtlefok, 25), (vampire, 40) })
        {
            // Tokens up to the price bring the runner, and both outfits follow, so nothing is left
            // to collect for.
            player.CollectSymbol(owned, price);
            player.UnlockTheme(owned, 1);
            player.UnlockTheme(owned, 2);
        }
        Assert.Equal([FreeVideo.Work], MainPrizes(30));
        LevelExpManager.levelExpDatas = new() { [1] = new() };
        Assert.Equal([FreeVideo.None], MainPrizes(30));

        // Repeats the draw and keeps each kind once, sorted, so the comparison is of which prizes
        // occur and not of how often.
        static IEnumerable<FreeVideo> MainPrizes(int level) =>
            Enumerable.Range(0, 200)
                .Select(_ => LevelExpManager.Instance.GetLevelFreeViewBox(level, withCollect: false)[0].itemType).Distinct().Order();
    }
}
