/*
 * Checks how AudioPlayer lets songs and effects follow, drown and replace each other. A test puts
 * a new player into its own world, asks for sounds from the shared catalog, lets the world run and
 * then reads the speakers. Requests between two runs of the world fall into the same frame, and
 * the lengths of the runs are chosen to land within or just behind the fades.
 */
namespace Tests;

public sealed class AudioPlayerTests
{
    static readonly Catalog catalog = MakeCatalog();

    static Catalog MakeCatalog()
    {
        var catalog = new Catalog();
        // As many samples as there are in a second, so a ping lasts one second; the waits below
        // rely on it.
        catalog.Add("ping", () => new Sound(() => new short[Sound.Rate]), "effect");
        catalog.Add("menu", () => new Sound(() => [], 60) { Loops = true }, "song");
        // The songs need no samples, as only place and volume are read. This one has three verses,
        // which a repeated request steps through.
        catalog.Add("city", () => new Sound(() => [], 60) { Loops = true, Verses = [0, 20, 40] }, "song");
        return catalog;
    }

    static AudioPlayer Start(World world)
    {
        var player = new AudioPlayer();
        world.Add(new Node("AudioPlayer") { player });
        return player;
    }

    [Fact]
    public void MusicChangesWithFadesAndComesBackAfterAnEffect()
    {
        using var world = new World(catalog);
        var player = Start(world);
        player.PlayMusic("menu");
        world.Run(.1f);
        Speaker menu = player.GetAudioSource("menu")!;
        Speaker city = player.GetAudioSource("city")!;
        Assert.Equal((true, 1), (menu.IsPlaying, menu.Volume));

        player.PlayMusic("city", .5f, .5f, .5f);
        world.Run(.3f);
        // After .3 of a fade of .5 seconds the old song has to be somewhere in between, neither
        // untouched nor gone.
        Assert.InRange(menu.Volume, .1f, .9f);
        world.Run(2);
        Assert.Equal((false, true, 1), (menu.IsPlaying, city.IsPlaying, city.Volume));

        player.PlaySound("ping", .5f, .5f, .5f);
        // The three halves add up to 1.5 seconds: at .7 the song is silent, and at 1.7 it is back.
        world.Run(.7f);
        Assert.Equal(0, city.Volume);
        world.Run(1);
        Assert.Equal(1, city.Volume);
    }

    /// <summary>A run begins with a fanfare and, in the same frame, with the song of its city.</summary>
    [Fact]
    public void ASongThatBeginsUnderAnEffectMakesRoomForItToo()
    {
        using var world = new World(catalog);
        var player = Start(world);
        player.PlayMusic("menu");
        world.Run(.1f);
        player.PlaySound("ping", .5f, 1, 1);
        player.PlayMusic("city");
        var city = player.GetAudioSource("city")!;
        world.Run(.6f);
        // The song runs on unheard instead of waiting for the effect to end.
        Assert.Equal((true, 0), (city.IsPlaying, city.Volume));
        // With .5, 1 and 1 the silence lasts from .5 to 1.5 and the return until 2.5. The song is
        // looked at after .6, 1.4 and 2.6 seconds, just inside or behind these bounds.
        world.Run(.8f);
        Assert.Equal(0, city.Volume);
        world.Run(1.2f);
        Assert.Equal(1, city.Volume);
    }

    /// <summary>Every stretch of a city asks for its song, long before that is over.</summary>
    [Fact]
    public void ASongThatIsAskedForAgainGoesOnWithItsNextVerse()
    {
        using var world = new World(catalog);
        var player = Start(world);
        player.PlayMusic("city");
        // After the last verse comes the first again.
        foreach (var verse in new[] { 20, 40, 0, 20 })
        {
            world.Run(5);
            player.PlayMusic("city", .5f, .5f, .5f);
            world.Run(2);
            // Without a leap the song would be at about 7 seconds after the first round; it has to
            // be between 20 and 22.
            Assert.InRange(player.GetAudioSource("city")!.Position, verse, verse + 2);
        }
    }

    /// <summary>Somebody starts a run and leaves at once, or crashes into the end of a song.</summary>
    [Theory]
    [InlineData("menu", .3f)]
    [InlineData("menu", .7f)]
    [InlineData("menu", 1.7f)]
    [InlineData("city", .3f)]
    public void InTheMiddleOfAFadeTheLastWishCounts(string wish, float after)
    {
        using var world = new World(catalog);
        var player = Start(world);
        player.PlayMusic("menu");
        world.Run(.1f);
        // Both fades are tried in one world, so whatever the first leaves behind would disturb the
        // second.
        foreach (var fade in (Action[])[() => player.PlayMusic("city", .5f, .5f, .5f), () => player.PlaySound("ping", .5f, .5f, .5f)])
        {
            fade();
            // The fade takes 1.5 seconds in all, so .3 cuts into its beginning, .7 into its
            // middle, and 1.7 comes just after it.
            world.Run(after);
            player.PlayMusic(wish, 1);
            world.Run(3);
            // Only loops are counted, which leaves out a ping that still sounds. Exactly one may
            // be left, so the other song must have stopped and not merely become quiet.
            var playing = player.Node.AllBelow<Speaker>().Where(speaker => speaker is { IsPlaying: true, Loop: true });
            Assert.Equal((wish, 1), Assert.Single(playing.Select(static speaker => (speaker.Node.Name, speaker.Volume))));
        }
    }

