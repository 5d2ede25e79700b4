using System.Diagnostics;
using Engine.Desktop;
using Gallery;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Bench;

/// <summary>The game in its own window: what a picture of each page takes, and what the process holds there.</summary>
sealed class WindowCosts : IDisposable
{
    const int Width = 1920;
    const int Height = 1080;

    /// <summary>Pictures until a page stands still.</summary>
    const int Arrival = 60;

    /// <summary>Pictures that are measured then.</summary>
    const int Pictures = 120;
    const string Play = "run";

    /// <summary>The menu comes last again: by then the process should hold no more than at first.</summary>
    static readonly string[] usual =
        ["FrontUI", "CharacterScreen", "HelmScreen", "CoinsUI_shop", "RankScreen", "HornorRankPopup", Play, "FrontUI"];

    readonly DirectoryInfo folder = Directory.CreateTempSubdirectory("laneway-");
    readonly World world;
    readonly SoundDevice sound = new();
    readonly Heap heap = new();
    readonly Easel easel;
    readonly DrawList stage = new();
    readonly PaintList widgets = new();

    /// <summary>Bytes that pictures have taken, without the steps between them.</summary>
    long painted;

    WindowCosts()
    {
        world = World.Open(Contents.Prepare(), folder.FullName);
        easel = new(world);
    }

    static UIScreenController Screens => UIScreenController.Instance;

    /// <summary>Some pages, by the names of screens and popups, or "run", or "all". False when something else was asked for.</summary>
    public static bool Run(string[] args)
    {
        if (args is not ["window", .. var pages])
            return false;
        Opening.Open("Laneway");
        ClearWindowState(ConfigFlags.HiddenWindow | ConfigFlags.VSyncHint);
        SetWindowSize(Width, Height);
        using (var window = new WindowCosts())
        {
            window.Load();
            Console.WriteLine($"{"",-24} first ms  median  own  all cores  bytes  heap MB  process MB");
            foreach (var page in pages is [] ? usual : pages)
                foreach (var one in page == "all" ? All("screen").Concat(All("popup")) : [page])
                    window.Measure(one);
        }
        CloseWindow();
        return true;
    }

    static IEnumerable<string> All(string kind) => Contents.Catalog.Labelled(kind).Select(static path => path.Split('/')[^1]);

    void Load()
    {
        PlayerInfo.Instance.tutorialStep = TutorialStep.Taught;
        world.Scenes.Load("Scenes/Start").Release();
        ShowUntil(static () => LoadScene.finished && Screens.GetTopScreenName() == "FrontUI");
        Compiling.Begin(Contents.Rehearse, typeof(Contents).Assembly, typeof(World).Assembly, typeof(Easel).Assembly).Wait();
    }

    void Measure(string page)
    {
        if (Game.Instance.IsInGame.Value)
        {
            Screens.GoToMainMenuFromGame();
            ShowUntil(static () => Screens.GetTopScreenName() == "FrontUI");
        }
        Screens.CloseAllPopups();
        Open(page);
        var first = Enumerable.Range(0, Arrival).Max(_ => Show());
        if (page == Play)
            ShowUntil(static () => Game.Instance.IsIntroEnd);

        var work = Environment.CpuUsage.TotalTime;
        var bytes = painted;
        var times = new double[Pictures];
        for (var i = 0; i < Pictures; i++)
            times[i] = Show();
        work = Environment.CpuUsage.TotalTime - work;
        bytes = painted - bytes;
        Array.Sort(times);
        var own = Enumerable.Range(0, Pictures).Select(_ => Prepare()).Order().ElementAt(Pictures / 2);
        heap.Tidy();
        Console.WriteLine(
            $"{page,-24} {first,8:0.0} {times[Pictures / 2],7:0.0} {own,4:0.0} {work.TotalMilliseconds / Pictures,10:0.0} "
            + $"{bytes / Pictures,6} {GC.GetTotalMemory(false) >> 20,8} {Environment.WorkingSet >> 20,11}");
    }

    void Open(string page)
    {
        if (page == Play)
        {
            world.Add(new Node("Robot") { new Robot() });
            Game.Instance.StartGame();
        }
        else if (All("popup").Contains(page))
        {
            Screens.SwitchScreen("FrontUI");
            Screens.PushPopup(page);
        }
        else
            Screens.SwitchScreen(page);
    }

    void ShowUntil(Func<bool> test)
    {
        while (!test())
            Show();
    }

    /// <summary>One step and its picture, and how many milliseconds they took.</summary>
    double Show()
    {
        var start = Stopwatch.GetTimestamp();
        PollInputEvents();
        world.Step();
        var before = GC.GetAllocatedBytesForCurrentThread();
        sound.Follow(world);
        easel.Paint();
        painted += GC.GetAllocatedBytesForCurrentThread() - before;
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>What the game itself does for a picture, and how many milliseconds that took: the rest is drawing.</summary>
    double Prepare()
    {
        var start = Stopwatch.GetTimestamp();
        world.Step();
        sound.Follow(world);
        widgets.Gather(world.FindObject<Canvas>()!);
        if (!widgets.CoversAll)
            stage.Gather(CharacterCamera.Instance.Camera);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    public void Dispose()
    {
        sound.Dispose();
        world.Dispose();
        folder.Delete(recursive: true);
    }
}
