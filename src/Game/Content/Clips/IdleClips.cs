/*
 * Builds the clips for somebody who stands about, and the ones that lead away from it. Most
 * methods vary a few poses by single values and give them to AtEase, which puts the resting pose
 * before and after them, so such clips can follow one another in any order. Spin, Start and Walk
 * call Poses.Clip themselves, since their ends differ: Spin ends a full turn on, Start ends on
 * RunClips.Start, and Walk loops. The resting pose is the only thing the methods share.
 */
using Art;

namespace Laneway;

/// <summary>What somebody does who waits; it all begins and ends at ease.</summary>
static class IdleClips
{
    /// <summary>
    /// Poses made from this with "with" keep every value they don't name, so a change to
    /// StandClips.Ease also shows in the middle of many clips here, not just at their ends.
    /// </summary>
    static readonly Pose ease = StandClips.Ease;

    /// <summary>Up on the toes, hands to the sky, and down with a sigh.</summary>
    public static Clip Stretch()
    {
        // The zeros are needed: whatever isn't named comes over from ease, and the stretch has to
        // be straight.
        var up = ease with
        {
            HipRoll = 0,
            Lean = -12,
            HeadPitch = -22,
            HeadRoll = 0,
            HeadYaw = 0,
            Arms = (170, 172),
            ArmsOut = (6, 4),
            Elbows = 22,
            ArmsTwist = 0,
            Thighs = 0,
            Knees = 0,
            Feet = (-24, -24),
            Flutter = -8,
        };
        // He dips at .4 s, is up at .9 s and sways with Bend at 12 and then -12, the head rolling
        // the other way each time. The slump at 2 s is the sigh.
        return AtEase(
            2.4f, (.4f, (ease with
            {
                Lean = 12,
                HeadPitch = 12,
                Arms = 40,
                ArmsOut = 20,
                Elbows = 60,
                ArmsTwist = 0,
                Knees = 16,
                Thighs = 8,
            }).Above()),
            (.9f, up.Above(.35f)), (1.3f, (up with { Bend = 12, HeadRoll = -8 }).Above(.3f)),
            (1.7f, (up with { Bend = -12, HeadRoll = 8 }).Above(.3f)),
            (2, (ease with
            {
                Lean = 14,
                HeadPitch = 18,
                Arms = (20, 14),
                ArmsOut = 40,
                Elbows = 20,
                ArmsTwist = 0,
                Knees = 22,
                Thighs = 12,
            }).Above()));
    }

    /// <summary>A hand above the eyes: is the train coming?</summary>
    public static Clip LookAround()
    {
        // One arm shades the eyes with its elbow at 122; Twist and HeadYaw are left to the keys.
        var search = ease with
        {
            Lean = 12,
            HeadPitch = -4,
            Arms = (-20, 96),
            ArmsOut = (30, 30),
            Elbows = (70, 122),
            ArmsTwist = (-50, 10),
            Thighs = (10, -10),
        };
        // Two keys for each side, .5 s apart and slightly different, so that he keeps moving while
        // he looks. Twist and HeadYaw share their sign, so chest and head turn the same way.
        return AtEase(
            2.6f, (.4f, (search with { Twist = -30, HeadYaw = -34 }).Above()),
            (.9f, (search with { Twist = -36, HeadYaw = -30, Lean = 16 }).Above()),
            (1.4f, (search with { Twist = 34, HeadYaw = 34 }).Above()),
            (1.9f, (search with { Twist = 38, HeadYaw = 28, Lean = 16 }).Above()));
    }

    /// <summary>Hips to one side, arms to the other.</summary>
    public static Clip Dance()
    {
        // One side of the dance; the other is its mirror image.
        var step = new Pose
        {
            HipRoll = 12, HipYaw = 10, Lean = 2, Bend = -16, HeadRoll = 10, Arms = (110, 24), ArmsOut = (40, 50), Elbows = (70, 80),
            Thighs = (16, 4), ThighsOut = (14, 4), Knees = (34, 6), Feet = (-8, 0), Flutter = 14,
        };
        // Keys 1 to 8 come every .3 s, odd ones mirrored. Keys 4 and 8 get .5 for Above, a hop on
        // each fourth beat. The last is at 2.4 s, which leaves .4 s to come to rest.
        return AtEase(
            2.8f, [.. Enumerable.Range(1, 8).Select(i => (.3f * i, (i % 2 == 0 ? step : step.Mirrored()).Above(i % 4 == 0 ? .5f : 0)))]);
    }

