namespace Laneway;

/// <summary>A sound of the scene that is switched on and off.</summary>
public interface SoundLoop
{
    void Play();

    void Stop();
}
