namespace Bench;

/// <summary>Somebody who has won everything and has many friends.</summary>
static class FullProfile
{
    /// <summary>The game as it starts for a player, without its window.</summary>
    public static World Start(string folder)
    {
        var world = new World(Contents.Catalog, new DiskFolder(folder));
        world.Add(new("GlobalInit") { new GlobalInit() });
        return world;
    }

    public static void Fill(PlayerInfo player)
    {
        foreach (var (character, model) in Characters.characterData)
        {
            player.CollectSymbol(character, model.Price);
            for (var theme = 1; theme <= (CharacterThemes.TryGetCustomThemesForChar(character)?.Count ?? 0); theme++)
            {
                player.UnlockTheme(character, theme);
                player.ThemeSeen(character, theme);
                player.SetLastSelectedTheme(character, theme);
            }
        }
        foreach (var board in Helmets.helmData.Keys)
            player.UnlockHelmet(board);
        Dictionary<string, int>[] lists =
        [
            player.dailytaskFriendItems, player.teamFriendItems, player.crazyFriendItems, player.marathonFriendItems,
        ];
        for (var friend = 0; friend < 200; friend++)
            foreach (var friends in lists)
                friends[$"player-{friend:000000}"] = friend;
        player.amountOfCoins = 1_000_000;
    }
}
