/*
 * Checks that coins and keys survive when the game is closed at a random moment. The four starts
 * of a seed share one folder, and each start compares what Player holds with the test's own
 * account before Play acts at random and the run is disposed wherever it stands. Earnings enter
 * the account where the test brings them about, in Run, Gift, Tap, the video event and the loop of
 * Play; spending is read from the change events of Player. A new reward that a tap can bring must
 * therefore be added to the account or kept out by IsFair.
 */
namespace Tests;

/// <summary>Somebody plays, taps around and closes the window whenever he likes, four times an evening.</summary>
public sealed class EveningTests
{
    /// <summary>
    /// Seconds of the world's clock, exclusive: an evening lasts 0 to 39, and with 0 he closes the
    /// window at once.
    /// </summary>
    const int Longest = 40;

    /// <summary>In every chest there are as many prizes, each as large.</summary>
    const int Prizes = 5;
    /// <summary>
    /// A chest of five prizes thus brings 35 keys. Play writes both numbers into ChestsData, so
    /// that the account need not know what was drawn.
    /// </summary>
    const int PrizeKeys = 7;

    /// <summary>Where he taps at random; whatever else opens he closes.</summary>
    static readonly string[] places =
    [
        "IngameUI", "PauseUI", "SaveMePopup", "LevelUp_TaskPopup", "CelebrationPopup", "Box_Open", "GameoverUI", "GetFreeRewardPopup",
        "RedeemPopup", "NotEnoughCurencyPopup", "CoinsUI_shop", "UpgradesUI_shop", "FrontUI",
    ];

    static readonly string[] menu = ["PlayBtn", "Chests", "Missions"];

    /// <summary>
    /// Gathered over all seeds, to prove at the end that no place was left out.
    /// </summary>
    readonly HashSet<string> tapped = [];
    Random random = null!;
    TestRun run = null!;

    /// <summary>What the player must have: all that he has earned, less what he has spent.</summary>
    int coins;
    /// <summary>
    /// Other than the coins, these include keys in gifts that he has not opened yet.
    /// </summary>
    int keys;

    /// <summary>Those of the run that are counted already.</summary>
    int counted;

    /// <summary>A video is to bring so much.</summary>
    (int Coins, int Keys) promised;

    static PlayerInfo Player => PlayerInfo.Instance;
    static GameStats Stats => GameStats.Instance;
    static UIScreenController Screens => UIScreenController.Instance;
    static string Shown => Gallery.Visit.Shown;

    [Fact]
    public void NothingThatWasEarnedIsLostWhenTheWindowCloses()
    {
        for (var seed = 0; seed < 12; seed++)
        {
            random = new(seed);
            // The only thing handed from one start to the next; what is not kept in here is lost
            // with the run.
            var folder = new MemoryFolder();
            var place = "";
            var runner = -1;
            coins = 0;
            keys = 0;
            for (var start = 0; start < 4; start++)
            {
                run = new(folder: folder);
                // Only the first start sets the player up. The later ones must find everything in
                // the folder.
                if (start == 0)
                {
                    // he would come with the first pack of the shop, and run at once
                    Player.Grant(Characters.CharacterType.cricket, 0);
                    Player.amountOfCoins = 0;
                    Player.amountOfKeys = 0;
                    Player.tutorialStep = TutorialStep.Taught;
                    runner = Player.currentCharacter;
                }
                // Keys of an unopened gift are in the account since Gift, but not yet in
                // amountOfKeys, so they are added for the comparison.
                var waiting = Player.pendingRewards.Sum(static gift => gift.amount);
                // Seed, start and place are the same on both sides. They are there for the
                // message, which then tells how to repeat the failure and where the window was
                // closed.
                Assert.Equal(
                    (seed, start, place, coins, keys, runner),
                    (seed, start, place, Player.amountOfCoins, Player.amountOfKeys + waiting, Player.currentCharacter));
                place = Play(random.Next(Longest));
                run.Dispose();
                // Read after Dispose, so that errors logged while closing count as well.
                Assert.Equal("", string.Join('\n', run.World.Log.Errors));
            }
        }
        // Fails if chance never led him to one of the places, for then its rewards would go
        // untested.
        Assert.Equal(places.Order(), tapped.Order());
    }

    /// <summary>Tells where he closes the window.</summary>
    string Play(int seconds)
    {
        // Each prize comes from a pool with a single entry, so whatever is drawn is 7 keys.
        ChestsData.chests = ChestsData.chests.ToDictionary(static row => row.Key, static row => row.Value with
        {
            entryCount = Prizes,
            PrizeEntryses = [.. Enumerable.Repeat(new PrizeEntryPool([new(PrizeEntryType.Key, 1, PrizeKeys, PrizeKeys)]), Prizes)],
        });
        promised = default;
        counted = 0;
        // without a date there is no gift of the day
        ServerDate.Set(null);
        var lastCoins = Player.amountOfCoins;
        var lastKeys = Player.amountOfKeys;
        // Only a fall is taken off: from 500 to 450 costs 50, from 450 to 950 nothing. A gain that
        // the account does not know therefore shows up as a difference at the next start.
        Player.onCoinsChanged += () => coins -= Spent(ref lastCoins, Player.amountOfCoins);
        Player.onKeysChanged += () => keys -= Spent(ref lastKeys, Player.amountOfKeys);
        // Paid when the video rewards him, not at the tap, and cleared at once so that a second
        // event adds nothing.
        VantuSdkListener.OnRewardedAdEvent += (what, _) =>
        {
            if (what == VantuSdk.AdEvents.AD_REWARD_USER)
            {
                coins += promised.Coins;
                keys += promised.Keys;
                promised = default;
            }
        };
        for (var end = run.World.Clock.Now + seconds; run.World.Clock.Now < end;)
        {
            if (Shown == "IngameUI" && run.Game is { IsIntroEnd: true, isDead: false })
                Run();
            else if (Shown is "FrontUI" or "GameoverUI" && random.Next(8) == 0)
                Gift();
            Tap();
            run.World.Run(.1f + random.NextSingle());
            // Stats.coins falls back to 0 with a new run. If 300 were counted, counted drops to 0
            // with it, so that nothing is taken off and the next 120 count in full.
            counted = Math.Min(counted, Stats.coins);
            coins += Stats.coins - counted;
            counted = Stats.coins;
        }
        return Shown;
    }

