using Art;

namespace Laneway;

/// <summary>Models of the places where runs lead: floors, houses and what stands behind them.</summary>
static class CityModels
{
    // the eye of a run stays over the tracks
    const float Reach = 24;

    public static void AddTo(Catalog catalog)
    {
        Add("Paris/Floor", sketch => Street.Floor(sketch, Palette.Paris));
        AddBlocks("Paris/Left", StreetNodes.Houses, (sketch, seed) => Street.Houses(sketch, Palette.Paris, -1, seed));
        AddBlocks("Paris/Right", StreetNodes.Houses, (sketch, seed) => Street.Houses(sketch, Palette.Paris, 1, seed));
        Add("Bangkok/Floor", sketch => Riverside.Floor(sketch, Palette.Bangkok));
        AddBlocks("Bangkok/Left", StreetNodes.Houses, (sketch, seed) => Riverside.Houses(sketch, Palette.Bangkok, -1, seed));
        AddBlocks("Bangkok/Right", StreetNodes.Houses, (sketch, seed) => Riverside.Houses(sketch, Palette.Bangkok, 1, seed));
        AddBlocks("Mine/Cave", StreetNodes.Caves, Cave.Draw);

        Add("Bangkok/Bridge", sketch => Bridge.Draw(sketch, Palette.Bangkok));
        Add("Mine/Cart", MineCart.Draw);
        Add("Menu/Station", Station.Draw);
        catalog.Add("Models/Paris/Horizon", Horizons.Paris);
        catalog.Add("Models/Bangkok/Horizon", Horizons.Bangkok);
        catalog.Add("Models/Mine/Horizon", Horizons.Mine);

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
