/*
 * Plays short games one after another on one folder and checks what the next start finds. Start
 * makes a World on the folder, runs the given code and ends the world, which also stores changed
 * preferences. Play saves the profile on top of that, and Edit changes the stored texts without
 * PlayerInfo, so that damaged values can get in. Between such starts the tests damage, redate,
 * swap or delete files. Profile and preferences are two kinds of files, and several tests check
 * that they stay a pair.
 */
using System.Diagnostics;
using System.Text;
using System.Text.RegularExpressions;

namespace Tests;

/// <summary>Whatever happens between two starts, the player has what he had.</summary>
public sealed class ProfileTests
{
    /// <summary>
    /// A pending reward as the profile writes it, expected back unchanged from among broken ones.
    /// </summary>
    const string Reward = "HelmetUnlock,specialHelm,0,slick,0,bouncer,helmPower,_notset,42,1,0,";
    readonly FrailFolder folder = new();
    readonly List<string> log = [];

    /// <summary>One start of the game, to its end.</summary>
    void Start(Action play)
    {
        // Comes first, as the loaders and PlayerInfo.Instance work in the World of the moment. It
        // ends after play, so the next Start knows only what is in the folder.
        using var world = new World(Contents.Catalog, folder);
        world.Log.Sink = log.Add;
        Characters.LoadFile();
        Helmets.Load();
        play();
    }

    void Play(Action<PlayerInfo> play) =>
        Start(() =>
        {
            play(PlayerInfo.Instance);
            PlayerInfo.Instance.SaveIfDirty();
        });

    void Edit(Action<SavedProfile> edit) =>
        Start(() =>
        {
            var saved = SavedProfile.Open();
            edit(saved);
            saved.Save();
        });

    [Fact]
    public void EveryValueIsThereAgain()
    {
        List<string> saved = [];
        for (var seed = 0; seed < 100; seed++)
        {
            Play(player =>
            {
                new RandomProfile(new(seed)).Fill(player);
                saved = RandomProfile.Values(player);
            });
            // Only what was saved has to be found; the new start may have more.
            Play(player => Assert.Empty(saved.Except(RandomProfile.Values(player))));
        }
    }

    /// <summary>
    /// A row gives one text to one key, or removes the key with null. What cannot be read falls
    /// back to a default, as 12a does to 3000; a level out of range goes to the nearer end, as 45
    /// does to 30; and a list suffers only in its bad entry, as 5,x,7 becomes 5,0,7.
    /// </summary>
    [Theory]
    [InlineData("AmountOfCoins", "12a", "3000")]
    [InlineData("AmountOfCoins", null, "3000")]
    [InlineData("AmountOfLevel", "45", "30")]
    [InlineData("AmountOfLevel", "0", "1")]
    [InlineData("CurrentCharacter", "5000", "0")]
    [InlineData("CurrentHoverboard", "999", "normal")]
    [InlineData("CurrentHoverboard", "cheese", "normal")]
    [InlineData("CurrentHoverboard", "none", "normal")]
    [InlineData("HasRated", "perhaps", "False")]
    [InlineData("FirstInstallDate", "03/01/2025 17:05:09", "03/01/2025 17:05:09")]
    [InlineData("FirstInstallDate", "yesterday", "01/05/2026 12:00:00")]
    [InlineData("TaskRewardPayedOut", "False,x", "False,True,True")]
    [InlineData("OnlineZonePayedOut", "True,True,False,False,True", "True,True,False,False,True")]
    [InlineData("_dailyTaskScore", "5,x,7", "5,0,7")]
    [InlineData("CurrentMissionSetProgress", "", "")]
    [InlineData("Stats", "Diamond=3;TaskCompleted=x;Cheese=4", "Diamond=3")]
    [InlineData("PendingRewards", "cheese;;" + Reward + ";Cheese" + Reward, Reward)]
    [InlineData("UnlockedHoverboardTypes", "bouncer,True,cheese,True,star,perhaps", "bouncer,True")]
    public void AValueThatMakesNoSenseCostsNoOther(string key, string? damaged, string loaded)
    {
        Play(player => new RandomProfile(new(1)).Fill(player));
        Dictionary<string, string> expected = [];
        Edit(saved =>
        {
            // Two Plays make two starts and two saves; an Edit counts as neither.
            expected = new(saved.Texts) { [key] = loaded, ["NumberOfStart"] = "2", ["NumberOfSave"] = "2" };
            if (damaged is null)
                saved.Texts.Remove(key);
            else
                saved.Texts[key] = damaged;
            // A key that nobody knows must neither disturb the load nor be saved again.
            saved.Texts["cheese"] = "1";
            saved.Amounts["cheese"] = 1;
        });
        // Nothing is changed in play, so the load itself has to ask for the save, or the damaged
        // text would still be there below.
        Play(player => player.SaveIfImmediatelyDirty());
        Edit(saved =>
        {
            // they tell the number of their save
            saved.Texts["Preferences"] = expected["Preferences"];
            Assert.Equal(expected, saved.Texts);
        });
    }

