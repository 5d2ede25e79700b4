namespace Engine;

/// <summary>The order in which the stage is drawn. Shadows, pale trails and glows hide nothing.</summary>
public enum Pass
{
    Backdrop,
    Solid,
    Shadow,
    Character,
    Pale,
    Glow,
}
