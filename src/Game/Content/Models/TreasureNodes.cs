using Art;

namespace Laneway;

/// <summary>Chests that drop in and open before the player's eyes.</summary>
static class TreasureNodes
{
    static readonly Clip appear = new(.55f)
    {
        Motion.Move("Chest", (0, new(0, 60, 0)), (.3f, default), (.4f, new(0, 3, 0)), (.55f, default)).With(Ease.In),
        Motion.Scale("Chest", (0, 1), (.3f, 1), (.36f, .88f), (.48f, 1.05f), (.55f, 1)),
    };

    static readonly Clip open = new(.5f)
    {
        Motion.Scale("Chest", (0, 1), (.12f, .86f), (.26f, 1.14f), (.5f, 1)),
        Motion.Turn("Chest/Lid", (0, default), (.12f, default), (.3f, new(118, 0, 0)), (.5f, new(105, 0, 0))).With(Ease.Out),
    };

    static readonly (ChestType Type, ChestLook Look)[] looks =
    [
        (ChestType.Normal, Art.Chest.Wood), (ChestType.Game, Art.Chest.Wood), (ChestType.Sliver, Art.Chest.Silver),
        (ChestType.Gold, Art.Chest.Gold), (ChestType.View, Art.Chest.Leaf), (ChestType.Free, Art.Chest.Leaf),
    ];

    public static void AddTo(Catalog catalog)
    {
        foreach (var (type, look) in looks)
        {
            var model = $"Models/Chests/{type}";
            catalog.Add(model + "/Box", () => Sketch.Model(sketch => Art.Chest.Open(sketch, look)));
            catalog.Add(model + "/Lid", () => Sketch.Model(sketch => Art.Chest.Cover(sketch, look)));
            catalog.Add($"Prefabs/chests/{type}", () => Build(model));
        }
    }

    /// <summary>Beside the runner who waits on the platform.</summary>
    public static Node InMenu()
    {
        var (box, touch) = (Build($"Models/Chests/{ChestType.View}"), new BoxCollider { Size = new(4, 4, 3), Center = new(0, 2, 0) });
        box.LocalScale = new(.3f);
        var place = new Node("FreeViewBox", at: new(-5.6f, Station.Height + .3f, -122))
        {
            touch, new FreeViewBox { box = box, touch = touch }, box,
        };
        place.LocalRotation = Angles.ToQuaternion(new(0, -14, 0));
        return place;
    }

    static Node Build(string model)
    {
        var lid = new Node("Lid", at: Art.Chest.Hinge) { new Renderer(model + "/Lid") };
        return new("ChestModel")
        {
            new ClipPlayer(realTime: true) { { "Appear", appear }, { "Open", open } },
            new Node("Chest") { new Renderer(model + "/Box"), lid },
        };
    }
}
