/*
 * Checks how SoundManager shares out its speakers and how background music gives way to a loop.
 * Each test builds its own world over one catalog of made-up sounds and moves time on with
 * world.Run.
 */
namespace Tests;

public sealed class SoundManagerTests
{
    static readonly Catalog catalog = MakeCatalog();

    static Catalog MakeCatalog()
    {
        var catalog = new Catalog();
        foreach (var name in (string[])["ping", "pong", "roar"])
            catalog.Add(name, () => new Sound(() => new short[2 * Sound.Rate]));
        foreach (var name in (string[])["run", "menu"])
            catalog.Add(name, () => new Sound(() => [], 60));
        return catalog;
    }

    [Fact]
    public void SpeakersTakeTurns()
    {
        using var world = new World(catalog);
        var sounds = new SoundManager();
        world.Add(new("Sounds") { sounds });
        Speaker Play(string name) => sounds.PlayAudioClip(new(name))!;

        // Five calls return speakers that are all still busy, so the sixth gets the first one
        // back, cutting its ping short.
        var first = Play("ping");
        Assert.NotSame(first, Play("ping"));
        Play("pong");
        Play("pong");
        Play("pong");
        Assert.Same(first, Play("pong")); // all were busy
        Assert.Null(sounds.PlayAudioClip(new("nobody")));
        world.Run(1.5f);
        Assert.Equal("ping", Play("ping").Node.Name);
        Assert.InRange(first.Volume, .5f, .7f);
    }

    [Fact]
    public void MusicMakesRoomForAJingleAndChangesItsSongInThePause()
    {
        using var world = new World(catalog);
        var music = new IngameLoop { bgclip = "run" };
        var flypack = new FlybackLoop { clip = "roar" };
        var sounds = new SoundManager();
        world.Add(new("Sounds") { sounds, new Node("Music") { music }, new Node("Flypack") { flypack } });
        var speaker = music.Node.Get<Speaker>()!;

        // Stopping a loop that was never started must do no harm.
        flypack.Stop(); // never began
        sounds.SetLoopState(LoopType.flypack);
        sounds.BackgroundSoundChange(stop: false);
        world.Run(.2f);
        // The new song has to wait: "run" is still on the speaker here, silent a second later, and
        // "menu" plays at .15 after six more. Only stop: true brings back the full .3.
        music.ChangeAudioClip("menu");
        Assert.Equal(catalog.Sound("run"), speaker.Sound);
        world.Run(1);
        Assert.Equal(0, speaker.Volume);
        world.Run(6);
        Assert.Equal((catalog.Sound("menu"), .15f), (speaker.Sound, speaker.Volume));
        sounds.BackgroundSoundChange(stop: true);
        world.Run(4);
        Assert.Equal(.3f, speaker.Volume);
    }
}
