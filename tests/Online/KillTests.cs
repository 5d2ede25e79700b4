/*
 * Kills a game by copying its MemoryFolder at a chosen moment and starting another game on the
 * copy, so nothing the first one writes afterwards, not even while it is disposed, can reach the
 * second. Each test then compares coins, finds or scores with what they were before. Faults of the
 * network come from the Cable that Open plugs in, and faults of the disk from the folder itself.
 * Player and the managers are static, so they must be read while the game they are meant for is
 * the running one.
 */
using Gallery;
using static Tests.Cable;

namespace Tests;

/// <summary>What is paid for and what it brings belong together, whenever the game is killed or the cable pulled.</summary>
public sealed class KillTests
{
    static readonly DateTime day = new(2026, 1, 14, 12, 0, 0, DateTimeKind.Utc);
    /// <summary>
    /// Looked up at each use and not kept, so that after a restart it is the player of the new
    /// game.
    /// </summary>
    static PlayerInfo Player => PlayerInfo.Instance;

    /// <param name="kill">Before the code is typed in again.</param>
    [Theory]
    [InlineData((int)Fault.Lost, false)]
    [InlineData((int)Fault.Lost, true)]
    [InlineData((int)Fault.Pulled, false)]
    [InlineData((int)Fault.Page, true)]
    public void ACodeWhoseAnswerIsLostIsStillGood(int fault, bool kill)
    {
        var folder = new MemoryFolder();
        var game = Open(folder, out var cable);
        var coins = Player.amountOfCoins;
        // Only the path that redeems codes is disturbed. The first try must bring nothing and must
        // not use the code up either.
        cable.Faults["/authRedCode"] = (Fault)fault;
        Enter(game, "laneway");
        Assert.Equal(coins, Player.amountOfCoins);
        if (kill)
        {
            // The copy has to be taken before Dispose; taken later, it would also hold whatever an
            // orderly end writes.
            var saved = folder.Copy();
            game.Dispose();
            game = Open(saved, out cable);
        }
        cable.Faults.Clear();
        // The first spelling pays the 500 coins and the other two add nothing, so case and
        // surrounding blanks do not make another code.
        foreach (var code in (string[])["LANEWAY", "laneway", " Laneway "])
        {
            Enter(game, code);
            Assert.Equal(coins + 500, Player.amountOfCoins);
        }
        game.Dispose();
    }

    /// <summary>Preferences and profile are files of their own: after a kill one may be newer than the other.</summary>
    [Theory]
    [InlineData("playerdata", 1, 50)]
    [InlineData("preferences", 0, 850)]
    public void FindsAreSpentTogetherWithWhatTheyBring(string saved, int runners, int finds)
    {
        var folder = new MemoryFolder();
        MemoryFolder before;
        using (var game = Open(folder, out _))
        {
            Begin();
            CollectUpgradeManager.Instance["007"] = 850;
            // A changed coin gives SaveIfDirty something to write, so that the profile is in the
            // folder, with the finds, before it is copied.
            Player.amountOfCoins++;
            Player.SaveIfDirty();
            game.World.Run(2);
            before = folder.Copy();
            // The runner costs 800 finds: 850 before, 50 after.
            Assert.True(PurchaseHandler.Instance.PurchaseCharacter(Characters.CharacterType.bracelet, 0, isPopup: false));
            Player.SaveIfDirty();
            game.World.Run(2);
        }
        // Lays the newer files of one kind over the older state. With the newer profile the runner
        // is owned and the 800 finds must be gone, although the old preferences still say 850.
        // With the newer preferences the runner is missing and the 850 finds must be back.
        foreach (var name in folder.List(saved))
            before.Write(name, folder.Read(name), folder.WrittenAt(name));
        using (Open(before, out _))
            Assert.Equal(
                (runners, finds),
                (Player.IsCollectionComplete(Characters.CharacterType.bracelet) ? 1 : 0, CollectUpgradeManager.Instance["007"]));

        static void Begin()
        {
            CollectUpgradeManager.Instance.packs.Clear();
            Campaign.Begin(CollectUpgradeManager.role1Title);
        }
    }