    /// <summary>He keeps something in the air with his feet, or thinks so.</summary>
    public static Clip Juggle()
    {
        // The second leg kicks here; mirrored, it is the first.
        var kick = new Pose
        {
            Lean = -6, HeadPitch = 22, Arms = (20, -20), ArmsOut = (56, 44), Elbows = 30, Thighs = (-4, 66), ThighsOut = (5, 16),
            Knees = (14, 74), Feet = (4, 20), Flutter = 12,
        };
        // The pose between two kicks, with the head bent to watch the feet.
        var down = ease with
        {
            HeadPitch = 24,
            HeadYaw = 0,
            HeadRoll = 0,
            Arms = 6,
            ArmsOut = 40,
            Elbows = 24,
            ArmsTwist = 0,
            Knees = 16,
            Thighs = 8,
        };
        // Kicks fall at .5, .95 and 1.4 s, with down between them so that each leg returns. The
        // third goes higher, with the thigh at 92 in place of 66, and then HeadPitch turns to -26
        // as he looks up after it.
        return AtEase(
            2.6f, (.3f, down.Above()), (.5f, kick.Above()), (.75f, down.Above()), (.95f, kick.Mirrored().Above()), (1.2f, down.Above()),
            (1.4f, (kick with { Thighs = (-4, 92), Knees = (6, 96) }).Above(.3f)), (1.7f, (down with { HeadPitch = -26 }).Above()),
            (2.1f, (down with { HeadPitch = -10, Arms = 60, Elbows = 90 }).Above()));
    }

    /// <summary>Once round on one foot, and the arms fly open.</summary>
    public static Clip Spin()
    {
        // He winds up to -34, turns through 90, 210 and 330, overshoots to 372 and settles at 360.
        // The last pose stays at 360, because going to 0 would spin him back; that is why AtEase
        // can't be used here.
        return Poses.Clip(
            1.9f, Wrap.Once, (0, ease.Above()), (.3f, Turned(-34, open: true, 20)), (.55f, Turned(90, false, 0)),
            (.75f, Turned(210, false, 0)), (.95f, Turned(330, false, 4)),
            (1.2f, Turned(372, true, 10)), (1.5f, Turned(360, true, 4)),
            (1.9f, (ease with { HipYaw = 360, Twist = 360 }).Above()));

        // The arms are wide at the start and end of the turn and close in the fast middle. The
        // knee value counts only when open: 20 gives (26, 32), while the closed pose always has
        // one leg drawn up at (4, 88).
        static Pose Turned(float angle, bool open, float knee) =>
            (new Pose
            {
                HipYaw = angle, Twist = angle + (open ? -8 : 0), HeadPitch = open ? -8 : 4, Arms = open ? 10 : 50, ArmsOut = open ? 92 : 6,
                Elbows = open ? 8 : 110, Thighs = open ? (6, -10) : (0, 40), ThighsOut = open ? 12 : 3,
                Knees = open ? (knee + 6, knee + 12) : (4, 88), Flutter = 24,
            }).Above();
    }

    /// <summary>Knees up on the spot.</summary>
    public static Clip WarmUp() =>
        AtEase(
            2.2f,
            [
                .. Enumerable.Range(0, 7).Select(i => (.3f + .22f * i, (RunClips.Stride(i % 2 == 0 ? 6 : 2) with
                {
                    Lean = 2, HeadPitch = 0, Wind = 10, Thighs = i % 2 == 0 ? (92, 0) : (0, 92), Knees = i % 2 == 0 ? (100, 8) : (8, 100),
                    Feet = 0,
                }).Above(.25f))),
            ]);

    /// <summary>Down on one knee to tie a lace.</summary>
    public static Clip TieShoe()
    {
        // The base for the first five keys; the later ones move the elbows or lift the head.
        var kneeling = new Pose
        {
            HipPitch = 6, Lean = 46, HeadPitch = 14, Arms = (40, 56), ArmsOut = 4, Elbows = (46, 40), ArmsTwist = -16, Thighs = (86, -8),
            ThighsOut = 8, Knees = (100, 96), Feet = (14, -44), Wind = 4,
        };
        // The elbows change between (60, 30) and (34, 58) as the hands pull at the lace. He looks
        // up at 1.9 s, still kneeling, and stands at 2.4 s.
        return AtEase(
            3, (.5f, kneeling.Above()), (.9f, (kneeling with { Elbows = (60, 30) }).Above()),
            (1.2f, (kneeling with { Elbows = (34, 58) }).Above()),
            (1.5f, (kneeling with { Elbows = (60, 30) }).Above()),
            (1.9f, (kneeling with { Lean = 30, HeadPitch = -24, Arms = 24 }).Above()),
            (2.4f, (ease with { Lean = 4, Arms = -14, ArmsOut = 46, Elbows = 88, ArmsTwist = -62 }).Above()));
    }

