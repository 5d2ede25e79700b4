/*
 * Steps a world until the runner has come a given distance, and fails as soon as he loses the
 * floor, crashes, stands still or costs too much to draw. Play goes on from wherever he is, so the
 * same robot can be led further by a second call with a greater length.
 */
using Gallery;

namespace Tests;

/// <summary>Watches a robot's run: floor below whoever is on foot, no crash, no standstill, and pictures that cost little.</summary>
static class LongRun
{
    public static void Play(World world, Robot robot, float length, Action look)
    {
        var runner = Character.Instance;
        var cost = new StageCost(world);
        for (var from = runner.z; runner.z < length; from = runner.z)
        {
            // Sixty steps make a round, in which he must come more than 50 forward. Only between
            // rounds are the caller and the cost asked, so he may overshoot the length by part of
            // a round.
            for (var i = 0; i < 60; i++)
            {
                world.Step();
                // who flies may cross a river
                var isOverFloor = !Game.Instance.IsInRunningMode
                    || world.Physics.RayCast(runner.Node.Position + new Vector3(0, 4, 0), -Vector3.UnitY, 200, out _, runner.Node);
                Assert.True(isOverFloor && robot.Crashes == 0, $"{runner.Node.Position}\n{string.Join('\n', robot.Mishaps)}\n{Way()}");
            }
            Assert.True(runner.z > from + 50, $"Stands at {runner.Node.Position}, {Game.Instance.CharacterState}");
            look();
            cost.Look();
            Assert.True(cost.IsFair, cost.Tell());
        }
        Assert.True(robot.Mishaps.Count < 3, string.Join('\n', robot.Mishaps));
        Assert.Empty(world.Log.Errors);
    }

    static string Way() =>
        string.Join('\n', TrackController.Instance.activeTrackPieces.Select(static piece =>
            $"{piece.Track.cityName} {piece.Node.Name} {piece.Node.Position} {piece.zSize}"));
}
