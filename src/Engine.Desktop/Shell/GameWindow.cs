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
    readonly Stopwatch watch = Stopwatch.StartNew();
    Picture picture;

    GameWindow(World world)
    {
        this.world = world;
        hand = new(world.Pointer);
        keyboard = new(hand);
    }

    double Now => watch.Elapsed.TotalSeconds;

    public static void Play(string title, Action<World> start)
    {
        using var leaving = new Leaving();
        SetConfigFlags(ConfigFlags.ResizableWindow | ConfigFlags.VSyncHint | ConfigFlags.Msaa4xHint | ConfigFlags.AlwaysRunWindow);
        Opening.Open(title, 540, 960);
        SetExitKey(KeyboardKey.Null);
        using (var world = new World())
        {
            start(world);
            new GameWindow(world).Run(leaving);
        }
        CloseWindow();
    }

    void Run(Leaving leaving)
    {
        while (!leaving.Asked && !world.Closing && !WindowShouldClose())
        {
            PollInputEvents();
            var away = IsWindowMinimized() || !IsWindowFocused();
            if (away && world.Away)
                leaving.Doze(50);
            else
                Step(away);
        }
    }

    void Step(bool away)
    {
        if (away != world.Away)
            pacer.Restart(Now);
        world.Away = away;
        Fit();
        hand.Point(picture.FromWindow(GetMousePosition()), IsMouseButtonDown(MouseButton.Left));
        world.Pointer.Wheel(GetMouseWheelMove());
        keyboard.Read();
        for (var steps = pacer.Next(Now); steps > 0; steps--)
        {
            hand.Step();
            world.Step();
        }
        Draw();
        if (pacer.Rest(Now) is > 0 and var rest)
            WaitTime(rest);
    }

    void Fit()
    {
        var now = Picture.In(GetRenderWidth(), GetRenderHeight());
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
        ClearBackground(Color.SkyBlue);
        painter.Draw(world, picture.Width, picture.Height);
        Rlgl.DrawRenderBatchActive();
        SwapScreenBuffer();
    }
}
