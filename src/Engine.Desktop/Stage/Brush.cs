using Raylib_cs;

namespace Engine.Desktop;

/// <summary>The shaders of the stage and all that is set before a mesh is drawn; it changes only what has to change.</summary>
sealed class Brush
{
    Daylight light = new();
    ShaderProgram? current;
    Vector4 mode;
    Vector2 gleam;
    bool bends;
    bool adds;

    public ShaderProgram World { get; } = new(Shaders.World, Shaders.WorldPixels);
    public ShaderProgram Character { get; } = new(Shaders.Character, Shaders.CharacterPixels);
    public ShaderProgram Figure { get; } = new(Shaders.Figure, Shaders.CharacterPixels);

    public void Begin(Daylight light, Matrix4x4 view)
    {
        this.light = light;
        SetLight(World, view);
        SetLight(Character, view);
        SetLight(Figure, view);
        current = null;
        Rlgl.EnableDepthTest();
        Rlgl.EnableBackfaceCulling();
        // the world is left-handed, so its triangles turn the other way
        Rlgl.SetCullFace(0);
    }

    void SetLight(ShaderProgram shader, Matrix4x4 view)
    {
        shader.Use();
        shader.Set("view", view);
        shader.Set("sunDirection", Vector3.Normalize(light.SunDirection));
        shader.Set("sunColor", light.SunColor);
        shader.Set("skyLight", light.SkyLight);
        shader.Set("groundLight", light.GroundLight);
        shader.Set("horizon", light.Horizon);
        shader.Set("rimColor", light.RimColor * light.FogMax);
        shader.Set("fog", new Vector4(light.FogNear, light.FogFar, light.FogPower, light.FogMax));
    }

    /// <param name="isClear">What lies behind the mesh shows through.</param>
    public void Take(ShaderProgram shader, PassRules rules, MaterialLook look, bool isClear)
    {
        // the library drops the shader in use when the way of blending changes
        if (adds != rules.Adds)
            current = null;
        Rlgl.SetBlendMode(rules.Adds ? BlendMode.Additive : BlendMode.Alpha);
        adds = rules.Adds;

        var wanted = new Vector4(rules.Colors, light.RimStrength, look.Gray, look.Falloff);
        if (shader != current)
            shader.Use();
        if (shader != current || mode != wanted)
            shader.Set("mode", wanted);
        if (shader != World && (shader != current || gleam != look.Gleam))
        {
            gleam = look.Gleam;
            shader.Set("gleam", new Vector3(gleam, 0));
        }
        if (shader != current || bends != rules.Bends)
            shader.Set("bend", rules.Bends ? new Vector3(light.BendStart, light.Bend, light.BendAside) : default);
        current = shader;
        mode = wanted;
        bends = rules.Bends;

        if (rules.Hides)
            Rlgl.EnableDepthMask();
        else
            Rlgl.DisableDepthMask();
        if (rules.Blends || isClear)
            Rlgl.EnableColorBlend();
        else
            Rlgl.DisableColorBlend();
    }

    /// <summary>Leaves everything as the drawing library expects it.</summary>
    public static void End()
    {
        Rlgl.EnableDepthMask();
        Rlgl.EnableColorBlend();
        Rlgl.SetBlendMode(BlendMode.Alpha);
        Rlgl.SetCullFace(1);
        Rlgl.DisableDepthTest();
        Rlgl.DisableVertexArray();
        Rlgl.DisableShader();
    }
}
