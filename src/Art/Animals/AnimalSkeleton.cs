namespace Art;

/// <summary>One tree of joints for all animals. They look towards +z and stand on height 0.</summary>
public static class AnimalSkeleton
{
    public static IReadOnlyList<AnimalBone> Bones { get; } = Enum.GetValues<AnimalBone>();

    static readonly string[] names = Enum.GetNames<AnimalBone>();

    /// <summary>Where a joint is found below the object of an animal, for clips.</summary>
    public static string PathTo(AnimalBone bone) => Above(bone) is { } above ? $"{PathTo(above)}/{bone}" : $"{bone}";

    static AnimalBone? Above(AnimalBone bone) =>
        bone switch
        {
            AnimalBone.Body => null,
            AnimalBone.Jaw => AnimalBone.Neck,
            >= AnimalBone.FrontLeftFoot => bone - 4,
            _ => AnimalBone.Body,
        };

    /// <summary>An animal with its joints, which shows a model and plays clips.</summary>
    public static Node Build(Model model, string name)
    {
        var animal = new Node(name) { new Renderer(model), new ClipPlayer { IsBody = true } };
        var joints = Bones.Select(bone => new Node(names[(int)bone], at: model.Joints[(int)bone])).ToArray();
        foreach (var bone in Bones)
            (Above(bone) is { } above ? joints[(int)above] : animal).Add(joints[(int)bone]);
        return animal;
    }

    /// <summary>Builds it near and far; each corner moves into the space of its bone, whose place is given.</summary>
    internal static Model Finish(Func<bool, MeshBuilder> build, Func<AnimalBone, Vector3> joint)
    {
        return new(new ModelPart(Pass.Character, Bound(simplified: false), Bound(simplified: true)))
        {
            Bones = names,
            Joints = [.. Bones.Select(bone => joint(bone) - (Above(bone) is { } above ? joint(above) : default))],
        };

        Mesh Bound(bool simplified)
        {
            var built = build(simplified).ToMesh();
            var vertices = built.Vertices.ToArray();
            for (var i = 0; i < vertices.Length; i++)
                vertices[i] = vertices[i] with { Position = vertices[i].Position - joint((AnimalBone)vertices[i].Bone) };
            return new(vertices, built.Indices.ToArray());
        }
    }
}
