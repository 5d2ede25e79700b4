/*
 * Opens chests through the Box_Open popup and checks what reaches the player, then does the same
 * for the token card and for the preview of chances. The tests that open chests first replace
 * ChestsData.chests with rows that pay known amounts. They then set ShopManager.chestType, and
 * where it matters the pickups, before they show the popup, which is asked for by name alone and
 * relies on these shared values. Each test starts its own Interface before it touches the shared
 * instances.
 */
namespace Tests;

public sealed class ChestTests
{
    /// <summary>The lid is only for show: whatever the player does, he gets each prize once, and once more for a cheer.</summary>
    [Theory]
    [InlineData(ChestType.Game, 0b101, false, 2, 0)]
    [InlineData(ChestType.Gold, 0b11111, false, 5, 0)]
    [InlineData(ChestType.Gold, 2, true, 2, 0)]
    [InlineData(ChestType.Normal, 0b101, false, 3, 1)]
    public void AChestPaysWhenItAppears(ChestType type, int found, bool isForWord, int prizes, int counted)
    {
        using var game = new Interface();
        var player = PlayerInfo.Instance;
        // Prize number i pays 1 << i keys, so the sum tells which prizes were paid: 5 is 0b101,
        // the first and the third, and 31 is all five.
        ChestsData.chests = ChestsData.chests.ToDictionary(static row => row.Key, static row => row.Value with
        {
            PrizeEntryses =
                [.. row.Value.PrizeEntryses.Select(static (_, i) => new PrizeEntryPool([new(PrizeEntryType.Key, 1, 1 << i, 1 << i)]))],
        });
        player.amountOfKeys = 0;
        // For a Game chest these bits choose the prizes and are used up. A Normal chest pays its
        // own three, 1 + 2 + 4 = 7, and the bits stay at 5.
        GameStats.Instance.chestPickups = found;
        ShopManager.Instance.chestType = type;
        ShopManager.Instance.LetterGoldChest = isForWord;
        // Only the growth from here on is checked, so earlier progress does not matter.
        var opened = player.GetCurrentTaskProgress(3 + 3 * 17);

        game.Screens.QueuePopup("Box_Open");
        // Read before time runs on or the lid is touched: the prizes must be in the purse by now.
        var paid = player.amountOfKeys;
        // those of the run are left to their own turn
        Assert.Equal((type == ChestType.Game ? 0b101 : (1 << prizes) - 1, counted * found), (paid, GameStats.Instance.chestPickups));
        Assert.Equal(counted, player.GetCurrentTaskProgress(3 + 3 * 17) - opened);

        game.World.Run(1);
        Assert.True(game.Tap("Box_Open", "Touch"));
        game.World.Run(1);
        // With three prizes or more the test skips the rest after the first touch; two are gone
        // through with a second touch.
        if (prizes > 2)
            Assert.True(game.Tap("Box_Open", "Skip"));
        else
        {
            Assert.True(game.Tap("Box_Open", "Touch"));
            game.World.Run(2);
        }
        game.Settle();
        // The second label of the purse has to show the sum that was paid at the start.
        Assert.Equal($"{paid}", ((OpenBoxPopup)game.Of("Box_Open")).purse.Node.AllBelow<Label>()[1].Text);
        game.TapForCheer("Box_Open", "Double");
        var amounts = game.Of("Box_Open").Node.AllBelow<Label>().FindAll(static label => label.Text.StartsWith('×'));
        // The cards are doubled together with the purse: 5 keys become labels that add up to 10.
        // The cut takes off the × before each number.
        Assert.Equal(2 * paid, amounts.Sum(static amount => int.Parse(amount.Text[1..])));
        // One cheer is all: with the button gone the sum cannot be doubled again.
        Assert.False(game.Has("Box_Open", "Double"));
        Assert.True(game.Tap("Box_Open", "Close"));
        game.Settle();
        Assert.Equal(("", 2 * paid), (game.Shown, player.amountOfKeys));
    }

