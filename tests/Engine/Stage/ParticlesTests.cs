/*
 * Runs Particles in a small world and counts or locates what flies. Play puts one emitter on a
 * node at the origin and hands over the world, which the calling test disposes. With Auto on the
 * emitter starts by itself, otherwise it waits for Play or Emit.
 */
namespace Tests;

public sealed class ParticlesTests
{
    static (World World, Particles Particles) Play(Emitter emitter, bool auto = true)
    {
        var world = new World();
        var particles = new Particles(emitter) { Auto = auto };
        world.Add(new Node("Source") { particles });
        return (world, particles);
    }

    [Fact]
    public void ABurstFliesFallsAndEnds()
    {
        var (world, particles) = Play(new() { Burst = 10, Duration = .1f, Life = 1, Speed = 10, Gravity = new(0, -20, 0) });
        using var _ = world;
        world.Run(.5f);
        Assert.Equal(10, particles.Flying.Length);
        // 10 * .5 - .5 * 20 * .5 * .5 = 2.5; the tolerance takes up the error of moving in steps.
        Assert.Equal(2.5f, particles.Flying[0].Position.Y, .1f);
        Assert.True(particles.IsPlaying);
        world.Run(.6f);
        Assert.False(particles.IsPlaying);
    }

    [Fact]
    public void PlayAndStopReachAllBelow()
    {
        var (world, particles) = Play(new() { Rate = 60, Loop = true, Life = 10 }, auto: false);
        using var _ = world;
        var below = new Particles(new() { Rate = 60, Loop = true, Life = 10 }) { Auto = false };
        particles.Node.Add(new Node { below });
        world.Run(1);
        Assert.Equal(0, below.Flying.Length);
        particles.Play();
        world.Run(1);
        // 1d is a tolerance of one particle; a plain 1 would be read as a number of decimals.
        Assert.Equal(60, below.Flying.Length, 1d);
        // Stop ends the sending alone: with a life of 10, what is out flies on until Clear.
        particles.Stop();
        world.Run(1);
        Assert.Equal(60, below.Flying.Length, 1d);
        particles.Clear();
        Assert.False(below.IsPlaying);
    }

    [Fact]
    public void ACopyBeginsWithoutWhatFliesFromTheOriginal()
    {
        var (world, particles) = Play(new() { Burst = 5, Life = 10 });
        using var _ = world;
        // Switched off before copying, so that the copy holds just the one it is told to emit.
        particles.Auto = false;
        var copy = particles.Node.Copy().Get<Particles>()!;
        copy.Emit(1);
        world.Step();
        Assert.Equal((5, 1), (particles.Flying.Length, copy.Flying.Length));
    }

    [Fact]
    public void InTheInterfaceTheyFlyOnWhileTheGameStands()
    {
        var (world, stage) = Play(new() { Rate = 60, Loop = true, Life = 10 });
        using var _ = world;
        var among = new Particles(new() { Rate = 60, Loop = true, Life = 10 });
        world.Add(new Node { new Canvas(), new Node { among } });
        // A scale of 0 holds the emitter on the stage at none, while the one below a canvas goes
        // on in real time and sends about 60.
        world.Clock.Claim(this, 0);
        world.Run(1);
        Assert.Equal((0, true), (stage.Flying.Length, among.Flying.Length > 55));
    }

    [Theory]
    [InlineData(false, 0)]
    [InlineData(true, 1)]
    public void TheyStayBehindTheirObjectOrFollowIt(bool follows, int seen)
    {
        var (world, particles) = Play(new() { Burst = 1, Life = 10, Follows = follows });
        using var _ = world;
        world.Add(new("Eye", new(0, 0, 129_950)) { new Camera() });
        // The burst is out before the source moves. Unless it follows, its particle stays near the
        // origin, far behind the eye, which looks at the new place from 50 before it.
        particles.Node.Position = new(0, 0, 130_000);
        world.Run(.1f);
        var list = new DrawList();
        list.Gather(world.FindObject<Camera>()!);
        Assert.Equal(seen, list[Pass.Pale].Sum(batch => batch.Copies.Length));
    }
}
