namespace Art.Sounds;

/// <summary>The wave from which a voice is made.</summary>
public enum Shape
{
    Sine,
    Triangle,
    Saw,
    Square,
    Noise,
    String,
}
