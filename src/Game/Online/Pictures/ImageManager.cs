/*
 * Keeps downloaded pictures by link in memory and as numbered files, so that a link is served
 * without a second fetch. Add puts a picture into loaderDict at once and leaves the writing to
 * Files.Later. Load fills loaderDict from the files and hands those that are neither marked large
 * nor pass IsFace to Shrink, which rewrites them one by one. The number ties an entry to its file,
 * and the order in loaderDict decides which goes first.
 */
using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Laneway;

/// <summary>Pictures behind links, each fetched once: they lie with the saved game and are there at once the next time.</summary>
public sealed class ImageManager : IService
{
    const string Folder = "Images/texture2D.";

    /// <summary>The oldest goes when one more comes.</summary>
    const int Most = 500;
    readonly OrderedDictionary<string, (SKImage Image, int Number)> loaderDict = [];
    /// <summary>
    /// Files 3 and 7 give 7, so the next picture becomes 8 and overwrites none; an empty folder
    /// gives 0, and numbering begins at 1.
    /// </summary>
    int lastNumber = Files.List(Folder).Select(NumberOf).DefaultIfEmpty().Max();

    public bool ContainsKey(string url) => loaderDict.ContainsKey(url);

    public SKImage? GetTexture(string url) => loaderDict.GetValueOrDefault(url).Image;

    /// <summary>The first picture of a link stays.</summary>
    /// <param name="isLarge">It is more than somebody's face.</param>
    public void Add(string url, SKImage image, bool isLarge = false)
    {
        // The number is used up only if the link is new: a refused link leaves lastNumber as it
        // was.
        if (url == "" || !loaderDict.TryAdd(url, (image, lastNumber + 1)))
            return;
        var name = NameOf(++lastNumber);
        Files.Later(() => Files.Write(name, Pack(url, image, isLarge)), fault =>
        {
            if (fault is not null)
                World.Current.Log.Warn($"{name} is not saved: {fault.Message}");
        });
        if (loaderDict.Count <= Most)
            return;
        // With 501 entries the first one goes. Its name has to be taken before RemoveAt, after
        // which index 0 is another picture.
        var oldest = NameOf(loaderDict.GetAt(0).Value.Number);
        Files.Later(() => Files.Delete(oldest), static _ => { });
        loaderDict.RemoveAt(0);
    }

    /// <summary>Brings back what earlier games have fetched.</summary>
    public void Load()
    {
        List<string> old = [];
        // By number and not by text, or 10 would come before 9 and the wrong picture would go
        // first.
        foreach (var name in Files.List(Folder).OrderBy(NumberOf))
            try
            {
                // An empty file throws EndOfStreamException, an IOException, and is logged below;
                // one whose picture does not decode gives null and is passed over silently.
                if (Unpack(name) is not var (url, image, isLarge))
                    continue;
                if (isLarge || ImageDownloader.IsFace(image))
                    loaderDict.TryAdd(url, (image, NumberOf(name)));
                else
                    old.Add(name);
            }
            catch (Exception e) when (e is IOException or FormatException or ArgumentException)
            {
                World.Current.Log.Warn($"{name} is no picture: {e.Message}");
            }
        if (old.Count > 0)
            World.Current.StartRoutine(Shrink(old));
    }

    /// <summary>Older games kept faces as large as they came. One after another: what else is to be saved need not wait for all.</summary>
    Steps Shrink(List<string> names)
    {
        foreach (var name in names)
        {
            var isDone = false;
            var link = "";
            SKImage? face = null;
            Files.Later(
                () =>
                {
                    if (Unpack(name) is not var (url, image, _))
                        return;
                    link = url;
                    face = ImageDownloader.Shrink(image);
                    Files.Write(name, Pack(url, face!, isLarge: false));
                },
                _ => isDone = true);
            yield return Wait.Until(() => isDone);
            // The old number stays with the face, so that dropping it later deletes the right
            // file.
            if (face is not null)
                loaderDict.TryAdd(link, (face, NumberOf(name)));
        }
    }

    static (string Url, SKImage Image, bool IsLarge)? Unpack(string name)
    {
        using var stream = new MemoryStream(Files.Read(name) ?? []);
        using var reader = new BinaryReader(stream, Encoding.UTF8);
        var url = reader.ReadString();
        var size = reader.ReadInt32();
        // The stream's length caps a damaged size: 1000 in a file of 200 bytes asks for 200 at
        // most. The flag is read only if a byte is left; without it the picture is not large.
        return ImageDownloader.Decode(reader.ReadBytes(Math.Min(size, (int)stream.Length))) is { } image
            ? (url, image, stream.Position < stream.Length && reader.ReadBoolean())
            : null;
    }

    static string NameOf(int number) => Folder + number.ToString(CultureInfo.InvariantCulture);

    /// <summary>0 for what has none.</summary>
    static int NumberOf(string name) => int.TryParse(name.AsSpan(Folder.Length), CultureInfo.InvariantCulture, out var number) ? number : 0;

    static byte[] Pack(string url, SKImage image, bool isLarge)
    {
        using var stream = new MemoryStream();
        using var writer = new BinaryWriter(stream, Encoding.UTF8);
        using var file = image.Encode(SKEncodedImageFormat.Png, 100) ?? throw new InvalidDataException("it cannot be decoded");
        writer.Write(url);
        writer.Write((int)file.Size);
        writer.Write(file.AsSpan());
        if (isLarge)
            writer.Write(isLarge);
        return stream.ToArray();
    }
}
