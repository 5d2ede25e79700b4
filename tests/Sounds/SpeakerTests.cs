/*
 * Plays sounds in a simulated world without a sound device. The first test follows a Speaker's
 * position as the world runs, the second forgets a Sound while it is being recorded, and the third
 * lets a Mixer follow the world and looks at the numbers it fills in.
 */
using Engine.Desktop;

namespace Tests;

public sealed class SpeakerTests
{
    /// <summary>
    /// One second of sound with two values, left and right, for each moment. 10 000 of 32 768 is a
    /// level of about .305.
    /// </summary>
    static readonly Sound second = new(static () => [.. Enumerable.Repeat((short)10_000, 2 * Sound.Rate)]);

    [Fact]
    public void KeepsItsTimeWithoutADevice()
    {
        using var world = new World();
        var speaker = new Speaker { Sound = second, Pitch = 2 };
        var node = world.Add(new Node("Horn") { speaker });
        speaker.Play();
        world.Run(.4f);
        // .4 s at double pitch is .8 s of the sound.
        Assert.Equal((true, .8), (speaker.IsPlaying, Math.Round(speaker.Position, 3)));
        speaker.Pause();
        world.Run(1);
        speaker.Play();
        // The pause kept .8; another .4 leads past the end at 1, so the speaker stops and goes
        // back to 0.
        world.Run(.2f);
        Assert.Equal((false, 0), (speaker.IsPlaying, speaker.Position));

        speaker.Loop = true;
        speaker.Play();
        // .6 s at double pitch is 1.2, which a loop turns into .2.
        world.Run(.6f);
        Assert.Equal(.2, speaker.Position, 3);
        node.Active = false;
        Assert.False(speaker.IsPlaying);
    }

    [Fact]
    public async Task ASongThatIsStillRecordedIsForgottenAtOnce()
    {
        using var end = new ManualResetEventSlim();
        var begun = new TaskCompletionSource();
        var song = new Sound(() =>
        {
            begun.SetResult();
            end.Wait();
            return [1, 1];
        });
        var recording = song.Prepare();
        // Waits until the recording is really under way and stuck at end.Wait, so that Forget
        // meets it in the middle.
        await begun.Task;
        // a thread of its own: those of the pool can be busy with other tests for long
        var forgetting = new Thread(song.Forget);
        forgetting.Start();
        Assert.True(forgetting.Join(TimeSpan.FromMinutes(1)));
        // Forget had to return while the recording was held. Only now may it finish, or the await
        // below would never end.
        end.Set();
        await recording;
        Assert.False(song.Ready);
    }

    [Fact]
    public void TheMixFollowsTheSpeakersWithoutAClick()
    {
        using var world = new World();
        world.Add(new Node("Eye") { new Camera() });
        var flat = new Speaker { Sound = second, Volume = .5f };
        var placed = new Speaker { Sound = second, Blend = 1 };
        world.Add(new Node("Flat") { flat });
        world.Add(new Node("Placed", at: new(100, 0, 0)) { placed });
        _ = second.Samples;
        var mixer = new Mixer();

        flat.Play();
        // Half of .305 is .153, the same on both sides for a sound without a place.
        Assert.Equal((.153f, .153f), Hear());
        mixer.Resting = true;
        Assert.Equal((0, 0), Hear());
        mixer.Resting = false;
        Assert.Equal((.153f, .153f), Hear());
        flat.Stop();
        Assert.Equal((0, 0), Hear());

        placed.Play();
        // At 100 to the right it is heard on the right alone and at half its level. At 250 it is
        // silent, but the stretch right after the move still fades, so the second one is judged.
        Assert.Equal((0, .153f), Hear());
        placed.Node.Position = new(250, 0, 0);
        Hear();
        Assert.Equal((0, 0), Hear());

        // what the last pair of a stretch of 10 ms is like
        (float Left, float Right) Hear()
        {
            var mix = new float[882];
            mixer.Follow(world);
            mixer.Fill(mix);
            // Left and right alternate, so the neighbour on the same side is two places back. A
            // jump between the two would be heard as a click.
            for (var i = 2; i < mix.Length; i++)
                Assert.True(Math.Abs(mix[i] - mix[i - 2]) < .01f);
            return (MathF.Round(mix[^2], 3), MathF.Round(mix[^1], 3));
        }
    }
}
