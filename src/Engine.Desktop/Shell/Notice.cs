using System.Diagnostics.CodeAnalysis;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine.Desktop;

/// <summary>Tells in the open window why the game cannot start: who clicked on an icon sees no console.</summary>
static class Notice
{
    /// <summary>Ends the program as soon as the player has closed the window.</summary>
    [DoesNotReturn]
    public static void Fail(string reason, Leaving leaving)
    {
        Console.Error.WriteLine(reason);
        using (var world = new World())
        {
            world.Add(Text(reason));
            var easel = new Easel(world);
            ClearWindowState(ConfigFlags.HiddenWindow);
            while (!WindowShouldClose() && GetKeyPressed() != (int)KeyboardKey.Escape && leaving.Doze(milliseconds: 50))
            {
                world.Step();
                easel.Paint();
                PollInputEvents();
            }
        }
        CloseWindow();
        Environment.Exit(1);
    }

    static Node Text(string reason) =>
        new("Notice")
        {
            new Canvas(),
            new Panel(),
            new Node("Text") { new Label(reason) { Size = new(620, 0), Lines = 20, FontSize = 34, Markup = false } },
        };
}