    static int Spent(ref int last, int now)
    {
        var spent = Math.Max(last - now, 0);
        last = now;
        return spent;
    }

    /// <summary>The street is empty: what lies on others comes from here.</summary>
    void Run()
    {
        switch (random.Next(8))
        {
            case 0 or 1:
                Stats.coins += random.Next(900);
                break;
            case 2:
                // Each of the five chests is one bit, from 1 to 16. A bit that is set already
                // brings no keys again.
                var chest = 1 << random.Next(Prizes);
                keys += (Stats.chestPickups & chest) == 0 ? PrizeKeys : 0;
                Stats.chestPickups |= chest;
                break;
            case 3 when !DailyWordsData.Instance.isDailyWordComplete:
                while (DailyWordsData.Instance.GetNewDailyLetter() is var letter and not default(char))
                    DailyWordsData.Instance.PickedupLetter(letter);
                // The count of a gold reward is taken as that many prizes of 7 keys; anything else
                // is one chest of five, 35 keys.
                keys += PrizeKeys * (DailyWordsData.Instance.Reward is (var count, ChestType.Gold) ? count : Prizes);
                break;
            case 4:
                Player.amountOfExp += Player.GetExpNeed(Player.amountOfLevel);
                break;
            case 5:
                Stats.score = Player.highestScore + 1000;
                break;
            case 6:
                run.Game.WillDie();
                break;
        }
    }

    void Gift()
    {
        if (random.Next(3) == 0)
        {
            keys += PrizeKeys;
            RewardManager.AddRewardToUnlock(new()
            {
                CelebrationRewardOrigin = (CelebrationRewardOrigin)random.Range(1, 2),
                rewardType = CelebrationRewardType.keys,
                amount = PrizeKeys,
            });
            Screens.QueueChest(random.Next(2) == 0);
            return;
        }
        // Both ways below bring the same 50, so they are booked before the choice.
        coins += 50;
        if (random.Next(2) == 0)
            FreeRewardManager.SetRewardType(RewardType.coins, 50, null, null);
        else
            RecodeManager.Instance.RecodeListener("""{"status":200,"data":[{"goods_id":"1","goods_num":"50"}]}""");
    }

    void Tap()
    {
        var place = Shown;
        // the gift of the day is not counted here
        if (place == "DailyRewardsPopup")
        {
            Screens.ClosePopupplus(place);
            return;
        }
        if (!places.Contains(place))
        {
            Screens.GoBack();
            return;
        }
        // A screen that is not in the cache gives no boxes, and then the round passes without a
        // tap.
        HitBox[] boxes = [.. Screens.GetScreenFromCache(place)?.Node.AllBelow<HitBox>().Where(box => IsFair(place, box)) ?? []];
        if (boxes.Length == 0)
            return;
        tapped.Add(place);
        var box = boxes[random.Next(boxes.Length)];
        // Reckoned before the tap, from what the screen shows now: three open cards promise 21
        // keys. A tap on any other button takes an earlier promise back.
        promised = (place, box.Node.Name) switch
        {
            ("GameoverUI", "Double") => (Player.GetGameoverDoubleCoin(Stats.coins), 0),
            ("Box_Open", "Double") =>
                (0, PrizeKeys * box.Node.GetAbove<UIFinishPanel>()!.uiChestRewards.Count(static card => card.Node.Active)),
            _ => default,
        };
        // Looked up before the tap, while the button is still in its place. It is null for boxes
        // of the shop that sell nothing of this kind.
        var bought = place == "CoinsUI_shop" ? box.Node.GetAbove<CoinButtonHelper>() : null;
        run.World.Pointer.Tap(box.Node);
        if (place == "CoinsUI_shop" && Screens.PopupContains("Box_Open"))
            keys += Prizes * PrizeKeys;
        else if (box.Node.Name == "SmallChest" && Shown == "CelebrationPopup")
            keys += PrizeKeys;
        else if (bought is not null && Shown == "GetFreeRewardPopup")
        {
            var pack = InAppData.inAppData[bought.index_android];
            coins += pack.amountOfCoins;
            keys += pack.amountOfKeys;
        }
    }

    /// <summary>Other videos bring what is not counted here.</summary>
    bool IsFair(string place, HitBox box) =>
        run.World.Pointer.Reaches(box.Node)
        && (box.Node.Get<CheckRewardVideo>() is null || place is "GameoverUI" or "Box_Open" && box.Node.Name == "Double")
        && (place != "FrontUI" || menu.Contains(box.Node.Name));
}