    /// <summary>
    /// Nobody hears of the end: what was won by the last minute of a run, or by its pause, is paid by the next start alone.
    /// </summary>
    [Theory]
    [InlineData("minute", 300)]
    [InlineData("pause", 700)]
    [InlineData("crash", 700)]
    [InlineData("result", 700)]
    [InlineData("crash, and no profile is left", 700)]
    public void ARunThatIsCutOffIsPaidOnce(string moment, int coins)
    {
        MemoryFolder folder = new(), left;
        int before;
        using (var run = new TestRun(now: day, folder: folder))
        {
            before = Player.amountOfCoins;
            Reach(300);
            // Just over a minute, so that the state with 300 coins is saved by itself. In the case
            // "minute" nothing saves the later 700, and 300 is what the next start pays.
            run.World.Run(61);
            Reach(700);
            switch (moment)
            {
                case "pause":
                    run.Game.TriggerPause(true);
                    break;
                case "crash" or "crash, and no profile is left":
                    run.World.Away = true;
                    run.World.Step();
                    break;
                case "result":
                    Player.hadLevelup = false;
                    UIScreenController.Instance.GameOverTriggered();
                    Assert.True(run.World.RunUntil(() => GameStats.Instance.isShown));
                    break;
            }
            // Taken while the run is still open, as its disposal might save more.
            left = folder.Copy();
        }
        // Without the profile the payment has to come from what the rest of the folder remembers
        // of the run.
        if (moment.EndsWith("left"))
            foreach (var file in left.List("playerdata"))
                left.Delete(file);
        // The first start pays; the second, a day later on the same folder, must find the same sum
        // and not add the coins again. Both days lie in one week, so the weekly score stays, too.
        for (var start = 0; start < 2; start++)
            using (new Interface(folder: left, now: day.AddDays(start)))
            {
                Assert.Equal((before + coins, Player.highestScore), (Player.amountOfCoins, ServerManager.Instance.Score_Week.Value));
                // The run adds points of its own to those that Reach has set, so only a range is
                // known: 3000 to 6000 for 300 coins, 7000 to 14000 for 700.
                Assert.InRange(Player.highestScore, 10 * coins, 20 * coins);
            }

        // Sets the totals and does not add to them: after 300 and then 700 the run stands at 700
        // coins.
        static void Reach(int coins)
        {
            GameStats.Instance.coins = coins;
            GameStats.Instance.score = 10 * coins;
        }
    }

    /// <param name="isRefused">Another program holds the files when the pause begins.</param>
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void WhatIsBoughtInAPauseIsSaved(bool isRefused)
    {
        var folder = new MemoryFolder();
        using var run = new TestRun(now: day, folder: folder);
        run.World.Run(3);
        // The save that the pause begins with fails in this case. The coins change only after the
        // trouble is over, and must reach the folder within about a second while the game is still
        // paused.
        folder.Trouble = isRefused ? new IOException("The file is in use.") : null;
        run.Game.TriggerPause(true);
        run.World.Run(2);
        folder.Trouble = null;
        Player.amountOfCoins = 1234;
        run.World.Run(1.1f);
        var left = folder.Copy();
        // With nothing left in memory, the 1234 below can only come from the copied folder.
        Player.amountOfCoins = 0;
        using (new World(Contents.Catalog, left))
            Assert.Equal(1234, Player.amountOfCoins);
    }

    [Theory]
    [InlineData(0b11111, 0)]
    [InlineData(0, 1)]
    public void ChestsOfARunThatIsCutOffAreOpenedByTheNextStart(int found, int great)
    {
        MemoryFolder folder = new(), left;
        int before;
        using (var run = new TestRun(now: day, folder: folder))
        {
            before = Player.amountOfCoins;
            GameStats.Instance.chestPickups = found;
            GameStats.Instance.superChestPickups = great;
            // Past the minute after which a run is saved, so that the chests are in the copy,
            // still unopened.
            run.World.Run(61);
            left = folder.Copy();
        }
        using (new Interface(folder: left, now: day))
            Assert.True(Player.amountOfCoins > before);
    }

    static void Enter(Interface game, string code)
    {
        RecodeManager.Instance.SendRecode(code);
        game.World.Run(1);
    }

    /// <summary>
    /// The game comes first and its cable second. Each call plugs in a new cable, so after a
    /// restart the caller must go on with the one handed out here. The caller also disposes the
    /// game.
    /// </summary>
    static Interface Open(MemoryFolder folder, out Cable cable)
    {
        var game = new Interface(folder: folder, now: day);
        Web.Use(cable = new());
        return game;
    }
}
