using Art.Sounds;
using Sounds;

namespace Tests;

public sealed class SoundTests
{
    /// <summary>A click, an offset or a wrong level is heard at once, but seen in no recipe.</summary>
    [Fact]
    public void EveryEffectIsCleanAndAsLoudAsItsTableSays() =>
        Assert.Empty(
            Effects.All.AsParallel().AsOrdered().SelectMany(effect =>
                new Report(effect.Name, effect.Record(), 0, effect.Loudness, Effect.Moment).Faults()
                    .Select(fault => $"{effect.Name}: {fault}")));

    [Fact]
    public void EverySongKeepsToItsKeyAndFitsTheEffects() =>
        Assert.Empty(Songs.All.SelectMany(song => Theory.Faults(song).Distinct().Select(fault => $"{song.Name}: {fault}")));

    [Fact]
    public void ASongRunsOnFromItsEndIntoItsBeginning()
    {
        var song = Songs.All[1];
        Assert.Empty(new Report(song.Name, Studio.Record(song), 0, Song.Loudness, 0).Faults());
    }
}
