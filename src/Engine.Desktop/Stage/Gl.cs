using System.Runtime.InteropServices;
using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Calls of the graphics library that the drawing library does not pass on.</summary>
static unsafe class Gl
{
    const uint Triangles = 4;
    const uint Int = 0x1405;
    const int Float = 0x1406;
    const uint Color = 0x4000;
    const uint Depth = 0x100;
    const uint Stencil = 0x400;
    const uint Linear = 0x2601;
    const uint Name = 0x1F01;
    const uint Viewport = 0xBA2;
    const uint Renderbuffer = 0x8D41;
    const uint Framebuffer = 0x8D40;
    const uint ReadFramebuffer = 0x8CA8;
    const uint DrawFramebuffer = 0x8CA9;

    static readonly nint library = NativeLibrary.Load(
        OperatingSystem.IsWindows() ? "opengl32.dll"
        : OperatingSystem.IsMacOS() ? "/System/Library/Frameworks/OpenGL.framework/OpenGL"
        : "libGL.so.1"
    );
    static readonly delegate* unmanaged<uint, int, uint, nint, int, void> drawCopies =
        (delegate* unmanaged<uint, int, uint, nint, int, void>)Find("glDrawElementsInstanced");
    static readonly delegate* unmanaged<uint, void> clear = (delegate* unmanaged<uint, void>)Find("glClear");
    static readonly delegate* unmanaged<void> flush = (delegate* unmanaged<void>)Find("glFlush");
    static readonly delegate* unmanaged<double, double, void> range = (delegate* unmanaged<double, double, void>)Find("glDepthRange");
    static readonly delegate* unmanaged<uint, int*, void> read = (delegate* unmanaged<uint, int*, void>)Find("glGetIntegerv");
    static readonly delegate* unmanaged<uint, nint> text = (delegate* unmanaged<uint, nint>)Find("glGetString");
    static readonly delegate* unmanaged<int, uint*, void> make = (delegate* unmanaged<int, uint*, void>)Find("glGenRenderbuffers");
    static readonly delegate* unmanaged<int, uint*, void> delete = (delegate* unmanaged<int, uint*, void>)Find("glDeleteRenderbuffers");
    static readonly delegate* unmanaged<uint, uint, void> bind = (delegate* unmanaged<uint, uint, void>)Find("glBindRenderbuffer");
    static readonly delegate* unmanaged<uint, int, uint, int, int, void> store =
        (delegate* unmanaged<uint, int, uint, int, int, void>)Find("glRenderbufferStorageMultisample");
    static readonly delegate* unmanaged<uint, uint, uint, uint, void> attach =
        (delegate* unmanaged<uint, uint, uint, uint, void>)Find("glFramebufferRenderbuffer");
    static readonly delegate* unmanaged<uint, uint, void> use = (delegate* unmanaged<uint, uint, void>)Find("glBindFramebuffer");
    static readonly delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void> copy =
        (delegate* unmanaged<int, int, int, int, int, int, int, int, uint, uint, void>)Find("glBlitFramebuffer");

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

    /// <summary>The name of the graphics hardware, or of the program that stands in for it.</summary>
    public static string Renderer => Marshal.PtrToStringAnsi(text(Name)) ?? "";

    /// <summary>The part of the window or texture that is being drawn to.</summary>
    public static PixelBox View
    {
        get
        {
            var box = stackalloc int[4];
            read(Viewport, box);
            return new(box[0], box[1], box[2], box[3]);
        }
    }

    /// <summary>Tells the shader where in each stretch of the bound buffer it finds a value of so many numbers.</summary>
    public static void Attribute(uint index, int size, int stride, int offset)
    {
        Rlgl.SetVertexAttribute(index, size, Float, false, stride, offset);
        Rlgl.EnableVertexAttribute(index);
    }

    /// <summary>Draws copies of the mesh that is bound.</summary>
    public static void Draw(int indices, int copies) => drawCopies(Triangles, indices, Int, 0, copies);

    /// <summary>Fills what is being drawn to, and nothing covers anything there any more.</summary>
    public static void Clear(Vector3 color)
    {
        color = Vector3.Clamp(color, default, Vector3.One) * 255 + new Vector3(.5f);
        Rlgl.ClearColor((byte)color.X, (byte)color.Y, (byte)color.Z, 255);
        clear(Color | Depth | Stencil);
    }

    /// <summary>Nothing that was drawn covers anything any more.</summary>
    // the stencil lies between the depths: a processor wipes both at once, but needs many times as long to go around one of them
    public static void ClearDepth() => clear(Depth | Stencil);

    /// <summary>What has been handed over so far is drawn now, while the program goes on.</summary>
    public static void Flush() => flush();

    /// <summary>All that is drawn from now on lies in this part of the depth; 0 is nearest, 1 farthest.</summary>
    public static void UseDepth(double near, double far) => range(near, far);

    /// <summary>Gives the bound target a colour or depth buffer with some samples for each pixel.</summary>
    public static uint AddBuffer(uint place, uint format, int samples, int width, int height)
    {
        uint buffer;
        make(1, &buffer);
        bind(Renderbuffer, buffer);
        store(Renderbuffer, samples, format, width, height);
        attach(Framebuffer, place, Renderbuffer, buffer);
        return buffer;
    }

    public static void DeleteBuffer(uint buffer) => delete(1, &buffer);

    /// <summary>Copies a picture from one target to another, which is then the one that is drawn to.</summary>
    public static void Copy(uint from, PixelBox source, uint to, PixelBox target)
    {
        use(ReadFramebuffer, from);
        use(DrawFramebuffer, to);
        copy(
            source.Left,
            source.Foot,
            source.Left + source.Width,
            source.Foot + source.Height,
            target.Left,
            target.Foot,
            target.Left + target.Width,
            target.Foot + target.Height,
            Color,
            source.Width == target.Width && source.Height == target.Height ? 0x2600 : Linear
        );
        use(Framebuffer, to);
    }
}
