namespace Gallery;

/// <summary>The same obstacles in the dress of each city: jump, roll, either; car, soft thing, wall.</summary>
static class DressExhibit
{
    static readonly Exhibit[] all =
    [
        new(
            "dress-bars", world => Show(world, 8, 30, (dress, put) => { put(dress.Jump, 0); put(dress.Roll, 1); put(dress.Either, 2); }), 0,
            900, 1100, 2),
        new("dress-cars", world => Show(world, 11, 30, (dress, put) =>
        {
            for (var i = 0; i < 3 && dress.City != "Mine"; i++)
                put(dress.Cars[i], i);
        }), 0, 900, 1100, 2),
        new("dress-walls", Walls, 0, 1100, 1100, 2),
        new("pickups", Pickups, 0, 1100, 1100, 2),
    ];

    // smaller than life, so that all of it is near enough to be drawn with its details
    const float Size = 0.42f;

    static readonly Daylight light = Shots.Studio(0xCDE8DC, 0xCDE8DC, 0xCDE8DC);
    static readonly string[] cities = ["Paris", "Bangkok", "NewYork", "Candy", "Mine"];

    static void Show(World world, float start, float step, Action<Dress, Action<string, int>> fill)
    {
        world.Daylight = light;
        world.Look(new Vector3(0, 190, -420) * Size, new Vector3(0, -8, -10) * Size, 21);
        for (var row = 0; row < cities.Length; row++)
            fill(Dress.Of(cities[row]), (model, column) => Put(world, model, new((column - 1) * step, 0, start + (2 - row) * -44), 24));
    }

    static void Walls(World world)
    {
        world.Daylight = light;
        world.Look(new Vector3(0, 160, -420) * Size, new Vector3(0, 12, 0) * Size, 23);
        string[] walls = ["Kiosk", "Containers", "Pillar", "Market", "Crates", "Scaffold", "Steel", "Cake", "Rock"];
        for (var i = 0; i < walls.Length; i++)
            Put(world, "Models/Walls/" + walls[i], new((i % 5 - 2) * 34, 0, 70 - i / 5 * 110), -20);
        string[] soft = ["Hedge", "Baskets", "Parcels", "Jelly"];
        for (var i = 0; i < soft.Length; i++)
            Put(world, "Models/Soft/" + soft[i], new((i - 1.5f) * 34, 0, -110), -20);
    }

    static void Pickups(World world)
    {
        world.Daylight = light;
        world.Look(new(0, 12, -150), default, 25);
        string[] things =
        [
            "Key", "Magnet", "Shoes", "Multiplier", "Flypack", "Board", "Season", "Bracelet", "Headset", "Lollipop", "Violet", "Teal",
            .. Enumerable.Range(1, 6).Select(i => $"Weekly {i}"), .. Art.Letters.All.Select(letter => $"{letter}"),
        ];
        for (var i = 0; i < things.Length; i++)
            Put(world, "Models/Pickups/" + things[i], new Vector3((i % 8 - 3.5f) * 7.4f, (2.4f - i / 8) * 10, 0) / Size, i < 18 ? 16 : 24);
    }

    static void Put(World world, string model, Vector3 at, float turn)
    {
        var node = new Node(model, at * Size) { new Renderer(model) };
        node.LocalScale = new(Size);
        node.LocalRotation = Angles.ToQuaternion(new(0, turn, 0));
        world.Add(node);
    }
}
