namespace Service;

/// <summary>Keeps all players in one file, which is there whole after a kill.</summary>
sealed class Store(World world)
{
    public const string Name = "service.json";
    const string Aside = "service.damaged.json";

    Dictionary<string, Player>? players;
    bool changed;

    /// <summary>By their ids.</summary>
    public Dictionary<string, Player> Players => players ??= Load();

    /// <summary>The request is done when this lies on disk.</summary>
    public void Keep() => changed = true;

    /// <summary>False when what was to be kept is not on disk.</summary>
    public Task<bool> Save()
    {
        if (!changed)
            return Task.FromResult(true);
        changed = false;
        var text = Plain.ToJson(Players)!.ToJsonString();
        var saved = new TaskCompletionSource<bool>();
        // who waits goes on at once, also while the window is minimised and the game stands still
        Files.Later(() => saved.SetResult(Write(text)), static _ => { });
        return saved.Task;
    }

    bool Write(string text)
    {
        try
        {
            Files.Write(Name, text);
            return true;
        }
        catch (Exception e)
        {
            world.Log.Warn($"{Name} is not saved: {e.Message}");
            return false;
        }
    }

    Dictionary<string, Player> Load()
    {
        if (Files.Read(Name) is not { } bytes)
            return [];
        try
        {
            var found = Plain.Read<Dictionary<string, Player>>(bytes);
            return found.All(static player => player.Key == Player.IdOf(player.Value.Device))
                ? found
                : throw new InvalidDataException("A player is not himself.");
        }
        catch (InvalidDataException e)
        {
            world.Log.Warn($"{Name} is damaged, now lies in {Aside}, and begins anew: {e.Message}");
            Files.Rename(Name, Aside);
            return [];
        }
    }
}
