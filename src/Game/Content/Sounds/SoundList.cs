using Art.Sounds;

namespace Laneway;

/// <summary>All effects and songs by name.</summary>
public static class SoundList
{
    const double LongLoop = 4;

    public static void AddTo(Catalog catalog)
    {
        // long ones are recorded when they are first heard
        foreach (var effect in Effects.All)
            catalog.Add(
                effect.Name,
                () => new Sound(() => effect.Record().Samples(), effect.Loop > 0 ? (float)effect.Loop : null) { Loops = effect.Loop > 0 },
                effect.Loop > LongLoop ? "air" : "effect");
        foreach (var song in Songs.All)
            catalog.Add(song.Name, () => new Sound(() => Studio.Record(song).Samples(), (float)(song.Bars * song.BarSeconds))
            {
                Loops = true,
                Verses = song.Starts,
            });
    }
}
