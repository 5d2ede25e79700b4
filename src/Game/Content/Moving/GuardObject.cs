using Art;

namespace Laneway;

/// <summary>The guard with all that he can do.</summary>
static class GuardObject
{
    const string Falls = "FallIntoWater";
    const string IsHit = "Guard_death_moving";

    static readonly Boss.DefaultAnimations moves = new()
    {
        introGuard = ["signal"],
        runGuard = ["chase"],
        jumpGuard = ["jump"],
        dodgeLeftGuard = ["dodgeLeft"],
        dodgeRigthGuard = ["dodgeRight"],
        rollGuard = ["roll"],
        catchupGuard = ["chase"],
    };

    static readonly Boss.CatchAnimationSet[] catches =
    [
        .. new[] { "death_bounce", "death_mid", "death_upper" }.Select(static death =>
            new Boss.CatchAnimationSet(death, avatar: "caught", guard: "catch", catchAvatarAnimationPlayOffset: 8, waitTimeBeforeScreen: 1)),
    ];

    public static Node Build()
    {
        var figure = Skeleton.Build(Contents.Catalog.Model("Models/Figures/Guard")!, "Guard");
        var player = figure.Get<ClipPlayer>()!;
        string[][] lists =
        [
            moves.introGuard, moves.runGuard, moves.jumpGuard, moves.dodgeLeftGuard, moves.dodgeRigthGuard, moves.rollGuard,
            moves.catchupGuard, [.. catches.Select(static set => set.guard)],
        ];
        foreach (var name in lists.SelectMany(static list => list))
            player.Add(name, Contents.Catalog.Clip("Clips/" + name)!);
        player.Add(Falls, Contents.Catalog.Clip("Clips/hangtime")!);
        player.Add(IsHit, Contents.Catalog.Clip("Clips/crash")!);

        var steps = new Speaker { Sound = Contents.Catalog.Sound("guard_near"), Loop = true };
        return new("Boss")
        {
            new Boss
            {
                defaultAnimations = moves, caughtSets = catches, guardAnimation = player, enemies = [figure], audioSource = steps,
            },
            steps,
            figure,
        };
    }
}
