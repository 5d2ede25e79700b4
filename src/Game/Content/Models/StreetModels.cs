/*
 * Registers factories for street pieces, both the things in the lanes and the floors, houses,
 * caves and horizons beside them. Entries go through the local Add, which puts "Models/" before
 * the key and draws with a reach, except the horizons, whose methods are registered directly.
 * Drawing waits until a factory is called, which is why the loops copy their counter.
 */
using Art;
using static Art.Shorthand;

namespace Laneway;

/// <summary>Models of the street: what stands in the lanes.</summary>
static class StreetModels
{
    // how far beside a thing in a lane the eye of a run may be
    const float Reach = 60;

    public static void AddTo(Catalog catalog)
    {
        Add("Barriers/Jump", Barriers.Jump);
        Add("Barriers/Roll", Barriers.Roll);
        Add("Barriers/Either", Barriers.Either);
        Add("Bus", sketch => Bus.Draw(sketch, Rgb(0x5B6BE8), Rgb(0xFFC83A)));
        Add("Car", sketch => Car.Draw(sketch, Rgb(0xE8457A)));
        foreach (var length in new[] { 44, 140 })
            foreach (var (name, look) in new[] { ("Teal", TrainLook.Teal), ("Express", TrainLook.Express), ("Blue", TrainLook.Blue) })
                Add($"Trains/{name} {length}", sketch => Train.Draw(sketch, look, length));
        Add("Coin", Coin.Draw);
        Add("Magnet", Magnet.Draw);
        Add("Pickup", sketch => PickupBox.Draw(sketch, Rgb(0x7A4DF0)));
        for (var i = 1; i <= 2; i++)
        {
            // A for loop has one counter for all its passes, so a lambda that captured i would see
            // 3 once the loop is over. The copy keeps 1 and 2 apart, while the key is built at
            // once and may use i.
            var seed = i;
            Add("Paris/Floor " + i, sketch => Street.Floor(sketch, Palette.Paris, seed), 24);
        }
        for (var i = 1; i <= 6; i++)
        {
            // Again a copy for each pass; without it all six house rows would be drawn with seed
            // 7.
            var seed = i;
            Add("Paris/Houses " + i, sketch => Street.Houses(sketch, Palette.Paris, seed), 24);
        }
        for (var i = 1; i <= 2; i++)
        {
            var seed = i;
            Add("Bangkok/Floor " + i, sketch => Riverside.Floor(sketch, Palette.Bangkok, seed), 24);
        }
        for (var i = 1; i <= 6; i++)
        {
            var seed = i;
            Add("Bangkok/Houses " + i, sketch => Riverside.Houses(sketch, Palette.Bangkok, seed), 24);
        }
        Add("Bangkok/Bridge", sketch => Bridge.Draw(sketch, Palette.Bangkok), 24);
        // StreetNodes.Of asks for cave (seed + i) % Caves + 1, which is 1 or 2, so this loop must
        // reach StreetNodes.Caves.
        for (var i = 1; i <= 2; i++)
        {
            var seed = i;
            Add("Mine/Cave " + i, sketch => Cave.Draw(sketch, seed), 26);
        }
        Add("Mine/Cart", MineCart.Draw);
        catalog.Add("Models/Mine/Horizon", Horizons.Mine);
        Add("Menu/Station", Station.Draw);
        Add("Trains/Teal 50", sketch => Train.Draw(sketch, TrainLook.Teal, 50));
        catalog.Add("Models/Paris/Horizon", Horizons.Paris);
        catalog.Add("Models/Bangkok/Horizon", Horizons.Bangkok);

        void Add(string name, Action<Sketch> draw, float reach = Reach) => catalog.Add("Models/" + name, () => Sketch.Model(draw, reach));
    }
}