    [Fact]
    public void ClosingTheGameSavesAllOrNothing()
    {
        Close(keys: 77, paid: 1);
        // enough for the preferences alone
        folder.Room = 1000;
        // The profile is too large for this room. Preferences written without it would leave 77
        // keys beside paid 2.
        Close(keys: 5, paid: 2);
        // Puts Room back to its largest value, so the 1000 no longer holds.
        folder.Full = false;
        Play(player => Assert.Equal((77, 1), (player.amountOfKeys, Prefs.Get("paid", 0))));

        // Calls no save: that comes with the end of the world, through the UIScreenController
        // added to it.
        void Close(int keys, int paid) =>
            Start(() =>
            {
                World.Current.Add(UIScreenController.Build());
                PlayerInfo.Instance.amountOfKeys = keys;
                Prefs.Set("paid", paid);
            });
    }

    [Fact]
    public void AProfileThatCannotBeReadGivesTheOneBeforeIt()
    {
        Play(player => player.amountOfKeys = 77);
        // Stored by way of SavedProfile, so the file is whole and only its content is no profile.
        // The next load has to go past it to the save with 77 keys.
        Start(() => SavedProfile.Save([1, 0, 0, 0, 200, 0, 0, 0, 3]));
        Play(player => Assert.Equal(77, player.amountOfKeys));
        Assert.Contains(log, line => line.StartsWith("Error: A saved profile cannot be read"));
    }

    /// <summary>Copies and clouds give dates of their own.</summary>
    [Fact]
    public void ACopiedFolderLoadsTheNewestSave()
    {
        for (var save = 1; save <= 12; save++)
        {
            Play(player => Assert.Equal(save, player.numberOfRuns = save));
            // Seeded with the save, so a failure comes again with the same dates. Once they are
            // shuffled, only something inside the files can tell which is the newest.
            var dates = new Random(save);
            foreach (var file in folder.List("playerdata"))
                folder.SetWrittenAt(file, DateTime.UnixEpoch.AddDays(dates.Next(20000)));
            Play(player => Assert.Equal(save, player.numberOfRuns));
        }
    }

    [Fact]
    public void WhenNothingCanBeReadTheFilesAreKeptAndThePlayerBeginsAnew()
    {
        Play(player => player.amountOfKeys = 77);
        var old = folder.List("playerdata").Select(name => folder.Read(name)!).ToList();
        // One changed bit makes a file unreadable. All of them are written back damaged, so that
        // no good slot is left to fall back on.
        old.ForEach(static file => file[^1] ^= 1);
        for (var slot = 0; slot < old.Count; slot++)
            folder.Write($"playerdata.{slot}", old[slot]);

        Play(player => Assert.True(player.HasLostProfile));
        // A new player has 10 keys, and each Play adds one: in the third, 12 - 3 + 1 is 10 again.
        // So the new saves last, although the lost files are still there.
        for (var save = 1; save <= 5; save++)
            Play(player => Assert.Equal((10, 3, save), (player.amountOfKeys++ - save + 1, player.GetUpgradeAmount(PropType.helmet), save)));
        // Five further saves have not written over the files that could not be read.
        Assert.Equal(old, folder.List("playerdata").Where(name => name.EndsWith("unread")).Select(name => folder.Read(name)!));
    }

