namespace Gallery;

/// <summary>What a player sees of a run: a thing counts once enough of it shows beside all that stands before it.</summary>
sealed class Eyes
{
    // a picture of 540x960 at half its size, and 160 of its pixels
    const int Width = 270;
    const int Height = 480;
    const int Enough = 40;
    const float Parked = -500;
    const float Lane = 20;

    readonly float[] nearness = new float[Width * Height];
    readonly Node?[] owners = new Node?[Width * Height];
    readonly Dictionary<Node, (float Place, double Since)> shown = [];
    readonly Dictionary<Node, int> sizes = [];
    readonly List<Renderer> renderers = [];
    readonly List<Vector4> corners = [];
    readonly List<Vector4> cut = [];
    long drawn = -1;

    /// <summary>Since when it has shown; null while it is hidden. What has no shape of its own is always known.</summary>
    public double? Since(Node thing)
    {
        thing = thing.GetAbove<FlagObject>()?.Node ?? thing;
        if (thing.GetBelow<Renderer>() is null)
            return 0;
        if (!IsShown(thing) && drawn != thing.World!.Clock.Frame)
            Look(thing.World);
        return IsShown(thing) ? shown[thing].Since : null;
    }

    /// <summary>Things are laid again and again.</summary>
    bool IsShown(Node thing) => shown.TryGetValue(thing, out var known) && known.Place == thing.Position.Z;

    void Look(World world)
    {
        drawn = world.Clock.Frame;
        Array.Clear(nearness);
        Array.Clear(owners);
        renderers.Clear();
        var camera = CharacterCamera.Instance.Camera;
        Find(Character.Instance.Node);
        foreach (var piece in TrackController.Instance.activeTrackPieces)
            if (piece.Node.Position.Z + piece.zSize > camera.Node.Position.Z)
                Find(piece.Node);
        foreach (var renderer in renderers)
            foreach (var part in renderer.Model?.Parts ?? [])
                if (part.Pass is Pass.Solid or Pass.Character)
                    Draw(renderer, part, camera, world.Light);
        sizes.Clear();
        foreach (var owner in owners)
            if (owner is not null)
                sizes[owner] = sizes.GetValueOrDefault(owner) + 1;
        foreach (var (thing, size) in sizes)
            if (size >= Enough && !IsShown(thing))
                shown[thing] = (thing.Position.Z, world.Clock.Now);
    }

    /// <summary>Houses stand beside the way and hide nothing of it.</summary>
    void Find(Node node)
    {
        if (!node.Active || node.Layer == Layers.Scenery)
            return;
        if (node.Get<Renderer>() is { Enabled: true } renderer && node.Position.Y > Parked)
            renderers.Add(renderer);
        foreach (var child in node.Children)
            Find(child);
    }

    void Draw(Renderer renderer, ModelPart part, Camera camera, Daylight light)
    {
        var node = renderer.Node;
        var eye = camera.Node.Position;
        var lens = camera.Projection;
        var middle = node.ToWorld((part.Mesh.Low + part.Mesh.High) / 2);
        var half = (part.Mesh.High - part.Mesh.Low).Length() / 2;
        // what the eye is in steps aside
        if (middle.Z + half * node.Scale.X < eye.Z || part.StepsAside && middle.Z - half < eye.Z && MathF.Abs(middle.X - eye.X) < Lane / 2)
            return;
        var mesh = part.Far is { } far && Vector3.Distance(middle, eye) - half > part.SimplerFrom ? far : part.Mesh;
        var owner = node.GetAbove<FlagObject>()?.Node;
        corners.Clear();
        foreach (ref readonly var vertex in mesh.Vertices)
        {
            var place = renderer.PlaceOf(vertex) - eye;
            var beyond = Math.Max(0, place.Z - light.BendStart);
            place += new Vector3(light.BendAside, -light.Bend, 0) * (beyond * beyond);
            corners.Add(Vector4.Transform(place, lens));
        }
        for (var i = 0; i < mesh.Indices.Length; i += 3)
        {
            cut.Clear();
            for (var side = 0; side < 3; side++)
                CutNear(corners[mesh.Indices[i + side]], corners[mesh.Indices[i + (side + 1) % 3]]);
            for (var corner = 2; corner < cut.Count; corner++)
                Fill(Pixel(cut[0]), Pixel(cut[corner - 1]), Pixel(cut[corner]), owner);
        }
    }

    /// <summary>Keeps what lies before the eye of an edge of a triangle.</summary>
    void CutNear(Vector4 from, Vector4 to)
    {
        if (from.W >= Camera.Near)
            cut.Add(from);
        if (from.W >= Camera.Near != to.W >= Camera.Near)
            cut.Add(Vector4.Lerp(from, to, (Camera.Near - from.W) / (to.W - from.W)));
    }

    /// <summary>Its z is larger the nearer it is, and even along a surface.</summary>
    static Vector3 Pixel(Vector4 corner) =>
        new((corner.X / corner.W + 1) / 2 * Width, (corner.Y / corner.W + 1) / 2 * Height, 1 / corner.W);

    void Fill(Vector3 a, Vector3 b, Vector3 c, Node? owner)
    {
        var area = (b.X - a.X) * (c.Y - a.Y) - (b.Y - a.Y) * (c.X - a.X);
        // its back
        if (area >= 0)
            return;
        var left = Math.Max(0, Math.Min(a.X, Math.Min(b.X, c.X)));
        var right = Math.Min(Width - 1, Math.Max(a.X, Math.Max(b.X, c.X)));
        var foot = Math.Max(0, Math.Min(a.Y, Math.Min(b.Y, c.Y)));
        var top = Math.Min(Height - 1, Math.Max(a.Y, Math.Max(b.Y, c.Y)));
        for (var y = (int)foot; y <= top; y++)
            for (var x = (int)left; x <= right; x++)
            {
                var across = x + .5f;
                var up = y + .5f;
                var ofB = ((across - a.X) * (c.Y - a.Y) - (up - a.Y) * (c.X - a.X)) / area;
                var ofC = ((b.X - a.X) * (up - a.Y) - (b.Y - a.Y) * (across - a.X)) / area;
                if (ofB < 0 || ofC < 0 || ofB + ofC > 1)
                    continue;
                var near = a.Z + ofB * (b.Z - a.Z) + ofC * (c.Z - a.Z);
                if (near <= nearness[y * Width + x])
                    continue;
                nearness[y * Width + x] = near;
                owners[y * Width + x] = owner;
            }
    }
}
