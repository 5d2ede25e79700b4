namespace Engine;

/// <summary>All clip players that are on: first everybody takes its pose, then the events are told.</summary>
sealed class ClipPlayers(World world)
{
    readonly List<ClipPlayer> all = [];

    public void Join(ClipPlayer player)
    {
        if (!player.IsListed)
            all.Add(player);
        player.IsListed = true;
    }

    public void Step()
    {
        all.RemoveAll(static player =>
        {
            player.IsListed = player.IsOn;
            return !player.IsListed;
        });
        // events may bring new players, which begin in the next frame
        var count = all.Count;
        for (var i = 0; i < count; i++)
            world.Guard(all[i], static player => ((ClipPlayer)player).Advance());
        for (var i = 0; i < count; i++)
            all[i].TellEvents();
    }
}
