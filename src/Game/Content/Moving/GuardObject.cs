/*
 * Puts together the guard's figure, his clips and the sound of his steps, and hands them to a
 * Boss. Build loads the skeleton, fills its ClipPlayer with each clip named in moves and catches,
 * and then gives Boss those same tables along with the player. The names are therefore a contract:
 * one that stands in a table but was not added to the player has no clip behind it.
 */
using Art;

namespace Laneway;

/// <summary>The guard with all that he can do.</summary>
static class GuardObject
{
    const float HasHim = 9;
    const string Falls = "FallIntoWater";
    const string IsHit = "Guard_death_moving";

    // beside the runner, or he would hide him
    static readonly Vector3 place = new(-6, 0, 0);

    static readonly Boss.DefaultAnimations moves = new()
    {
        introGuard = ["signal"],
        runGuard = ["chase"],
        jumpGuard = ["guard_jump"],
        dodgeLeftGuard = ["guard_left"],
        dodgeRigthGuard = ["guard_right"],
        rollGuard = ["guard_duck"],
        catchupGuard = ["guard_shout"],
    };

    static readonly Boss.CatchAnimationSet[] catches =
    [
        new("death_mid", avatar: "caught_collar", guard: "catch_collar", HasHim, 1),
        new("death_upper", avatar: "caught_foot", guard: "catch_foot", HasHim, 1),
        new("death_bounce", avatar: "caught_arm", guard: "catch_arm", HasHim, 1),
    ];

    public static Node Build()
    {
        var figure = Skeleton.Build(Contents.Catalog.Model("Models/Figures/Guard")!, "Guard");
        figure.LocalPosition = place;
        figure.Add(GroundShadow.Build());
        var player = figure.Get<ClipPlayer>()!;
        // A list newly set in moves must be named here too, since the loop reads these and not
        // moves itself. From catches it takes the guard's half; the avatar names are not loaded
        // here.
        string[][] lists =
        [
            moves.introGuard, moves.runGuard, moves.jumpGuard, moves.dodgeLeftGuard, moves.dodgeRigthGuard, moves.rollGuard,
            moves.catchupGuard, [.. catches.Select(static set => set.guard)],
        ];
        foreach (var name in lists.SelectMany(static list => list))
            player.Add(name, Contents.Catalog.Clip("Clips/" + name)!);
        // Key and clip differ here (FallIntoWater plays guard_sink), so these two cannot go
        // through the loop, which uses one name for both.
        player.Add(Falls, Contents.Catalog.Clip("Clips/guard_sink")!);
        player.Add(IsHit, Contents.Catalog.Clip("Clips/guard_fly")!);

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
