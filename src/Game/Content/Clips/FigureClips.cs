namespace Laneway;

/// <summary>All that figures can do; every clip fits every body.</summary>
static class FigureClips
{
    public static void AddTo(Catalog catalog)
    {
        foreach (var (name, build) in All)
            catalog.Add("Clips/" + name, build, "clips");
    }

    static (string, Func<Clip>)[] All =>
        [
            ("idle", StandClips.Idle),
            ("proud", StandClips.Proud),
            ("cool", StandClips.Cool),
            ("signal", StandClips.Signal),
            ("wave", StandClips.Wave),
            ("run", RunClips.Run),
            ("chase", RunClips.Chase),
            ("dodgeLeft", DodgeClips.Left),
            ("dodgeRight", DodgeClips.Right),
            ("jump", JumpClips.Jump),
            ("hangtime", JumpClips.Fall),
            ("landing", JumpClips.Land),
            ("roll", RollClip.Roll),
            ("ride", RideClips.Ride),
            ("stumble", HitClips.Stumble),
            ("crash", HitClips.Crash),
            ("catch", CatchClips.Catch),
            ("caught", CatchClips.Caught),
        ];
}
