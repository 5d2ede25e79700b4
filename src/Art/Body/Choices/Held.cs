namespace Art;

/// <summary>A thing in the right hand.</summary>
public enum Held
{
    None,
    Paddle,
    Microphone,
    Wand,
    Bouquet,
}
