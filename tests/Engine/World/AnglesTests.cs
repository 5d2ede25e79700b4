/*
 * Checks the change from degrees to quaternions and back, and pins the order and direction of
 * turns by where a Node's axes end up.
 */
namespace Tests;

public sealed class AnglesTests
{
    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(20, -130, 75)]
    [InlineData(-60, 170, -179)]
    [InlineData(90, 30, 0)] // straight down: many angles make the same turn
    [InlineData(-90, 0, 45)]
    public void DegreesOfATurnMakeItAgain(float x, float y, float z)
    {
        var turn = Angles.ToQuaternion(new(x, y, z));
        var again = Angles.ToQuaternion(Angles.From(turn));
        // A quaternion and its negative are the same turn, so a dot product of -1 is as good as 1.
        Assert.Equal(1, Math.Abs(Quaternion.Dot(turn, again)), 1e-5f);
        if (Math.Abs(x) < 90)
            Assert.True(Vector3.Distance(new(x, y, z), Angles.From(turn)) < .01f);
    }

    [Fact]
    public void TurnsGoAboutZThenXThenYInALeftHandedWorld()
    {
        var node = new Node { LocalRotation = Angles.ToQuaternion(new(0, 90, 0)) };
        Assert.True(Vector3.Distance(Vector3.UnitX, node.Forward) < 1e-6f);
        node.LocalRotation = Angles.ToQuaternion(new(90, 0, 0));
        Assert.True(Vector3.Distance(-Vector3.UnitY, node.Forward) < 1e-6f);
        // Z goes first and takes up to -X, which the turn about X leaves there; X first would end
        // with up at +Z.
        node.LocalRotation = Angles.ToQuaternion(new(90, 0, 90));
        Assert.True(Vector3.Distance(-Vector3.UnitX, node.Up) < 1e-6f);
    }
}
