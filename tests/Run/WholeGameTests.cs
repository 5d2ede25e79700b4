/*
 * Plays one long scenario through the whole game: a robot steers the runs, the test taps the
 * buttons, and sums kept by the test are compared with what the player owns. The expected coins,
 * keys and boards are locals that the nested AssertOwned reads, so they must be brought up to date
 * before it is called. The waiting helpers run the world until a condition holds, and fail with
 * the screen, the popup and the position when it does not. Disposal also fails the test when the
 * world has logged errors.
 */
using Gallery;

namespace Tests;

/// <summary>The game from its first picture on, played with nothing but taps and swipes.</summary>
public sealed class WholeGameTests : IDisposable
{
    /// <summary>
    /// Fixes the prize of a chest, so that the keys of a run can be reckoned: two chests give 2 * 7
    /// = 14.
    /// </summary>
    const int ChestKeys = 7;

    readonly World world = new(Contents.Catalog);
    readonly Robot robot = new();
    /// <summary>
    /// Raised by the task event; AssertOwned multiplies it by the experience of one task.
    /// </summary>
    int missions;

    static PlayerInfo Player => PlayerInfo.Instance;
    static GameStats Run => GameStats.Instance;
    static UIScreenController Screens => UIScreenController.Instance;

    /// <summary>All that the player ever got.</summary>
    static int Experience => Enumerable.Range(1, Player.amountOfLevel - 1).Sum(Player.GetExpNeed) + Player.amountOfExp;

    [Fact]
    public void FromTheFirstStartToTheSecondRunThePlayerKeepsWhatHeEarned()
    {
        world.Scenes.Load("Scenes/Start").Release();
        Screen("FrontUI");
        TasksManager.Instance.onTaskComplete += _ => missions++;
        ChestsData.chests = ChestsData.chests.ToDictionary(static chest => chest.Key, static chest => chest.Value with
        {
            PrizeEntryses =
            [
                .. chest.Value.PrizeEntryses.Select(static _ => new PrizeEntryPool([new(PrizeEntryType.Key, 1, ChestKeys, ChestKeys)])),
            ],
        });
        world.Add(new("Robot") { robot });
        var coins = Player.amountOfCoins;
        var keys = Player.amountOfKeys;
        var boards = Player.GetUpgradeAmount(PropType.helmet);

        Tap("FrontUI", "PlayBtn");
        Until(static () => Game.Instance.IsIntroEnd);
        Until(static () => !TrackController.Instance.IsRunningOnTutorialTrack);
        Until(static () => Run.chestPickups > 0);
        Tap("IngameUI", "Board");
        Crash();
        Tap("SaveMePopup", "Video");
        Until(static () => !Game.Instance.isDead);
        Crash();
        Tap("SaveMePopup", "Keys");
        Until(static () => !Game.Instance.isDead);
        Crash();
        Tap("SaveMePopup", "End");
        coins += Run.coins;
        // Chests are counted as set bits, so a value of 0b101 means two of them.
        var chests = BitOperations.PopCount((uint)Run.chestPickups);
        // Two keys go for the second rescue, the one paid with keys. With three chests the sum
        // rises by 3 * 7 - 2 = 19.
        keys += chests * ChestKeys - 2;
        boards--;

        // the missions of the lessons lift him to the second level
        Popup("LevelUp_TaskPopup");
        Tap("LevelUp_TaskPopup", "Close");
        Popup("Box_Open");
        // Uses up the count, one tap for each chest, so the keys had to be reckoned before.
        for (; chests > 0; chests--)
        {
            Tap("Box_Open", "Touch");
            world.Run(.7f);
        }
        Tap("Box_Open", "Close");
        Tap("GameoverUI", "Claim");
        AssertOwned();
        world.Run(1);
        Tap("GameoverUI", "Home");
        Screen("FrontUI");

        Tap("FrontUI", "PlayBtn");
        Until(static () => Run.coins > 5);
        Tap("IngameUI", "Pause");
        Screen("PauseUI");
        Tap("PauseUI", "Resume");
        // Taken after the pause; only a run that really goes on can raise the coins above it.
        var before = Run.coins;
        Until(() => Run.coins > before);
        Tap("IngameUI", "Pause");
        Screen("PauseUI");
        Tap("PauseUI", "Leave");
        Tap("PauseUI", "Ok");
        // Adding the counter again is right because the second run counts its coins from zero.
        coins += Run.coins;
        Screen("GameoverUI");
        Tap("GameoverUI", "Claim");
        world.Run(1);
        Tap("GameoverUI", "Home");
        Screen("FrontUI");
        AssertOwned();
        Assert.Equal(2, Player.numberOfRuns);

        void AssertOwned()
        {
            // The test cannot foresee the keys found on the way, so it takes them from the
            // player's statistics.
            var found = Player.stats[Stat.KeysCollected];
            Assert.Equal(
                (coins, keys + found, boards),
                (Player.amountOfCoins, Player.amountOfKeys, Player.GetUpgradeAmount(PropType.helmet)));
            Assert.Equal(missions * LevelExpManager.GetTaskExp(1), Experience);
        }
    }

    /// <summary>Lets go of the steering.</summary>
    void Crash()
    {
        // With nobody steering, the character soon runs into something. The robot is back on
        // before a rescue lets the run go on.
        robot.Enabled = false;
        Popup("SaveMePopup");
        robot.Enabled = true;
    }

    void Popup(string name)
    {
        Until(() => Screens.GetCurrentPopupName() == name);
        world.Run(1.2f);
    }

    void Screen(string name)
    {
        // Found may still be null while the first scene comes up, hence the null check here.
        Until(() => UIScreenController.Found?.GetTopScreenName() == name);
        world.Run(.5f);
    }

    void Until(Func<bool> test, float seconds = 90) =>
        Assert.True(
            world.RunUntil(test, seconds),
            $"{Screens.GetTopScreenName()} {Screens.GetCurrentPopupName()} at {Character.Instance.z}");

    void Tap(string screen, string button)
    {
        // The wait proves that the button exists; it is then looked up afresh for the tap.
        Until(() => Find() is not null, 5);
        Assert.True(world.Pointer.Tap(Find()!.Node), $"{button} of {screen} cannot be reached");

        HitBox? Find() => Screens.GetScreenFromCache(screen)?.Node.AllBelow<HitBox>().FirstOrDefault(box => box.Node.Name == button);
    }

    public void Dispose()
    {
        Assert.Empty(world.Log.Errors);
        world.Dispose();
    }
}
