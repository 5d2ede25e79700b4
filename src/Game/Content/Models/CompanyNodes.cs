using Art;

namespace Laneway;

/// <summary>Whom and what characters have with them while nobody runs.</summary>
static class CompanyNodes
{
    /// <summary>A number behind the name: only in that look.</summary>
    static readonly (string Animal, string[] Friends)[] pets =
    [
        ("Dog", ["explorer", "fireman", "sailor", "RunnerChicago", "tangYouth 1"]),
        ("Cat", ["witch", "scientist", "vampire", "chinaDoll"]),
        ("Lamb", ["irishGirl", "flowerGirls", "primitiveGirl", "chinaDoll 1"]),
        ("Goat", ["vikingWarrior", "CornMan", "elkGirl"]),
    ];

    public static void AddTo(Catalog catalog)
    {
        foreach (var (animal, friends) in pets)
            foreach (var friend in friends)
                catalog.Add("Prefabs/Others/" + friend, () => Pet(animal));
        catalog.Add("Models/Ball", () => Sketch.Model(ToyBall.Draw));
        catalog.Add("Clips/juggle_other", Juggled);
    }

    /// <summary>Sits by his side, and leaps when there is something to celebrate.</summary>
    static Node Pet(string name)
    {
        var pet = AnimalNodes.Build(name);
        pet.Get<ClipPlayer>()!.Add("hop", Contents.Catalog.Clip("Clips/animals/hop")!);
        pet.Add(
            new AnimationCtrl { state2clip = new() { [AnimationCtrl.AniState.idle] = "idle", [AnimationCtrl.AniState.selected] = "hop" } });
        pet.LocalPosition = new(-4.9f, 0, 1.4f);
        pet.LocalRotation = Angles.ToQuaternion(new(0, 24, 0));
        pet.LocalScale = new(.42f);
        return pet;
    }

    /// <summary>What he keeps in the air with his feet.</summary>
    public static AvatarAnimations.Pair Ball(Node figure)
    {
        var player = new ClipPlayer { { "juggle_other", Contents.Catalog.Clip("Clips/juggle_other")! } };
        figure.Add(new Node("Ball", active: false) { player, new Node("Shape") { new Renderer("Models/Ball") } });
        return new("juggle", player);
    }

    /// <summary>From the hands to one foot, to the other, and high up; then he catches it.</summary>
    static Clip Juggled()
    {
        (float Time, Vector3 Place)[] touches =
        [
            (.1f, new(.6f, 6.5f, 3.4f)), (.5f, new(1.3f, 4.4f, 5)), (.95f, new(-1.3f, 4.4f, 5)), (1.4f, new(1.3f, 5.4f, 4.6f)),
            (2.1f, new(0, 7.6f, 3.8f)), (2.6f, new(0, 6.5f, 3.4f)),
        ];
        const float Fall = 62;
        const int Steps = 6;
        List<(float, Vector3)> way = [(0, touches[0].Place)];
        foreach (var ((from, start), (to, end)) in touches.Zip(touches.Skip(1)))
            for (var i = 0; i < Steps; i++)
            {
                var share = (float)i / Steps;
                var time = to - from;
                // in his hands it does not fly
                var height = from > 2 ? 0 : Fall / 2 * time * time * share * (1 - share);
                way.Add((from + share * time, Vector3.Lerp(start, end, share) + new Vector3(0, height, 0)));
            }
        way.Add(touches[^1]);
        return new(2.6f)
        {
            Motion.Move("Shape", [.. way]).With(Ease.Linear),
            Motion.Turn("Shape", (0, default), (2.1f, new(900, 0, 0)), (2.6f, new(900, 0, 0))).With(Ease.Linear),
        };
    }
}
