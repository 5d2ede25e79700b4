namespace Bench;

/// <summary>The smallest component with a step.</summary>
sealed class Spin : Component
{
    public float speed;

    protected override void Step() => Node.LocalRotation *= Quaternion.CreateFromAxisAngle(Vector3.UnitY, speed * Clock.Delta);
}
