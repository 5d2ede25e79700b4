/*
 * Registers the scenery of each city with the catalog, as functions that draw a model when they
 * are called. AddStretch gives a stretch one floor and a numbered series of house models, and the
 * local Add serves the single pieces. The counts come from StreetNodes, so the numbers in the
 * names follow it. Roofs makes the part behind the houses, which stretches of the same city share.
 */
using Art;

namespace Laneway;

/// <summary>Models of the places where runs lead: floors, houses and what stands behind them.</summary>
static class CityModels
{
    // the eye of a run stays over the tracks
    const float Reach = 24;

    // lower ones see the first houses of a street only
    const float AboveHouses = 34;

    public static void AddTo(Catalog catalog)
    {
        // Nothing is drawn yet: the mesh is made when the first house model asks for its Value,
        // and that one part then goes into the house models of each stretch that is given it.
        var paris = Roofs(Palette.Paris, 98);
        var bangkok = Roofs(Palette.Bangkok, 121);
        AddStretch("Paris", Palette.Paris, Street.Floor, Street.Houses, paris);
        AddStretch("Paris/Yard", TrainYard.Colors, TrainYard.Floor, TrainYard.Houses);
        AddStretch("Paris/Boulevard", Boulevard.Colors, Boulevard.Floor, Boulevard.Houses, paris);
        AddStretch("Paris/Arcades", Arcades.Colors, Arcades.Floor, Arcades.Houses, paris);
        AddStretch("Bangkok", MarketLanes.Colors, MarketLanes.Floor, MarketLanes.Houses, bangkok);
        AddStretch("Bangkok/Quay", Palette.Bangkok, Riverside.Floor, Riverside.Houses, bangkok);
        AddStretch("Bangkok/Water", Palette.Bangkok, Canal.Flood, Riverside.Houses, bangkok);
        AddStretch("NewYork", Palette.NewYork, Avenue.Floor, Avenue.Houses);
        AddStretch("NewYork/Elevated", Palette.NewYork, Elevated.Floor, Elevated.Houses);
        AddStretch("Candy", Palette.Candy, SugarHills.Floor, SugarHills.Houses);
        AddStretch("Candy/Railway", ToyRailway.Colors, ToyRailway.Floor, ToyRailway.Houses);
        // The drawing functions run after the loop has moved on, so they capture seed and
        // neighbour, which are new in each round. Capturing i itself would leave them all with its
        // final value.
        for (var i = 1; i <= StreetNodes.Caves; i++)
        {
            // they take turns
            var seed = i;
            // The next cave, with the last one leading back to the first: if there were 4 caves, 1
            // would get 2, and 4 would get 4 % 4 + 1 = 1.
            var neighbour = i % StreetNodes.Caves + 1;
            Add($"Mine/Cave {i}", sketch => Cave.Draw(sketch, seed, neighbour));
            Add($"Mine/Cave up {i}", sketch => Cave.Draw(sketch, seed, neighbour, MinePieces.Up));
            Add($"Mine/Cave down {i}", sketch => Cave.Draw(sketch, seed, neighbour, MinePieces.Down));
        }

        Add("Bangkok/Bridge", sketch => Bridge.Draw(sketch, Palette.Bangkok));
        Add("Mine/Cart", MineCart.Draw);
        Add("Mine/Springboard", MineThings.Springboard);
        Add("Mine/Barrels", MineThings.Barrels);
        Add("Mine/Rocks", MineThings.Rocks);
        Add("Menu/Station", Station.Draw);
        // the camera only flies over it
        catalog.Add("Models/Menu/Street 1", static () => Sketch.Model(static sketch => Station.Beside(sketch, 40, 80), Reach, farFrom: -1));
        Add("Menu/Street 2", static sketch => Station.Beside(sketch, 0, 62));
        // These builders make their models themselves and are registered as they are, so Reach is
        // not applied to them here.
        catalog.Add("Models/Paris/Horizon", Horizons.Paris);
        catalog.Add("Models/Bangkok/Horizon", Horizons.Bangkok);
        catalog.Add("Models/NewYork/Horizon", Horizons.NewYork);
        catalog.Add("Models/Candy/Horizon", Horizons.Candy);
        catalog.Add("Models/Mine/Horizon", Horizons.Mine);
        catalog.Add("Models/Paris/Clouds", Skies.ParisClouds);
        catalog.Add("Models/Bangkok/Clouds", Skies.BangkokClouds);
        catalog.Add("Models/NewYork/Clouds", Skies.NewYorkClouds);
        catalog.Add("Models/Candy/Clouds", Skies.CandyClouds);
        catalog.Add("Models/Paris/Balloons", Skies.ParisBalloons);
        catalog.Add("Models/NewYork/Balloons", Skies.NewYorkBalloons);
        catalog.Add("Models/Candy/Balloons", Skies.CandyBalloons);

        void AddStretch(
            string name, Palette palette, Action<Sketch, Palette> floor, Action<Sketch, Palette, int, int> houses,
            Lazy<ModelPart>? behind = null)
        {
            Add(name + "/Floor", sketch => floor(sketch, palette));
            for (var i = 1; i <= StreetNodes.Houses; i++)
            {
                var seed = i;
                catalog.Add($"Models/{name}/Houses {i}", () =>
                {
                    var street = Sketch.Model(sketch => Both(sketch, seed), Reach, split: true);
                    // The street's own parts are kept and the shared roofs appended in a new
                    // model; a stretch without roofs returns its street unchanged.
                    return behind is null ? street : new([.. street.Parts, behind.Value]);
                });
            }

            void Both(Sketch sketch, int seed)
            {
                // The two sides count in opposite directions, so that they seldom show the same
                // houses. With 5 house models, number 2 draws seed 2 on side -1 and seed 5 + 1 - 2
                // = 4 on side 1. Both seeds stay between 1 and Houses.
                houses(sketch, palette, -1, seed);
                houses(sketch, palette, 1, StreetNodes.Houses + 1 - seed);
            }
        }

        void Add(string name, Action<Sketch> draw) => catalog.Add("Models/" + name, () => Sketch.Model(draw, Reach));
    }

    /// <summary>What stands behind the first houses of all streets of a city.</summary>
    static Lazy<ModelPart> Roofs(Palette palette, float from) =>
        new(() =>
        {
            // Both sides go into one mesh, so the whole city's roofs are a single part.
            var mesh = new MeshBuilder();
            foreach (var side in (int[])[-1, 1])
                Outskirts.Roofs(mesh, palette, side, from);
            // The same Reach as for the streets decides what is dropped, so a camera that leaves
            // that range needs a new value there. SeenFrom holds the part back for eyes below
            // AboveHouses.
            return new(Pass.Solid, mesh.DropUnseen(Reach).ToMesh()) { Hollow = Outskirts.Ground, SeenFrom = AboveHouses };
        });
}
