using System.Diagnostics;
using System.Runtime.InteropServices;
using Engine.Desktop;
using Raylib_cs;
using static Raylib_cs.Raylib;

namespace Gallery;

/// <summary>Draws exhibits three times as large and averages: smooth edges on any graphics driver.</summary>
sealed class Studio : IDisposable
{
    readonly Painter painter;

    public unsafe Studio()
    {
        // Drawing without graphics hardware takes memory and gives it back in each picture. The C library hands it on to the system, which
        // doubles the time, until something large has been freed once; in the game that has always happened.
        NativeMemory.Free(NativeMemory.Alloc(16 << 20));
        Opening.Open("gallery");
        // pictures that are measured wait for no monitor
        ClearWindowState(ConfigFlags.VSyncHint);
        painter = new() { Smoothing = 1 };
    }

    /// <summary>Four samples for each pixel in place of larger pictures, as the window does it on graphics hardware.</summary>
    public bool Smooths
    {
        get => painter.Smoothing > 1;
        init => painter.Smoothing = value ? 4 : 1;
    }

    /// <summary>Gives the files: the same moment in windows of these sizes, or of its own.</summary>
    public IEnumerable<string> Draw(Exhibit exhibit, List<(int Width, int Height)> sizes, string folder)
    {
        if (sizes is [var (width, height), ..])
            exhibit = exhibit with { Width = width, Height = height };
        using var world = Stage(exhibit);
        foreach (var size in sizes.DefaultIfEmpty((exhibit.Width, exhibit.Height)))
        {
            if (Device.Screen != new Vector2(size.Width, size.Height))
            {
                Device.Resize(size.Width, size.Height);
                world.Step();
            }
            var file = Path.Combine(folder, $"{exhibit.Name}{(sizes.Count > 1 ? $" {size.Width}x{size.Height}" : "")}.png");
            Draw(world, size.Width, size.Height, Smooths ? 1 : exhibit.Scale, file);
            yield return file;
        }
    }

    void Draw(World world, int width, int height, int scale, string file)
    {
        var canvas = LoadRenderTexture(width * scale, height * scale);
        BeginTextureMode(canvas);
        // widgets are sharp from the second picture on, when they are seen to stand still
        for (var i = 0; i < 2; i++)
            painter.Draw(world, canvas.Texture.Width, canvas.Texture.Height);
        EndTextureMode();
        var image = LoadImageFromTexture(canvas.Texture);
        UnloadRenderTexture(canvas);
        ImageFlipVertical(ref image);
        Shrink(ref image, scale);
        ExportImage(image, file);
        UnloadImage(image);
        Console.WriteLine($"{file}: {painter.Draws} draws, {painter.Triangles} triangles");
    }

    /// <summary>What a picture costs without smoothing, as a window would draw it.</summary>
    public void Measure(Exhibit exhibit)
    {
        using var world = Stage(exhibit);
        Console.WriteLine($"{exhibit.Name}: {Time(world, exhibit.Width, exhibit.Height)}");
    }

    /// <summary>How long the same picture takes again and again.</summary>
    public string Time(World world, int width, int height)
    {
        const int Count = 200;
        const int Before = 30;
        SetWindowSize(width, height);
        List<double> times = new(Before + Count);
        var work = TimeSpan.Zero;
        var memory = 0L;
        while (times.Count < Before + Count)
        {
            if (times.Count == Before)
            {
                work = Process.GetCurrentProcess().TotalProcessorTime;
                memory = GC.GetAllocatedBytesForCurrentThread();
            }
            var start = Stopwatch.GetTimestamp();
            BeginDrawing();
            painter.Draw(world, width, height);
            EndDrawing();
            times.Add(Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        memory = (GC.GetAllocatedBytesForCurrentThread() - memory) / Count;
        work = (Process.GetCurrentProcess().TotalProcessorTime - work) / Count;
        times.RemoveRange(0, Before);
        times.Sort();
        return $"{times[Count / 2]:0.0} ms, best tenth {times[Count / 10]:0.0}, all cores {work.TotalMilliseconds:0.0}, "
            + $"{memory} bytes, {painter.Draws} draws, {painter.Triangles} triangles";
    }

    /// <summary>One picture of a game that goes on.</summary>
    public void Show(World world, int width, int height)
    {
        BeginDrawing();
        painter.Draw(world, width, height);
        EndDrawing();
    }

    public static World Stage(Exhibit exhibit) => Stage(exhibit, Exhibit.Language);

    public static World Stage(Exhibit exhibit, string language)
    {
        var world = new World();
        Contents.AddTo(world.Catalog);
        if (language != "")
            Prefs.Set("InitLanguage", language);
        Device.Resize(exhibit.Width, exhibit.Height);
        try
        {
            exhibit.Stage(world);
            Run(world, MathF.Round(exhibit.Seconds * 60, 2));
        }
        catch (Exception fault)
        {
            throw new InvalidOperationException($"{exhibit.Name} cannot be shown: {fault.Message}", fault);
        }
        return world;
    }

    /// <summary>A film may show what lies between two steps, as many monitors do.</summary>
    static void Run(World world, float steps)
    {
        var whole = MathF.Ceiling(steps);
        world.Glide.Share = 1 + steps - whole;
        for (; whole > 0; whole--)
            world.Step();
    }

    static unsafe void Shrink(ref Image image, int scale)
    {
        var width = image.Width / scale;
        var height = image.Height / scale;
        var small = GenImageColor(width, height, Color.Black);
        var source = (Color*)image.Data;
        var target = (Color*)small.Data;
        for (var i = 0; i < width * height; i++)
        {
            var corner = source + (i / width * width * scale + i % width) * scale;
            var red = 0;
            var green = 0;
            var blue = 0;
            for (var j = 0; j < scale * scale; j++)
            {
                var pixel = corner[j / scale * width * scale + j % scale];
                red += pixel.R;
                green += pixel.G;
                blue += pixel.B;
            }
            var count = scale * scale;
            target[i] = new(red / count, green / count, blue / count, 255);
        }
        UnloadImage(image);
        image = small;
    }

    /// <summary>Pictures side by side in rows of one height.</summary>
    public static void DrawSheet(IReadOnlyList<string> files, string file)
    {
        const int Width = 2400;
        const int Height = 400;
        const int Gap = 8;
        List<(Image Image, Rectangle Place)> pictures = [];
        var x = 0f;
        var y = 0f;
        foreach (var image in files.Select(LoadImage))
        {
            var width = Math.Min(Width, image.Width * Height / (float)image.Height);
            if (x + width > Width)
            {
                x = 0;
                y += Height + Gap;
            }
            pictures.Add((image, new(x, y, width, width * image.Height / image.Width)));
            x += width + Gap;
        }
        var sheet = GenImageColor(Width, (int)y + Height, Color.White);
        foreach (var (image, place) in pictures)
        {
            ImageDraw(ref sheet, image, new(0, 0, image.Width, image.Height), place, Color.White);
            UnloadImage(image);
        }
        ExportImage(sheet, file);
        UnloadImage(sheet);
    }

    public void Dispose() => CloseWindow();
}
