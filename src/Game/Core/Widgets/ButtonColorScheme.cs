namespace Laneway;

/// <summary>The colours of a button in its states; what is missing stays as it is drawn.</summary>
public readonly record struct ButtonColorScheme(Vector4? light, Vector4? selected, Vector4? unavailable, Vector4? original);
