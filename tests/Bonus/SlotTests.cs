/*
 * Plays the slot machine both through SlotDataManager alone and through its window, and compares
 * what is drawn, paid and taken with fixed numbers. Open builds a game with the teaching already
 * done and with given tickets, stars and round. Tests then replace the World's Random by Dice, so
 * that a draw falls as told, and a Purse made just before the draw names what was gained. Tests of
 * the bag and of the average yield run on a bare World without windows.
 */
using static Laneway.SlotRewardType;

namespace Tests;

/// <summary>The slot machine pays what it shows, as often as its bag says.</summary>
public sealed class SlotTests
{
    const string Popup = "SlotsPopup";

    /// <summary>
    /// Looked up at each use and not kept in a field, because tests here go through several worlds
    /// one after another.
    /// </summary>
    static SlotDataManager Data => SlotDataManager.Instance;
    static PlayerInfo Player => PlayerInfo.Instance;

    static Interface Open(int tickets, int stars = 0, int round = 0, Folder? folder = null)
    {
        // The Interface comes first: preferences and tickets are then set in its world, before the
        // slot window is opened.
        var game = new Interface(folder: folder);
        Helmets.Load();
        ChestsData.LoadFile();
        Prefs.Set(SlotDataManager.IsTaught, 1);
        Prefs.Set("__IsShowTutorialBetClick__", 1);
        Prefs.Set("__SlotStarCount__", stars);
        Prefs.Set("__SlotBigRewardIndex__", round);
        Data.SetTicketCount(tickets);
        return game;
    }

    /// <summary>Nothing is drawn twice before the bag is empty, whether or not the game was closed meanwhile.</summary>
    [Theory]
    [InlineData(0, "14 4 2")]
    [InlineData(1, "27 6 2")]
    public void ABagHoldsEachKindAsOftenAsPromised(int round, string kinds)
    {
        // Both parts use this one folder, so the second world can know the bag only from what the
        // first one has stored there.
        var folder = new MemoryFolder();
        var drawn = new int[3];
        // The sum is the size of the bag: 14 + 4 + 2 = 20 draws in round 0, and 27 + 6 + 2 = 35 in
        // round 1.
        var all = kinds.Split(' ').Sum(int.Parse);
        for (var part = 0; part < 2; part++)
        {
            using var world = new World(Contents.Catalog, folder);
            Helmets.Load();
            // Only the first world is prepared. Setting the round or the tickets again in the
            // second would hide whether they were kept.
            if (part == 0)
            {
                Prefs.Set("__SlotBigRewardIndex__", round);
                Prefs.Set(SlotDataManager.IsTaught, 1);
                Data.SetTicketCount(99);
            }
            // Seven draws come before the restart and the rest after it, 13 of 20 or 28 of 35, so
            // that together they empty the bag exactly once.
            for (var left = part == 0 ? 7 : all - 7; left > 0; left--)
            {
                Assert.True(Data.StartTheDraw());
                // Rarity counts from 1, so rarity 3 goes into drawn[2], the last number of the
                // expected text.
                drawn[Data.currentDrawSlotItemDatas[0].rarity - 1]++;
            }
            world.Run(1.2f);
        }
        Assert.Equal(kinds, string.Join(' ', drawn));
    }

    /// <summary>By its field, its place in the bag and among others so rare, then what it leads to.</summary>
    [Theory]
    [InlineData(new[] { 0, 0 }, 3, "coins 150")]
    [InlineData(new[] { 0, 1 }, 3, "helmet 3")]
    [InlineData(new[] { 0, 4 }, 3, "daibi 30")]
    [InlineData(new[] { 18, 2, 9, 2 }, 1, "coins 1400")]
    [InlineData(new[] { 14, 0, 9, 1 }, 3, "keys 3")]
    [InlineData(new[] { 14, 2, 9, 2, 9, 0 }, 1, "coins 200, headstart2000 1")]
    public void WhatIsDrawnIsPaidByTheBet(int[] throws, int bet, string paid)
    {
        using var game = Open(tickets: 5);
        game.BeginSeason();
        // Set after the season has begun, so that its start cannot use up a throw. With 14, 4 and
        // 2 in the bag, the first throws 0, 14 and 18 are the first places of the three rarities.
        game.World.Random = new Dice(throws);
        while (Data.GetBet() != bet)
            Data.SwitchBetTime();
        // Made before the draw, so the tickets taken are in it too: a bet of 3 that wins 150 coins
        // reads "coins 150, slotTickt -3".
        var purse = new Purse();
        Assert.True(Data.StartTheDraw());
        Assert.Equal($"{paid}, slotTickt {-bet}", purse.Gained);
    }

