namespace Art;

/// <summary>Carried on the back: the part that the player sees most.</summary>
public enum Back
{
    None,
    Satchel,
    Pack,
    Cape,
    Feathers,
    Butterfly,
    BatWings,
    Dome,
    Ball,
    Fan,
    Tanks,
    Obi,
    Guitar,
    Broom,
    Staff,
    Blade,
    Roll,
    Disc,
    Float,
    Surfboard,
}
