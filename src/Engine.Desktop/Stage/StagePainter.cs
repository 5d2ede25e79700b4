using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Draws what a camera sees.</summary>
sealed unsafe class StagePainter
{
    enum Colours
    {
        Lit,
        Raw,
        RawInFog,
    }

    const int MostPlaces = 4096;
    readonly ShaderProgram world = new(Shaders.World, Shaders.WorldPixels);
    readonly ShaderProgram character = new(Shaders.Character, Shaders.CharacterPixels);
    readonly DrawList list = new();
    readonly Dictionary<Mesh, GpuMesh> meshes = [];
    readonly uint places = Rlgl.LoadVertexBuffer(null, MostPlaces * sizeof(Place), true);
    int placeCount;

    public int Draws { get; private set; }
    public int Triangles { get; private set; }

    public void Draw(Camera camera, Vector2 screen)
    {
        (Draws, Triangles, placeCount) = (1, 0, 0);
        list.Gather(camera);
        var light = camera.World.Daylight;
        DrawSky(camera, light, screen);

        Rlgl.DrawRenderBatchActive();
        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        Rlgl.SetCullFace(0);
        SetLight(world, camera, light);
        SetLight(character, camera, light);

        Draw(Pass.Backdrop, light, Colours.Raw, bend: 0);
        Draw(Pass.Solid, light, Colours.Lit, light.Bend);
        // shadows, trails and glows hide nothing: they leave the depth buffer alone
        Rlgl.DisableDepthMask();
        Draw(Pass.Shadow, light, Colours.Raw, light.Bend);
        Rlgl.EnableDepthMask();
        Draw(Pass.Character, light, Colours.Lit, light.Bend);
        Rlgl.DisableDepthMask();
        Draw(Pass.Pale, light, Colours.Lit, light.Bend);
        Rlgl.SetBlendMode(BlendMode.Additive);
        Draw(Pass.Glow, light, Colours.RawInFog, light.Bend);
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.EnableDepthMask();

        Rlgl.SetCullFace(1);
        Rlgl.DisableDepthTest();
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
    }

    static void DrawSky(Camera camera, Daylight light, Vector2 screen)
    {
        var foot = (1 - camera.HeightOf(light.SkyFoot)) * screen.Y;
        var crown = (1 - camera.HeightOf(light.SkyCrown)) * screen.Y;
        var middle = (1 - camera.HeightOf((light.SkyFoot + light.SkyCrown) / 2)) * screen.Y;
        Raylib.ClearBackground(ToColour(light.Horizon));
        Rlgl.ClearScreenBuffers();
        Raylib.DrawRectangleV(Vector2.Zero, new(screen.X, MathF.Max(0, crown)), ToColour(light.SkyTop));
        Strip(crown, middle, light.SkyTop, light.SkyMiddle);
        Strip(middle, foot, light.SkyMiddle, light.Horizon);

        void Strip(float top, float low, Vector3 from, Vector3 to)
        {
            var (above, below) = (ToColour(from), ToColour(to));
            Raylib.DrawRectangleGradientEx(new(0, top, screen.X, low - top), above, below, below, above);
        }
    }

    void Draw(Pass pass, Daylight light, Colours colours, float bend)
    {
        if (list[pass].Count == 0)
            return;
        var mode = new Vector4(bend, light.BendStart, (int)colours, light.RimStrength);
        world.Use();
        world.Set("mode", mode);
        foreach (var batch in list[pass])
            if (!batch.Skinned)
                DrawCopies(batch);
        character.Use();
        character.Set("mode", mode);
        foreach (var batch in list[pass])
            if (batch.Skinned)
            {
                character.Set("bones", batch.Places);
                Find(batch.Mesh).Draw(0, 1);
                Count(batch);
            }
    }

    void DrawCopies(Batch batch)
    {
        fixed (Place* first = batch.Places)
            Rlgl.UpdateVertexBuffer(places, first, batch.Places.Length * sizeof(Place), placeCount * sizeof(Place));
        Find(batch.Mesh).Draw(placeCount, batch.Places.Length);
        placeCount += batch.Places.Length;
        Count(batch);
    }

    void Count(Batch batch)
    {
        Draws++;
        Triangles += batch.Triangles;
    }

    GpuMesh Find(Mesh mesh) => meshes.TryGetValue(mesh, out var known) ? known : meshes[mesh] = new(mesh, places);

    static void SetLight(ShaderProgram shader, Camera camera, Daylight light)
    {
        shader.Use();
        shader.Set("view", camera.Projection);
        shader.Set("sunDirection", Vector3.Normalize(light.SunDirection));
        shader.Set("sunColour", light.SunColour);
        shader.Set("skyLight", light.SkyLight);
        shader.Set("groundLight", light.GroundLight);
        shader.Set("horizon", light.Horizon);
        shader.Set("rimColour", light.RimColour);
        shader.Set("fog", new Vector4(light.FogNear, light.FogFar, light.FogPower, light.FogMax));
    }

    static Color ToColour(Vector3 colour) => new(colour.X, colour.Y, colour.Z, 1);
}