    /// <summary>A backup, a bad disk or the player himself has changed one kind of files, and the other is that of the second day.</summary>
    /// <param name="paid">A mark that tells of the profile's day.</param>
    [Theory]
    [InlineData("", 22, 2, 0)]
    [InlineData("playerdata of the first day", 11, 1, 100)]
    [InlineData("preferences of the first day", 22, 2, 0)]
    [InlineData("no playerdata", 10, 0, 0)]
    [InlineData("damaged playerdata", 10, 0, 0)]
    [InlineData("no preferences", 22, 2, 0)]
    [InlineData("damaged preferences", 22, 2, 0)]
    [InlineData("both by an older game", 22, 2, 0)]
    [InlineData("both by an older game, playerdata of the first day", 11, 2, 0)]
    public void ProfileAndPreferencesOfDifferentDaysFitTogether(string change, int keys, int paid, int owed)
    {
        Day(11, 1, 100);
        // Keeps the whole folder of the first day, from which one kind of files may be put back
        // further down.
        var first = folder.List().ToDictionary(name => name, name => folder.Read(name)!);
        Day(22, 2, 0);
        // Preferences without an owner cannot be matched to a save, so they are kept as they are:
        // 11 keys of the first day then stand beside paid 2 of the second.
        if (change.Contains("older game"))
            foreach (var name in folder.List("preferences"))
                folder.Write(name, WithoutOwner(folder.Read(name)!));
        var kind = change.Contains("playerdata") ? "playerdata" : "preferences";
        // No change gives an empty list. Files that are to be those of the first day are deleted
        // as well, so that none of the second day stays among them.
        foreach (var name in change == "" ? [] : folder.List(kind))
            if (change.Contains("damaged"))
                folder.Write(name, [1, 2, 3]);
            else if (!change.EndsWith("game"))
                folder.Delete(name);
        if (change.EndsWith("first day"))
            foreach (var (name, file) in first.Where(file => file.Key.StartsWith(kind)))
                folder.Write(name, file);

        Play(player =>
        {
            // The profile decides: that of the first day brings back paid 1 and the 100 owed along
            // with its 11 keys, and without any profile both marks are 0.
            Assert.Equal((keys, paid, owed), (player.amountOfKeys, Prefs.Get("paid", 0), Prefs.Get("OwedCoins", 0)));
            // The volume outlives the loss of either kind. Only damaged files count as a lost
            // profile, missing ones do not.
            Assert.Equal((.5f, change == "damaged playerdata"), (Prefs.Get("MusicVolume", 1f), player.HasLostProfile));
        });
        // from now on they are a pair again
        for (var day = 3; day < 6; day++)
        {
            // Changes preferences alone and calls no save of the profile; they must still fit it
            // at the next start.
            Start(() => Prefs.Set("paid", day));
            Play(player => Assert.Equal((keys, day), (player.amountOfKeys, Prefs.Get("paid", 0))));
        }

        void Day(int keys, int paid, int owed) =>
            Play(player =>
            {
                player.amountOfKeys = keys;
                Prefs.Set("paid", paid);
                Owed.Instance.coins = owed;
                Prefs.Set("MusicVolume", .5f);
            });

        // Opens the file, takes out the line and seals it again, as a change to the sealed bytes
        // would make it a damaged file.
        static byte[] WithoutOwner(byte[] file) =>
            Sealed.Close(Encoding.UTF8.GetBytes(Regex.Replace(Encoding.UTF8.GetString(Sealed.Open(file)!.Value.Span), "\"Owner\".*\n", "")));
    }

