using Raylib_cs;

namespace Engine.Desktop;

/// <summary>Clears a camera's part of the picture and paints the sky there: two gradients above the horizon's colour.</summary>
sealed class SkyPainter
{
    readonly ShaderProgram shader = new(Shaders.Flat, Shaders.WorldPixels);
    readonly Vertex[] corners = new Vertex[8];
    readonly GpuMesh mesh;

    public SkyPainter() => mesh = new(corners, [0, 1, 2, 2, 1, 3, 2, 3, 4, 4, 3, 5, 4, 5, 6, 6, 5, 7], changes: true);

    /// <param name="box">The part of the picture that the camera fills.</param>
    public void Draw(Camera camera, Daylight light, PixelBox box, PixelBox picture)
    {
        if (camera.Background is { } color)
        {
            Clear(color.AsVector3(), box, picture);
            return;
        }
        Clear(light.Horizon, box, picture);
        Row(0, camera.HeightOf(light.SkyFoot), light.Horizon);
        Row(1, camera.HeightOf((light.SkyFoot + light.SkyCrown) / 2), light.SkyMiddle);
        Row(2, camera.HeightOf(light.SkyCrown), light.SkyTop);
        Row(3, Math.Max(1, camera.HeightOf(light.SkyCrown)), light.SkyTop);
        mesh.Write(corners);
        Rlgl.DisableDepthTest();
        Rlgl.DisableColorBlend();
        Rlgl.DisableBackfaceCulling();
        shader.Use();
        mesh.Draw(6);
    }

    void Row(int number, float height, Vector3 color)
    {
        for (var side = 0; side < 2; side++)
            corners[2 * number + side] = new(new(2 * side - 1, 2 * height - 1, 0), default, new(color, 1));
    }

    /// <summary>Clears colour and depth of a part of the picture.</summary>
    public static void Clear(Vector3 color, PixelBox box, PixelBox picture)
    {
        // clearing all, also what lies around the picture, costs nothing; a part is painted over
        var isPart = box != picture;
        if (isPart)
        {
            Rlgl.EnableScissorTest();
            Rlgl.Scissor(box.Left, box.Foot, box.Width, box.Height);
        }
        Rlgl.EnableDepthMask();
        Gl.Clear(color);
        if (isPart)
            Rlgl.DisableScissorTest();
    }
}
