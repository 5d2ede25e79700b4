using BenchmarkDotNet.Attributes;

namespace Bench;

/// <summary>What the game thread does for a save of a full profile; the disk works on another one.</summary>
[InvocationCount(1)]
public class SaveBenchmark
{
    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("save");
    World world = null!;

    [GlobalSetup]
    public void Start()
    {
        world = FullProfile.Start(folder.FullName);
        FullProfile.Fill(PlayerInfo.Instance);
    }

    [IterationSetup]
    public void WaitForTheDisk()
    {
        var done = false;
        Files.Later(static () => { }, _ => done = true);
        while (!done)
            world.Step();
        PlayerInfo.Instance.amountOfCoins++;
    }

    [Benchmark]
    public void Save() => PlayerInfo.Instance.SaveIfDirty();

    [GlobalCleanup]
    public void End()
    {
        world.Dispose();
        folder.Delete(recursive: true);
    }
}
