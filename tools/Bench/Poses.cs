using Art;
using Gallery;

namespace Bench;

/// <summary>
/// How far any joint of the runner goes from one picture to the next, seen from himself, when he begins a move at any moment of his
/// stride. A run has 0.6, a roll 2; from 4 on one sees a jump.
/// </summary>
static class Poses
{
    const int Times = 60;
    const float Jump = 4;

    /// <summary>Seconds until he runs as before.</summary>
    const float Rest = 1.6f;

    /// <summary>So far ahead nothing stands in his way.</summary>
    const float Free = 2000;

    static readonly (string Name, float After, Action<Character> Move)[] moves =
    [
        ("run", 0, static _ => { }),
        ("change of lane", 0, static runner => runner.ChangeTrack(runner.TrackIndex == 0 ? 1 : -1, .27f)),
        ("jump", 0, static runner => runner.Jump()),
        ("roll", 0, static runner => runner.Roll()),
        ("jump out of a roll", .05f, static runner => runner.Jump()),
        ("stumble", 0, static runner => Hit(runner, Character.StumbleHorizontalHit.Center)),
        ("corner", 0, static runner => Hit(runner, Character.StumbleHorizontalHit.LeftCorner)),
        ("side", 0, static runner => Hit(runner, Character.StumbleHorizontalHit.Right)),
    ];

    /// <summary>False when something else was asked for.</summary>
    public static bool Run(string[] args)
    {
        if (args is not ["poses"])
            return false;
        using var world = new World(Contents.Catalog);
        Journey.Begin(world, "Paris").Enabled = false;
        var runner = Character.Instance;
        runner.StopStumble();
        runner.stopColliding = true;
        foreach (var (name, after, move) in moves)
        {
            var ways = new float[Times];
            for (var i = 0; i < Times; i++)
            {
                TrackController.Instance.LayEmptyPieces(runner.z, Free);
                world.Run(Rest + i / 60f);
                if (after > 0)
                {
                    runner.Roll();
                    world.Run(after + i % 35 / 60f);
                }
                move(runner);
                ways[i] = Watch(world, runner);
                runner.StopStumble();
            }
            Array.Sort(ways);
            Console.WriteLine($"{name,-18} median {ways[Times / 2]:0.0}, most {ways[^1]:0.0}, {ways.Count(static way => way > Jump),2} of {Times} jump");
        }
        return true;
    }

    static void Hit(Character runner, Character.StumbleHorizontalHit across) =>
        runner.NotifyOnStumble(Character.StumbleType.Normal, across, Character.StumbleVerticalHit.Lower, "");

    static float Watch(World world, Character runner)
    {
        var figure = runner.characterModel.characterAnimation.Node;
        var joints = Skeleton.Bones.Where(static bone => bone < Bone.Scarf).Select(bone => figure.Find(Skeleton.PathTo(bone))!).ToArray();
        var places = joints.Select(joint => joint.Position - runner.Node.Position).ToArray();
        var most = 0f;
        for (var frame = 0; frame < 60; frame++)
        {
            world.Step();
            for (var i = 0; i < joints.Length; i++)
            {
                var place = joints[i].Position - runner.Node.Position;
                most = Math.Max(most, Vector3.Distance(place, places[i]));
                places[i] = place;
            }
        }
        return most;
    }
}
