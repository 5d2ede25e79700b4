/*
 * Checks what PlayerInfo makes of experience, tokens, coins and boosters: levels with their
 * events, unlocked characters and outfits, and two multipliers. Each test gets a new World and
 * puts the prices it needs into static tables such as Characters.characterData. Dispose then fails
 * a test that has logged an error, even if its own asserts held.
 */
using static Laneway.Characters.CharacterType;

namespace Tests;

/// <summary>What the player earns: levels, characters, power-ups.</summary>
public sealed class GrowthTests : IDisposable
{
    readonly World world = new();
    /// <summary>
    /// Fetched after world, as initializers run in the order of the text and Instance belongs to
    /// the World of the moment.
    /// </summary>
    readonly PlayerInfo player = PlayerInfo.Instance;

    public void Dispose()
    {
        Assert.Empty(world.Log.Errors);
        world.Dispose();
    }

    [Theory]
    [InlineData(1, 49, 1, 49, 0)]
    [InlineData(1, 130, 3, 1, 2)]
    [InlineData(1, -5, 1, 0, 0)]
    [InlineData(29, 862 + 891 + 5, 30, 5, 1)] // the surplus of the last level goes, but nobody rises any more
    [InlineData(30, 891, 30, 0, 0)]
    public void ExperienceRaisesTheLevelAsOftenAsItSuffices(int from, int experience, int level, int left, int risen)
    {
        player.amountOfLevel = from;
        var events = 0;
        // Subscribed between level and experience, so only the rises that the experience brings
        // are counted. From level 1, 130 points pay 129 for two levels and leave 1.
        player.onLevelChanged += () => events++;
        player.amountOfExp = experience;
        Assert.Equal((level, left, risen, risen > 0), (player.amountOfLevel, player.amountOfExp, events, player.hadLevelup));
    }

    [Fact]
    public void TokensBuyTheCharacterThenItsOutfits()
    {
        Give(lee, Characters.UnlockType.symbols, price: 50);
        CharacterThemes.characterCustomThemes[lee] = [new() { price = 20 }, new() { price = 30 }];
        List<string> log = [];
        player.OnSymbolCollected += _ => log.Add($"{player.IsUnlockCharacterType(lee)} {player.GetCollectedSymbols(lee)}");
        player.OnCharacterOutfitUnlocked += _ => log.Add("outfit");

        // 48 of 50 is too few; 5 more make 53, which buys lee and leaves 3. Then 45 make 48, the
        // first outfit takes 20 and leaves 28, and the last 2 make up the 30 for the second.
        player.CollectSymbol(lee, 48);
        player.CollectSymbol(lee, 5);
        player.CollectSymbol(lee, 45);
        Assert.False(player.CheckSymbol(lee));
        player.CollectSymbol(lee, 2);
        Assert.True(player.CheckSymbol(lee));
        for (var i = 0; i < 40; i++)
            player.CollectSymbol(lee, 1000); // never so many that they would run into the mark of ownership

        Assert.Equal(["False 48", "True 3", "outfit", "True 28", "outfit", "True 0", "True 1000"], log.Take(7));
        // 40 times 1000 would be 40000, but the count stops at 32767.
        Assert.Equal("True 32767", log[^1]);
    }

    [Fact]
    public void WhoIsPaidForIsOwned()
    {
        Give(spike, Characters.UnlockType.coins, price: 150_000);
        player.CollectSymbol(spike, 150_000);
        Assert.True(player.IsCollectionComplete(spike));
        // Paying a second time must not undo the ownership.
        player.CollectSymbol(spike, 150_000);
        Assert.True(player.IsCollectionComplete(spike));
    }

    [Theory]
    [InlineData(0, 28)]
    [InlineData(1, 30)]
    public void WithoutPreferencesOnlyOldProfilesAreRepaired(int version, int level)
    {
        player.Version = version;
        player.tutorialStep = TutorialStep.Taught;
        player.amountOfLevel = 30;
        player.SetNewVersionLevel();
        Assert.Equal(level, player.amountOfLevel);
        player.amountOfLevel = 30;
        // The repair is done once: the second call leaves level 30 alone, even where the version
        // was 0.
        player.SetNewVersionLevel();
        Assert.Equal(30, player.amountOfLevel);
    }

    [Fact]
    public void MultipliersAddUp()
    {
        Characters.characterData[slick] = new() { scoreMultiple = 2 };
        Helmets.helmData[Helmets.HelmType.normal] = new() { useMutiplier = 3 };
        player.amountOfLevel = 7;
        player.hasScoreAdd = true;
        Assert.Equal((17, 12), (player.multiplier, player.scoreMultiplier));
        player.doubleScore = true;
        GameStats.Instance.scoreMultiple = 2;
        GameStats.Instance.scoreBoosterActivated = 3;
        // None of the three changes touches multiplier, which stays 17, while scoreMultiplier goes
        // from 12 to 34.
        Assert.Equal((17, 34), (player.multiplier, player.scoreMultiplier));
    }

    static void Give(Characters.CharacterType character, Characters.UnlockType unlockType, int price) =>
        Characters.characterData[character] = new() { unlockType = unlockType, Price = price };
}
