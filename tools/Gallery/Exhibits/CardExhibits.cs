namespace Gallery;

/// <summary>What lies over the screens, and texts in shapes.</summary>
static class CardExhibits
{
    static readonly Exhibit[] all =
    [
        new("text-bent", static world => Interface(world, BentTitle()), Scale: 1, Height: 300),
    ];

    static void Interface(World world, params ReadOnlySpan<Node> parts) =>
        world.Add(new Node("Interface") { new Canvas(), new Panel(), Kit.Box("backdrop", default, new(1440, 2560)) }.With(parts));

    static Node BentTitle() => Flat.Text("Laneway", 360, 640, 124, TextStyle.Gold).With(new BendText { arcHeight = 60 });
}