    [Fact]
    public void SilencedMusicStaysSoWithEachNextSongAndIsBackWhenItIsSwitchedOn()
    {
        using var world = new World(catalog);
        var player = Start(world);
        AudioPlayer.MusicVolume = 0;
        // Each entry names the song that has to be on afterwards. The last one plays an effect,
        // whose end must not bring the silenced song back.
        foreach (var (song, play) in ((string, Action)[])[
            ("menu", () => player.PlayMusic("menu", .5f)),
            ("city", () => player.PlayMusic("city")),
            ("menu", () => player.PlayMusic("menu", .5f, .5f, .5f)),
            ("menu", () => player.PlaySound("ping", .5f, .5f, .5f)),
        ])
        {
            play();
            // Twenty looks cover two seconds, longer than the longest fade here, so a song that is
            // heard only in passing is noticed too.
            for (var i = 0; i < 20; i++)
            {
                world.Run(.1f);
                Assert.DoesNotContain(player.Node.AllBelow<Speaker>(), static speaker => speaker is { IsMusic: true, Loudness: > 0 });
            }
            // Silenced does not mean stopped, or there would be nothing to hear when the music is
            // switched on.
            Assert.True(player.IsPlaying(song));
        }
        AudioPlayer.MusicVolume = 1;
        world.Run(.1f);
        Assert.Equal(1, player.GetAudioSource("menu")!.Volume);
    }

    /// <summary>Whoever switches the sound in the pause finds it so when the run goes on, whatever was humming.</summary>
    [Fact]
    public void WhatSoundsAlreadyFollowsTheSwitch()
    {
        using var world = new World(catalog);
        var player = Start(world);
        // This speaker does not belong to the player, yet it has to follow the switch. Its own
        // volume of .5 halves what is heard.
        var elsewhere = new Speaker { Sound = catalog.Sound("ping"), Loop = true, Volume = .5f };
        world.Add(new Node("River") { elsewhere });
        elsewhere.Play();
        player.Loop("ping");
        player.PlayMusic("menu");
        player.PlayLoop("ping", true);
        world.Run(.1f);
        foreach (var volume in new[] { 1f, 0, 1 })
        {
            player.PauseLoops(true);
            AudioPlayer.EffectVolume = volume;
            world.Run(.1f);
            player.PauseLoops(false);
            world.Run(.1f);
            var heard = new[] { player.GetAudioSource("ping")!, elsewhere, player.GetAudioSource("menu")! };
            Assert.All(heard, static speaker => Assert.True(speaker.IsPlaying));
            // At 0 this expects 0, 0 and 1: effects fall silent while they play on, and the music
            // keeps its own volume.
            Assert.Equal([volume, volume / 2, 1], heard.Select(static speaker => speaker.Loudness));
        }
    }

    [Fact]
    public void CoinsSoundTogetherButNotWithoutEnd()
    {
        using var world = new World(catalog);
        var player = Start(world);
        var before = player.Node.AllBelow<Speaker>().Count();
        for (var i = 0; i < 25; i++)
            player.PlaySound("ping", new Vector3(i, 0, 0));
        int Playing() => player.Node.AllBelow<Speaker>().Count(speaker => speaker.IsPlaying);
        // No speaker exists before the first sound, and of 25 sounds in one frame 20 are playing.
        Assert.Equal((0, 20), (before, Playing()));
        world.Run(1.1f);
        Assert.Equal(0, Playing());
        player.PlaySoundASRDelay("ping", .5f, 2, Vector3.Zero);
        // The delay is .5 seconds: nothing at .4, one sound at .6.
        world.Run(.4f);
        Assert.Equal(0, Playing());
        world.Run(.2f);
        Assert.Equal(1, Playing());
        player.GetAudioSourceRecycle("ping")!.Stop();
        AudioPlayer.EffectVolume = 0;
        // Unlike a loop, a single effect is not even started while effects are off. A name the
        // catalog lacks is passed over without an exception.
        player.PlaySound("ping", Vector3.Zero);
        player.PlaySound("nobody");
        Assert.Equal(0, Playing());
    }
}
