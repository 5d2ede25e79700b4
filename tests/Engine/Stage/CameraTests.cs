namespace Tests;

public sealed class CameraTests
{
    [Theory]
    [InlineData(0, 0, 0, 60, 1)]
    [InlineData(14, -70, 0, 71, 1)]
    [InlineData(-20, 160, 130_000, 43, .5f)]
    public void APointIsPickedWhereItIsDrawn(float down, float turn, float z, float view, float share)
    {
        using var world = new World();
        Device.Resize(600, 900);
        var camera = new Camera { FieldOfView = view, Viewport = Area.Between(new(1 - share, 0), new(1, share)) };
        world.Add(new("Eye", new(3, 20, z)) { camera }).Rotation = Angles.ToQuaternion(new(down, turn, 0));
        var right = Vector3.Transform(Vector3.UnitX, camera.Node.Rotation);

        var middle = camera.ToWorld(new Vector2(1 - share / 2, share / 2) * Device.Screen, 50);
        var point = middle + right * 5 + Vector3.UnitY * 2;
        var pixel = camera.ToScreen(point);
        var drawn = Vector4.Transform(new Vector4(point - camera.Node.Position, 1), camera.Projection);
        var place = (new Vector2(drawn.X, drawn.Y) / drawn.W / 2 * camera.Viewport.Size + camera.Viewport.Center) * Device.Screen;

        Assert.True(pixel.X > (1 - share / 2) * 600, "what lies to the right is seen there");
        Assert.Equal(0, Vector2.Distance(place, new(pixel.X, pixel.Y)), .1f);
        Assert.Equal(0, Vector3.Distance(point, camera.ToWorld(new(pixel.X, pixel.Y), pixel.Z)), .05f);
    }
}