    /// <summary>From level 3 on the menu leads there. The first cheer of a day brings more.</summary>
    [Fact]
    public void TicketsComeForCoinsForKeysAndForCheers()
    {
        using var game = Open(tickets: 0);
        Player.tutorialStep = TutorialStep.Taught;
        Player.amountOfLevel = 3;
        Player.amountOfCoins = 10_000;
        Player.amountOfKeys = 1000;
        List<int> brought = [];
        // Cards 1 and 2 are paid for, card 0 takes a cheer. It is used twice on one day and once
        // more 24 hours later, to see the greater amount come back.
        foreach (var (card, hours) in ((int, int)[])[(1, 0), (2, 0), (0, 0), (0, 0), (0, 24)])
        {
            game.World.Clock.UtcNow += TimeSpan.FromHours(hours);
            game.Greeting();
            game.CloseNews();
            Assert.True(game.Tap("FrontUI", "Slots"));
            game.Settle();
            Assert.True(game.Tap(Popup, "More"));
            game.Settle();
            var ware = game.Of(Popup).Node.AllBelow<WareCard>()[card];
            // The label may be a sum, such as "5+2", which counts as 7 tickets; without a plus it
            // is just the number.
            brought.Add(ware.Node.AllBelow<Label>()[0].Text.Split('+').Sum(int.Parse));
            if (card == 0)
                game.TapForCheer(Popup, "Buy");
            else
                Assert.True(game.World.Pointer.Tap(ware.Buy.Node));
            game.World.Run(2);
            // The game began with no tickets and none is spent here, so the count must equal all
            // that the cards have promised so far.
            Assert.Equal(brought.Sum(), Data.GetTicketCount());
            Assert.Contains(game.Of(Popup).Node.AllBelow<Label>(), label => label.Text == $"{brought.Sum()}");
        }
        Assert.True(brought[2] > brought[3] && brought[2] == brought[4]);
    }

    /// <summary>
    /// Bets go round in a circle, and a draw that cannot be paid for returns false and leaves the
    /// tickets alone.
    /// </summary>
    [Fact]
    public void ABetNeedsItsTickets()
    {
        using var game = Open(tickets: 12);
        // Five switches go once around and one further, which leaves the bet at 3. The 2 tickets
        // set next are therefore one too few.
        Assert.Equal([3, 5, 10, 1, 3], Enumerable.Range(0, 5).Select(static _ => Data.SwitchBetTime()));
        Data.SetTicketCount(2);
        Assert.False(Data.StartTheDraw());
        Assert.Equal(2, Data.GetTicketCount());
    }

    /// <summary>The great prize is won by its last star; the rounds go on in turn, those without a board to win are left out.</summary>
    [Fact]
    public void StarsWinBoardAfterBoardAndThenKeys()
    {
        using var game = Open(tickets: 99, stars: 5, round: 2);
        // Kept before the draw, because CurrentHelmet names the board of the next round as soon as
        // this one is won.
        var board = Data.CurrentHelmet;
        Win();
        Assert.True(HelmetManager.Instance.isHelmetUnlocked(board));
        Assert.Equal(
            (0, 6, false),
            (Data.GetCollectStar(), Data.CurrentBigReward.needStar, HelmetManager.Instance.isHelmetUnlocked(Data.CurrentHelmet)));

        // With no board left to win, choosing the prize anew has to end at the keys.
        foreach (var other in SlotDataManager.HelmetPool)
            Player.UnlockHelmet(other);
        Data.InitBigRewarData();
        Assert.Equal(SlotBigRewardType.gems, Data.CurrentBigReward.rewardType);
        // One star short of 200, so a field with two stars passes the goal without meeting it
        // exactly.
        Prefs.Set("__SlotStarCount__", 199);
        var keys = Player.amountOfKeys;
        Win();
        Assert.Equal((keys + 777, 200), (Player.amountOfKeys, Data.CurrentBigReward.needStar));

        void Win()
        {
            // the last number of a full bag, whatever its size, then the field with two stars
            game.World.Random = new Dice([-1, 0]);
            Assert.True(Data.StartTheDraw());
        }
    }

