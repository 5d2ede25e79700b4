using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Opens the window, or ends the program with a plain message where the drawing library would crash.</summary>
static unsafe class Opening
{
    static string title = "";

    public static void Open(string title, int width, int height)
    {
        Opening.title = title;
        Raylib.SetTraceLogLevel(TraceLogLevel.Warning);
        Raylib.SetTraceLogCallback(&Read);
        Raylib.InitWindow(width, height, title);
        Raylib.SetTraceLogCallback(null);
    }

    // the library logs why it cannot go on, then goes on
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Read(int level, sbyte* text, sbyte* values)
    {
        if (Missing(Logging.GetLogMessage((nint)text, (nint)values)) is not { } missing)
            return;
        Console.Error.WriteLine($"{title} cannot open its window: {missing}");
        Environment.Exit(1);
    }

    /// <summary>What the machine lacks, told by a line of the library's log; null when the line is no reason to give up.</summary>
    static string? Missing(string line) =>
        line.Contains("Failed to initialize GLFW") ? "there is no display. Start it on a desktop."
        : line.Contains("Error: 65542") || line.Contains("Error: 65543") || line.Contains("Error: 65545")
            ? "it needs a graphics driver with OpenGL 3.3 or newer."
        : null;
}
