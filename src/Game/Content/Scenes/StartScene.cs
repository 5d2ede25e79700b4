namespace Laneway;

/// <summary>A street in the morning, before anyone runs. The back key leaves the game.</summary>
sealed class StartScene : Component
{
    const int Row = 80;

    static readonly Clip lookAround = new(16, Wrap.Loop)
    {
        Motion.Turn("Eye", (0, new(15, -3, 0)), (8, new(15, 3, 0)), (16, new(15, -3, 0))),
    };

    protected override void Step()
    {
        if (Keys.Pressed(Key.Escape))
            World.Quit();
    }

    public static Node Build()
    {
        var player = new ClipPlayer { { "look around", lookAround } };
        player.Play();
        return new("Start")
        {
            player,
            new StartScene(),
            new Node("Eye", at: new(0, 30, -45)) { new Camera { FieldOfView = 71 } },
            Model("Paris/Horizon", 0, 0),
            Enumerable.Range(-1, 10).SelectMany(Houses),
            Model("Car", -20, 66),
            Model("Trains/Teal 140", -20, 122),
            Model("Trains/Express 140", 20, 176),
            Model("Barriers/Jump", 0, 92),
            Model("Barriers/Roll", 20, 74),
            Enumerable.Range(0, 5).Select(i => Model("Coin", 0, 22 + i * 15, y: 8)),
        };
    }

    static IEnumerable<Node> Houses(int row) =>
        [Model($"Paris/Floor {1 + (row & 1)}", 0, row * Row), Model($"Paris/Houses {1 + (row + 6) % 6}", 0, row * Row)];

    static Node Model(string name, float x, float z, float y = 0) => new(name, at: new(x, y, z)) { new Renderer("Models/" + name) };
}
