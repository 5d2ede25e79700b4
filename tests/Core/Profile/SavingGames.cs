using System.Diagnostics;

namespace Tests;

/// <summary>Games side by side in a process of their own that save without a pause, until a test kills them all.</summary>
sealed class SavingGames(string folder, int number, CountdownEvent begun)
{
    /// <summary>How many; each is cut off at another point of its save.</summary>
    public const int Count = 20;

    public static ProcessStartInfo In(string folder)
    {
        var start = Victim.In(folder);
        start.ArgumentList.Add("profiles");
        return start;
    }

    /// <summary>Tells its killer when every game has saved once.</summary>
    public static void Run(string folder)
    {
        using var begun = new CountdownEvent(Count);
        for (var i = 0; i < Count; i++)
            new Thread(new SavingGames(folder, i, begun).Play).Start();
        begun.Wait();
        Console.WriteLine("saving");
        Thread.Sleep(Timeout.Infinite);
    }

    public static string FolderOf(string folder, int number) => Path.Combine(folder, number.ToString());

    /// <summary>The number of the last save that was reported as done.</summary>
    public static int LastDone(string folder, int number) =>
        BitConverter.ToInt32(File.ReadAllBytes(DoneFile(folder, number)));

    static string DoneFile(string folder, int number) => FolderOf(folder, number) + ".done";

    void Play()
    {
        using var world = new World(folder: new DiskFolder(FolderOf(folder, number)));
        using var done = File.OpenHandle(DoneFile(folder, number), FileMode.OpenOrCreate, FileAccess.Write);
        var player = PlayerInfo.Instance;
        var first = player.numberOfRuns + 1;
        new RandomProfile(new(number)).Fill(player);
        for (var save = first; ; save++)
        {
            player.amountOfDaibi = save;
            player.amountOfKeys = save;
            player.numberOfRuns = save;
            player.SaveIfDirty();
            world.Away = true;
            world.Step(); // comes back when all is on disk
            RandomAccess.Write(done, BitConverter.GetBytes(save), 0);
            if (save == first)
                begun.Signal();
            world.Away = false;
            world.Step();
        }
    }
}
