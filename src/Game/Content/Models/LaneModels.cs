using Art;
using static Art.Shorthand;

namespace Laneway;

/// <summary>Models of what stands, lies and floats in the lanes.</summary>
static class LaneModels
{
    // how far beside a thing the eye of a run may be: two lanes and a little more
    const float Reach = 60;

    public static void AddTo(Catalog catalog)
    {
        foreach (var city in new[] { "Paris", "Bangkok", "NewYork", "Candy", "Mine" })
        {
            Add($"Barriers/{city}/Jump", Barriers.Jump);
            Add($"Barriers/{city}/Roll", Barriers.Roll);
            Add($"Barriers/{city}/Either", Barriers.Either);
            if (city == "Mine")
                continue;
            Add($"Cars/{city} 1", sketch => Car.Draw(sketch, Rgb(0xE8457A)));
            Add($"Cars/{city} 2", sketch => Car.Draw(sketch, Rgb(0x2FB7A6)));
            Add($"Cars/{city} 3", sketch => Car.Draw(sketch, Rgb(0x4C7BEA)));
        }
        Add("Barriers/Jump", Barriers.Jump);
        Add("Barriers/Roll", Barriers.Roll);
        Add("Barriers/Either", Barriers.Either);
        Add("Soft/Hedge", SoftThings.Hedge);
        Add("Soft/Baskets", SoftThings.Baskets);
        Add("Soft/Parcels", SoftThings.Hedge);
        Add("Soft/Jelly", SoftThings.Hedge);
        Add("Walls/Containers", Walls.Containers);
        Add("Walls/Market", Walls.MarketTower);
        Add("Walls/Rock", Walls.Rock);
        foreach (var name in new[] { "Kiosk", "Pillar", "Crates", "Truck", "Steel", "Cake" })
            Add("Walls/" + name, Walls.Containers);

        foreach (var (name, look) in TrainLook.All)
        {
            foreach (var length in TrainNodes.Lengths)
                Add($"Trains/{name} {length}", sketch => Train.Draw(sketch, look, length));
            Add("Ramps/" + name, sketch => Ramp.Draw(sketch, look));
        }
        Add("Bus", sketch => Bus.Draw(sketch, Rgb(0x5B6BE8), Rgb(0xFFC83A)));
        Add("Cars/Pink", sketch => Car.Draw(sketch, Rgb(0xE8457A)));
        Add("Cars/Mint", sketch => Car.Draw(sketch, Rgb(0x2FB7A6)));
        Add("Cars/Blue", sketch => Car.Draw(sketch, Rgb(0x4C7BEA)));

        Add("Cone", SmallThings.Cone);
        Add("Can", SmallThings.Can);
        Add("Bin", SmallThings.Bin);
        Add("Signals/Go", sketch => SmallThings.Signal(sketch, stop: false));
        Add("Signals/Stop", sketch => SmallThings.Signal(sketch, stop: true));

        Add("Pickups/Halo", PickupBox.Halo);
        Add("Magnet waves", Magnet.Waves);
        // a soft disc of radius 1 for the ground below coins and runners
        Add("Shadow", sketch => sketch.Shadow.GroundDisc(Vector3.Zero, 1, Rgb(0x2A2560), 0.6f, 18));

        // these turn round, so nothing of them may be left out
        catalog.Add("Models/Coin", () => Sketch.Model(Coin.Draw));
        catalog.Add("Models/Magnet", () => Sketch.Model(Magnet.Draw));
        catalog.Add("Models/Pickups/Violet", () => Sketch.Model(sketch => PickupBox.Draw(sketch, Rgb(0x7A4DF0))));
        catalog.Add("Models/Pickups/Teal", () => Sketch.Model(sketch => PickupBox.Draw(sketch, Rgb(0x2FB7A6))));

        void Add(string name, Action<Sketch> draw) => catalog.Add("Models/" + name, () => Sketch.Model(draw, Reach));
    }
}
