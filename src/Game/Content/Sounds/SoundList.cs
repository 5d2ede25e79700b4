using Art.Sounds;

namespace Laneway;

/// <summary>All effects and songs by name.</summary>
public static class SoundList
{
    public static void AddTo(Catalog catalog)
    {
        foreach (var effect in Effects.All)
            catalog.Add(effect.Name, () => new Sound(() => effect.Record().Samples()) { Loops = effect.Loop > 0 }, "effect");
        foreach (var song in Songs.All)
            catalog.Add(song.Name, () => new Sound(() => Studio.Record(song).Samples(), (float)(song.Bars * song.BarSeconds))
            {
                Loops = true,
                Verses = song.Starts,
            });
    }
}
