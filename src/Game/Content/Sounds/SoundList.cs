using Art.Sounds;

namespace Laneway;

/// <summary>All effects and songs by name. A song has one recording for each verse it may begin with: "City_paris_bg", "City_paris_bg/1", ...</summary>
public static class SoundList
{
    public static void AddTo(Catalog catalog)
    {
        foreach (var effect in Effects.All)
            catalog.Add(effect.Name, () => new Sound(() => effect.Record().Samples()) { Loops = effect.Loop > 0 }, "effect");
        foreach (var song in Songs.All)
            for (var verse = 0; verse < song.Verses.Length; verse++)
                Add(catalog, song, verse);
    }

    static void Add(Catalog catalog, Song song, int verse) =>
        catalog.Add(
            verse == 0 ? song.Name : $"{song.Name}/{verse}",
            () => new Sound(() => Studio.Record(song, verse).Samples(), (float)(song.Bars * song.BarSeconds)) { Loops = true },
            "song");
}
