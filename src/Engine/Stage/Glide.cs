namespace Engine;

/// <summary>
/// Most monitors show pictures that lie between two steps of the world. For them this knows where everything stood before the last
/// step, and puts it on its way from there while a picture is drawn. The game itself never sees that.
/// </summary>
public sealed class Glide
{
    /// <summary>What goes farther in a step, or turns farther, has been placed anew. Lengths in the interface are half pictures.</summary>
    const float Leap = 12;
    const float LeapInInterface = .25f;
    static readonly float turned = MathF.Cos(30 * MathF.PI / 180);

    readonly World world;
    Way[] ways = new Way[256];
    int count;
    Node? canvas;

    /// <summary>How many there were when the picture began; it finds out more.</summary>
    int known;

    internal Glide(World world) => this.world = world;

    struct Way
    {
        public Node Node;
        public Pose From;
        public Pose To;

        /// <summary>It moves as what it hangs on does: it has appeared or leaped.</summary>
        public bool IsNew;
    }

    /// <summary>Where the next picture lies: 1 is at the last step, less is before it. It holds from the next step on.</summary>
    public float Share { get; set; } = 1;

    /// <summary>The share of the last step that the picture, while it is drawn, leaves out.</summary>
    internal float Left { get; private set; }

    /// <summary>A step begins: all that has moved is now where it will come from.</summary>
    internal void Begin()
    {
        if (Share == 1 && count == 0)
            return;
        for (var i = 0; i < count; i++)
            _ = ways[i].Node.Position;
        Forget();
        foreach (var camera in world.Cameras)
            camera.Before = camera.FieldOfView;
    }

    /// <summary>What has moved until now does not glide.</summary>
    public void Forget()
    {
        Array.Clear(ways, 0, count);
        count = 0;
    }

    /// <summary>An object is about to move away from here.</summary>
    internal void Leave(Node node, in Pose from)
    {
        if (!Knows(node))
            Add(new() { Node = node, From = from });
    }

    /// <summary>
    /// In this step an object has been placed anew, however near: it is not seen on the way there. For a camera that is a cut.
    /// </summary>
    public void Appear(Node node)
    {
        if (Share == 1)
            return;
        if (Knows(node))
            ways[node.Way].IsNew = true;
        else
            Add(new() { Node = node, IsNew = true });
    }

    /// <summary>Drawing has found out where an object is, seen from things that are on their way.</summary>
    internal void Find(Node node)
    {
        if (!Knows(node))
            Add(new() { Node = node });
    }

    bool Knows(Node node) => node.Way < count && ways[node.Way].Node == node;

    void Add(in Way way)
    {
        if (count == ways.Length)
            Array.Resize(ref ways, 2 * count);
        way.Node.Way = count;
        ways[count++] = way;
    }

    /// <summary>Puts everything on its way until <see cref="Hide"/>. After a cut all is shown as it is.</summary>
    public void Show()
    {
        if (Share == 1 || count == 0)
            return;
        canvas = world.FindObject<Canvas>()?.Node;
        // first all places, then all ways: one hangs on the other
        for (var i = 0; i < count; i++)
            ways[i].To = ways[i].Node.Pose;
        var eye = world.Cameras.FindLast(static camera => camera.Viewport == Camera.Whole)?.Node;
        if (eye is not null && Knows(eye) && Leaps(ways[eye.Way]))
            return;
        Left = 1 - Share;
        known = count;
        for (var i = 0; i < count; i++)
        {
            ref var way = ref ways[i];
            if (Leaps(way))
                way.Node.Loosen();
            else if (way.From != way.To)
                way.Node.Pose = Pose.Between(way.From, way.To, Share);
        }
        foreach (var camera in world.Cameras)
        {
            camera.Now = camera.FieldOfView;
            camera.FieldOfView = float.Lerp(camera.FieldOfView, camera.Before, Left);
        }
    }

    bool Leaps(in Way way)
    {
        if (way.IsNew || Math.Abs(Quaternion.Dot(way.From.Rotation, way.To.Rotation)) < turned)
            return true;
        var length = Vector3.Distance(way.From.Position, way.To.Position);
        return length > Leap || length > LeapInInterface && IsInInterface(way.Node);
    }

    bool IsInInterface(Node? node)
    {
        while (node is not null && node != canvas)
            node = node.Parent;
        return node is not null;
    }

    /// <summary>Everything is again where it is.</summary>
    public void Hide()
    {
        if (Left == 0)
            return;
        Left = 0;
        for (var i = 0; i < known; i++)
            ways[i].Node.Pose = ways[i].To;
        for (; count > known; count--)
            ways[count - 1].Node.Loosen();
        foreach (var camera in world.Cameras)
            camera.FieldOfView = camera.Now;
    }
}
