using System.Diagnostics;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine.Desktop;

/// <summary>Plays a game in a window until the player leaves.</summary>
public sealed class GameWindow
{
    /// <summary>So long a hurrying game plays for each picture, in seconds.</summary>
    const double Haste = .008;

    /// <summary>Who sees nothing of his run for so many seconds is away: the computer sleeps, or he drags the window.</summary>
    const double Absence = 3;

    readonly Stopwatch watch = Stopwatch.StartNew();
    readonly Pacer pacer = new(Painter.IsHardware);
    readonly RateMeter rate = new();
    readonly World world;
    readonly Easel easel;
    readonly Seat seat;
    readonly Hand hand;
    readonly Mouse mouse;
    readonly Keyboard keyboard;
    readonly SoundDevice sound;
    readonly Action rehearse;
    readonly Leisure leisure;
    readonly Heap heap = new();
    Task? compiling;
    bool timesStart = Environment.GetEnvironmentVariable("TIME_START") is not null;
    double painted;
    DateTime looked = DateTime.UtcNow;

    GameWindow(World world, Seat seat, SoundDevice sound, Action rehearse)
    {
        this.world = world;
        this.seat = seat;
        this.sound = sound;
        this.rehearse = rehearse;
        easel = new(world);
        hand = new(world.Pointer);
        mouse = new(hand);
        keyboard = new(hand);
        leisure = new(world, Painter.IsHardware);
        pacer.Restart(Now);
    }

    double Now => watch.Elapsed.TotalSeconds;

    /// <summary>Comes back when the game has been closed and saved.</summary>
    /// <param name="title">Names the window and the folder of what is saved.</param>
    /// <param name="prepare">Gets ready what the game needs, on another thread while the window opens.</param>
    /// <param name="scene">Where the game begins.</param>
    /// <param name="rehearse">Does in a world of its own, beside the game, what takes longer when it happens for the first time.</param>
    public static void Play(string title, Func<Catalog> prepare, string scene, Action rehearse)
    {
        using var leaving = new Leaving();
        var preparing = Task.Run(prepare);
        Opening.Open(title);
        using (var world = OpenWorld(title, Prepared(title, preparing, leaving), leaving))
        {
            Surroundings.Join(world);
            var seat = new Seat();
            world.Scenes.Load(scene).Release();
            using var sound = new SoundDevice();
            new GameWindow(world, seat, sound, rehearse).Run(leaving);
            seat.Remember();
        }
        CloseWindow();
    }

    static Catalog Prepared(string title, Task<Catalog> preparing, Leaving leaving)
    {
        try
        {
            return preparing.GetAwaiter().GetResult();
        }
        catch (Exception e)
        {
            Notice.Fail($"{title} is damaged and must be installed anew. ({(e.InnerException ?? e).Message})", leaving);
            throw;
        }
    }

    static World OpenWorld(string title, Catalog catalog, Leaving leaving)
    {
        var data = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create);
        var folder = Path.Combine(data, title);
        try
        {
            var world = World.Open(catalog, folder);
            if (((DiskFolder)world.Folder).FindRefused() is { } file)
                Notice.Fail(
                    $"{title} cannot open {file}. Nothing is lost: make sure that the file is yours and no other program has it, "
                        + "then start again.",
                    leaving);
            world.Log.Sink = static line =>
                (line.StartsWith("Warning") || line.StartsWith("Error") ? Console.Error : Console.Out).WriteLine(line);
            return world;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Notice.Fail($"{title} cannot save in {folder}. Is it running already? ({e.Message})", leaving);
            throw;
        }
    }

    void Run(Leaving leaving)
    {
        seat.Show();
        while (!leaving.Asked && !world.Closing && !IsClosed())
        {
            mouse.Poll();
            var away = WasAway() || IsWindowMinimized() || !IsWindowFocused();
            if (!away || !world.Away)
                Frame(away);
            else if (leaving.Doze(milliseconds: 100) && !IsWindowMinimized() && Now > painted + .5)
                // another window may have covered this one, and nobody tells
                Paint();
        }
    }

    bool WasAway()
    {
        var last = looked;
        looked = DateTime.UtcNow; // the watch stands still while the computer sleeps
        return world.InAction && looked > last.AddSeconds(Absence);
    }

    bool IsClosed()
    {
        if (!WindowShouldClose())
            return false;
        if (world.MayClose())
            return true;
        SetWindowFocused(); // the game has something to say
        return false;
    }

    void Frame(bool away)
    {
        var begun = Now;
        if (away != world.Away)
        {
            world.Away = away;
            pacer.Restart(Now);
            rate.Restart(Now);
            hand.Drop();
        }
        if (mouse.Read(easel.Picture) | keyboard.Read(seat))
            leisure.Touch(begun);
        var due = pacer.Next(Now);
        world.Glide.Share = (float)pacer.Share;
        for (var steps = due; steps > 0 || world.Hurries && Now < begun + Haste; steps--)
        {
            hand.Step();
            world.Step();
        }
        sound.Follow(world);
        if (!leisure.Skips(begun))
            Paint();
        if (compiling is { IsCompleted: true } && leisure.IsAt(begun))
            heap.Tidy();
        rate.Count(Now, static () => GetMonitorRefreshRate(GetCurrentMonitor()));
        if (pacer.Rest(Now, rate.Refresh) is > 0 and var rest)
            WaitTime(rest);
    }

    void Paint()
    {
        easel.Paint();
        painted = Now;
        // who sees a stage has a moment until he plays
        if (compiling is null && world.Cameras.Count > 0)
            compiling = Compiling.Begin(rehearse, rehearse.Method.Module.Assembly, typeof(World).Assembly, typeof(GameWindow).Assembly);
        if (!timesStart || !easel.Shows)
            return;
        timesStart = false;
        Console.Error.WriteLine($"First picture after {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:0} ms");
    }
}
