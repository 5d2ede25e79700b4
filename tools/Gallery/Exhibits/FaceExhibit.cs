using static Gallery.Flat;

namespace Gallery;

/// <summary>Everybody as lists show them, with their outfits.</summary>
static class FaceExhibit
{
    const int Columns = 12;

    static readonly Exhibit[] all = [new("faces", static world => world.Add(Build(world.Catalog)), Width: 1440, Height: 1920, Scale: 1)];

    static Node Build(Catalog catalog)
    {
        var sheet = new Node("Sheet") { new Canvas(), new Panel(), Box("backdrop", -720, -640, 2160, 2560) };
        foreach (var (i, name) in catalog.Labelled("face").Index())
        {
            var place = Canvas.At(-80 + i % Columns * 80, 44 + i / Columns * 80);
            sheet.Add(new Node("Disc", place) { new Sprite("disc/sky") { Size = new(62, 62) } });
            sheet.Add(new Node(name, place) { new Sprite(name) { Size = new(66, 66) } });
        }
        return sheet;
    }
}
