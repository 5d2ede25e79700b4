/*
 * Ties the names of the figures' clips to the methods that build them and enters them in a
 * catalog. The tables are grouped by situation, and AddTo walks through them all, together with
 * the list that BondClips brings along. The tables hold methods and not finished clips, so listing
 * a name builds nothing by itself. The names are plain strings: the compiler checks the method
 * beside a name but not the places that ask for that name.
 */
namespace Laneway;

/// <summary>All that figures can do; every clip fits every body.</summary>
static class FigureClips
{
    /// <summary>
    /// Each name gets the prefix Clips/, so run is entered as Clips/run. The tables hold the names
    /// without it.
    /// </summary>
    public static void AddTo(Catalog catalog)
    {
        // A table is registered only if it stands in this list; a new one must be added here as
        // well. The properties build their arrays when read, which happens once per call.
        foreach (var list in (ReadOnlySpan<(string, Func<Clip>)[]>)[
            Standing, Dancing, OnFoot, Ends, Chasing, Riding, Flying, InCart, BondClips.All,
        ])
            foreach (var (name, build) in list)
                catalog.Add("Clips/" + name, build, "clips");
    }

    /// <summary>
    /// Draws on both StandClips and IdleClips. The plain dance is the one from IdleClips; those
    /// with a dance_ name are in the next table.
    /// </summary>
    static (string, Func<Clip>)[] Standing =>
        [
            ("idle", StandClips.Idle),
            ("proud", StandClips.Proud),
            ("cool", StandClips.Cool),
            ("signal", StandClips.Signal),
            ("wave", StandClips.Wave),
            ("walk", IdleClips.Walk),
            ("start", IdleClips.Start),
            ("hello", IdleClips.Hello),
            ("high_five", IdleClips.HighFive),
            ("stretch", IdleClips.Stretch),
            ("look", IdleClips.LookAround),
            ("dance", IdleClips.Dance),
            ("juggle", IdleClips.Juggle),
            ("spin", IdleClips.Spin),
            ("warmUp", IdleClips.WarmUp),
            ("tieShoe", IdleClips.TieShoe),
            ("shrug", IdleClips.Shrug),
            ("triumph", IdleClips.Triumph),
            ("applaud", IdleClips.Applaud),
            ("arrive", IdleClips.Arrive),
        ];

    /// <summary>
    /// The seven dance_ clips are loops of eight steps of .3, so each lasts 2.4 and one can take
    /// the place of another in time with the music. Give comes from the same class but plays once
    /// in .7, and has no dance_ prefix.
    /// </summary>
    static (string, Func<Clip>)[] Dancing =>
        [
            ("dance_disco", DanceClips.Disco),
            ("dance_twist", DanceClips.Twist),
            ("dance_stars", DanceClips.Stars),
            ("dance_swing", DanceClips.Swing),
            ("dance_chicken", DanceClips.Chicken),
            ("dance_kicks", DanceClips.Kicks),
            ("dance_roof", DanceClips.Roof),
            ("give", DanceClips.Give),
        ];

    /// <summary>
    /// Names and methods often differ: pickChest plays RunClips.Cheer, hangtime plays
    /// JumpClips.Fall and superRun plays RunClips.Dash. Renaming a method leaves the catalog name
    /// as it is, while changing a string changes what must be asked for.
    /// </summary>
    static (string, Func<Clip>)[] OnFoot =>
        [
            ("run", RunClips.Run),
            ("superRun", RunClips.Dash),
            ("shoesRun", RunClips.Bound),
            ("plankRun", RunClips.Balance),
            ("pickChest", RunClips.Cheer),
            ("dodgeLeft", DodgeClips.Left),
            ("dodgeRight", DodgeClips.Right),
            ("jump", JumpClips.Jump),
            ("jump_star", JumpClips.Star),
            ("jump_kick", JumpClips.Kick),
            ("jump_salto", JumpClips.Somersault),
            ("hangtime", JumpClips.Fall),
            ("hangtime_sail", JumpClips.Sail),
            ("landing", JumpClips.Land),
            ("roll", RollClip.Roll),
            ("startWallRunLeft", WallClips.StartLeft),
            ("wallRunLeft", WallClips.Left),
            ("endWallRunLeft", WallClips.EndLeft),
            ("startWallRunRight", WallClips.StartRight),
            ("wallRunRight", WallClips.Right),
            ("endWallRunRight", WallClips.EndRight),
            ("hold_magnet", HandClips.HoldMagnet),
        ];

    /// <summary>
    /// Holds the stumbles as well as the final crashes. The death_ names tell the kind of hit,
    /// while the methods tell the pose he ends in: death_mid sits him down and death_upper lays him
    /// on his back.
    /// </summary>
    static (string, Func<Clip>)[] Ends =>
        [
            ("stumble", StumbleClips.Trip),
            ("stumbleMix", StumbleClips.Wade),
            ("stumbleLeftSide", StumbleClips.BumpLeft),
            ("stumbleRightSide", StumbleClips.BumpRight),
            ("stumbleCornerLeft", StumbleClips.KnockLeft),
            ("stumbleCornerRight", StumbleClips.KnockRight),
            ("death_mid", CrashClips.Sit),
            ("death_upper", CrashClips.Flat),
            ("death_bounce", CrashClips.Bounce),
            ("death_moving", CrashClips.Splat),
            ("intoWater", CrashClips.Sink),
        ];

