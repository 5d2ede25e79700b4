using Raylib_cs;

namespace Engine.Desktop;

/// <summary>A shader that is given its values by name.</summary>
sealed unsafe class ShaderProgram(string corners, string pixels)
{
    readonly uint id = Load(corners, pixels);
    readonly Dictionary<string, int> places = [];

    static uint Load(string corners, string pixels)
    {
        using var first = new Utf8Buffer(corners);
        using var second = new Utf8Buffer(pixels);
        return Rlgl.LoadShaderCode(first.AsPointer(), second.AsPointer());
    }

    public void Use() => Rlgl.EnableShader(id);

    int Find(string name)
    {
        if (places.TryGetValue(name, out var place))
            return place;
        using var text = new Utf8Buffer(name);
        return places[name] = Rlgl.GetLocationUniform(id, text.AsPointer());
    }

    public void Set(string name, Vector3 value) => Rlgl.SetUniform(Find(name), &value, (int)ShaderUniformDataType.Vec3, 1);

    public void Set(string name, Vector4 value) => Rlgl.SetUniform(Find(name), &value, (int)ShaderUniformDataType.Vec4, 1);

    public void Set(string name, Matrix4x4 value) => Rlgl.SetUniformMatrix(Find(name), Matrix4x4.Transpose(value));

    public void Set(string name, ReadOnlySpan<Place> rows)
    {
        fixed (Place* first = rows)
            Rlgl.SetUniform(Find(name), first, (int)ShaderUniformDataType.Vec4, rows.Length * 3);
    }
}
