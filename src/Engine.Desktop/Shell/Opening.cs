using System.Diagnostics.CodeAnalysis;
using System.Runtime.CompilerServices;
using System.Runtime.InteropServices;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Engine.Desktop;

/// <summary>Opens the window, still hidden, or ends the program with a plain message where the drawing library would crash.</summary>
static unsafe partial class Opening
{
    const ConfigFlags Flags =
        ConfigFlags.HiddenWindow
        | ConfigFlags.ResizableWindow
        | ConfigFlags.VSyncHint
        // or the library itself would sleep while minimised, and never hear that the program shall end
        | ConfigFlags.AlwaysRunWindow;

    const uint ErrorSign = 0x10;
    const string Unsupported =
        "This computer is not supported: the game needs a 64-bit Intel or AMD processor, or a Mac; "
        + "Linux from Debian 12 or Ubuntu 22.04 on, macOS from 15 on.";

    public static void Open(string title)
    {
        try
        {
            SetTraceLogLevel(TraceLogLevel.Warning);
        }
        catch (DllNotFoundException)
        {
            Fail(Unsupported);
        }
        // macOS counts windows in points and has finer pixels; elsewhere a window is measured in pixels
        SetConfigFlags(OperatingSystem.IsMacOS() ? Flags | ConfigFlags.HighDpiWindow : Flags);
        SetTraceLogCallback(&Read);
        InitWindow(540, 960, title);
        SetTraceLogCallback(null);
        SetExitKey(KeyboardKey.Null);
        SetWindowMinSize(270, 480);
        ShowIcon(Path.Combine(AppContext.BaseDirectory, "data/window.png"));
    }

    static void ShowIcon(string file)
    {
        if (OperatingSystem.IsMacOS() || !File.Exists(file))
            return;
        // the library itself cannot read from a folder with letters that are foreign to the system
        var icon = LoadImageFromMemory(".png", File.ReadAllBytes(file));
        ImageFormat(ref icon, PixelFormat.UncompressedR8G8B8A8);
        SetWindowIcon(icon);
        UnloadImage(icon);
    }

    /// <summary>Ends the program. Windows shows no console to who clicked on an icon.</summary>
    [DoesNotReturn]
    static void Fail(string reason)
    {
        Console.Error.WriteLine(reason);
        if (OperatingSystem.IsWindows())
            ShowMessage(0, reason, AppDomain.CurrentDomain.FriendlyName, ErrorSign);
        Environment.Exit(1);
    }

    [LibraryImport("user32", EntryPoint = "MessageBoxW", StringMarshalling = StringMarshalling.Utf16)]
    private static partial int ShowMessage(nint owner, string text, string title, uint kind);

    // the library logs why it cannot go on, and then goes on
    [UnmanagedCallersOnly(CallConvs = [typeof(CallConvCdecl)])]
    static void Read(int level, sbyte* text, sbyte* values)
    {
        if (Missing(Logging.GetLogMessage((nint)text, (nint)values)) is { } missing)
            Fail($"The window cannot open: {missing}");
    }

    /// <summary>What the machine lacks, told by a line of the library's log; null when the line is no reason to give up.</summary>
    static string? Missing(string line) =>
        line.Contains("Failed to initialize GLFW") ? "there is no display. Start the game on a desktop."
        : line.Contains("Error: 65542") || line.Contains("Error: 65543") || line.Contains("Error: 65545")
            || line.Contains("WGL: Failed")
            ? "the game needs a graphics driver with OpenGL 3.3 or newer."
        : null;
}
