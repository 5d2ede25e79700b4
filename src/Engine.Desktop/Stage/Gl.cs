using System.Runtime.InteropServices;

namespace Engine.Desktop;

/// <summary>Calls of the graphics library that the drawing library does not pass on.</summary>
static unsafe partial class Gl
{
    const uint Triangles = 4;
    const uint Int = 0x1405;
    const uint DepthBuffer = 0x100;

    static readonly nint library = NativeLibrary.Load(
        OperatingSystem.IsWindows() ? "opengl32.dll"
        : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL"
        : "libGL.so.1"
    );
    static readonly delegate* unmanaged<uint, int, uint, nint, int, void> drawCopies =
        (delegate* unmanaged<uint, int, uint, nint, int, void>)Find("glDrawElementsInstanced");

    static readonly delegate* unmanaged<uint, void> clear = (delegate* unmanaged<uint, void>)Find("glClear");

    static nint Find(string name)
    {
        if (NativeLibrary.TryGetExport(library, name, out var found))
            return found;
        // Windows hands out newer calls one by one
        var find = (delegate* unmanaged<nint, nint>)NativeLibrary.GetExport(library, "wglGetProcAddress");
        var text = Marshal.StringToHGlobalAnsi(name);
        found = find(text);
        Marshal.FreeHGlobal(text);
        return found;
    }

    /// <summary>Nothing that was drawn covers anything any more.</summary>
    public static void ClearDepth() => clear(DepthBuffer);

    /// <summary>Draws copies of the mesh that is bound.</summary>
    public static void Draw(int indices, int copies) => drawCopies(Triangles, indices, Int, 0, copies);
}
