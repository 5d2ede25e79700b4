/*
 * Tables that give acts their clip names, plus the choice of a riding set by board. Animations.Use
 * lays a set over those before it, act by act, so a set lists only what differs and the order of
 * calls decides what counts. OnSwitchToRunning therefore starts from defaultAnimations and adds at
 * most one other set. Where an act has several names, one is drawn by lot each time.
 */
namespace Laneway;

/// <summary>Which clips the runner has, on foot and on all that carries him. The later ones replace some of the first.</summary>
public static class ClipSets
{
    /// <summary>
    /// The bottom layer. Grind, GetOn and the cart's own acts, such as IntoMineCar, are not named
    /// here, so laying this set down again leaves their last clips in place.
    /// </summary>
    public static readonly ClipSet defaultAnimations = new()
    {
        [Act.Run] = ["run"],
        [Act.Jump] = ["jump", "jump_star", "jump_kick", "jump_salto"],
        [Act.Hangtime] = ["hangtime", "hangtime_sail"],
        [Act.Land] = ["landing"],
        [Act.DodgeLeft] = ["dodgeLeft"],
        [Act.DodgeRight] = ["dodgeRight"],
        [Act.Roll] = ["roll"],
        [Act.Stumble] = ["stumble"],
        [Act.StumbleLeftSide] = ["stumbleLeftSide"],
        [Act.StumbleRightSide] = ["stumbleRightSide"],
        [Act.StumbleLeftCorner] = ["stumbleCornerLeft"],
        [Act.StumbleRightCorner] = ["stumbleCornerRight"],
        [Act.HitMid] = ["death_mid"],
        [Act.HitUpper] = ["death_upper"],
        [Act.HitLower] = ["death_bounce"],
        [Act.HitMoving] = ["death_moving"],
        [Act.SuperRun] = ["superRun"],
        [Act.StartWallRunLeft] = ["startWallRunLeft"],
        [Act.WallRunLeft] = ["wallRunLeft"],
        [Act.EndWallRunLeft] = ["endWallRunLeft"],
        [Act.StartWallRunRight] = ["startWallRunRight"],
        [Act.WallRunRight] = ["wallRunRight"],
        [Act.EndWallRunRight] = ["endWallRunRight"],
        [Act.StumbleMix] = ["stumbleMix"],
        [Act.FallWater] = ["intoWater"],
        [Act.PickChest] = ["pickChest"],
    };

    /// <summary>
    /// Only the run differs; jumps, rolls and the rest stay those of defaultAnimations, which
    /// OnSwitchToRunning lays down just before.
    /// </summary>
    public static readonly ClipSet SuperShoesAnimations = new() { [Act.Run] = ["shoesRun"] };

    /// <summary>On planks that float.</summary>
    public static readonly ClipSet WaterBoardAnimations = new() { [Act.Run] = ["plankRun"] };

    /// <summary>
    /// Laid over the set in use without a reset, so a jump or roll keeps the clip it had before the
    /// flight.
    /// </summary>
    public static readonly ClipSet jetpackAnimations = new()
    {
        [Act.Run] = ["fly"], [Act.DodgeLeft] = ["fly_left"], [Act.DodgeRight] = ["fly_right"],
    };

    /// <summary>
    /// Has a Hangtime of its own because the OnHangtime event of SpringJump fades to that act.
    /// </summary>
    public static readonly ClipSet pogostickClips = new()
    {
        [Act.Run] = ["spring"],
        [Act.Hangtime] = ["spring_fall"],
        [Act.DodgeLeft] = ["spring_left"],
        [Act.DodgeRight] = ["spring_right"],
    };

