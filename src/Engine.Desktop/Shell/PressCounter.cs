using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>
/// Counts the presses of the left button, because the drawing library loses those that end before it looks again: taps on some
/// touch screens, and clicks on machines that draw slowly.
/// </summary>
sealed unsafe partial class PressCounter
{
    const int EveryMaster = 1;
    const int GenericEvent = 35;
    const int RawPress = 15;
    const int ButtonsSwapped = 23;

    readonly nint display;

    /// <summary>The left button, or for the left-handed the right one.</summary>
    readonly int first;

    public PressCounter()
    {
        if (!OperatingSystem.IsLinux() || !NativeLibrary.TryLoad("libXi.so.6", out _))
            return;
        display = Listen();
        if (display == 0)
            return;
        var buttons = stackalloc byte[3];
        XGetPointerMapping(display, buttons, 3);
        first = new ReadOnlySpan<byte>(buttons, 3).IndexOf((byte)1) + 1;
    }

    /// <summary>Presses since the last call, wherever the mouse was; none where the system does not tell.</summary>
    public int Count()
    {
        if (OperatingSystem.IsWindows())
            return GetAsyncKeyState(GetSystemMetrics(ButtonsSwapped) == 0 ? 1 : 2) & 1;
        var count = 0;
        while (display != 0 && XPending(display) > 0)
        {
            Event next;
            XNextEvent(display, &next);
            if (next.Type != GenericEvent || XGetEventData(display, &next) == 0)
                continue;
            if (next.Kind == RawPress && next.Data->Button == first)
                count++;
            XFreeEventData(display, &next);
        }
        return count;
    }

    static nint Listen()
    {
        var display = XOpenDisplay(null);
        int major = 2;
        int minor = 1;
        if (display == 0 || XIQueryVersion(display, &major, &minor) != 0)
            return 0;
        var bits = stackalloc byte[4];
        bits[RawPress / 8] = 1 << RawPress % 8;
        var mask = new Mask { Device = EveryMaster, Length = 4, Bits = bits };
        XISelectEvents(display, XDefaultRootWindow(display), &mask, 1);
        XFlush(display);
        return display;
    }

    [StructLayout(LayoutKind.Sequential)]
    struct Mask
    {
        public int Device;
        public int Length;
        public byte* Bits;
    }

    [StructLayout(LayoutKind.Explicit, Size = 192)]
    struct Event
    {
        [FieldOffset(0)]
        public int Type;

        [FieldOffset(36)]
        public int Kind;

        [FieldOffset(48)]
        public Press* Data;
    }

    [StructLayout(LayoutKind.Explicit)]
    struct Press
    {
        [FieldOffset(56)]
        public int Button;
    }

    [LibraryImport("user32")]
    private static partial short GetAsyncKeyState(int key);

    [LibraryImport("user32")]
    private static partial int GetSystemMetrics(int index);

    [LibraryImport("libX11.so.6")]
    private static partial nint XOpenDisplay(char* name);

    [LibraryImport("libX11.so.6")]
    private static partial nint XDefaultRootWindow(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetPointerMapping(nint display, byte* buttons, int count);

    [LibraryImport("libX11.so.6")]
    private static partial int XFlush(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XPending(nint display);

    [LibraryImport("libX11.so.6")]
    private static partial int XNextEvent(nint display, Event* next);

    [LibraryImport("libX11.so.6")]
    private static partial int XGetEventData(nint display, Event* next);

    [LibraryImport("libX11.so.6")]
    private static partial void XFreeEventData(nint display, Event* next);

    [LibraryImport("libXi.so.6")]
    private static partial int XIQueryVersion(nint display, int* major, int* minor);

    [LibraryImport("libXi.so.6")]
    private static partial int XISelectEvents(nint display, nint window, Mask* masks, int count);
}
