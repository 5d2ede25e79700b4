using System.Text;
using SkiaSharp;

namespace Laneway;

/// <summary>Pictures behind links, each fetched once: they lie with the saved game and are there at once the next time.</summary>
public sealed class ImageManager : IService
{
    const string Folder = "Images/texture2D.";
    readonly Dictionary<string, SKImage> loaderDict = [];

    public bool ContainsKey(string url) => loaderDict.ContainsKey(url);

    public SKImage? GetTexture(string url) => loaderDict.GetValueOrDefault(url);

    /// <summary>The first picture of a link stays.</summary>
    public void Add(string url, SKImage image)
    {
        if (url == "" || !loaderDict.TryAdd(url, image))
            return;
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        using var file = image.Encode(SKEncodedImageFormat.Png, 100);
        writer.Write(url);
        writer.Write((int)file.Size);
        writer.Write(file.AsSpan());
        Files.Write($"{Folder}{Files.List(Folder).Count + 1}", stream.ToArray());
    }

    /// <summary>Brings back what earlier games have fetched.</summary>
    public void Load()
    {
        foreach (var name in Files.List(Folder))
            try
            {
                using var reader = new BinaryReader(new MemoryStream(Files.Read(name)!), Encoding.UTF8);
                var url = reader.ReadString();
                if (SKImage.FromEncodedData(reader.ReadBytes(reader.ReadInt32())) is { } image)
                    loaderDict.TryAdd(url, image);
            }
            catch (Exception e) when (e is IOException or FormatException or ArgumentException)
            {
                World.Current.Log.Warn($"{name} is no picture: {e.Message}");
            }
    }
}
