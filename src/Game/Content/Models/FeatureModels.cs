using Art;
using static Art.Shorthand;

namespace Laneway;

/// <summary>Models of what makes a piece of track special: ways, jumps, water, pickups.</summary>
static class FeatureModels
{
    // how far beside a thing the eye of a run may be: two lanes and a little more
    const float Reach = 60;

    public static void AddTo(Catalog catalog)
    {
        Add("Wall run/Left", Block(4, 36, 40, -30));
        Add("Wall run/Right", Block(4, 36, 40, 30));
        Add("Tunnel/Mouth", Block(98, 10, 4, y: 52));
        Add("Tunnel/Inside", Block(98, 4, 40, y: 52));
        Add("Stairs/Up", Block(60, 20, 60));
        Add("Stairs/Deck", Block(60, 20, 40));
        Add("Stairs/Down", Block(60, 20, 60));
        Add("One way/Gate", Block(20, 4, 2, y: 26));
        Add("One way/Fences", Block(2, 12, 40, 9));
        Add("Speed strip", Block(15, 0.4f, 40));

        // the runner touches these in the middle of a lane; they stand around their origin
        Add("Trampoline", Block(14, 3, 12));
        Add("Chests/Wood", Block(12, 9, 9));
        Add("Chests/Star", Block(12, 9, 9));
        Add("Chests/Light", Block(12, 40, 1));
        Add("Coin bag", Block(7, 8, 7));
        Add("Raft", Block(15, 1, 24));
        Add("Float", Block(16, 5, 30, y: -5));
        Add("Portal", Block(18, 34, 2));
        Add("Portal/Light", Block(14, 30, 1));
        Add("Mine/Exit", Block(70, 60, 2));

        // these turn round, so nothing of them may be left out
        foreach (var letter in Letters.All)
            AddWhole($"Pickups/{letter}", sketch => Letters.Draw(sketch, letter));
        AddWhole("Pickups/Key", Pickups.Key);
        AddWhole("Pickups/Magnet", Pickups.Magnet);
        AddWhole("Pickups/Shoes", Pickups.Shoes);
        AddWhole("Pickups/Multiplier", Pickups.Multiplier);
        AddWhole("Pickups/Flypack", Pickups.Flypack);
        AddWhole("Pickups/Board", Pickups.Board);
        AddWhole("Pickups/Season", Pickups.Season);
        AddWhole("Pickups/Bracelet", Keepsakes.Bracelet);
        AddWhole("Pickups/Headset", Keepsakes.Headset);
        AddWhole("Pickups/Lollipop", Keepsakes.Lollipop);
        for (var i = 1; i <= 6; i++)
        {
            var number = i;
            AddWhole($"Pickups/Weekly {i}", sketch => Keepsakes.Weekly(sketch, number));
        }
        foreach (var name in new[] { "Dog", "Goat", "Lamb", "Cat", "Crocodile" })
            Add("Animals/" + name, Block(6, 10, 8));

        void AddWhole(string name, Action<Sketch> draw) => catalog.Add("Models/" + name, () => Sketch.Model(draw));

        void Add(string name, Action<Sketch> draw) => catalog.Add("Models/" + name, () => Sketch.Model(draw, Reach));
    }

    static Action<Sketch> Block(float width, float height, float length, float x = 0, float y = 0) =>
        sketch => sketch.Solid.Box(new(x, y + height / 2, length / 2), new(width, height, length), Rgb(0x8FB8FF), 0.5f);
}
