namespace Laneway;

/// <summary>A letter that says how precious a runner or a board is.</summary>
public sealed class QualityBadge(Sprite face, Label letter) : Component
{
    static readonly string[] tones = ["steel", "sun", "grape", "sky", "leaf"];

    public Sprite Face => face;

    /// <param name="quality">1 is the best, 4 an ordinary one.</param>
    public void Show(int quality)
    {
        letter.Text = " SABC"[quality].ToString();
        face.Name = "square/" + tones[quality];
    }

    public static Node Build(out QualityBadge badge, Vector3 at)
    {
        var node = Kit.Box(out var face, "square/leaf", at, new(70)).With(Kit.Text(out var letter, new(0, 4, 0), 40));
        return node.With(badge = new(face, letter));
    }
}
