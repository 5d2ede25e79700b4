/*
 * Registers factories for lane models in the catalog under keys that begin with "Models/". AddTo
 * only stores lambdas, so nothing is drawn until a factory is called. The local functions at its
 * end build the keys and choose the finish: Add draws with Reach, AddHigh does the same and then
 * copies each part with StepsAside set, and AddCars, AddBus and AddBed bind colours first. Other
 * code finds these models by the key as text, as TrackNodes and TrainNodes do, so a key and the
 * strings that ask for it must change together.
 */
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
        // Each pass has its own city and posts, so the lambdas below may capture them and still
        // see the right pair when they run later. The first pass gives keys such as
        // "Models/Barriers/Paris/Jump".
        foreach (var (city, posts) in new[]
        {
            ("Paris", PostKind.Iron), ("Bangkok", PostKind.Bamboo), ("NewYork", PostKind.Steel), ("Candy", PostKind.Sugar),
            ("Mine", PostKind.Timber),
        })
        {
            Add($"Barriers/{city}/Jump", sketch => Barriers.Jump(sketch, posts));
            Add($"Barriers/{city}/Roll", sketch => Barriers.Roll(sketch, posts));
            Add($"Barriers/{city}/Either", sketch => Barriers.Either(sketch, posts));
            Add($"Barriers/{city}/High", sketch => Barriers.High(sketch, posts));
        }
        Add("Soft/Hedge", SoftThings.Hedge);
        Add("Soft/Baskets", SoftThings.Baskets);
        Add("Soft/Parcels", SoftThings.Parcels);
        Add("Soft/Jelly", SoftThings.Jelly);
        Add("Soft/Power boxes", SoftThings.PowerBoxes);
        AddBed("Paris", Palette.Paris, 0xF2B27A, 0xFF5F7E, 0xFFD23F, 0xFFFFFF);
        AddBed("Bangkok", Palette.Bangkok, 0xC98A52, 0xFFC04A, 0xFF7FB4, 0xFFF3DC);
        AddBed("NewYork", Palette.NewYork, 0x8FA9E0, 0xFFD23F, 0xFF8A4A, 0xFFFFFF);
        AddBed("Candy", Palette.Candy, 0xB98AF0, 0xFFFFFF, 0xFF7FA8, 0x5FDCB8);
        // The last part of a wall's key is the look that TrackNodes.Wall appends to
        // "Models/Walls/", so a wall renamed here is no longer found there.
        AddHigh("Walls/Kiosk", Walls.Kiosk);
        AddHigh("Walls/Containers", Walls.Containers);
        AddHigh("Walls/Pillar", Walls.Pillar);
        AddHigh("Walls/Market", Walls.MarketTower);
        AddHigh("Walls/Crates", Walls.Crates);
        AddHigh("Walls/Scaffold", Walls.Scaffold);
        AddHigh("Walls/Steel", Walls.Steel);
        AddHigh("Walls/Cake", Walls.Cake);
        AddHigh("Walls/Rock", Walls.Rock);
        // TrackNodes.Wall puts this one in front of the blocks when the look is "Rock".
        Add("Walls/Closed", Walls.Closed);

        foreach (var (name, look) in TrainLook.All)
        {
            // Uses the same list from which TrainNodes.Train picks, so whatever length it settles
            // on has a model here. A train 70 long lies between 62 and 78; by ratio 78 is nearer,
            // so it asks for "... 78" and stretches that by 70 / 78, about .9.
            foreach (var length in TrainNodes.Lengths)
                AddHigh($"Trains/{name} {length}", sketch => Train.Draw(sketch, look, length));
            // One ramp for each look is enough, because TrainNodes.Ramp stretches it to the length
            // it needs.
            Add("Ramps/" + name, sketch => Ramp.Draw(sketch, look));
        }
        AddBus("Paris", 0x5B6BE8, 0xFFC83A);
        AddBus("Bangkok", 0x2A9D8F, 0xFFD27A);
        AddBus("NewYork", 0x3F8FD8, 0xFFF3DC);
        AddBus("Candy", 0x9672EA, 0xFFC9E0);
        AddHigh("Buses/Coming", Oncoming.Bus);
        AddCars("Paris", Car.Draw, 0xE8457A, 0x2FB7A6, 0x4C7BEA);
        // The lambda fixes the third argument, so that the method fits the two that AddCars passes
        // on.
        AddCars("Bangkok", (sketch, color) => TukTuk.Draw(sketch, color, Rgb(0xFFEBD8)), 0x2A9D8F, 0xF2994A, 0x6A5FDF);
        AddCars("NewYork", Cab.Draw, 0xFFC21F, 0xFFAE2B, 0x35B39A);
        AddCars("Candy", (sketch, color) => SweetCar.Draw(sketch, color, Rgb(0xC9F0FF)), 0xFF5C94, 0x2DBB9F, 0x8C62E6);

        Add("Crossing", Crossing.Draw);
        Add("Water edge", Waterside.Edge);
        Add("Cone", SmallThings.Cone);
        Add("Can", SmallThings.Can);
        Add("Bin", SmallThings.Bin);
        Add("Signals/Go", sketch => SmallThings.Signal(sketch, stop: false));
        Add("Signals/Stop", sketch => SmallThings.Signal(sketch, stop: true));
        Add("Signals/Lane", SmallThings.LaneSignal);

        Add("Pickups/Halo", PickupBox.Halo);
        Add("Magnet waves", Art.Magnet.Waves);
        // a soft disc of radius 1 for the ground below coins and runners
        Add("Shadow", sketch => sketch.Shadow.GroundDisc(Vector3.Zero, 1, Rgb(0x2A2560), 0.6f, 18));

        // these turn round, so nothing of them may be left out
        catalog.Add("Models/Foam", () => Sketch.Model(Waterside.Foam));
        catalog.Add("Models/Arrow", () => Sketch.Model(SwipeSign.Draw));
        catalog.Add("Models/Bird", () => Sketch.Model(Bird.Body));
        catalog.Add("Models/Bird wing", () => Sketch.Model(Bird.Wing));
        // Unlike the entries made through Add, the models in this group are given no Reach.
        catalog.Add("Models/Coin", () => Sketch.Model(Art.Coin.Draw, farFrom: 130));
        catalog.Add("Models/Magnet", () => Sketch.Model(Art.Magnet.Draw));
        catalog.Add("Models/Pickups/Violet", () => Sketch.Model(sketch => PickupBox.Draw(sketch, Rgb(0x7A4DF0))));
        catalog.Add("Models/Pickups/Teal", () => Sketch.Model(sketch => PickupBox.Draw(sketch, Rgb(0x2FB7A6))));

        void AddCars(string city, Action<Sketch, Vector3> draw, params uint[] colors)
        {
            // Index counts from 0 and the keys from 1, so three colours give "Cars/Paris 1" to
            // "Cars/Paris 3".
            foreach (var (i, color) in colors.Index())
                Add($"Cars/{city} {i + 1}", sketch => draw(sketch, Rgb(color)));
            // Takes the drawing method itself and no colour from the list, so there is one coming
            // car for each city, however many colours it has.
            Add($"Cars/{city} coming", sketch => Oncoming.Car(sketch, draw));
        }

        void AddBus(string city, uint color, uint trim) =>
            AddHigh("Buses/" + city, sketch => Bus.Draw(sketch, Rgb(color), Rgb(trim)));

        // The first colour is the box and the rest are flowers; they are turned into vectors only
        // when the bed is drawn.
        void AddBed(string city, Palette palette, uint box, params uint[] flowers) =>
            Add("Flower beds/" + city, sketch => FlowerBed.Draw(sketch, palette, Rgb(box), [.. flowers.Select(Rgb)]));

        // who changes lanes behind it would be hidden
        void AddHigh(string name, Action<Sketch> draw) => catalog.Add(
            "Models/" + name, () => new([.. Sketch.Model(draw, Reach).Parts.Select(static part => part with { StepsAside = true })]));

        void Add(string name, Action<Sketch> draw) => catalog.Add("Models/" + name, () => Sketch.Model(draw, Reach));
    }
}
