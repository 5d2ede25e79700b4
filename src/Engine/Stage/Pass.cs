namespace Engine;

/// <summary>The order in which the stage is drawn. Shadows, pale trails and glows hide nothing.</summary>
public enum Pass
{
    Solid,
    Backdrop,
    Shadow,
    Character,
    Pale,
    Glow,
}
