using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Draws a <see cref="DrawList"/>, pass by pass.</summary>
sealed class ListPainter
{
    /// <summary>How many triangles a processor that draws is handed before it begins with them.</summary>
    const int Portion = 14_000;

    static readonly Pass[] passes = Enum.GetValues<Pass>();

    // Ribbons and what is joined are already counted from the eye: this is where they stand.
    static readonly Copy here = new(new(default, Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ), Vector4.One);

    readonly Brush brush = new();
    readonly MeshStore meshes = new();
    readonly CopyBuffer copies = new();
    readonly Ribbon ribbon = new();
    readonly LooseTriangles[] joined = [.. passes.Select(static _ => new LooseTriangles(DrawList.MostJoined))];
    readonly bool isHardware = Painter.IsHardware;
    PixelBox box;
    PixelBox window;
    int begun;

    public int Draws { get; private set; }
    public int Triangles { get; private set; }

    public void NextPicture()
    {
        Draws = 0;
        Triangles = 0;
        begun = 0;
        meshes.NextPicture();
    }

    /// <param name="window">The part of the box that may be painted.</param>
    /// <param name="near">Everything is lit as characters are.</param>
    public void Draw(DrawList list, Daylight light, Matrix4x4 view, PixelBox box, PixelBox window, bool near = false)
    {
        this.box = box;
        this.window = window;
        Send(list);
        brush.Begin(light, view);
        var first = 1;
        foreach (var pass in passes)
        {
            var rules = PassRules.Of(pass);
            var rigid = near || pass == Pass.Character ? brush.Character : brush.World;
            foreach (var batch in list[pass])
            {
                brush.Take(batch.Bones.Length > 0 ? brush.Figure : rigid, rules, batch.Look, batch.IsClear);
                Draw(batch, first);
                first += batch.Copies.Length;
            }
            if (list.Joined(pass) is { IsEmpty: false } corners)
                Draw(corners, pass, rules);
            foreach (var trail in list.Trails)
                if (trail.Pass == pass)
                    Draw(trail, list.Eye, rules);
        }
        Brush.End();
    }

    void Send(DrawList list)
    {
        copies.Begin();
        copies.Add([here]);
        foreach (var pass in passes)
            foreach (var batch in list[pass])
                copies.Add(batch.Copies);
        copies.Send();
    }

    void Draw(Batch batch, int first)
    {
        if (batch.Bones.Length > 0)
            brush.Figure.Set("bones", batch.Bones);
        var part = box.Band(batch.Look.Foot, batch.Look.Top).Shared(window);
        if (part != box)
        {
            Rlgl.EnableScissorTest();
            Rlgl.Scissor(part.Left, part.Foot, part.Width, part.Height);
        }
        meshes.Find(batch.Mesh).Draw(batch.Mesh.Triangles, copies.Id, first, batch.Copies.Length);
        if (part != box)
            Rlgl.DisableScissorTest();
        Draws++;
        Triangles += batch.Triangles;
        if (isHardware || Triangles < begun + Portion)
            return;
        begun = Triangles;
        Gl.Flush();
    }

    void Draw(ReadOnlySpan<Vertex> corners, Pass pass, PassRules rules)
    {
        brush.Take(brush.World, rules, MaterialLook.Plain, isClear: false);
        joined[(int)pass].Draw(corners, copies.Id);
        Draws++;
        Triangles += corners.Length / 3;
    }

    void Draw(Trail trail, Vector3 eye, PassRules rules)
    {
        brush.Take(brush.World, rules, MaterialLook.Plain, isClear: true);
        // a ribbon has no back
        Rlgl.DisableBackfaceCulling();
        var triangles = ribbon.Draw(trail, eye, copies.Id);
        Rlgl.EnableBackfaceCulling();
        if (triangles == 0)
            return;
        Draws++;
        Triangles += triangles;
    }
}