    [Fact]
    public void EachKindOfPrizeIsCountedWhereItBelongs()
    {
        using var game = new Interface();
        PlayerInfo.Instance.amountOfLevel = 20; // the next one is far
        // This and the purse are made before the first chest, so that they see all that the chests
        // bring.
        var asked = new Asked(TaskType.EarnCoin, TaskType.OpenAnyChestCount);
        var purse = new Purse();
        var kinds = Enum.GetValues<PrizeEntryType>()[..^1]; // the last is none
        foreach (var kind in kinds)
        {
            // One pool with one entry of exactly 2 leaves nothing to chance, so each kind comes
            // once and in a known amount.
            ChestsData.chests = ChestsData.chests.ToDictionary(
                static row => row.Key, row => row.Value with { entryCount = 1, PrizeEntryses = [new([new(kind, 1, 2, 2)])] });
            ShopManager.Instance.chestType = kind == PrizeEntryType.Coin ? ChestType.Normal : ChestType.Sliver;
            game.Screens.QueuePopup("Box_Open");
            game.CloseNews();
        }
        Assert.Equal(
            "coins 2, keys 2, helmet 2, headstart2000 2, scorebooster 2, leeSymbol 2, turtlefokSymbol 2, vampireSymbol 2, workerSymbol 2, "
                + $"experience {2 * Purse.Bottles}",
            purse.Gained);
        // Only the coin prize moves EarnCoin, by its 2, while each chest adds one to the other
        // task, Normal or Sliver.
        Assert.Equal([2, kinds.Length], asked.Progress);
    }

    /// <summary>A chest holds a key for normal ones, 10 for silver, 100 for gold and so on: the keys tell which ones were opened.</summary>
    [Theory]
    [InlineData("queue Sliver, queue View", 1010)]
    [InlineData("push Sliver, push View, push Free", 11010)]
    [InlineData("queue Sliver, next Game, queue Sliver, queue Gold", 100120)]
    [InlineData("queue Sliver & close & queue View & close", 1010)]
    [InlineData("queue Sliver, queue View, close & close", 1010)]
    // on the way to a shop all popups close
    [InlineData("push EmailPopup, queue Sliver, queue Game, close all", 100010)]
    [InlineData("queue Sliver, queue View, close all, push Normal", 1011)]
    [InlineData("queue Normal, queue Sliver, queue View, set aside, push Gold, bring back", 1111)]
    // the window is closed
    [InlineData("push EmailPopup, queue Sliver, queue Game, quit", 100010)]
    [InlineData("queue Sliver, queue View, queue Free, close & quit", 11010)]
    [InlineData("queue Normal, queue Sliver, set aside, quit", 11)]
    public void EachChestIsOpenedAsWhatItIs(string deeds, int keys)
    {
        // No using here, because the rows that end in quit check what Dispose still pays out. The
        // keys are read after it, through the player fetched now.
        var game = new Interface();
        var player = PlayerInfo.Instance;
        var screens = game.Screens;
        // Sliver pays 10, Gold 100 and Game 100000, so two Sliver, one Gold and one Game make
        // 100120. A chest that is lost, paid twice or opened as another kind changes a digit.
        ChestsData.chests = ChestsData.chests.ToDictionary(static row => row.Key, static row => row.Value with
        {
            entryCount = 1,
            PrizeEntryses = [new([new(PrizeEntryType.Key, 1, (int)Math.Pow(10, (int)row.Key), 0)])],
        });
        player.amountOfKeys = 0;
        foreach (var deed in deeds.Split(", "))
        {
            // Deeds joined by & follow each other with no time between them; after a comma the
            // screens have settled.
            foreach (var quick in deed.Split(" & "))
                Do(quick);
            game.Settle();
        }
        // Closes one popup after another, so that those still waiting get their turn. The limit of
        // nine keeps a popup that will not go from hanging the test. After quit nothing is closed
        // here, as Dispose alone has to settle the rest.
        for (var i = 0; i < 9 && screens.isShowingPopup && !deeds.EndsWith("quit"); i++)
        {
            Assert.Single(((OpenBoxPopup)game.Of("Box_Open")).boxParent.Children); // also when another one stood there before
            screens.ClosePopup();
            game.Settle();
        }
        game.Dispose();
        Assert.Equal(keys, player.amountOfKeys);

        void Do(string deed)
        {
            // A deed of one word gives itself, which keeps "close" apart from "close all".
            var popup = deed.Split(' ')[^1];
            if (Enum.TryParse(popup, out ChestType chest))
            {
                popup = "Box_Open";
                // All chests share this one value, and a later deed overwrites it while earlier
                // chests still wait. Each must therefore keep the type it was asked for with.
                ShopManager.Instance.chestType = chest;
                // One bit is enough, since each chest here holds a single prize.
                GameStats.Instance.chestPickups = chest is ChestType.Gold or ChestType.Game ? 1 : 0;
            }
            Action act = deed.Split(' ')[0] switch
            {
                "queue" => () => screens.QueuePopup(popup),
                "next" => () => screens.QueuePopupRightAfterCurrentActivePopup(popup),
                "push" => () => screens.PushPopup(popup),
                "set" => screens.SaveAndDelayPopups,
                "bring" => screens.RequeueDelayedPopups,
                "close" => popup == "all" ? screens.CloseAllPopups : screens.ClosePopup,
                _ => static () => { },
            };
            act();
        }
    }