    /// <summary>
    /// Several acts share one clip: HitMid, HitUpper and HitLower all give cart_crash. HitMoving is
    /// not named and stays death_moving.
    /// </summary>
    public static readonly ClipSet MineCarRunAnimations = new()
    {
        [Act.Run] = ["cart"],
        [Act.Jump] = ["cart_jump"],
        [Act.Hangtime] = ["cart_fall"],
        [Act.Land] = ["cart_landing"],
        [Act.DodgeLeft] = ["cart_left"],
        [Act.DodgeRight] = ["cart_right"],
        [Act.Roll] = ["cart_duck"],
        [Act.Stumble] = ["cart_shake"],
        [Act.StumbleMix] = ["cart_shake"],
        [Act.StumbleLeftSide] = ["cart_bumpLeft"],
        [Act.StumbleRightSide] = ["cart_bumpRight"],
        [Act.StumbleLeftCorner] = ["cart_bumpLeft"],
        [Act.StumbleRightCorner] = ["cart_bumpRight"],
        [Act.HitMid] = ["cart_crash"],
        [Act.HitUpper] = ["cart_crash"],
        [Act.HitLower] = ["cart_crash"],
        [Act.SpeedUpEndless] = ["cart_cheer"],
        [Act.MineFalling] = ["cart_drop"],
        [Act.IntoMineCar] = ["cart_on"],
        [Act.LeaveMineCar] = ["cart_off"],
    };

    /// <summary>
    /// Stumbles and hits are left out, so on a board a bump at the right corner still plays
    /// stumbleCornerRight from defaultAnimations.
    /// </summary>
    public static readonly ClipSet defaultHelmetAnimationList = new()
    {
        [Act.Run] = ["ride", "ride_ease"],
        [Act.SuperRun] = ["ride_dash"],
        [Act.Jump] = ["ride_jump", "ride_grab", "ride_flip", "ride_spin"],
        [Act.Hangtime] = ["ride_fall"],
        [Act.Land] = ["ride_landing"],
        [Act.DodgeLeft] = ["ride_left"],
        [Act.DodgeRight] = ["ride_right"],
        [Act.Roll] = ["ride_duck"],
        [Act.Grind] = ["grind"],
        [Act.GetOn] = ["ride_on"],
    };

    /// <summary>On boards that are made for sitting.</summary>
    public static readonly ClipSet Seat = new()
    {
        [Act.Run] = ["sit"],
        [Act.SuperRun] = ["sit_rush"],
        [Act.Jump] = ["sit_jump"],
        [Act.Hangtime] = ["sit_fall"],
        [Act.Land] = ["sit_land"],
        [Act.DodgeLeft] = ["sit_left"],
        [Act.DodgeRight] = ["sit_right"],
        [Act.Roll] = ["sit_duck"],
        [Act.Grind] = ["sit"],
        [Act.GetOn] = ["sit_on"],
    };

    /// <summary>
    /// OnLanding adds _land to the Grind name, so raft leads to raft_land; a new name for Grind
    /// needs such a partner too.
    /// </summary>
    public static readonly ClipSet Raft = new()
    {
        [Act.Run] = ["raft"],
        [Act.Jump] = ["raft_jump"],
        [Act.Hangtime] = ["raft_fall"],
        [Act.Land] = ["raft_land"],
        [Act.DodgeLeft] = ["raft_left"],
        [Act.DodgeRight] = ["raft_right"],
        [Act.Roll] = ["raft_duck"],
        [Act.Grind] = ["raft"],
        [Act.GetOn] = ["raft_on"],
    };

    /// <summary>
    /// Names must match exactly, capitals included: ship does not cover spaceship, so both are
    /// listed. A board not named here is ridden standing.
    /// </summary>
    static readonly HashSet<string> seats =
        ["magiccarpet", "carpet", "cloud", "sled", "ship", "GarudaShip", "taxi", "lotusFlower", "spaceship"];

    /// <summary>How one rides a board; by its model's name.</summary>
    public static ClipSet Riding(string? board) => board is not null && seats.Contains(board) ? Seat : defaultHelmetAnimationList;

    /// <summary>
    /// Gives each name once, though cart_crash stands in three acts. No set holds grind_land, which
    /// OnLanding puts together from grind, so it is added by hand. A new set has to be entered in
    /// this list as well, or its clips are missing from the result.
    /// </summary>
    public static IEnumerable<string> AllClips =>
        ((ClipSet[])
            [defaultAnimations, SuperShoesAnimations, WaterBoardAnimations, jetpackAnimations, pogostickClips, MineCarRunAnimations,
                defaultHelmetAnimationList, Seat, Raft])
            .SelectMany(static set => set.Values)
            .SelectMany(static names => names)
            .Append("grind_land")
            .Distinct();
}
