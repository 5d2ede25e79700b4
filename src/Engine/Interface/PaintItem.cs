namespace Engine;

/// <summary>
/// One thing of the interface as it is to be drawn: a <see cref="Widget"/>, or a <see cref="Renderer"/> or
/// <see cref="Particles"/> that stands among the widgets.
/// </summary>
/// <param name="Alpha">What the panels above leave of it.</param>
/// <param name="Clip">The window through which it shows, in world units of the interface.</param>
public readonly record struct PaintItem(Component Thing, float Alpha, Area? Clip);