    [Fact]
    public void SavesOnceASecondWhatHasChangedAndTriesAgainWhenTheDiskWasFull()
    {
        Start(() =>
        {
            var world = World.Current;
            var player = PlayerInfo.Instance;
            player.amountOfCoins = 1;
            Run(3);
            // The first save waits more than three seconds after the start; later ones come about
            // a second after the last.
            Assert.Empty(folder.List());
            Run(.2f);
            Assert.Equal(1, Coins());

            player.amountOfCoins = 2;
            Run(.5f);
            Assert.Equal(1, Coins());
            folder.Full = true;
            Run(2);
            Assert.Contains("Error saving player info: All attempts to write failed", world.Log.Errors);
            folder.Full = false;
            // The save is tried again by itself, without a further change of the player, and its
            // success clears SaveFault.
            Run(1.1f);
            Assert.Equal((2, null), (Coins(), player.SaveFault));
            folder.Full = true;
            player.amountOfCoins = 3;
            Run(2);
            // The save that went well in between ended the first trouble, so the second makes an
            // error of its own.
            Assert.Equal(2, world.Log.Errors.Count); // it is told again

            // what belongs to it waits as well, also when there is room for that
            folder.Room = 1000;
            Prefs.Set("paid", 1);
            Run(2);
            Assert.DoesNotContain(folder.List("preferences"), IsPaid);
            folder.Full = false;
            Run(2.2f);
            Assert.Contains(folder.List("preferences"), IsPaid);

            player.stats[Stat.Diamond]++;
            Run(2);
            // A count in stats does not make CheckSave write; it goes out with the next
            // SaveIfDirty.
            Assert.DoesNotContain("Diamond", SavedProfile.Open().Texts["Stats"]);
            player.SaveIfDirty();
            Assert.Contains("Diamond", SavedProfile.Open().Texts["Stats"]);

            void Run(float seconds)
            {
                // Time passes by stepping the world, not by waiting, and CheckSave is asked before
                // each step as in a running game.
                for (var end = world.Clock.Now + seconds; world.Clock.Now < end; world.Step())
                    player.CheckSave();
            }
        });

        static int Coins() => int.Parse(SavedProfile.Open().Texts["AmountOfCoins"]);

        bool IsPaid(string file) => Encoding.UTF8.GetString(folder.Read(file)!).Contains("paid");
    }

    [Fact]
    public void AKilledGameLosesNoSaveThatWasDone()
    {
        var path = Directory.CreateTempSubdirectory("profiles").FullName;
        for (var kill = 0; kill < 12; kill++)
        {
            using (var games = Process.Start(SavingGames.In(path))!)
            {
                // Waits until the other process is saving, so that the kill, 0 to 99 milliseconds
                // later, falls among its saves.
                Assert.Equal("saving", games.StandardOutput.ReadLine());
                Thread.Sleep(Random.Shared.Next(100));
                games.Kill();
                // Kill does not wait for the process to be gone, and its files are read next.
                games.WaitForExit();
            }
            for (var game = 0; game < SavingGames.Count; game++)
            {
                using var world = new World(folder: new DiskFolder(SavingGames.FolderOf(path, game)));
                var player = PlayerInfo.Instance;
                var done = SavingGames.LastDone(path, game);
                // A save can be complete before it is noted as done: after a note of 7, both 7 and
                // 8 are right.
                Assert.InRange(player.numberOfRuns, done, done + 1);
                // The three numbers must be of one save; a mixture of two would show here.
                Assert.Equal((player.numberOfRuns, player.numberOfRuns), (player.amountOfDaibi, player.amountOfKeys));
                Assert.Empty(world.Log.Errors);
            }
        }
        // Reached only if all went well, so a failure leaves its files to be looked at.
        Directory.Delete(path, recursive: true);
    }
}
