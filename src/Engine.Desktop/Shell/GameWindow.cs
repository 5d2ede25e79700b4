using System.Diagnostics;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine.Desktop;

/// <summary>Plays a game in a window until the player leaves.</summary>
public sealed class GameWindow
{
    readonly World world;
    readonly Painter painter = new();
    readonly Pacer pacer = new();
    readonly Hand hand;
    readonly Keyboard keyboard;
    readonly Stopwatch time = Stopwatch.StartNew();
    Picture picture;

    GameWindow(World world)
    {
        this.world = world;
        hand = new(world.Pointer);
        keyboard = new(hand);
    }

    /// <returns>The program's exit code.</returns>
    public static int Play(string title, Action<World> start)
    {
        SetTraceLogLevel(TraceLogLevel.Warning);
        SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.Msaa4xHint | ConfigFlags.AlwaysRunWindow);
        InitWindow(540, 960, title);
        SetExitKey(KeyboardKey.Null);
        using (var world = new World())
        {
            start(world);
            new GameWindow(world).Run();
        }
        CloseWindow();
        return 0;
    }

    void Run()
    {
        pacer.Restart(time.Elapsed.TotalSeconds);
        while (!WindowShouldClose())
        {
            Fit();
            if (pacer.Rest(time.Elapsed.TotalSeconds) is > 0 and var rest)
                WaitTime(rest);
            PollInputEvents();
            hand.Point(picture.FromWindow(GetMousePosition()), IsMouseButtonDown(MouseButton.Left));
            keyboard.Read();
            for (var steps = pacer.Next(time.Elapsed.TotalSeconds); steps > 0; steps--)
            {
                hand.Step();
                world.Step();
            }
            Draw();
        }
    }

    void Fit()
    {
        var now = Picture.In(GetRenderWidth(), GetRenderHeight());
        if (now == picture)
            return;
        picture = now;
        Device.Instance.Resize(picture.Width, picture.Height);
    }

    void Draw()
    {
        Rlgl.Viewport(picture.Left, 0, picture.Width, picture.Height);
        Rlgl.MatrixMode(MatrixMode.Projection);
        Rlgl.LoadIdentity();
        Rlgl.Ortho(0, picture.Width, picture.Height, 0, 0, 1);
        Rlgl.MatrixMode(MatrixMode.ModelView);
        Rlgl.LoadIdentity();
        ClearBackground(Color.SkyBlue);
        painter.Draw(world, picture.Width, picture.Height);
        Rlgl.DrawRenderBatchActive();
        SwapScreenBuffer();
    }
}