    /// <summary>Who knows?</summary>
    public static Clip Shrug() =>
        AtEase(
            1.9f,
            (.35f, (ease with
            {
                HeadRoll = 16,
                HeadPitch = 6,
                Arms = 34,
                ArmsOut = 40,
                Elbows = 96,
                ArmsTwist = 64,
                Lean = -4,
            }).Above(.12f)),
            (1, (ease with { HeadRoll = 20, HeadPitch = 8, Arms = 38, ArmsOut = 46, Elbows = 100, ArmsTwist = 70, Lean = -5 }).Above(.16f)),
            (1.4f, (ease with { Arms = 6, ArmsOut = 20, Elbows = 14, ArmsTwist = 0, Lean = 5, HeadPitch = 10 }).Above()));

    /// <summary>A wave for whoever looks.</summary>
    public static Clip Hello()
    {
        // Only the second arm is raised; the first hangs almost as at rest.
        var hello = ease with { Arms = (-6, 0), ArmsOut = (14, 150), Elbows = (14, 30), ArmsTwist = 0, HeadRoll = 6, Bend = 6 };
        // The wave is ArmsOut going between 150 and 172 while the elbow straightens from 30 to 14.
        return AtEase(
            1.9f, (.35f, hello.Above(.1f)), (.6f, (hello with { ArmsOut = (16, 172), Elbows = (16, 14) }).Above()), (.85f, hello.Above()),
            (1.1f, (hello with { ArmsOut = (16, 172), Elbows = (16, 14) }).Above()), (1.4f, hello.Above()));
    }

    /// <summary>The palm comes up, swings forward and stays for a moment.</summary>
    public static Clip HighFive()
    {
        // The hand is drawn back, with the elbow bent to 58.
        var up = ease with { Arms = (-6, 128), ArmsOut = (14, 26), Elbows = (14, 58), ArmsTwist = 0, HeadYaw = 0, Lean = -6 };
        // Made from up, so head turn and arm twist stay the same and only the swing shows: the
        // elbow opens to 6 and the lean goes from -6 to 8.
        var five = up with { Arms = (-16, 104), ArmsOut = (20, 12), Elbows = (24, 6), Lean = 8, HeadPitch = -8 };
        // The same pose stands at .3 and .55 s, which holds the palm still for a quarter of a
        // second.
        return AtEase(1.1f, (.16f, up.Above()), (.3f, five.Above()), (.55f, five.Above()));
    }

    /// <summary>A leap with the fist up: a new record!</summary>
    public static Clip Triumph()
    {
        // Used twice: as the crouch before the leap and, with other arms, for the landing.
        var low = new Pose
        {
            Lean = 30, HeadPitch = -10, Arms = -50, ArmsOut = 24, Elbows = 50, Thighs = 62, ThighsOut = 10, Knees = 100, Feet = 34,
        };
        // The pose in flight, one fist up; its keys give Above a height.
        var high = new Pose
        {
            Lean = -10, HeadPitch = -18, Arms = (20, 172), ArmsOut = (60, 10), Elbows = (60, 6), Thighs = (60, -16), ThighsOut = 8,
            Knees = (84, 50), Feet = -34, Wind = 30, Flutter = -16,
        };
        // The cheer after the landing, both arms up.
        var won = ease with
        {
            HipRoll = 0,
            Lean = -8,
            HeadPitch = -12,
            Arms = 164,
            ArmsOut = 26,
            Elbows = 18,
            ArmsTwist = 0,
            ThighsOut = 14,
            Thighs = 0,
            Knees = 4,
        };
        // The leap is in the numbers given to Above: none, 1.6, 4.2 at .62 s, 1, none. Then the
        // elbows go between 18 and 60 to pump the arms, with a small hop of .2 whenever they are
        // stretched.
        return AtEase(
            2.4f, (.28f, low.Above()), (.42f, (high with { Knees = 10, Thighs = 0 }).Above(1.6f)), (.62f, high.Above(4.2f)),
            (.84f, (high with { Thighs = (20, 8), Knees = 24 }).Above(1)), (.96f, (low with { Arms = 40, ArmsOut = 60 }).Above()),
            (1.2f, won.Above(.2f)),
            (1.45f, (won with { Elbows = 60 }).Above()), (1.7f, won.Above(.2f)), (1.95f, (won with { Elbows = 60 }).Above()));
    }

