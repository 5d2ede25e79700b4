using System.Globalization;
using System.Text;

namespace Laneway;

/// <summary>Writes a model as it stands in a scene for other programs, in the OBJ form. Each corner carries its colour.</summary>
public static class ObjExporter
{
    static readonly string[] groups = ["Material_design", "Material_logo"];

    public static void MeshToFile(Renderer filter, string filename, float scale) =>
        File.WriteAllText(filename, MeshToString(filter, scale));

    public static string MeshToString(Renderer filter, float scale)
    {
        var text = new StringBuilder($"mtllib design.mtl\ng {filter.Node.Name}\n");
        var parts = filter.Model!.Parts;
        foreach (var part in parts)
            foreach (var vertex in part.Mesh.Vertices)
            {
                // our models have colours in place of textures; other programs want a place on one all the same
                var place = filter.Node.ToLocal(filter.PlaceOf(vertex)) * scale;
                var color = vertex.Color;
                text.Append(FormattableString.Invariant($"v {place.X} {place.Z} {place.Y} {color.X} {color.Y} {color.Z}\nvt 0 0\n"));
            }
        // corners count from 1 through all parts
        var first = 1;
        for (var i = 0; i < parts.Count; i++)
        {
            text.Append(i < groups.Length ? $"\nusemtl {groups[i]}\n" : "\n");
            var corners = parts[i].Mesh.Indices;
            for (var j = 0; j < corners.Length; j += 3)
                text.Append(
                    CultureInfo.InvariantCulture,
                    $"f {Corner(first + corners[j])} {Corner(first + corners[j + 1])} {Corner(first + corners[j + 2])}\n");
            first += parts[i].Mesh.Vertices.Length;
        }
        return text.ToString();

        static string Corner(int number) => string.Create(CultureInfo.InvariantCulture, $"{number}/{number}");
    }
}
