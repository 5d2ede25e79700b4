using static Gallery.Flat;

namespace Gallery;

/// <summary>All sprites with the names by which a screen asks for them; of those that come in seven tones only the first.</summary>
static class SpriteSheet
{
    const int Columns = 6;
    static readonly string[] otherTones = ["sky", "leaf", "coral", "orange", "grape", "steel"];

    static readonly Exhibit[] exhibits =
    [
        new("sprites", static world => world.Add(Build(world.Catalog)), Width: 1080, Height: 1920, Scale: 1),
        new("flags", static world => world.Add(Flags(world.Catalog)), Width: 1080, Height: 1920, Scale: 1),
    ];

    static Node Flags(Catalog catalog)
    {
        var sheet = new Node("Flags") { new Canvas(), new Panel(), Box("backdrop/light", 0, 0, 720, 1280) };
        foreach (var (i, name) in catalog.Labelled("flag").Index())
        {
            var x = 60 + i % Columns * 120;
            var y = 60 + i / Columns * 112;
            sheet.Add(new Node(name, Canvas.At(x, y)) { new Sprite(name) { Size = new(84, 56) } });
            sheet.Add(Text(name, x, y + 46, 14, new() { Light = true }));
        }
        return sheet;
    }

    static Node Build(Catalog catalog)
    {
        var sheet = new Node("Sheet") { new Canvas(), new Panel(), Box("backdrop", 0, 0, 720, 1280) };
        var names = catalog
            .Labelled("sprite")
            .Where(name => !name.Split('/').Intersect(otherTones).Any())
            .Concat(catalog.Labelled("icon").Order());
        foreach (var (i, name) in names.Index())
        {
            var x = 60 + i % Columns * 120;
            var y = 40 + i / Columns * 84;
            var size = catalog.Drawing(name)!.Size;
            var sprite = new Node(name, Canvas.At(x, y)) { new Sprite(name) { Size = size } };
            sprite.LocalScale = new(Math.Min(1, Math.Min(76 / size.X, 44 / size.Y)));
            sheet.Add(sprite);
            sheet.Add(Text(name, x, y + 42, 12, new() { Light = true }));
        }
        return sheet;
    }
}
