namespace Laneway;

/// <summary>Where the finger points at a thing: units from its middle, and degrees.</summary>
public readonly record struct FingerPlace(Vector3 FingerOffset, float FingerRotZ)
{
    /// <param name="finger">Hangs beside the thing.</param>
    public void Point(Node finger, Node thing)
    {
        finger.LocalPosition = thing.LocalPosition + FingerOffset;
        finger.LocalRotation = Angles.ToQuaternion(new(0, 0, FingerRotZ));
    }
}