    /// <summary>Lee comes for 15 tokens, his first outfit for 20 more.</summary>
    [Theory]
    [InlineData(10, 4, "11 / 15", "14 / 15", 0)]
    [InlineData(13, 4, "1 / 20", "2 / 20", 1)]
    public void TokensAreCountedUpAlsoWhenTheyBringSomebody(int had, int won, string first, string last, int runners)
    {
        using var game = new Interface();
        var asked = new Asked(TaskType.HaveCharacters);
        game.World.Add(UIChestReward.Build(out var card));
        // Both amounts are booked before the card appears, which only counts them up. 10 + 4 runs
        // from 11 to 14 of 15. With 13 + 4 = 17, Lee takes 15, and the card runs from 1 to 2 of
        // 20.
        PlayerInfo.Instance.CollectSymbol(Characters.CharacterType.lee, had);
        PlayerInfo.Instance.CollectSymbol(Characters.CharacterType.lee, won);
        card.Show(PrizeEntryType.LeeSymbol, won);
        card.InitProgress(counting: true);
        var before = Progress();
        game.World.Run(1);
        Assert.Equal((first, last, runners), (before, Progress(), asked.Progress[0]));

        string Progress() => card.Node.AllBelow<Label>().Select(static label => label.Text).First(static text => text.Contains('/'));
    }

    /// <summary>Whoever owns Lee gets keys for his tokens, so that more chests hold some.</summary>
    [Theory]
    [InlineData(false, "Coin 90 % 10-39, Key 50 % 1-2, LeeSymbol 20 % 2-2")]
    [InlineData(true, "Coin 90 % 10-39, Key 60 % 1-2")]
    public void ThePreviewTellsHowLikelyEachPrizeIs(bool ownsLee, string told)
    {
        using var game = new Interface();
        // Lee alone is not enough, as tokens also bring his outfits, so themes 0 to 2 are all
        // granted.
        if (ownsLee)
            for (var theme = 0; theme <= 2; theme++)
                PlayerInfo.Instance.Grant(Characters.CharacterType.lee, theme);
        // With entryCount 2 the third pool is left out, so LEB is not told. Coins come unless both
        // pools miss them: 1 - 0.5 × 0.2 = 90 %. For the owner of Lee keys come from both pools: 1
        // - 0.5 × 0.8 = 60 %. The upper bound is not reached, so 10-20 and 20-40 together read
        // 10-39.
        var chest = new Chest
        {
            entryCount = 2,
            PrizeEntryses =
            [
                new([new(PrizeEntryType.Key, 2, 1, 3), new(PrizeEntryType.Coin, 2, 10, 20)]),
                new([new(PrizeEntryType.LeeSymbol, 1, 2, 3), new(PrizeEntryType.Coin, 4, 20, 40)]),
                new([new(PrizeEntryType.LEB, 1, 1, 1)]),
            ],
        };
        var rows = chest.Preview().Select(static row => $"{row.Prize.itemType} {100 * row.Share:0} % {row.Prize.min}-{row.Prize.max}");
        Assert.Equal(told, string.Join(", ", rows));
    }

    [Fact]
    public void ThePreviewBeginsWithTheChestForACheerWhateverWasExplainedLast()
    {
        const string preview = "BoxPreviewInfoPopup";
        using var game = new Interface();
        BoxPreviewInfoPopup.Open(ChestType.Gold);
        game.CloseNews();
        // Pushed by name, with no chest given, so the Gold from before would show if it were kept.
        // The tone tells which tab is chosen, here the third.
        game.Screens.PushPopup(preview);
        Assert.Equal(["sky", "sky", "sun"], ((BoxPreviewInfoPopup)game.Of(preview)).tabs.Select(static tab => tab.Tone));
    }
}
