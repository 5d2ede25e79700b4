using System.Diagnostics;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine.Desktop;

/// <summary>Plays a game in a window until the player leaves.</summary>
public sealed class GameWindow
{
    readonly World world;
    readonly Painter painter = new();
    readonly SoundDevice sound;
    readonly Stopwatch watch = Stopwatch.StartNew();
    readonly Pacer pacer = new();
    readonly Hand hand;
    readonly Mouse mouse;
    readonly Keyboard keyboard;
    Portrait picture;

    GameWindow(World world, SoundDevice sound)
    {
        this.world = world;
        this.sound = sound;
        hand = new(world.Pointer);
        mouse = new(hand);
        keyboard = new(hand);
        pacer.Restart(Now);
    }

    double Now => watch.Elapsed.TotalSeconds;

    /// <summary>Comes back when the game has been closed and saved.</summary>
    /// <param name="title">Names the window and the folder of what is saved.</param>
    /// <param name="scene">Where the game begins.</param>
    public static void Play(string title, Catalog catalog, string scene)
    {
        using var leaving = new Leaving();
        Opening.Open(title);
        using (var world = OpenWorld(title, catalog))
        {
            Surroundings.Join(world);
            var seat = new Seat();
            world.Scenes.Load(scene).Release();
            using var sound = new SoundDevice();
            new GameWindow(world, sound).Run(leaving);
            seat.Remember();
        }
        CloseWindow();
    }

    static World OpenWorld(string title, Catalog catalog)
    {
        var data = Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.Create);
        var folder = Path.Combine(data, title);
        try
        {
            return World.Open(catalog, folder);
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Opening.Fail($"{title} cannot save in {folder}. Is it running already? ({e.Message})");
            throw;
        }
    }

    void Run(Leaving leaving)
    {
        ClearWindowState(ConfigFlags.HiddenWindow);
        Frame(away: false);
        if (Environment.GetEnvironmentVariable("STARTUP_TIME") is not null)
            Console.Error.WriteLine($"first picture after {(DateTime.Now - Process.GetCurrentProcess().StartTime).TotalMilliseconds:0} ms");
        while (!leaving.Asked && !world.Closing && !WindowShouldClose())
        {
            mouse.Poll();
            var away = IsWindowMinimized() || !IsWindowFocused();
            if (away && world.Away)
                leaving.Doze(milliseconds: 50);
            else
                Frame(away);
        }
    }

    void Frame(bool away)
    {
        if (away != world.Away)
        {
            world.Away = away;
            pacer.Restart(Now);
            hand.Drop();
        }
        Fit();
        mouse.Read(picture);
        keyboard.Read();
        for (var steps = pacer.Next(Now); steps > 0; steps--)
        {
            hand.Step();
            world.Step();
        }
        sound.Follow(world);
        Draw();
        if (pacer.Rest(Now) is > 0 and var rest)
            WaitTime(rest);
    }

    void Fit()
    {
        var now = Portrait.In(GetRenderWidth(), GetRenderHeight());
        if (now == picture)
            return;
        picture = now;
        Device.Resize(picture.Width, picture.Height);
    }

    void Draw()
    {
        Rlgl.Viewport(picture.Left, 0, picture.Width, picture.Height);
        Rlgl.MatrixMode(MatrixMode.Projection);
        Rlgl.LoadIdentity();
        Rlgl.Ortho(0, picture.Width, picture.Height, 0, 0, 1);
        Rlgl.MatrixMode(MatrixMode.ModelView);
        Rlgl.LoadIdentity();
        ClearBackground(Color.Black);
        painter.Draw(world, picture.Width, picture.Height);
        Rlgl.DrawRenderBatchActive();
        SwapScreenBuffer();
    }
}
