using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Draws a <see cref="DrawList"/>, pass by pass.</summary>
sealed class ListPainter
{
    static readonly Pass[] passes = Enum.GetValues<Pass>();
    static readonly Copy here = new(new(default, Vector3.UnitX, Vector3.UnitY, Vector3.UnitZ), Vector4.One);

    readonly ShaderProgram world = new(Shaders.World, Shaders.WorldPixels);
    readonly ShaderProgram character = new(Shaders.Character, Shaders.CharacterPixels);
    readonly ShaderProgram figure = new(Shaders.Figure, Shaders.CharacterPixels);
    readonly MeshStore meshes = new();
    readonly CopyBuffer copies = new();
    readonly Ribbon ribbon = new();
    Daylight light = new();
    PixelBox box;
    PixelBox window;
    ShaderProgram? current;
    Vector4 mode;
    bool bends;
    bool adds;

    public int Draws { get; private set; }
    public int Triangles { get; private set; }

    public void NextPicture()
    {
        (Draws, Triangles) = (0, 0);
        meshes.NextPicture();
    }

    /// <param name="window">The part of the box that may be painted.</param>
    /// <param name="near">Everything is lit as characters are.</param>
    public void Draw(DrawList list, Daylight light, Matrix4x4 view, PixelBox box, PixelBox window, bool near = false)
    {
        (this.light, this.box, this.window) = (light, box, window);
        Send(list);
        SetLight(world, view);
        SetLight(character, view);
        SetLight(figure, view);
        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        // the world is left-handed, so its triangles turn the other way
        Rlgl.SetCullFace(0);

        var first = 1;
        foreach (var pass in passes)
        {
            var rules = PassRules.Of(pass);
            foreach (var batch in list[pass])
            {
                Prepare(batch.Bones.Length > 0 ? figure : near || pass == Pass.Character ? character : world, rules, batch.Look, batch.IsClear);
                Draw(batch, first);
                first += batch.Copies.Length;
            }
            foreach (var trail in list.Trails)
                if (trail.Pass == pass)
                    Draw(trail, list.Eye, rules);
        }

        Rlgl.EnableDepthMask();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.SetCullFace(1);
        Rlgl.DisableDepthTest();
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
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

    void SetLight(ShaderProgram shader, Matrix4x4 view)
    {
        shader.Use();
        shader.Set("view", view);
        shader.Set("sunDirection", Vector3.Normalize(light.SunDirection));
        shader.Set("sunColour", light.SunColour);
        shader.Set("skyLight", light.SkyLight);
        shader.Set("groundLight", light.GroundLight);
        shader.Set("horizon", light.Horizon);
        shader.Set("rimColour", light.RimColour * light.FogMax);
        shader.Set("fog", new Vector4(light.FogNear, light.FogFar, light.FogPower, light.FogMax));
        current = null;
    }

    void Prepare(ShaderProgram shader, PassRules rules, MaterialLook look, bool isClear)
    {
        // the library drops the shader in use when the way of blending changes
        if (adds != rules.Adds)
            current = null;
        Rlgl.SetBlendMode(rules.Adds ? BlendMode.Additive : BlendMode.Alpha);
        adds = rules.Adds;

        var wanted = new Vector4(rules.Colours, light.RimStrength, look.Gray, look.Falloff);
        if (shader != current)
            shader.Use();
        if (shader != current || mode != wanted)
            shader.Set("mode", wanted);
        if (shader != current || bends != rules.Bends)
            shader.Set("bend", rules.Bends ? new Vector3(light.BendStart, light.Bend, light.BendAside) : default);
        (current, mode, bends) = (shader, wanted, rules.Bends);

        if (rules.Hides)
            Rlgl.EnableDepthMask();
        else
            Rlgl.DisableDepthMask();
        if (rules.Blends || isClear)
            Rlgl.EnableColorBlend();
        else
            Rlgl.DisableColorBlend();
    }

    void Draw(Batch batch, int first)
    {
        if (batch.Bones.Length > 0)
            figure.Set("bones", batch.Bones);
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
    }

    void Draw(Trail trail, Vector3 eye, PassRules rules)
    {
        Prepare(world, rules, MaterialLook.Plain, true);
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