    /// <summary>Tickets cost 1.5 keys each: who buys them for keys must not win more.</summary>
    [Fact]
    public void TicketsCannotBeTurnedIntoMoreKeys()
    {
        const int Draws = 6_000;
        using var world = new World(Contents.Catalog);
        Helmets.Load();
        Prefs.Set(SlotDataManager.IsTaught, 1);
        // Owning all boards of the pool leaves the rounds that pay keys, which is the case where a
        // ticket brings the most of them.
        foreach (var board in SlotDataManager.HelmetPool)
            Player.UnlockHelmet(board);
        Data.SetTicketCount(Draws);
        var keys = Player.amountOfKeys;
        for (var i = 0; i < Draws; i++)
            Data.StartTheDraw();
        // For 6,000 tickets that is between 1,800 and 7,200 keys, while buying them would cost
        // 9,000. The lower bound also fails when the draws pay next to nothing.
        Assert.InRange((Player.amountOfKeys - keys) / (float)Draws, .3f, 1.2f);
    }

    /// <summary>Closed at any moment of a draw, the window has neither kept nor given anything twice, and opens as if new.</summary>
    [Theory]
    [InlineData(new[] { 18, 2, 9, 2 }, 0, 1400, 0)]
    [InlineData(new[] { 14, 2, 9, 2, 9, 1 }, 0, 200, 1)]
    [InlineData(new[] { 18, 0 }, 199, 800, 777)]
    public void AWindowThatClosesInTheMiddleOfADrawLosesNothing(int[] throws, int stars, int coins, int keys)
    {
        // The moments run from just after the tap to long after the end of the draw. Each gets a
        // game of its own, and the sums must be the same for all.
        foreach (var moment in (float[])[.1f, 1, 2.8f, 3.4f, 4.3f, 5.2f, 6.5f, 8, 30])
        {
            using var game = Open(tickets: 3, stars);
            // Taken before the window opens. The row with 199 stars expects 777 keys besides its
            // 800 coins, because its two stars complete the great prize.
            var before = (Player.amountOfCoins, Player.amountOfKeys);
            game.Screens.PushPopup(Popup);
            game.Settle();
            game.World.Random = new Dice(throws);
            Assert.True(game.Tap(Popup, "Go"));
            game.World.Run(moment);
            if (moment < 2)
                Assert.False(game.Screens.GoBack()); // the player himself waits for it
            game.Screens.ClosePopupplus(Popup);
            game.Screens.CloseAllPopups();
            // A reward may still be waiting in a window of its own; it is collected if it is
            // there, and only then is the purse compared.
            game.World.Run(2);
            (game.Of("GetFreeRewardPopup") as GetFreeRewardPopup)?.GetBtnOnClick();
            game.World.Run(3);
            Assert.Equal(
                (before.amountOfCoins + coins, before.amountOfKeys + keys, 2),
                (Player.amountOfCoins, Player.amountOfKeys, Data.GetTicketCount()));

            // The second draw shows that nothing is left over from the broken one: it takes one
            // ticket, 2 to 1, and lets the player go back within 40 seconds.
            game.Screens.PushPopup(Popup);
            game.Settle();
            Assert.True(game.Tap(Popup, "Go"));
            Assert.Equal(1, Data.GetTicketCount());
            Assert.True(game.World.RunUntil(() => game.Screens.GoBack(), 40));
        }
    }

    /// <summary>A long press, also of a key, draws until the tickets are gone and then asks for more, or until it is stopped.</summary>
    [Theory]
    [InlineData(false, 0, false)]
    [InlineData(true, 2, false)]
    [InlineData(false, 0, true)]
    public void ALongPressGoesOnByItself(bool stops, int left, bool byKey)
    {
        using var game = Open(tickets: 3);
        game.Screens.PushPopup(Popup);
        game.Settle();
        // Two throws for each of the three draws, all zero, so that each ends at the same plain
        // field.
        game.World.Random = new Dice([0, 0, 0, 0, 0, 0]);
        var go = game.Of(Popup).Node.AllBelow<HitBox>().First(static box => box.Node.Name == "Go").Node;
        var finger = Canvas.ToPixel(go.Position.AsVector2());
        Press(true);
        game.World.Run(2.2f);
        Press(false);
        // Still 2 after the release: the long press has started one draw so far, and the others
        // must follow with nothing held.
        Assert.Equal(2, Data.GetTicketCount());
        if (stops)
            Assert.True(game.Tap(Popup, "Stop"));
        game.World.Run(14);
        Assert.Equal(left, Data.GetTicketCount());
        Assert.Equal(
            !stops,
            game.Of(Popup).Node.AllBelow<Label>().Exists(static label => label.Text == Strings.Get(LanguageKey.SLOTS_SHOP_TITLE)));

        void Press(bool down)
        {
            if (!byKey)
            {
                game.World.Pointer.Set(finger, down);
                return;
            }
            // Held is set before the key is pressed, so that whoever handles the press already
            // finds it held. Letting go only clears the flag.
            Keys.IsHeld = down;
            if (down)
                Keys.Press(Key.Enter);
        }
    }
}