    /// <summary>Both hands clap above the head.</summary>
    public static Clip Applaud()
    {
        // Everything but the clap is set here, so the two poses can't drift apart.
        var open = ease with
        {
            HipRoll = 0,
            HeadPitch = -10,
            HeadRoll = 0,
            Arms = 140,
            ArmsOut = 44,
            Elbows = 30,
            ArmsTwist = 0,
            Thighs = 4,
            Knees = 8,
        };
        // The hands meet because ArmsOut drops from 44 to 2.
        var shut = open with { ArmsOut = 2, Elbows = 36, HeadRoll = 6 };
        // Eight keys from .3 to 1.7 s, the odd ones shut, make four claps. Keys 1 and 5 are lifted
        // by .5, so he hops on every other clap.
        return AtEase(2.2f,
            [.. Enumerable.Range(0, 8).Select(i => (.3f + .2f * i, (i % 2 == 0 ? open : shut).Above(i % 4 == 1 ? .5f : 0)))]);
    }

    /// <summary>Down from a leap onto one knee, one hand on the ground, and the head comes up.</summary>
    public static Clip Arrive()
    {
        // The crouch on one knee, shared by the three keys after the touchdown.
        var landed = new Pose
        {
            HipPitch = 10, Lean = 44, HeadPitch = 20, Arms = (-60, 40), ArmsOut = (50, 10), Elbows = (10, 4), Thighs = (92, 10),
            ThighsOut = 12, Knees = (112, 112), Feet = (20, -36), Wind = 40, Flutter = -20,
        };
        // From 5 above at .1 s he is down at .3 s. Lean then gives from 44 to 52 to take the
        // weight, and only after that does the head rise, from 20 to -30.
        return AtEase(
            2.2f, (.1f, new Pose { Lean = 6, Arms = 60, ArmsOut = 70, Thighs = (60, 20), Knees = (80, 50), Wind = 110 }.Above(5)),
            (.3f, landed.Above()),
            (.42f, (landed with { Lean = 52, Wind = 10 }).Above()), (.56f, (landed with { HeadPitch = -30 }).Above()),
            (.9f, (ease with { Lean = -6, Arms = -14, ArmsOut = 46, Elbows = 88, ArmsTwist = -62, HeadPitch = -6 }).Above()));
    }

    /// <summary>He sees who comes, starts, and is about to run.</summary>
    public static Clip Start() =>
        Poses.Clip(
            .5f, Wrap.Once, (0, ease.Above()),
            (.12f, new Pose
            {
                HipYaw = -20, Lean = -10, HeadPitch = -8, Arms = (90, 70), ArmsOut = (50, 60), Elbows = 60, Thighs = (50, 30),
                ThighsOut = 10, Knees = (70, 60), Feet = -20, Flutter = -20,
            }.Above(1.4f)),
            (.3f, new Pose
            {
                Lean = 34, HeadPitch = -24, Arms = (50, -60), ArmsOut = 30, Elbows = 80, Thighs = (60, -10), Knees = (90, 40), Wind = 30,
            }.Above()),
            (.5f, RunClips.Start));

    /// <summary>
    /// A walk made out of the run: the same eight keys with smaller legs and calmer arms.
    /// </summary>
    public static Clip Walk()
    {
        // Seconds for one round of eight keys; a larger value slows the walk without changing its
        // poses.
        const float Time = 1;
        // The last key is at .875 s. None is needed at the end, since the loop goes on from there
        // to key 0.
        return Poses.Clip(Time, Wrap.Loop, [.. Enumerable.Range(0, 8).Select(key => (Time * key / 8, Stroll(key)))]);

        static Pose Stroll(int key)
        {
            // Legs and flutter are scaled from this pose, so a change to the run's legs changes
            // the walk as well.
            var run = RunClips.Stride(key);
            // One full swing in eight keys: 1 at key 0, 0 at key 2, -1 at key 4.
            var cos = MathF.Cos(key * MathF.PI / 4);
            // At key 0 the arms are at (-26, 26), at key 4 at (26, -26), and Twist swings with
            // them. Thighs get half of the run's angle, knees and feet a little less, which
            // shortens the step.
            return (run with
            {
                Lean = 2,
                Twist = -6 * cos,
                HeadPitch = 0,
                Arms = (-26 * cos, 26 * cos),
                ArmsOut = 12,
                ArmsTwist = 0,
                Elbows = 18,
                Thighs = (.5f * run.Thighs.Left, .5f * run.Thighs.Right),
                Knees = (.45f * run.Knees.Left, .45f * run.Knees.Right),
                Feet = (.4f * run.Feet.Left, .4f * run.Feet.Right),
                Wind = 12,
                Flutter = .3f * run.Flutter,
            }).Above();
        }
    }

    /// <summary>
    /// Adds the resting pose at 0 and at length, so the callers give only what lies between. Their
    /// times must rise and stay above 0 and below length, or they would collide with these two
    /// keys.
    /// </summary>
    static Clip AtEase(float length, params IReadOnlyList<(float, Pose)> keys) =>
        Poses.Clip(length, Wrap.Once, [(0, ease.Above()), .. keys, (length, ease.Above())]);
}
