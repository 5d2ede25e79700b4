/*
 * Flies a camera through streets and past a train and checks what DrawList gathers for it, without
 * drawing anything. One test counts triangles and batches over all passes along two joined
 * stretches, the other asks whether a lone train is gathered at all. In both the window is resized
 * before the list is gathered, since the camera's view depends on its shape.
 */
namespace Tests;

public sealed class StreetViewTests
{
    /// <summary>
    /// A view of a run may cost 65,000 triangles and 40 draws; runner, trains and coins need some 24,000 and 22 of them. That holds
    /// where one stretch follows another, on roofs and in flight, in tall windows and wide ones.
    /// </summary>
    [Theory]
    [InlineData("Paris", "Paris/Yard")]
    [InlineData("Paris/Boulevard", "Paris/Arcades")]
    [InlineData("Bangkok", "Bangkok/Quay")]
    [InlineData("Bangkok/Water", "Bangkok/Quay")]
    [InlineData("NewYork", "NewYork/Elevated")]
    [InlineData("Candy", "Candy/Railway")]
    [InlineData("Mine", "Mine")]
    public void StreetsLeaveRoomForWhatHappensInThem(string stretch, string next)
    {
        using var world = new World(Contents.Catalog);
        world.Add(new Node("Street") { StreetNodes.Of(stretch, 800, 1) });
        // The second stretch begins at 800, where the first ends. The eye goes on to 1197, so it
        // sees the seam from both sides.
        world.Add(new Node("Next", at: new(0, 0, 800)) { StreetNodes.Of(next, 1200, 2) });
        var camera = new Camera();
        var eye = world.Add(new Node("Eye") { camera });
        var seen = new DrawList();
        foreach (var (width, up) in new[] { (540, -18), (1707, -14) })
        {
            Device.Resize(width, 960);
            eye.LocalRotation = Angles.Look(new(0, up, 70));
            // Aspect follows the window, so the field of view is fitted anew after each Resize.
            camera.FieldOfView = CameraState.Fit(71, camera.Aspect);
            for (var z = 0f; z < 1200; z += 19)
                foreach (var height in new[] { 30, 58, 119 })
                {
                    eye.Position = new(0, height, z);
                    seen.Gather(camera);
                    var batches = Enum.GetValues<Pass>().SelectMany(pass => seen[pass]).ToList();
                    // The lower limit of 1 makes an empty view fail, which would otherwise pass as
                    // a cheap one. The 18 batches are what 40 leaves after the 22 for other
                    // things.
                    Assert.InRange(batches.Sum(batch => batch.Triangles), 1, 42_000);
                    Assert.InRange(batches.Count, 1, 18);
                }
        }
    }

    /// <summary>
    /// The eye is at 90 along a train of 122. Low over the train's own lane it would have the train
    /// in its face, so nothing is gathered; 20 to the side or at height 58 the train is there.
    /// </summary>
    [Theory]
    [InlineData(0, 30, false)]
    [InlineData(20, 30, true)]
    [InlineData(0, 58, true)]
    public void ATrainHidesNobodyWhoChangesLanesBehindIt(float x, float height, bool seen)
    {
        using var world = new World(Contents.Catalog);
        Device.Resize(540, 960);
        world.Add(TrainNodes.Train("Teal", 122));
        var camera = new Camera { FieldOfView = 71 };
        world.Add(new Node("Eye", at: new(x, height, 90)) { camera }).LocalRotation = Angles.Look(new(0, -18, 70));
        var list = new DrawList();
        list.Gather(camera);
        // Nothing else stands in this world, so a solid batch can only be the train.
        Assert.Equal(seen, list[Pass.Solid].Count > 0);
    }
}
