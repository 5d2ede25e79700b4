using static Laneway.Point;
using static Laneway.Points;

namespace Laneway;

/// <summary>Who is on the menu's stage, and what they do there until the runner sets out.</summary>
static class StageActors
{
    const float Floor = Art.Station.Height;
    const float Middle = -120;

    // the platform ends in a ramp
    const float RampTop = Middle + 46;
    const float RampFoot = Middle + 60;

    static readonly (string, int)[] passersBy =
        [("headset", 0), ("frank", 0), ("frank", 2), ("yutani", 0), ("yutani", 1), ("clown", 0), ("clown", 1), ("venice", 0), ("venice", 1),
            ("lee", 0), ("explorer", 0), ("turtlefok", 2), ("darcy", 0), ("darcy", 1), ("strong", 0), ("strong", 1), ("princess", 1),
            ("violinist", 0), ("yoga", 0), ("yoga", 1), ("captain", 0)];

    static readonly AudioClipInfo steps = new("stage_steps", .9f, 1.1f, .6f, .8f);
    static readonly AudioClipInfo paws = new("dog_paws", 1, 1.2f, .6f, .8f);
    static readonly AudioClipInfo bark = new("dog_bark", .95f, 1.1f, .5f, .7f);

    public static Node Build(Node runner, Node guard)
    {
        var mark = new Node("Mark", at: new(0, Floor + .4f, Middle));
        var player = new PointsManager
        {
            trans = runner, targetAnim = new() { anim = runner.GetBelow<CharacterModel>(hidden: true)!.characterAnimation },
            list = new(Runner(mark.LocalPosition)),
        };
        var enemy =
            new PointsManager { trans = guard, targetAnim = new() { anim = guard.Get<Boss>()!.guardAnimation }, list = new(Guard()) };
        Node[] extras = [Extra("First", First()), Extra("Second", Second()), Extra("Dog", Dog())];
        return new("Stage")
        {
            new TopMenuAnimations
            {
                player = player, enemy = enemy, managers = [.. extras.Select(static extra => extra.Get<PointsManager>()!)],
                runnerMark = mark,
            },
            new Node("Runner") { player },
            new Node("Guard") { enemy },
            extras,
            mark,
        };
    }

    static Node Extra(string name, Point[] list)
    {
        var extra = new Node(name);
        var speaker = extra.Add(new Speaker { Blend = 1, Reach = 120 });
        extra.Add(new PointsManager { trans = extra, list = new(list), audioSource = speaker });
        return extra;
    }

    // He is there when the camera is, after two seconds, and as fast as a run begins.
    /// <summary>He waits for the player, sees the guard, starts, turns and runs, down the ramp and out onto the tracks.</summary>
    static Point[] Runner(Vector3 mark) =>
        [
            new PlayerAvatarAnimation { at = mark, turn = 176, group = 2 },
            new MoveAnimation("start", .1f) { at = new(0, Floor, Middle + 4), group = Break },
            new VariableMove("run", 45, acc: 42) { at = new(0, Floor, RampTop), group = Break },
            new VariableMove("run", 74, acc: 42, animSpeed: 1.4f) { at = new(0, 0, RampFoot), group = Break },
            new VariableMove("run", 82, acc: 42, animSpeed: 1.1f) { at = new(0, 0, .5f), group = Break },
        ];

    /// <summary>He comes from behind the player's back, between the luggage and those who wait.</summary>
    static Point[] Guard() =>
        [
            new Points.Wait { group = 2 },
            new MoveTo { at = new(1.6f, Floor, Middle - 52), group = Break },
            new VariableMove("guard_shout", 58, acc: 26, animSpeed: .85f) { at = new(1.6f, Floor, Middle + 20), group = Break },
            new VariableMove("chase", 84, acc: 26, animSpeed: 1.2f) { at = new(1.6f, Floor, RampTop), group = Break },
            new VariableMove("chase", 73, acc: 34, animSpeed: 1.2f) { at = new(1, 0, RampFoot), group = Break },
            new VariableMove("chase", 90, acc: 30, maxSpeed: 110, animSpeed: 1.2f) { at = new(0, 0, -12), group = Break },
        ];

    /// <summary>Walks up and down beside the runner's way, for the train is late, and makes room when he comes.</summary>
    static Point[] First() =>
        [
            new CreateCharacter(passersBy) { at = new(27, Floor, Middle + 40), turn = 180 },
            new Move("walk", 7, steps) { at = new(13, Floor, Middle + 27), group = 2 },
            new Idel("look", 2.4f, 2.6f) { group = 2 },
            new Move("walk", 7, steps) { at = new(5.2f, Floor, Middle + 25), group = 2 },
            new MoveAnimation("hello", .4f, front: false) { at = new(5.2f, Floor, Middle + 24), turn = 185, group = 2 },
            new Move("walk", 7, steps) { at = new(5.6f, Floor, Middle + 36), group = 2 },
            new MoveRandomAnimation("shrug", "look", "stretch", "tieShoe") { turn = 160, group = 2 },
            new Move("walk", 8, steps, onStop: true) { at = new(8.6f, Floor, Middle + 32), group = Break },
            new MoveRandomAnimation("applaud") { turn = -110, group = Break },
            new Points.Wait { group = Break },
        ];

    /// <summary>Leaps off the train, strikes a pose and dances by the tracks.</summary>
    static Point[] Second() =>
        [
            new CreateCharacter(passersBy) { at = new(-9, Floor, Middle + 46), turn = 180 },
            new WaitUntil1(),
            new MoveAnimation("arrive", animationDrive: true) { at = new(-9, Floor, Middle + 46), turn = 180 },
            new Move("walk", 8, steps) { at = new(-9.2f, Floor, Middle + 24) },
            new Sample("triumph", .5f),
            new Idel(null, .8f, 1.2f),
            new IdelLoopRandomAnimation("dance", "cool", "warmUp", "spin", "juggle", "cool") { group = 2 },
            new Idel("hello", 1.8f, 1.9f) { group = Break },
            new Points.Wait { group = Break },
        ];

    /// <summary>Runs about on the platform, and away from the noise.</summary>
    static Point[] Dog() =>
        [
            new Create("Animals/Dog", 3, 6) { at = new(34, Floor, Middle + 22), turn = -90, follower = new(-4.5f, 0, -7) },
            new Move("animals/run", 22, paws) { at = new(4.4f, Floor, Middle + 12), group = 2 },
            new Move("animals/run", 16, paws) { at = new(-4.6f, Floor, Middle + 4), group = 2 },
            new MoveAnimation("animals/hop", audioClip: bark) { at = new(-4.8f, Floor, Middle + 3.5f), turn = 160, group = 2 },
            new Idel("animals/idle", 3, 6) { group = 2 },
            new Move("animals/run", 22, paws) { at = new(-6.6f, Floor, Middle + 16), group = 2 },
            new Move("animals/run", 22, paws) { at = new(34, Floor, Middle + 22), group = 2 },
            new Idel("animals/idle", 4, 9) { group = 2 },
            new VariableMove("animals/run", 30, acc: 30) { at = new(-7, Floor, Middle - 60), group = Break },
        ];
}
