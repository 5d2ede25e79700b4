namespace Engine;

/// <summary>Things that stand among the widgets are seen straight from the front, whatever their distance.</summary>
public sealed partial class DrawList
{
    static readonly Vector3 front = new(0, 0, -5);

    /// <summary>From places counted from the eye before the interface to the picture.</summary>
    public static Matrix4x4 Flat(float aspect) =>
        new()
        {
            M11 = 1 / aspect,
            M22 = 1,
            M33 = -1 / front.Z,
            M43 = -1,
            M44 = 1,
        };

    public void Gather(in PaintItem item)
    {
        Clear(item.Thing.World);
        isStage = false;
        eye = front;
        Tint(item.Thing.World, item.Alpha);
        switch (item.Thing)
        {
            case Renderer { Model: { } model } renderer:
                var place = Place.Of(renderer.Node, eye);
                for (var i = 0; i < model.Parts.Count; i++)
                    Add(renderer, model, i, model.Parts[i].Mesh, place, 0);
                break;
            case Particles particles:
                Add(particles, Quaternion.Identity, null, float.MaxValue);
                break;
        }
    }
}
