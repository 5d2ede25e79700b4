namespace Laneway;

/// <summary>Where the finger points at a thing: units from its middle, and degrees.</summary>
public readonly record struct FingerPlace(Vector3 FingerOffset, float FingerRotZ);
