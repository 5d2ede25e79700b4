namespace Art;

/// <summary>Feathers, flags or sails on a back: how many, how long, degrees between two, height of their root.</summary>
public readonly record struct Blades(int Count, float Length, float Step, float Root);
