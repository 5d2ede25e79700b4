namespace Laneway;

/// <summary>The burner of the flypack; while it roars the music keeps to half its loudness.</summary>
public sealed class FlybackLoop : Jingle
{
    bool halved;

    public FlybackLoop()
    {
        volume = .4f;
        pauseTime = 2;
        fadeUpTime = 3;
        Source.Loop = true;
        Source.Blend = 0;
    }

    public override void Play()
    {
        if (!halved && IngameLoop.Found is { } music)
        {
            music.ingameMusicVolume /= 2;
            halved = true;
        }
        base.Play();
    }

    public override void Stop()
    {
        base.Stop();
        if (!halved || IngameLoop.Found is not { } music)
            return;
        music.ingameMusicVolume *= 2;
        halved = false;
        music.FadeUp(fadeUpTime);
    }
}