    /// <summary>
    /// The catch_ and caught_ clips belong together by their endings: catch_foot is the guard and
    /// caught_foot the runner he holds. A new hold needs both entries, or one of the two has no
    /// clip to go with the other.
    /// </summary>
    static (string, Func<Clip>)[] Chasing =>
        [
            ("chase", RunClips.Chase),
            ("guard_shout", GuardClips.Shout),
            ("guard_jump", GuardClips.Jump),
            ("guard_left", GuardClips.Left),
            ("guard_right", GuardClips.Right),
            ("guard_duck", GuardClips.Duck),
            ("guard_sink", GuardClips.Sink),
            ("guard_fly", GuardClips.Fly),
            ("catch_collar", CatchClips.Collar),
            ("caught_collar", CatchClips.ByTheCollar),
            ("catch_foot", CatchClips.Foot),
            ("caught_foot", CatchClips.ByTheFoot),
            ("catch_arm", CatchClips.Arm),
            ("caught_arm", CatchClips.UnderTheArm),
        ];

    /// <summary>
    /// The prefixes ride, sit and raft set apart three ways of riding, but the sets are not alike.
    /// Only ride has grab, flip and spin, and raft has nothing to match sit_rush. Landing is
    /// ride_landing here but sit_land and raft_land there, so a name cannot be made by swapping the
    /// prefix alone.
    /// </summary>
    static (string, Func<Clip>)[] Riding =>
        [
            ("ride", RideClips.Ride),
            ("ride_ease", RideClips.Ease),
            ("ride_dash", RideClips.Dash),
            ("ride_on", RideClips.GetOn),
            ("ride_jump", RideClips.Jump),
            ("ride_grab", RideClips.Grab),
            ("ride_flip", RideClips.Flip),
            ("ride_spin", RideClips.Spin),
            ("ride_fall", RideClips.Fall),
            ("ride_landing", RideClips.Land),
            ("ride_duck", RideClips.Duck),
            ("ride_left", RideClips.Left),
            ("ride_right", RideClips.Right),
            ("grind", RideClips.Grind),
            ("grind_land", RideClips.GrindLand),
            ("sit", SeatClips.Sit),
            ("sit_rush", SeatClips.Rush),
            ("sit_on", SeatClips.GetOn),
            ("sit_jump", SeatClips.Jump),
            ("sit_fall", SeatClips.Fall),
            ("sit_land", SeatClips.Land),
            ("sit_duck", SeatClips.Duck),
            ("sit_left", SeatClips.Left),
            ("sit_right", SeatClips.Right),
            ("raft", RaftClips.Ride),
            ("raft_on", RaftClips.GetOn),
            ("raft_jump", RaftClips.Jump),
            ("raft_fall", RaftClips.Fall),
            ("raft_land", RaftClips.Land),
            ("raft_duck", RaftClips.Duck),
            ("raft_left", RaftClips.Left),
            ("raft_right", RaftClips.Right),
        ];

    /// <summary>
    /// Two sets in one table: fly has the flight and its two sides, while spring also has a fall of
    /// its own.
    /// </summary>
    static (string, Func<Clip>)[] Flying =>
        [
            ("fly", FlyClips.Fly),
            ("fly_left", FlyClips.FlyLeft),
            ("fly_right", FlyClips.FlyRight),
            ("spring", FlyClips.Spring),
            ("spring_fall", FlyClips.SpringFall),
            ("spring_left", FlyClips.SpringLeft),
            ("spring_right", FlyClips.SpringRight),
        ];

    /// <summary>
    /// Lists each public clip of CartClips. Here too the endings vary: getting in and out are
    /// cart_on and cart_off, and landing is cart_landing.
    /// </summary>
    static (string, Func<Clip>)[] InCart =>
        [
            ("cart", CartClips.Ride),
            ("cart_on", CartClips.GetIn),
            ("cart_off", CartClips.GetOut),
            ("cart_jump", CartClips.Jump),
            ("cart_fall", CartClips.Fall),
            ("cart_landing", CartClips.Land),
            ("cart_duck", CartClips.Duck),
            ("cart_left", CartClips.Left),
            ("cart_right", CartClips.Right),
            ("cart_shake", CartClips.Shake),
            ("cart_crash", CartClips.Crash),
            ("cart_bumpLeft", CartClips.BumpLeft),
            ("cart_bumpRight", CartClips.BumpRight),
            ("cart_cheer", CartClips.Cheer),
            ("cart_drop", CartClips.Drop),
        ];
}
