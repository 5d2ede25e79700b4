using static Laneway.Characters;

namespace Gallery;

/// <summary>Somebody who has played for a while, or not at all.</summary>
/// <param name="Runners">He owns so many of those that can be had, from 0 to 1.</param>
sealed record Profile(string Name, int Level, int Coins, int Keys, float Runners)
{
    public static readonly Profile[] All =
    [
        new("a new player", 1, 0, 0, 0),
        new("level 4, poor", 4, 300, 1, .05f),
        new("level 8, rich", 8, 60_000, 900, .2f),
        new("level 8, poor", 8, 500, 3, .3f),
        new("level 25, rich", 25, 500_000, 5000, .6f),
        new("level 25, poor", 25, 50, 0, .9f),
    ];

    /// <summary>What he has saved when he comes.</summary>
    public MemoryFolder Save(DateTime now, Random lot)
    {
        var folder = new MemoryFolder();
        using var world = new World(Contents.Catalog, folder) { Random = lot };
        world.Clock.UtcNow = now.AddDays(-1);
        // whom he meets on the boards depends on it
        NetworkConnect.Instance.UpdateDeviceUid($"{lot.Next():x32}");
        if (Level == 1)
            return folder;
        world.Add(new("GlobalInit") { new GlobalInit() });
        var player = PlayerInfo.Instance;
        player.amountOfLevel = Level;
        player.amountOfCoins = Coins;
        player.amountOfKeys = Keys;
        player.amountOfDaibi = Coins / 10;
        player.tutorialStep = TutorialStep.Taught;
        player.tutorialCompleted = true;
        player.numberOfRuns = 10 * Level;
        foreach (var (runner, model) in characterData)
            if (lot.NextSingle() < Runners)
                player.CollectSymbol(runner, model.Price);
        if (Level >= CharactersEntanglementController.unlocklevel)
            LackOne(player, lot);
        player.SaveIfDirty();
        return folder;
    }

    /// <summary>One more friend completes a bond.</summary>
    static void LackOne(PlayerInfo player, Random lot)
    {
        var bonds = CharactersEntanglementController.charactersEntanglements;
        var friends = bonds[lot.Next(bonds.Count)].characterType;
        var last = friends[lot.Next(friends.Length)];
        foreach (var friend in friends.Where(friend => friend != last && !player.IsCollectionComplete(friend)))
            player.CollectSymbol(friend, characterData[friend].Price);
    }
}
