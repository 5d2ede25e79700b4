/*
 * Replaces or surrounds a target with copies on a circle, once, when the component wakes.
 * CalcCircularPoint gives the places; without a target nothing happens.
 */
namespace Laneway;

/// <summary>Sets copies of a thing on a circle around itself.</summary>
public sealed class CelebrationClone : Component
{
    public Node? _targetObject;
    public int _copyCount = 4;

    /// <summary>Only the copies remain.</summary>
    public bool _destroyOriginal = true;
    public float _radius = 1;
    public CalcCircularPoint.Axis _axis = CalcCircularPoint.Axis.Z;

    /// <summary>Each looks at the middle.</summary>
    public bool _alignToCloner = true;

    protected override void Wake()
    {
        if (_targetObject is not { } original)
            return;
        var circle = new CalcCircularPoint(_copyCount, _axis, _radius);
        for (var i = 0; i < _copyCount; i++)
        {
            var copy = original.Copy(Node);
            copy.LocalPosition = circle.CalcCenterOffset(i);
            // The circle lies around this node's origin, so the negated position points from the
            // copy to the middle.
            copy.LocalRotation = _alignToCloner ? Angles.Look(-copy.LocalPosition) : original.LocalRotation;
            copy.LocalScale = original.LocalScale;
        }
        // Comes last, since each copy is made from the original and takes its scale.
        if (_destroyOriginal)
            original.Destroy();
    }
}
