/*
 * Listens for a changed picture address only while it is turned on, and refreshes at once on
 * turning on, since a change in the meantime would have gone unheard.
 */
namespace Laneway;

/// <summary>The player's face in its frame; his own picture covers the drawn one as soon as it is there.</summary>
public sealed class OwnFace : Component
{
    Sprite headSculpture = null!;
    Picture headTexture = null!;

    protected override void TurnedOn()
    {
        ServerManager.Instance.RegisterOnPictrueUrlChange(Refresh);
        Refresh();
    }

    protected override void TurnedOff() => ServerManager.Instance.UnregisterOnPictrueUrlChange(Refresh);

    void Refresh()
    {
        headSculpture.Name = NameTools.GetHeadSprite(NameTools.GetHeadID());
        // Without a picture this sets null, and the drawn face beneath stays in view.
        headTexture.Image = ServerManager.Instance.PictureUrl?.Image;
    }

    public static Node Build(Vector3 at, float size)
    {
        var face = new OwnFace();
        // The picture shares middle and size with the drawn face, so it covers it exactly.
        var middle = new Vector3(0, size * .04f, 0);
        var inner = new Vector2(size * .86f);
        return Kit.Box("square/orange", at, new(size))
            .With([
                Kit.Box(out face.headSculpture, "", middle, inner),
                new("Picture", middle) { (face.headTexture = new() { Size = inner }) },
            ])
            .With(face);
    }
}
