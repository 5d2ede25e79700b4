/*
 * Registers the models of special track pieces, pickups, chests, rafts and animals, each as a
 * function that draws when called. Which local helper is used matters: Add passes Reach, so faces
 * that an eye within that distance cannot see may be dropped, while AddWhole keeps everything. A
 * thing that turns, or is looked at from other sides, belongs to AddWhole, or holes would show.
 * Entries that need another builder or another prefix go to the catalog directly.
 */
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
        // The second argument is the side, -1 for left and 1 for right, here and for the bounds of
        // the one way.
        Add("Wall run/Left", sketch => WallRun.Draw(sketch, -1));
        Add("Wall run/Right", sketch => WallRun.Draw(sketch, 1));
        Add("Tunnel/Mouth", Art.Tunnel.Mouth);
        Add("Tunnel/Inside", Art.Tunnel.Inside);
        Add("Sewer/Mouth", static sketch => Art.Tunnel.Mouth(sketch, Rgb(0x9CC9BE), Rgb(0xF08A4A)));
        // Down and Up take the same constant with opposite signs, so a new SewerPieces.Fall
        // changes both alike; Along leaves the argument at its default.
        Add("Sewer/Down", static sketch => Sewer.Draw(sketch, SewerPieces.Fall));
        Add("Sewer/Along", static sketch => Sewer.Draw(sketch));
        Add("Sewer/Up", static sketch => Sewer.Draw(sketch, -SewerPieces.Fall));
        Add("Sewer/Roof", Sewer.Roof);
        Add("Sewer/Grate", Sewer.Grate);
        Add("Platform/Ramp", Platform.Ramp);
        Add("Platform/Block", Platform.Block);
        Add("Tram gates", TramGates.Draw);
        Add("One way/Bound left", static sketch => OneWay.Bound(sketch, -1));
        Add("One way/Bound right", static sketch => OneWay.Bound(sketch, 1));
        Add("Stairs/Up", Stairs.Up);
        Add("Stairs/Deck", Stairs.Floor);
        Add("Stairs/Down", Stairs.Down);
        Add("One way/Gate", OneWay.Gate);
        Add("One way/Fences", OneWay.Fences);
        Add("Speed strip", SpeedStrip.Draw);
        AddWhole("Speed lines", SpeedLines.Draw);

        // these stand around their origin
        Add("Trampoline", Trampoline.Draw);
        Add("Portal", Art.Portal.Draw);
        AddWhole("Portal/Light", Art.Portal.Light);
        AddWhole("Chests/Wood", sketch => Art.Chest.Draw(sketch, Art.Chest.Wood));
        AddWhole("Chests/Star", sketch => Art.Chest.Draw(sketch, Art.Chest.Star));
        AddWhole("Chests/Light", Art.Chest.Light);
        AddWhole("Coin bag", Art.CoinBag.Draw);
        AddWhole("Raft", Art.Raft.Draw);
        // A node built by RaftRendering and not a sketch, hence the prefix "Prefabs/" and no
        // helper, as both helpers put "Models/" in front.
        catalog.Add("Prefabs/Raft", RaftRendering.Build);
        AddWhole("Raft/Pennant", Art.Raft.Pennant);
        AddWhole("Raft/Wake", Art.Raft.Wake);
        AddWhole("Bandstand", Bandstand.Draw);
        Add("Float", Art.Raft.Float);
        AddWhole("Buoy", Art.Raft.Buoy);
        AddWhole("Flight cloud", static sketch => Clouds.Draw(sketch.Solid, Palette.Paris, default, 7, 4));
        Add("Mine/Exit", CaveMouth.Draw);
        AddWhole("Mine/Exit/Light", CaveMouth.Light);

        // these turn round, so nothing of them may be left out
        foreach (var letter in Letters.All)
            AddWhole($"Pickups/{letter}", sketch => Letters.Draw(sketch, letter));
        AddWhole("Pickups/Key", Pickups.Key);
        AddWhole("Pickups/Magnet", Pickups.Magnet);
        AddWhole("Pickups/Shoes", Pickups.Shoes);
        AddWhole("Pickups/Multiplier", Pickups.Multiplier);
        AddWhole("Pickups/Flypack", Pickups.Flypack);
        AddWhole("Pickups/Board", Pickups.Board);
        // The drawn chest is taken apart and put together again without its shadow parts, since it
        // hangs in the air and would otherwise carry a patch of shadow along as it turns.
        catalog.Add(
            "Models/Pickups/Chest",
            static () => new([.. Sketch.Model(FloatingChest).Parts.Where(static part => part.Pass != Pass.Shadow)]));
        AddWhole("Super shoe", Pickups.WornShoe);
        AddWhole("Worn flypack", static sketch => Pickups.Tanks(sketch.Solid));
        AddWhole("Pickup flash", Flash.Draw);
        // Runs from the origin 26 back along z, so it trails behind whatever it is attached to.
        AddWhole("Coin streak", sketch => sketch.Pale.Streak(default, new(0, 0, -26), 3, Rgb(0xFFD030), .9f));
        AddWhole("Pickups/Season", Pickups.Season);
        AddWhole("Pickups/Bracelet", Keepsakes.Bracelet);
        AddWhole("Pickups/Headset", Keepsakes.Headset);
        AddWhole("Pickups/Lollipop", Keepsakes.Lollipop);
        for (var i = 1; i <= 6; i++)
        {
            // A copy for each round: the function runs later, when i has already reached 7. The
            // foreach variables nearby are new in each round and need none.
            var number = i;
            AddWhole($"Pickups/Weekly {i}", sketch => Keepsakes.Weekly(sketch, number));
        }
        // AnimalNodes.Build asks for "Models/Animals/" plus a name, so the names in AnimalLook.All
        // are the ones it accepts, besides the Crocodile. That one has a builder of its own and no
        // look, and is added apart.
        foreach (var (name, look) in AnimalLook.All)
            catalog.Add("Models/Animals/" + name, () => Animal.Build(look));
        catalog.Add("Models/Animals/Crocodile", Animal.Crocodile);

        // around its middle, and nothing lies on the ground below it
        static void FloatingChest(Sketch sketch)
        {
            // Lowers the chest by 5 so that its middle comes to the origin and it turns in place.
            // Push moves only the Solid mesh, and Pop must follow so that later drawing is not
            // shifted too.
            sketch.Solid.Push(0, -5, 0);
            Art.Chest.Draw(sketch, Art.Chest.Leaf);
            sketch.Solid.Pop();
        }

        void AddWhole(string name, Action<Sketch> draw) => catalog.Add("Models/" + name, () => Sketch.Model(draw));

        // Takes Reach from above; widen that constant if a camera is to go farther to the side.
        void Add(string name, Action<Sketch> draw) => catalog.Add("Models/" + name, () => Sketch.Model(draw, Reach));
    }
}
