namespace Art;

/// <summary>One body kit for everybody: rigid parts whose round ends hide the joints.</summary>
sealed partial class BodyBuilder(Look look)
{
    static readonly Vector3 cream = Rgb(0xFFF3DC);
    static readonly Vector3 dark = Rgb(0x34305E);

    readonly MeshBuilder mesh = new();

    // heights from the ground up, then half widths
    readonly float ankle = .95f;
    readonly float knee = .95f + 2.05f * look.Legs;
    readonly float hip = .95f + 4.15f * look.Legs;
    readonly float torso = 3.25f * look.Torso;
    readonly float shoulder = .95f + 4.15f * look.Legs + 3.25f * look.Torso;
    readonly float bulk = look.Bulk;
    readonly float belly = look.Belly;
    readonly float hipX = .86f * (.6f + .4f * look.Bulk);
    readonly float shoulderX = 1.62f * look.Bulk + .12f;
    readonly float size = (.95f + 4.15f * look.Legs) / Skeleton.HipHeight;
    float Elbow => shoulder - 1.95f;
    float Nape => shoulder + .45f;

    /// <summary>The joint that moves what is built next.</summary>
    Bone On
    {
        set => mesh.Bone = (float)value;
    }

    public Model Build()
    {
        Legs();
        Trunk();
        Clothes();
        Arms();
        Collar();
        Carried();
        TailBehind();
        Head();
        return Finish();
    }

    /// <summary>Each corner moves into the space of its bone, or between those of two.</summary>
    Model Finish()
    {
        var built = mesh.ToMesh();
        var vertices = built.Vertices.ToArray();
        for (var i = 0; i < vertices.Length; i++)
        {
            var bone = (Bone)vertices[i].Bone;
            var next = vertices[i].Bone % 1;
            var joint = next == 0 ? Joint(bone) : Vector3.Lerp(Joint(bone), Joint(bone + 1), next);
            vertices[i] = vertices[i] with { Position = (vertices[i].Position - joint) / size };
        }
        return new(new ModelPart(Pass.Character, new(vertices, built.Indices.ToArray())))
        {
            Bones = Skeleton.Names,
            Joints = Joints(),
            Size = look.Scale * size,
        };
    }

    /// <summary>Each in the space of the one above it.</summary>
    public Vector3[] Joints() =>
        [.. Skeleton.Bones.Select(bone => (Joint(bone) - (Skeleton.Above(bone) is { } above ? Joint(above) : default)) / size)];

    Vector3 Joint(Bone bone) =>
        bone switch
        {
            Bone.Hips => new(0, hip, 0),
            Bone.Chest => new(0, hip + .4f, 0),
            Bone.Head => new(0, Nape, 0),
            Bone.LeftShoulder or Bone.LeftArm => new(-shoulderX, shoulder - .1f, 0),
            Bone.RightShoulder or Bone.RightArm => new(shoulderX, shoulder - .1f, 0),
            Bone.LeftForearm => new(-shoulderX, Elbow, 0),
            Bone.RightForearm => new(shoulderX, Elbow, 0),
            Bone.LeftHand => new(-shoulderX, Elbow - 2, 0),
            Bone.RightHand => new(shoulderX, Elbow - 2, 0),
            Bone.LeftThigh => new(-hipX, hip, 0),
            Bone.RightThigh => new(hipX, hip, 0),
            Bone.LeftShin => new(-hipX, knee, 0),
            Bone.RightShin => new(hipX, knee, 0),
            Bone.LeftFoot => new(-hipX, ankle, 0),
            Bone.RightFoot => new(hipX, ankle, 0),
            Bone.Scarf => Knot,
            Bone.ScarfEnd => Knot - new Vector3(0, 1.68f, 0),
            Bone.Cape => new(0, shoulder, -1.1f * bulk),
            Bone.Coat => new(0, hip + .3f, -.3f),
            Bone.Tail => TailRoot,
            Bone.Lids => new(0, Nape + .05f + 1.66f * look.HeadSize, .4f),
            _ => default,
        };
}
