/*
 * Builds the four clips of a board from its Deck and its Extra. AddTo passes a length and a vigour
 * for each, and Of adds motions for the parts that the board has. Its local functions Flap, Swing
 * and Roll write their keys as fractions of the length, so the same movement fits every clip.
 */
using Art;

namespace Laneway;

/// <summary>How wings, tails, wheels and flames of boards move.</summary>
static class BoardClips
{
    /// <summary>
    /// The clip name is appended directly to path, so path must already end with its separator.
    /// </summary>
    public static void AddTo(Catalog catalog, string path, Board board)
    {
        catalog.Add(path + "cruise", () => Of(board, 1.4f, 1));
        catalog.Add(path + "rush", () => Of(board, .6f, 1.3f));
        catalog.Add(path + "leap", () => Of(board, .5f, 1.6f, Wrap.Once));
        catalog.Add(path + "glide", () => Of(board, 2, .6f, Wrap.Loop, lift: 10));
    }

    /// <param name="vigour">How far everything swings.</param>
    /// <param name="lift">Wings are held up by so many degrees.</param>
    static Clip Of(Board board, float seconds, float vigour, Wrap wrap = Wrap.Loop, float lift = 0)
    {
        var clip = new Clip(seconds, wrap);
        switch (board.Deck)
        {
            case Deck.Bird:
                // Cruise gives -12 to 24 degrees; glide, with vigour .6 and lift 10, gives 2.8 to
                // 24.4, so the wings stay raised.
                Flap(lift - 12 * vigour, lift + 24 * vigour);
                break;
            case Deck.Fish:
                Swing(BoardBone.Tail, Vector3.UnitY, 15 * vigour);
                break;
        }
        switch (board.Extra)
        {
            case Extra.BigEars:
                Flap(lift - 6, lift + 18 * vigour);
                break;
            case Extra.RoundEars or Extra.Leaves:
                Flap(0, 9 * vigour);
                break;
            case Extra.Arms:
                Swing(BoardBone.Left, Vector3.UnitY, 8 * vigour);
                Swing(BoardBone.Right, Vector3.UnitY, -8 * vigour);
                break;
            case Extra.Wheels:
                Roll(BoardBone.Front);
                Roll(BoardBone.Rear);
                break;
            case Extra.Flames:
                // Vigour scales the two flares but not the dips: in rush the first flare is 1.15 *
                // 1.3 = 1.495. Starting and ending at 1 keeps the loop smooth.
                clip.Add(Motion.Scale(
                    Joint(BoardBone.Rear), (0, 1), (.2f * seconds, .8f), (.35f * seconds, 1.15f * vigour), (.6f * seconds, .75f),
                    (.8f * seconds, 1.1f * vigour), (seconds, 1)));
                break;
            case Extra.Fringe:
                Swing(BoardBone.Front, Vector3.UnitX, 24 * vigour);
                Swing(BoardBone.Rear, Vector3.UnitX, -24 * vigour);
                break;
            case Extra.Ring:
                Swing(BoardBone.Front, Vector3.UnitZ, 14 * vigour);
                break;
            case Extra.Sprout or Extra.Beak:
                Swing(BoardBone.Front, Vector3.UnitX, 12 * vigour);
                break;
        }
        // Kept outside the switch because Leaves needs this swing as well as its flap above.
        if (board.Extra is Extra.Fan or Extra.Balls or Extra.Leaves)
            Swing(BoardBone.Rear, Vector3.UnitY, 9 * vigour);
        return clip;

        // The side factor negates the angle on the left, so both wings mirror each other. They
        // reach high after 40 percent of the time and take the rest to return.
        void Flap(float low, float high)
        {
            foreach (var (bone, side) in ((BoardBone, int)[])[(BoardBone.Left, -1), (BoardBone.Right, 1)])
                clip.Add(Motion.Turn(
                    Joint(bone), (0, new(0, 0, side * low)), (.4f * seconds, new(0, 0, side * high)), (seconds, new(0, 0, side * low))));
        }

        void Swing(BoardBone bone, Vector3 axis, float degrees) =>
            clip.Add(Motion.Turn(
                Joint(bone), (0, default), (.25f * seconds, axis * degrees), (.75f * seconds, -axis * degrees), (seconds, default)));

        // Two whole turns end where they began, and linear easing keeps the speed even across the
        // loop's seam.
        void Roll(BoardBone axle) => clip.Add(Motion.Turn(Joint(axle), (0, default), (seconds, new(360 * 2, 0, 0))).With(Ease.Linear));
    }

    /// <summary>
    /// Joint names come from the enum members, so renaming a member changes which joint is looked
    /// up.
    /// </summary>
    static string Joint(BoardBone bone) => bone + "Joint";
}
