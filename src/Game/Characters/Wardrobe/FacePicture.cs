namespace Laneway;

/// <summary>A face that is painted beside the game before it shows: many at once would stop it.</summary>
public sealed class FacePicture(Sprite sprite) : Component
{
    string wanted = "";

    public void Show(string face)
    {
        if (face == wanted)
            return;
        wanted = face;
        sprite.Name = Catalog.IsDrawn(face) ? face : "";
        if (sprite.Name == "")
            World.LoadDrawing(face, () => sprite.Name = wanted == face ? face : sprite.Name);
    }

    public static Node Build(float size)
    {
        var picture = Kit.Box(out var sprite, "", new(0, 4, 0), new(size));
        return picture.With(new FacePicture(sprite));
    }
}
