namespace Art;

/// <summary>One tree of joints for all figures, so that every clip fits everybody.</summary>
public static class Skeleton
{
    /// <summary>Hips stand so high in every figure; its size makes up for long and short legs.</summary>
    public const float HipHeight = 4.685f;

    public static IReadOnlyList<Bone> Bones { get; } = Enum.GetValues<Bone>();

    internal static IReadOnlyList<string> Names { get; } = Enum.GetNames<Bone>();

    static readonly string[] paths = [.. Bones.Select(bone => Above(bone) is { } above ? $"{Path(above)}/{bone}" : $"{bone}")];

    /// <summary>Where a joint is found below the object of a figure, for clips.</summary>
    public static string PathTo(Bone bone) => paths[(int)bone];

    static string Path(Bone bone) => Above(bone) is { } above ? $"{Path(above)}/{bone}" : $"{bone}";

    internal static Bone? Above(Bone bone) =>
        bone switch
        {
            Bone.Hips or Bone.Board => null,
            Bone.Chest or Bone.LeftThigh or Bone.RightThigh or Bone.Coat or Bone.Tail => Bone.Hips,
            Bone.Head or Bone.LeftShoulder or Bone.RightShoulder or Bone.Scarf or Bone.Cape => Bone.Chest,
            Bone.ScarfEnd => Bone.Scarf,
            Bone.Lids => Bone.Head,
            _ => bone - 2,
        };

    /// <summary>Where a joint is while the figure stands straight, before it is made as large as it is.</summary>
    internal static Vector3 JointOf(Model figure, Bone bone) =>
        figure.Joints[(int)bone] + (Above(bone) is { } above ? JointOf(figure, above) : default);

    /// <summary>How high it reaches as it stands, with hair and hat.</summary>
    public static float HeightOf(Model figure)
    {
        Vector3[] joints = [.. Bones.Select(bone => JointOf(figure, bone))];
        var top = 0f;
        foreach (var vertex in figure.Parts[0].Mesh.Vertices)
            top = Math.Max(top, vertex.Position.Y + joints[(int)vertex.Bone].Y);
        return top * figure.Size;
    }

    /// <summary>A figure with its joints, which shows a model and plays clips.</summary>
    public static Node Build(Model model, string name = "Figure")
    {
        var figure = new Node(name) { new Renderer(model), new ClipPlayer { IsBody = true } };
        var joints = Names.Select(joint => new Node(joint)).ToArray();
        foreach (var bone in Bones)
            (Above(bone) is { } above ? joints[(int)above] : figure).Add(joints[(int)bone]);
        Dress(figure, model);
        Blink(figure, false);
        return figure;
    }

    /// <summary>Shuts the eyes: the lids wait inside the head, too small to be seen.</summary>
    public static void Blink(Node figure, bool shut) => figure.Find(PathTo(Bone.Lids))!.LocalScale = new(shut ? 1 : .001f);

    /// <summary>Makes a figure somebody else: size, joints and shape, while its clips play on.</summary>
    public static void Dress(Node figure, Model model)
    {
        figure.Get<Renderer>()!.Model = model;
        figure.LocalScale = new(model.Size);
        foreach (var bone in Bones)
            figure.Find(PathTo(bone))!.LocalPosition = model.Joints[(int)bone];
        // boards have one size for all
        figure.Find(PathTo(Bone.Board))!.LocalScale = new(1 / model.Size);
    }
}
