namespace Tests;

public sealed class ChestTests
{
    /// <summary>The lid is only for show: whatever the player does, he gets each prize once.</summary>
    [Theory]
    [InlineData(ChestType.Game, 0b101, false, 2, 0)]
    [InlineData(ChestType.Gold, 0b11111, false, 5, 0)]
    [InlineData(ChestType.Gold, 2, true, 2, 0)]
    [InlineData(ChestType.Normal, 0b101, false, 3, 1)]
    public void AChestPaysWhenItAppears(ChestType type, int found, bool isForWord, int prizes, int counted)
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        ChestsData.chests = ChestsData.chests.ToDictionary(static row => row.Key, static row => row.Value with
        {
            PrizeEntryses = [.. row.Value.PrizeEntryses.Select(static (_, i) => new PrizeEntryPool([new(PrizeEntryType.Key, 1, 1 << i, 1 << i)]))],
        });
        (player.amountOfKeys, GameStats.Instance.chestPickups) = (0, found);
        (ShopManager.Instance.chestType, ShopManager.Instance.LetterGoldChest) = (type, isForWord);
        var opened = player.GetCurrentTaskProgress(3 + 3 * 17);

        game.Screens.QueuePopup("Box_Open");
        var paid = player.amountOfKeys;
        Assert.Equal((type == ChestType.Game ? 0b101 : (1 << prizes) - 1, 0), (paid, GameStats.Instance.chestPickups));
        Assert.Equal(counted, player.GetCurrentTaskProgress(3 + 3 * 17) - opened);

        game.World.Run(1);
        Assert.True(game.Tap("Box_Open", "Touch"));
        game.World.Run(1);
        if (prizes > 2)
            Assert.True(game.Tap("Box_Open", "Skip"));
        else
        {
            Assert.True(game.Tap("Box_Open", "Touch"));
            game.World.Run(2);
        }
        game.Settle();
        Assert.True(game.Tap("Box_Open", "Close"));
        game.Settle();
        Assert.Equal(("", paid), (game.Shown, player.amountOfKeys));
    }
}
