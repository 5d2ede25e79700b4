using Art;

namespace Laneway;

/// <summary>Models of the places where runs lead: floors, houses and what stands behind them.</summary>
static class CityModels
{
    // the eye of a run stays over the tracks
    const float Reach = 24;

    public static void AddTo(Catalog catalog)
    {
        foreach (var name in new[] { "Paris", "Paris/Yard", "Paris/Boulevard", "Paris/Arcades" })
            AddStretch(name, Palette.Paris, Street.Floor, Street.Houses);
        foreach (var name in new[] { "Bangkok", "Bangkok/Quay", "Bangkok/Water" })
            AddStretch(name, Palette.Bangkok, Riverside.Floor, Riverside.Houses);
        foreach (var name in new[] { "NewYork", "NewYork/Elevated" })
            AddStretch(name, Palette.NewYork, Street.Floor, Street.Houses);
        foreach (var name in new[] { "Candy", "Candy/Railway" })
            AddStretch(name, Palette.Candy, Street.Floor, Street.Houses);
        AddBlocks("Mine/Cave", StreetNodes.Caves, Cave.Draw);

        Add("Bangkok/Bridge", sketch => Bridge.Draw(sketch, Palette.Bangkok));
        Add("Mine/Cart", MineCart.Draw);
        Add("Menu/Station", Station.Draw);
        catalog.Add("Models/Paris/Horizon", Horizons.Paris);
        catalog.Add("Models/Bangkok/Horizon", Horizons.Bangkok);
        catalog.Add("Models/NewYork/Horizon", Horizons.Paris);
        catalog.Add("Models/Candy/Horizon", Horizons.Paris);
        catalog.Add("Models/Mine/Horizon", Horizons.Mine);

        void AddStretch(string name, Palette palette, Action<Sketch, Palette> floor, Action<Sketch, Palette, int, int> houses)
        {
            Add(name + "/Floor", sketch => floor(sketch, palette));
            AddBlocks(name + "/Left", StreetNodes.Houses, (sketch, seed) => houses(sketch, palette, -1, seed));
            AddBlocks(name + "/Right", StreetNodes.Houses, (sketch, seed) => houses(sketch, palette, 1, seed));
        }

        void AddBlocks(string name, int count, Action<Sketch, int> draw)
        {
            for (var i = 1; i <= count; i++)
            {
                var seed = i;
                Add($"{name} {i}", sketch => draw(sketch, seed));
            }
        }

        void Add(string name, Action<Sketch> draw) => catalog.Add("Models/" + name, () => Sketch.Model(draw, Reach));
    }
}
