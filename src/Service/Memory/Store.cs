using System.Text;

namespace Service;

/// <summary>
/// Keeps all players in one file, which is there whole after a kill, and in a sealed copy in case that the file is damaged.
/// </summary>
sealed class Store(World world)
{
    public const string Name = "service.json";
    const string Copy = "service.copy";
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
        foreach (var player in Players.Values)
            player.HasCopy = true;
        var text = Encoding.UTF8.GetBytes(Plain.ToJson(Players)!.ToJsonString());
        var saved = new TaskCompletionSource<bool>();
        // who waits goes on at once, also while the window is minimised and the game stands still
        Files.Later(() => saved.SetResult(Write(text)), static _ => { });
        return saved.Task;
    }

    bool Write(byte[] text)
    {
        try
        {
            Files.Write(Copy, Sealed.Close(text));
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
        var players = Read(Name, static file => file);
        // a game without copies was here last
        if (players?.Values.Any(static player => !player.HasCopy) == true)
            return players;
        if ((Read(Copy, Sealed.Open) ?? players) is { } found)
            return found;
        if (Files.Read(Name) is null)
            return [];
        world.Log.Warn($"{Name} now lies in {Aside}, and begins anew.");
        Files.Rename(Name, Aside);
        return [];
    }

    Dictionary<string, Player>? Read(string name, Func<byte[], ReadOnlyMemory<byte>?> open)
    {
        if (Files.Read(name) is not { } file)
            return null;
        try
        {
            var found = Plain.Read<Dictionary<string, Player>>(open(file) ?? throw new InvalidDataException("Its seal is broken."));
            return found.All(static player => player.Key == Player.IdOf(player.Value.Device))
                ? found
                : throw new InvalidDataException("A player is not himself.");
        }
        // whatever it is, nobody would ever log in again
        catch (Exception e)
        {
            world.Log.Warn($"{name} is damaged: {e.Message}");
            return null;
        }
    }
}
