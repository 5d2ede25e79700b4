namespace Art;

/// <summary>
/// How a body stands, in degrees. Forward is positive for lean, head, arms and thighs; elbows and knees bend, feet point their toes up.
/// </summary>
public sealed record Pose
{
    /// <summary>How far the hips are above, ahead and to the right of where they stand, in units.</summary>
    public float Height { get; init; }
    public float Ahead { get; init; }
    public float Aside { get; init; }

    /// <summary>He may go under the ground, as in water.</summary>
    public bool Sinks { get; init; }

    /// <summary>How high the board flies that carries this pose, and how it is turned.</summary>
    public float Hover { get; init; }
    public float BoardPitch { get; init; }
    public float BoardYaw { get; init; }
    public float BoardRoll { get; init; }

    public float HipPitch { get; init; }
    public float HipYaw { get; init; }
    public float HipRoll { get; init; }
    public float Lean { get; init; }

    /// <summary>Where the chest faces, whatever the hips do.</summary>
    public float Twist { get; init; }

    /// <summary>How far the chest bends to the left.</summary>
    public float Bend { get; init; }
    public float HeadPitch { get; init; }
    public float HeadYaw { get; init; }
    public float HeadRoll { get; init; }

    public Pair Arms { get; init; }
    public Pair ArmsOut { get; init; } = 8;
    public Pair Elbows { get; init; } = 12;

    /// <summary>Turns the forearms outwards.</summary>
    public Pair ArmsTwist { get; init; }

    public Pair Thighs { get; init; }
    public Pair ThighsOut { get; init; } = 3;
    public Pair Knees { get; init; }
    public Pair Feet { get; init; }

    /// <summary>How far scarf, cape, skirts and tails are blown back.</summary>
    public float Wind { get; init; } = 6;
    public float WindSide { get; init; } = -20;

    /// <summary>The bend of their ends.</summary>
    public float Flutter { get; init; } = 4;

    /// <summary>Left for right.</summary>
    public Pose Mirrored() =>
        this with
        {
            Aside = -Aside,
            BoardYaw = -BoardYaw,
            BoardRoll = -BoardRoll,
            HipYaw = -HipYaw,
            HipRoll = -HipRoll,
            Twist = -Twist,
            Bend = -Bend,
            HeadYaw = -HeadYaw,
            HeadRoll = -HeadRoll,
            Arms = Arms.Swapped(),
            ArmsOut = ArmsOut.Swapped(),
            Elbows = Elbows.Swapped(),
            ArmsTwist = ArmsTwist.Swapped(),
            Thighs = Thighs.Swapped(),
            ThighsOut = ThighsOut.Swapped(),
            Knees = Knees.Swapped(),
            Feet = Feet.Swapped(),
            WindSide = -WindSide,
        };

    /// <summary>The same pose with its lowest point so far above the ground or the board.</summary>
    public Pose Above(float height = 0) => this with { Height = Height + Hover + height - Mannequin.LowestPoint(Place, Turn) };

    internal Vector3 Place => new(Aside, Skeleton.HipHeight + Height, Ahead);

    internal Vector3 Turn(Bone bone) =>
        bone switch
        {
            Bone.Hips => new(HipPitch, HipYaw, HipRoll),
            Bone.Chest => new(Lean, Twist - HipYaw, Bend),
            Bone.Head => new(HeadPitch, HeadYaw, HeadRoll),
            Bone.LeftShoulder => new(0, 0, -ArmsOut.Left),
            Bone.RightShoulder => new(0, 0, ArmsOut.Right),
            Bone.LeftArm => new(-Arms.Left, 0, 0),
            Bone.RightArm => new(-Arms.Right, 0, 0),
            Bone.LeftForearm => new(-Elbows.Left, -ArmsTwist.Left, 0),
            Bone.RightForearm => new(-Elbows.Right, ArmsTwist.Right, 0),
            Bone.LeftThigh => new(-Thighs.Left, 0, -ThighsOut.Left),
            Bone.RightThigh => new(-Thighs.Right, 0, ThighsOut.Right),
            Bone.LeftShin => new(Knees.Left, 0, 0),
            Bone.RightShin => new(Knees.Right, 0, 0),
            // soles stay level when the legs are spread
            Bone.LeftFoot => new(-Feet.Left, 0, ThighsOut.Left),
            Bone.RightFoot => new(-Feet.Right, 0, -ThighsOut.Right),
            Bone.Scarf => new(Wind, WindSide, 0),
            Bone.ScarfEnd => new(Flutter, 0, 0),
            Bone.Cape => new(Wind * .54f, 0, 0),
            Bone.Coat => new(Wind * .22f, 0, 0),
            Bone.Tail => new(Wind * .15f, Flutter, 0),
            Bone.Board => new(BoardPitch, BoardYaw, BoardRoll),
            _ => default,
        };
}
