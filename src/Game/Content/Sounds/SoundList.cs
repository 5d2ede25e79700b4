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
            catalog.Add(song.Name, () => new Sound(() => Record(song), (float)(song.Bars * song.BarSeconds))
            {
                Loops = true,
                Verses = song.Starts,
            });
    }

    /// <summary>The tapes of a song fill 100 MB. A run leaves so little behind that they would lie around for many minutes.</summary>
    static short[] Record(Song song)
    {
        var samples = Studio.Record(song).Samples();
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
        return samples;
    }
}
